import { dirname } from 'node:path'
import { serveStatic } from '@hono/node-server/serve-static'
import type { Hono } from 'hono'
import { findPicture } from './pictures.ts'

const SERVER_FOLDER = dirname(import.meta.dirname)

/** Pictures, sounds and videos of the sample content. A file never changes, so clients may cache it for good. */
export function media(app: Hono) {
  app.get(
    '/media/*',
    serveStatic({
      root: SERVER_FOLDER,
      index: 'no-index',
      rewriteRequestPath: (path, context) => findPicture(SERVER_FOLDER + path, context).slice(SERVER_FOLDER.length),
      onFound: (_path, context) => {
        context.header('Cache-Control', 'public, max-age=31536000, immutable')
        context.header('Vary', 'Accept')
        // Players need this header to request parts of a sound or video.
        context.header('Accept-Ranges', 'bytes')
      },
    }),
  )
}
