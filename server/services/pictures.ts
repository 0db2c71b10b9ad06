import { existsSync } from 'node:fs'
import type { Context } from 'hono'

/** Many PNG files have a much smaller WebP version, for clients that accept it. */
export function findPicture(name: string, context: Context) {
  if (!name.endsWith('.png') || !context.req.header('Accept')?.includes('image/webp')) return name
  const small = name.replace(/png$/, 'webp')
  return existsSync(small) ? small : name
}
