const SECRETS = /token|password|secret|^auth_string$|^uuidFromWeb$/i

/** The value under such a key gives access to an account or a service. */
export const isSecretKey = (key: string) => SECRETS.test(key)

export const HIDDEN = '•••'

/** A copy for the request log in which all secrets are replaced. */
export function hideSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(hideSecrets)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => [key, isSecretKey(key) && field ? HIDDEN : hideSecrets(field)]),
  )
}
