const SECRETS = /token|password|secret|^auth_string$|^uuidFromWeb$/i

/** What stands under such a key opens an account or a service. */
export const isSecretKey = (key: string) => SECRETS.test(key)

export const HIDDEN = '•••'

/** A copy that can be shown: developers see what is there, nobody can sign in with it. */
export function hideSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(hideSecrets)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => [key, isSecretKey(key) && field ? HIDDEN : hideSecrets(field)]),
  )
}
