import { dirname } from 'node:path'
import { serveStatic } from '@hono/node-server/serve-static'
import type { Hono } from 'hono'
import { findPicture } from './pictures.ts'

const SERVER_FOLDER = dirname(import.meta.dirname)

/** Pictures, sounds and films of the sample content. They never change under one name, so that devices may keep them. */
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
        // Players look for this before they ask for parts of a sound or film.
        context.header('Accept-Ranges', 'bytes')
      },
    }),
  )
}
