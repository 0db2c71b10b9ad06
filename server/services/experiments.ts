/*
 * Serves the app its remote parameters and one experiment, and records which variant each
 * installation reports. Parameters are the defaults below with the stored changes on top; they and
 * the status of the experiment live in the settings of the database. Variants are kept in
 * `received`, from where they flow back into the next configuration as counts and as the active
 * experiment of the caller. `changeParameters` writes what the configuration request reads, so a
 * change shows at the next request.
 */
import type { Hono } from 'hono'
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import { readSetting, writeSetting } from '../data/settings.ts'
import { publicAddress } from '../requests/address.ts'
import { readBody } from '../requests/requests.ts'
import { requireBearer } from './bearer.ts'
import { toParameter } from './parameters.ts'
import type { Received } from './received.ts'

/**
 * Serves as the key in the settings and also as the name under which `changeParameters` accepts a
 * new status.
 */
const STATUS_KEY = 'experiment_status'
const EXPERIMENT_ID = 1
const VARIANTS = [
  { id: 11, value: 'plants' },
  { id: 12, value: 'apples' },
]

const shortText = z.string().max(1000)

const report = z.object({
  idfo: z.string().max(100),
  variants: z.array(z.object({ experiment_id: z.number(), variant_id: z.union([z.number(), shortText]) })),
  country: shortText.nullable().default(null),
  source: shortText.nullable().default(null),
  campaign_id: z.union([shortText, z.number()]).nullable().default(null),
})

/**
 * The address is a parameter because the links to the pages have to start with the one the app can
 * reach.
 */
function defaultParameters(address: string): Record<string, unknown> {
  return {
    habitBaseCourseId: 1,
    habitBaseCourseVersion: 1,
    habitBaseCountRequiredShortChapter: 1,
    routineBaseCourseId: 2,
    routineBaseCourseVersion: 1,
    routineBaseCountRequiredShortChapter: 1,
    onboardingHiddenScreens: ['LANDING'],
    habitsWithDailyReflection: [26],
    publisherSpecificParams: {
      termsUrl: `${address}/pages/terms`,
      privacyUrl: `${address}/pages/privacy`,
      supportEmail: 'support@example.com',
    },
  }
}

/**
 * A local substitute for the experiments service. It sends all parameters and experiments; the app selects what
 * applies.
 */
export function experimentsService(app: Hono, backend: Backend) {
  const { settings, received } = backend
  const withToken = requireBearer(settings.eventsToken)

  app.get('/api/v1.0/config', withToken, context => {
    // Query values are texts, which is why the two flags are compared with '1' below.
    const { idfo, with_country, with_active_experiments } = context.req.query()
    const variant = received.variants.get(idfo ?? '')
    return context.json({
      remote_config: {
        parameters: Object.entries(readParameters(backend, publicAddress(context, settings))).map(([key, value]) => ({
          key,
          value,
          conditions: [],
        })),
        conditions: [],
      },
      experiments: [describeExperiment(readExperimentStatus(backend))],
      ...(with_country === '1' && { country: settings.country }),
      experiments_stratification: countVariants(received, settings.country),
      ...(with_active_experiments === '1' && {
        active_experiments: variant ? [{ experiment_id: EXPERIMENT_ID, variant_id: variant }] : [],
      }),
    })
  })

  app.post('/api/v1.0/experiment-variant', withToken, async context => {
    const { idfo, variants, ...origin } = await readBody(context, report)
    for (const { experiment_id, variant_id } of variants) {
      // The comparison is strict: a variant id sent as the text '11' passes the check of the body
      // but matches no variant. Such a report is still recorded as an event.
      const variant = VARIANTS.find(({ id }) => experiment_id === EXPERIMENT_ID && id === variant_id)
      if (variant) received.addVariant(idfo, variant.id)
      received.events.add({ kind: 'experiment-variant', idfo, experiment_id, variant_id, ...origin })
    }
    return context.json({})
  })
}

/**
 * Until a status has been stored, the experiment is a draft.
 */
export function readExperimentStatus({ database }: Backend) {
  return (readSetting(database, STATUS_KEY) ?? 'draft') as string
}

function describeExperiment(status: string) {
  const forEverybody = { segments: [], performed_events: [], idfo: null }
  return {
    id: EXPERIMENT_ID,
    status,
    new_users_only: false,
    ...forEverybody,
    percentage: 100,
    variants: VARIANTS.map(({ id, value }) => ({
      id,
      percentage: 50,
      parameters: [{ key: 'styleSelectHabitType', value, use_default_value: false }],
    })),
  }
}

/**
 * How many installations have each variant. What else they report about themselves stays out of it, because every app
 * loads this at its start.
 */
function countVariants({ variants }: Received, country: string | undefined) {
  // The map holds one variant per installation, so its values can be counted directly.
  const chosen = [...variants.values()]
  // Starts from the known variants, so one that nobody has is listed with a count of 0.
  const stratification = VARIANTS.map(({ id }) => ({
    variant_id: id,
    count: chosen.filter(variant => variant === id).length,
    country,
    source: null,
    campaign_id: null,
  }))
  return [{ experiment_id: EXPERIMENT_ID, stratification }]
}

/** The parameters with the testers' changes, as they are sent to the app. */
export function readParameters({ database }: Backend, address: string) {
  // The merge is shallow: a change to `publisherSpecificParams` replaces the whole object,
  // including the links in it.
  const changes = (readSetting(database, 'parameters') ?? {}) as Record<string, unknown>
  const parameters: Record<string, string | number | boolean> = {}
  for (const [key, value] of Object.entries({ ...defaultParameters(address), ...changes })) {
    // A stored null first covers the default and is then left out here, so that the parameter is
    // not sent at all.
    if (value !== null) parameters[key] = toParameter(key, value)
  }
  return parameters
}

/** Null removes a parameter, so that the app uses its own default. */
export function changeParameters({ database }: Backend, changes: Record<string, unknown>) {
  // The status has its own setting and must not end up among the parameters.
  const { [STATUS_KEY]: status, ...parameters } = changes
  // The results are not used. The conversion runs before the first write, so that a value on which
  // it throws leaves the settings untouched.
  for (const [key, value] of Object.entries(parameters)) if (value !== null) toParameter(key, value)
  // A status that is not a text, null included, puts the experiment back to draft.
  if (status !== undefined) writeSetting(database, STATUS_KEY, typeof status === 'string' ? status : 'draft')
  const earlier = (readSetting(database, 'parameters') ?? {}) as Record<string, unknown>
  // Nulls are stored and not deleted. With {a: 1} stored, the change {a: null} gives {a: null},
  // which also hides a default of that name.
  writeSetting(database, 'parameters', { ...earlier, ...parameters })
}
