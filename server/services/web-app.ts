import { createHash } from 'node:crypto'
import { readFile, stat } from 'node:fs/promises'
import { extname, join, normalize } from 'node:path'
import type { Hono } from 'hono'
import { getMimeType } from 'hono/utils/mime'
import { chooseEncoding, pack, type Bytes, type Encoding } from './packing.ts'

interface File {
  content: Bytes
  modified: number
  tag: string
  packed: Partial<Record<Encoding, Promise<Bytes>>>
}

const PACKED_TYPES = /\.(html|js|css|json|svg|map|txt|ttf|wasm)$/
// The build adds a hash of the content to all file names except that of the page itself.
const HASHED_NAME = /[.-][0-9a-f]{16,}\./

/** Serves the built app at "/", so that one address is enough. */
export function webApp(app: Hono, folder: string) {
  const files = new Map<string, File>()

  async function find(name: string) {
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
    const name = path && join(folder, normalize(path))
    const file = name && (await find(name))
    if (!file) return next()
    context.header('Cache-Control', HASHED_NAME.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache')
    context.header('ETag', file.tag)
    context.header('Vary', 'Accept-Encoding')
    if (context.req.header('If-None-Match') === file.tag) return context.body(null, 304)
    context.header('Content-Type', getMimeType(name) ?? 'application/octet-stream')
    const encoding = PACKED_TYPES.test(extname(path)) ? chooseEncoding(context) : 'identity'
    if (encoding !== 'identity') context.header('Content-Encoding', encoding)
    const built = encoding === 'br' && (await find(`${name}.br`))
    if (built) return context.body(built.content)
    return context.body(await (file.packed[encoding] ??= pack[encoding](file.content)))
  })
}

/** Returns undefined for a path that cannot be decoded or that leads to a hidden file. */
function decodePath(path: string) {
  try {
    const decoded = decodeURIComponent(path)
    return /[\\\0]|\/\./.test(decoded) ? undefined : decoded
  } catch {
    return undefined
  }
}
