import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import type { MiddlewareHandler } from 'hono'

/** Smaller responses fit into one packet without compression. */
const SMALL = 1000

// Quality 5 is a compromise between size and speed.
const ENCODINGS = {
  br: (content: Buffer) => promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: (content: Buffer) => promisify(gzip)(content),
}

/** Compresses JSON responses with the best encoding that the client accepts. */
export const compressResponses: MiddlewareHandler = async (context, next) => {
  await next()
  const accepted = context.req.header('Accept-Encoding') ?? ''
  const encoding = (['br', 'gzip'] as const).find(name => accepted.includes(name))
  const { headers } = context.res
  // What comes through the relay is compressed already.
  if (!encoding || headers.has('Content-Encoding')) return
  if (!headers.get('Content-Type')?.includes('json')) return
  // Reads the response itself, because reading a clone is many times slower.
  const content = Buffer.from(await context.res.arrayBuffer())
  if (content.length < SMALL) {
    context.res = new Response(content, context.res)
    return
  }
  const packed = await ENCODINGS[encoding](content)
  context.res = new Response(packed, context.res)
  // For files the header already holds the uncompressed length, and clients would wait for the rest.
  context.header('Content-Length', String(packed.length))
  context.header('Content-Encoding', encoding)
  context.header('Vary', 'Accept-Encoding')
}
