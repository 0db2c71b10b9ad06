import type { Context } from 'hono'
import type { Settings } from '../settings.ts'

/** The address under which the caller reaches us: an emulator sees this computer under another one than a browser. */
export function publicAddress(context: Context, { publicUrl }: Settings) {
  if (publicUrl) return publicUrl
  const host = context.req.header('Host') ?? ''
  return /^[\w.:[\]-]+$/.test(host) ? `http://${host}` : ''
}
