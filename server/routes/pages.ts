import { Hono } from 'hono'
import { html } from 'hono/html'
import { publicRoute } from '../guards'

const page = (title: string, content: ReturnType<typeof html>) => html`
  <!doctype html>
  <meta name="viewport" content="width=device-width" />
  <title>${title}</title>
  <!-- Browsers would ask for a file. -->
  <link rel="icon" href="data:," />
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

/**
 * The page of one booking. It requests the user from the app that embeds it: on phones by a navigation that the app
 * intercepts, in browsers by `postMessage`.
 */
const bookingDetails = html`
  <p id="booking">…</p>
  <button onclick="call('iOSBookingDetails.closeMe')">Done</button>
  <button onclick="call('iOSBookingDetails.lastResort')">Report a problem</button>
  <script>
    const call = (name) => {
      const address = 'js-frame:' + name + ':1'
      if (parent === window) location.href = address
      else parent.postMessage(address, '*')
    }
    const NativeBridge = {
      async resultForCallback(id, [answer]) {
        const [token, , bookingId] = answer.split('###')
        const response = await fetch(
          '/v1/bundles/bookings-inbox/' + encodeURIComponent(bookingId),
          {
            headers: { Authorization: 'Bearer ' + btoa(token) },
          },
        )
        const { details } = await response.json()
        document.getElementById('booking').textContent = details
          ? details.listing.title + ': ' + details.obj_state
          : 'This booking is not yours.'
      },
    }
    addEventListener('message', ({ source, data }) => {
      if (source === parent) NativeBridge.resultForCallback(data.replyId, data.result)
    })
    call('iOSBookingDetails.getUserInfo')
  </script>
`

/** Shared links redirect to the app, as they do on phones. */
const shared = ['/boards/*', '/pages/listings/*', '/ideas/*', '/invite/*', '/claim/*']

/** Placeholders for the web sites that the app links to. Registered last, because it handles every other page. */
export function pageRoutes() {
  const app = new Hono()

  app.get('/to/:form', publicRoute, (c) =>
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

  app.get('/pages/booking-details.html', publicRoute, (c) =>
    c.html(page('Your booking', bookingDetails)),
  )

  app.on('GET', shared, publicRoute, (c) => {
    const address = new URL(c.req.url)
    address.port = process.env.PORT ?? '8081'
    // The app has another name for the route of a referral link.
    address.pathname = address.pathname.replace('/claim/', '/referrals/')
    return c.redirect(address.href)
  })

  app.get('*', publicRoute, (c) => {
    if (!c.req.header('accept')?.includes('text/html')) return c.notFound()
    return c.html(
      page('Corvantia', html`<p>The local server shows this in place of ${c.req.path}.</p>`),
    )
  })
  return app
}
