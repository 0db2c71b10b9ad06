import type { Context } from 'hono'
import type { Settings } from '../settings.ts'

/** The address that the client uses for this server: that of an emulator differs from that of a browser. */
export function publicAddress(context: Context, { publicUrl }: Settings) {
  if (publicUrl) return publicUrl
  const host = context.req.header('Host') ?? ''
  return /^[\w.:[\]-]+$/.test(host) ? `http://${host}` : ''
}
