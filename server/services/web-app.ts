import { createHash } from 'node:crypto'
import { readFile, stat } from 'node:fs/promises'
import { extname, join, normalize } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import type { Context, Hono } from 'hono'
import { getMimeType } from 'hono/utils/mime'

type Encoding = 'br' | 'gzip' | 'identity'

interface File {
  content: Buffer<ArrayBuffer>
  modified: number
  tag: string
  packed: Partial<Record<Encoding, Promise<Buffer<ArrayBuffer>>>>
}

const PACKED_TYPES = /\.(html|js|css|json|svg|map|txt|ttf|wasm)$/
// The build puts a hash of their content into the names of all files but the page's own.
const HASHED_NAME = /[.-][0-9a-f]{16,}\./

// The middle way: a third of the size after a tenth of a second, and that only once.
const pack: Record<Encoding, (content: Buffer) => Promise<Buffer>> = {
  br: content => promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify(gzip) as (content: Buffer) => Promise<Buffer>,
  identity: async content => content,
}

/** Serves the built app at "/", so that one address is enough. */
export function webApp(app: Hono, folder: string) {
  const files = new Map<string, File>()

  async function find(path: string) {
    const name = join(folder, normalize(path))
    const found = await stat(name).catch(() => undefined)
    if (!found?.isFile()) return undefined
    const known = files.get(name)
    if (known?.modified === found.mtimeMs) return known
    const content = await readFile(name)
    const tag = `"${createHash('sha256').update(content).digest('hex').slice(0, 20)}"`
    const file: File = { content, modified: found.mtimeMs, tag, packed: {} }
    files.set(name, file)
    return file
  }

  app.get('*', async (context, next) => {
    const path = context.req.path === '/' ? '/index.html' : decodePath(context.req.path)
    const file = path && (await find(path))
    if (!file) return next()
    context.header('Cache-Control', HASHED_NAME.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache')
    context.header('ETag', file.tag)
    context.header('Vary', 'Accept-Encoding')
    if (context.req.header('If-None-Match') === file.tag) return context.body(null, 304)
    context.header('Content-Type', getMimeType(path) ?? 'application/octet-stream')
    const encoding = chooseEncoding(context, path)
    if (encoding !== 'identity') context.header('Content-Encoding', encoding)
    return context.body(await (file.packed[encoding] ??= pack[encoding](file.content) as Promise<Buffer<ArrayBuffer>>))
  })
}

/** Nothing for a path that cannot be decoded or would lead to a hidden file. */
function decodePath(path: string) {
  try {
    const decoded = decodeURIComponent(path)
    return /[\\\0]|\/\./.test(decoded) ? undefined : decoded
  } catch {
    return undefined
  }
}

function chooseEncoding(context: Context, path: string): Encoding {
  const accepted = context.req.header('Accept-Encoding') ?? ''
  if (!PACKED_TYPES.test(extname(path))) return 'identity'
  return accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : 'identity'
}
