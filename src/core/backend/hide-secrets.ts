const SECRETS = new Set([
  'access_token',
  'accessToken',
  'token',
  'password',
  'auth_string',
  'uuidFromWeb',
  'zendeskTokenId',
])

/** A copy fit for the request log: developers see what was sent, nobody can sign in with it. */
export function hideSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(hideSecrets)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => [key, SECRETS.has(key) && field ? '•••' : hideSecrets(field)]),
  )
}
