import { existsSync } from 'node:fs'
import type { Context } from 'hono'

/** Beside many pictures lies a much smaller one for those who say that they can read it. */
export function findPicture(name: string, context: Context) {
  if (!name.endsWith('.png') || !context.req.header('Accept')?.includes('image/webp')) return name
  const small = name.replace(/png$/, 'webp')
  return existsSync(small) ? small : name
}
