/*
 * Wraps content in a complete HTML page with the shared style, followed by the caller's own. The
 * html tag escapes plain text such as the title, but the style goes in through raw, so it must
 * never contain user input.
 */
import { html, raw } from 'hono/html'

export { html, raw }

const STYLE = `
  :root { color-scheme: light; font: 16px/1.5 system-ui, sans-serif; color: #2f3a35; background: #f7f5f0 }
  body { margin: 0 auto; max-width: 40rem; padding: 1.5rem 1.25rem 3rem }
  h1 { font-size: 1.5rem; line-height: 1.25; margin: 0 0 1rem }
  a { color: #23705a }
`

export function renderPage(title: string, content: unknown, style = '') {
  return html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          ${raw(STYLE + style)}
        </style>
      </head>
      <body>
        ${content}
      </body>
    </html>`
}
