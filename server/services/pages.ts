/*
 * Renders the library's pages once, while the routes are registered, and answers each request with
 * that finished page, so later changes of the texts do not show.
 */
import type { Hono } from 'hono'
import type { Backend } from '../backend.ts'
import { html, renderPage } from './html.ts'

/** The plain web pages that the app opens: terms, community … */
export function webPages(app: Hono, { library }: Backend) {
  const { pages } = library.at('')
  for (const [name, { title, text }] of Object.entries(pages)) {
    const page = renderPage(
      title,
      html`<main>
        <h1>${title}</h1>
        ${text.map(paragraph => html`<p>${paragraph}</p>`)}
      </main>`,
    )
    app.get(`/pages/${name}`, context => context.html(page))
  }
}
