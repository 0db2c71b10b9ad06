/*
 * Builds the web application of the back end and returns it without listening to a port. A request
 * passes through the log, the headers for other origins, compression and the rules before it
 * reaches a handler, and its response travels back through them in reverse. Hono tries handlers in
 * the order of their registration, so moving a line here can change who answers. Handlers report
 * failures by throwing, and `onError` turns whatever was thrown into JSON.
 */
import { Hono, type HonoRequest } from 'hono'
import { cors } from 'hono/cors'
import type { Backend } from './backend.ts'
import { accountRequests } from './requests/accounts.ts'
import { catalogueRequests } from './requests/catalogue.ts'
import { courseRequests } from './requests/courses.ts'
import { dayRequests } from './requests/days.ts'
import { feedRequests } from './requests/feed.ts'
import { habitRequests } from './requests/habits.ts'
import { journalRequests } from './requests/journal.ts'
import { markRequests } from './requests/marks.ts'
import { previewRequests } from './requests/previews.ts'
import { profileRequests } from './requests/profile.ts'
import { HttpError } from './requests/http-error.ts'
import { Requests } from './requests/requests.ts'
import { resetPasswordRequests } from './requests/reset-password.ts'
import { statisticsRequests } from './requests/statistics.ts'
import { storyRequests } from './requests/stories.ts'
import { collector } from './services/collector.ts'
import { experimentsService } from './services/experiments.ts'
import { media } from './services/media.ts'
import { compressResponses } from './services/packing.ts'
import { webPages } from './services/pages.ts'
import { relay } from './services/relay.ts'
import { followRules } from './services/rules.ts'
import { supportDesk } from './services/support.ts'
import { testerAids } from './services/testers.ts'
import { webApp } from './services/web-app.ts'

export function createApp(backend: Backend, log: (line: string) => void) {
  const { settings, received } = backend
  const app = new Hono()

  // Registered first, so the measured time includes the other middleware. Hono turns errors into
  // responses further in, so failed requests get here with their status and are logged too.
  app.use(async (context, next) => {
    const start = performance.now()
    await next()
    // Only a default: a handler that sets its own `Cache-Control` keeps it.
    if (!context.res.headers.has('Cache-Control')) context.header('Cache-Control', 'no-store')
    // Only the path, because queries, bodies and headers hold personal data.
    log(`${nameOf(context.req)} ${context.res.status} ${(performance.now() - start).toFixed(1)} ms`)
  })

  const openToBrowsers = cors({
    origin: '*',
    allowMethods: ['GET', 'POST', 'PUT', 'DELETE'],
    allowHeaders: ['Authorization', 'Content-Type', 'Accept', 'X-Platform', 'X-App-Version', 'Range'],
    maxAge: 86400,
  })
  // Paths below `/dev/` get no such headers, so browsers do not let pages of other origins read
  // their responses.
  app.use((context, next) => (context.req.path.startsWith('/dev/') ? next() : openToBrowsers(context, next)))

  app.use(compressResponses)
  app.use(followRules(received))

  const requests = new Requests(app, backend)
  accountRequests(requests, backend)
  resetPasswordRequests(requests, backend)
  profileRequests(requests, backend)
  catalogueRequests(requests, backend)
  habitRequests(requests, backend)
  dayRequests(requests, backend)
  statisticsRequests(requests, backend)
  courseRequests(requests, backend)
  feedRequests(requests, backend)
  storyRequests(requests, backend)
  markRequests(requests, backend)
  journalRequests(requests, backend)
  previewRequests(requests, backend)

  collector(app, backend)
  experimentsService(app, backend)
  supportDesk(app, backend)
  relay(app, backend)
  media(app)
  webPages(app, backend)
  if (settings.hasDevPages) testerAids(app, backend)
  // Comes last, so that the requests and services above are asked before the files of the app.
  if (settings.appFolder) webApp(app, settings.appFolder)

  // Thrown and not returned, so unknown addresses get the same JSON form as other errors.
  app.notFound(({ req }) => {
    throw new HttpError(404, `This server does not know ${nameOf(req)}.`)
  })
  app.onError((error, context) => {
    // An `HttpError` is an intended answer and needs no stack in the log. Anything else is logged
    // in full, while the caller only gets a general message with status 500.
    if (!(error instanceof HttpError)) log(`FAULT ${nameOf(context.req)} ${error.stack}`)
    const httpError = error instanceof HttpError ? error : new HttpError(500, 'The server has made a mistake.')
    // The cast only satisfies Hono's type for statuses. The real number is sent, such as 404.
    return context.json(httpError.toJSON(), httpError.status as 400)
  })
  return app
}

/** Method and path. Control characters are replaced, so that a line break in a path cannot forge a line of the log. */
function nameOf({ method, path }: HonoRequest) {
  return `${method} ${path.replace(/\p{C}/gu, '�')}`
}
