import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import type { Context, MiddlewareHandler } from 'hono'

export type Encoding = 'br' | 'gzip' | 'identity'
export type Bytes = Buffer<ArrayBuffer>

/** Smaller responses fit into one packet without compression. */
const SMALL = 1000

// Quality 5 is a compromise between size and speed.
export const pack = {
  br: content => promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify(gzip),
  identity: async content => content,
} as Record<Encoding, (content: Buffer) => Promise<Bytes>>

export function chooseEncoding(context: Context): Encoding {
  const accepted = context.req.header('Accept-Encoding') ?? ''
  return accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : 'identity'
}

/** Compresses JSON responses with the best encoding that the client accepts. */
export const compressResponses: MiddlewareHandler = async (context, next) => {
  await next()
  const encoding = chooseEncoding(context)
  const { headers } = context.res
  // What comes through the relay is compressed already.
  if (encoding === 'identity' || headers.has('Content-Encoding')) return
  if (!headers.get('Content-Type')?.includes('json')) return
  // Reads the response itself, because reading a clone is many times slower.
  const content = Buffer.from(await context.res.arrayBuffer())
  if (content.length < SMALL) {
    context.res = new Response(content, context.res)
    return
  }
  const packed = await pack[encoding](content)
  context.res = new Response(packed, context.res)
  // For files the header already holds the uncompressed length, and clients would wait for the rest.
  context.header('Content-Length', String(packed.length))
  context.header('Content-Encoding', encoding)
  context.header('Vary', 'Accept-Encoding')
}
