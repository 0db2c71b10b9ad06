/** Browsers have no such dialog and no advertising id. */
export async function askForTracking(): Promise<boolean | null> {
  return null
}

export function getAdvertisingId(): string {
  return ''
}
