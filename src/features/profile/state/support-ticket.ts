/** Ids of the support desk's custom fields. */
const SUPPORTED_PROP_IDS = {
  idfo: 5209402713234,
  idfa: 5209462946578,
  idfv: 5209530143122,
  firebaseId: 5209560530194,
  tracker: 5209549477522,
  version: 5209596812178,
  platform: 5209598399890,
  platform_version: 5209592665234,
  device_name: 5209613766162,
  app_name: 5634451044882,
  category: 7977785644444,
} as const
/**
 * Names that have a field id. The cast to this type is sound because Object.hasOwn checks the name
 * just before it.
 */
type Property = keyof typeof SUPPORTED_PROP_IDS

/**
 * Values start as strings; withTags turns that of the app's name into a list with one entry.
 */
type CustomField = { id: number; value: string | string[] }

export type SupportTicket = {
  ticket: {
    subject: string
    mail: string
    comment: { body: string }
    custom_fields: CustomField[]
    requester: { name: string; email: string }
    tags?: string[]
  }
}

/** Omits empty facts and those without a custom field. */
export const transformDeviceInfoToCustomValues = (facts: Record<string, string | null | undefined> = {}) =>
  Object.entries(facts).flatMap(([name, value]): CustomField[] =>
    value && Object.hasOwn(SUPPORTED_PROP_IDS, name) ? [{ id: SUPPORTED_PROP_IDS[name as Property], value }] : [],
  )

/** Adds tags for the app's name and the source of the person. */
export function withTags({ ticket }: SupportTicket): SupportTicket {
  // Tags follow the order of the fields: app_name 'Tarvo' before tracker 'web' gives ['tarvo',
  // 'tracker.web'].
  const tags: string[] = []
  const custom_fields = ticket.custom_fields.map(field => {
    const name = String(field.value).toLocaleLowerCase()
    if (field.id === SUPPORTED_PROP_IDS.tracker) tags.push(`tracker.${name}`)
    // Other fields pass unchanged, so the tracker's value keeps its case and just its tag is in
    // lower case.
    if (field.id !== SUPPORTED_PROP_IDS.app_name) return field
    tags.push(name)
    return { ...field, value: [name] }
  })
  // Builds a new ticket and leaves the given one as it was. Tags it already had come last.
  return { ticket: { ...ticket, custom_fields, tags: [...tags, ...(ticket.tags ?? [])] } }
}
