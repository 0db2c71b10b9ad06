import type { Hono } from 'hono'
import type { Backend } from '../backend.ts'
import { notFound, Refusal } from '../requests/refusal.ts'

/**
 * A web page can keep no key, as everybody reads what is built into it. So our own page calls the other services
 * through here, and the key is added on the way. Browsers say where a call comes from; foreign pages are refused.
 */
export function relay(app: Hono, { settings }: Backend) {
  const services = [
    { paths: /^\/(collector|api\/v1\.0)\//, token: settings.eventsToken },
    { paths: /^\/api\/v2\/tickets$/, token: settings.supportToken },
  ]

  app.all('/relay/*', async context => {
    if (context.req.header('Sec-Fetch-Site') !== 'same-origin') throw new Refusal(403, 'This way is for the app alone.')
    const address = new URL(context.req.url)
    address.pathname = address.pathname.slice('/relay'.length)
    const service = services.find(({ paths }) => paths.test(address.pathname))
    if (!service) throw notFound()
    const request = new Request(address, context.req.raw)
    request.headers.set('Authorization', `Bearer ${service.token}`)
    return app.fetch(request, context.env)
  })
}
