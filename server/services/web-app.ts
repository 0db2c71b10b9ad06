import { serveStatic } from '@hono/node-server/serve-static'
import type { Hono } from 'hono'
import { etag } from 'hono/etag'

// The build adds a hash of the content to all file names except that of the page itself.
const HASHED_NAME = /[.-][0-9a-f]{16,}\./

/** Serves the built app at "/", so that one address is enough. The build has compressed its files. */
export function webApp(app: Hono, folder: string) {
  app.get('/', etag())
  app.get(
    '*',
    serveStatic({
      root: folder,
      precompressed: true,
      // Never a hidden file.
      rewriteRequestPath: path => path.replace(/\/\.+/g, '/'),
      onFound(_path, context) {
        const isForGood = HASHED_NAME.test(context.req.path)
        context.header('Cache-Control', isForGood ? 'public, max-age=31536000, immutable' : 'no-cache')
      },
    }),
  )
}
