import { existsSync } from 'node:fs'
import { dirname } from 'node:path'
import { serveStatic } from '@hono/node-server/serve-static'
import type { Hono } from 'hono'
import { hasHash, removeHash } from '../content/media-names.ts'

const SERVER_FOLDER = dirname(import.meta.dirname)

/**
 * Pictures, sounds and videos of the sample content. An address with a hash may be cached for good. Those without are
 * still in the records of apps, from earlier versions of this server.
 */
export function media(app: Hono) {
  app.get(
    '/media/*',
    serveStatic({
      root: SERVER_FOLDER,
      index: 'no-index',
      rewriteRequestPath: path => findFile(removeHash(path)),
      onFound: (_path, context) => {
        const caching = hasHash(context.req.path) ? 'max-age=31536000, immutable' : 'max-age=86400'
        context.header('Cache-Control', `public, ${caching}`)
        // Players need this header to request parts of a sound or video.
        context.header('Accept-Ranges', 'bytes')
      },
    }),
  )
}

/** All pictures used to be PNG files, and apps have kept their addresses. */
const findFile = (path: string) => (existsSync(SERVER_FOLDER + path) ? path : path.replace(/png$/, 'jpg'))
