import { Hono } from 'hono'
import { html } from 'hono/html'

const page = (title: string, content: ReturnType<typeof html>) => html`
  <!doctype html>
  <meta name="viewport" content="width=device-width" />
  <title>${title}</title>
  <style>
    body {
      max-width: 36em;
      margin: 4em auto;
      padding: 0 1.5em;
      font: 16px/1.5 system-ui;
      color: #222;
    }
    textarea,
    button {
      width: 100%;
      box-sizing: border-box;
      margin-bottom: 1em;
      padding: 0.75em;
      font: inherit;
    }
  </style>
  <h1>${title}</h1>
  ${content}
`

/** Stands in for the web sites that the app leads to. Comes last: it answers for every other page. */
export function pageRoutes() {
  const app = new Hono()

  app.get('/to/:form', (c) =>
    c.html(
      page(
        'Survey',
        html`<form action="/to/${c.req.param('form')}/thanks">
          <textarea rows="5" aria-label="Your answer"></textarea>
          <button>Send</button>
        </form>`,
      ),
    ),
  )

  app.get('*', (c) => {
    if (!c.req.header('accept')?.includes('text/html')) return c.notFound()
    return c.html(
      page('Corvantia', html`<p>The local server shows this in place of ${c.req.path}.</p>`),
    )
  })
  return app
}
