import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import type { Context, MiddlewareHandler } from 'hono'

export type Encoding = 'br' | 'gzip' | 'identity'
export type Bytes = Buffer<ArrayBuffer>

/** Below this an answer fits into one packet anyway. */
const SMALL = 1000

// The middle way: a third of the size after a tenth of a second.
export const pack = {
  br: content => promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify(gzip),
  identity: async content => content,
} as Record<Encoding, (content: Buffer) => Promise<Bytes>>

export function chooseEncoding(context: Context): Encoding {
  const accepted = context.req.header('Accept-Encoding') ?? ''
  return accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : 'identity'
}

/** Sends the answers to requests of the app in the smallest form that the caller understands. */
export const packAnswers: MiddlewareHandler = async (context, next) => {
  await next()
  const encoding = chooseEncoding(context)
  if (encoding === 'identity' || !context.res.headers.get('Content-Type')?.includes('json')) return
  // Reading a clone would hold up everybody else for many times as long.
  const content = Buffer.from(await context.res.arrayBuffer())
  if (content.length < SMALL) {
    context.res = new Response(content, context.res)
    return
  }
  const packed = await pack[encoding](content)
  context.res = new Response(packed, context.res)
  // A file has told its own length before, and callers would wait for the rest.
  context.header('Content-Length', String(packed.length))
  context.header('Content-Encoding', encoding)
  context.header('Vary', 'Accept-Encoding')
}
