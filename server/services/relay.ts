import type { Context, Hono } from 'hono'
import type { Backend } from '../backend.ts'
import { notFound, HttpError } from '../requests/http-error.ts'

/**
 * A web page cannot keep a key secret. So the app's page sends its requests to other services through this proxy, which
 * adds the key. It refuses requests of other pages.
 */
export function relay(app: Hono, { settings }: Backend) {
  const services = [
    { paths: /^\/(collector|api\/v1\.0)\//, token: settings.eventsToken },
    { paths: /^\/api\/v2\/tickets$/, token: settings.supportToken },
  ]

  app.all('/relay/*', async context => {
    if (!isFromOwnPage(context)) throw new HttpError(403, 'This way is for the app alone.')
    const address = new URL(context.req.url)
    address.pathname = address.pathname.slice('/relay'.length)
    const service = services.find(({ paths }) => paths.test(address.pathname))
    if (!service) throw notFound()
    const request = new Request(address, context.req.raw)
    request.headers.set('Authorization', `Bearer ${service.token}`)
    return app.fetch(request, context.env)
  })
}

/**
 * Browsers leave `Sec-Fetch-Site` out for addresses without encryption other than localhost. There `Origin` names the
 * page, except for a GET to the page's own server.
 */
function isFromOwnPage({ req }: Context) {
  const site = req.header('Sec-Fetch-Site')
  if (site) return site === 'same-origin'
  const origin = req.header('Origin')
  return !origin || origin.replace(/^https?:\/\//, '') === req.header('Host')
}
