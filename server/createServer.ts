/*
 * Puts the server together from middleware, route groups and a store in memory, and listens once
 * `listRoutes` has accepted the routes. A request passes CORS, the body limit and `control`, then
 * gets the state, and then reaches the guard and the handler of its route. Routes, chat
 * connections and `signIn` share the one `state` object, so a test that changes it changes what
 * the next request finds.
 */
import type { Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { serve } from '@hono/node-server'
import { Hono } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import { cors } from 'hono/cors'
import { serveChatConnections } from './chatConnections'
import { createControl } from './control'
import { listRoutes } from './guards'
import { throwUnsupported } from './httpErrors'
import { imageService } from './imageService'
import { accountRoutes } from './routes/account'
import { attachmentRoutes } from './routes/attachments'
import { availabilityRoutes } from './routes/availability'
import { boardAttachmentRoutes } from './routes/boardAttachments'
import { boardRoutes } from './routes/boards'
import { bookingPaymentRoutes } from './routes/bookingPayments'
import { bookingRoutes } from './routes/bookings'
import { cancellationRoutes } from './routes/cancellations'
import { chatRoutes } from './routes/chat'
import { contractRoutes } from './routes/contracts'
import { envRoutes } from './routes/env'
import { externalCalendarRoutes } from './routes/externalCalendars'
import { feeRoutes } from './routes/fees'
import { guestChangeRoutes } from './routes/guestChanges'
import { guestPhotoRoutes } from './routes/guestPhotos'
import { historyRoutes } from './routes/history'
import { hostCalendarRoutes } from './routes/hostCalendar'
import { identityRoutes } from './routes/identity'
import { inventoryRoutes } from './routes/inventory'
import { listingEditorRoutes } from './routes/listingEditor'
import { listingRoutes } from './routes/listings'
import { messageRoutes } from './routes/messages'
import { messageTemplateRoutes } from './routes/messageTemplates'
import { offerRoutes } from './routes/offers'
import { ownBookingRoutes } from './routes/ownBookings'
import { pageRoutes } from './routes/pages'
import { paymentRoutes } from './routes/payments'
import { placeRoutes } from './routes/places'
import { profileRoutes } from './routes/profiles'
import { quoteRoutes } from './routes/quotes'
import { reviewRoutes } from './routes/reviews'
import { searchRoutes } from './routes/search'
import { ssoRoutes } from './routes/sso'
import { runScheduledJobs } from './scheduledJobs'
import { openSession } from './session'
import { createState } from './state'

/** The limit for request bodies. The longest are videos. */
const MAX_BYTES = 100_000_000

/**
 * Starts the local marketplace server, which keeps all data in memory. Tests start their own on a free port, sign
 * users in with `signIn`, and inspect requests or simulate faults through `control`. Other machines can connect only
 * if another `hostname` is passed.
 */
export async function createServer(port = 0, hostname = '127.0.0.1') {
  const state = createState()
  const control = createControl()
  const app = new Hono()
  // CORS: the browser app runs on another port and sends custom headers.
  app.use(cors({ origin: '*', maxAge: 600 }))
  // Stands before `control`, which reads text bodies into memory: the limit covers that read, too.
  app.use(bodyLimit({ maxSize: MAX_BYTES }))
  // `count` wraps `middleware`, so a request that is delayed or held counts as pending. CORS comes
  // earlier and answers preflight requests itself, so they aren't recorded and use up no fault.
  app.use(control.count, control.middleware)
  // Guards read `state` from the context, so it must be set before they run. The scheduled jobs
  // are called here, on requests that get past `control`, rather than on a timer.
  app.use((c, next) => {
    runScheduledJobs(state)
    c.set('state', state)
    return next()
  })
  // Hono tries handlers in the order in which they were added. The middleware must therefore stay
  // above the routes, and where two patterns match the same path, the group mounted first gets the
  // request.
  app.route('/', historyRoutes(state))
  app.route('/', envRoutes(control))
  app.route('/', ssoRoutes(state, control))
  app.route('/', accountRoutes(state))
  app.route('/', profileRoutes(state))
  app.route('/', placeRoutes())
  app.route('/', searchRoutes(state))
  app.route('/', bookingRoutes(state))
  app.route('/', availabilityRoutes(state))
  app.route('/', hostCalendarRoutes(state))
  app.route('/', externalCalendarRoutes(state))
  app.route('/', quoteRoutes(state))
  app.route('/', bookingPaymentRoutes(state))
  app.route('/', feeRoutes(state))
  app.route('/', identityRoutes(state))
  app.route('/', boardAttachmentRoutes(state))
  app.route('/', boardRoutes(state))
  app.route('/', ownBookingRoutes(state))
  app.route('/', reviewRoutes(state))
  app.route('/', guestPhotoRoutes(state))
  app.route('/', listingEditorRoutes(state))
  app.route('/', listingRoutes(state))
  app.route('/', messageRoutes(state))
  app.route('/', chatRoutes(state))
  app.route('/', attachmentRoutes())
  app.route('/', messageTemplateRoutes(state))
  app.route('/', contractRoutes(state))
  app.route('/', guestChangeRoutes(state))
  app.route('/', cancellationRoutes(state))
  app.route('/', inventoryRoutes(state))
  app.route('/', offerRoutes(state))
  app.route('/', paymentRoutes(state))
  app.route('/', imageService())
  app.route('/', pageRoutes())
  app.notFound((c) =>
    throwUnsupported(`the route "${c.req.method} ${c.req.path}"`, 'server/routes', 404),
  )
  // Must follow the last route, because it reads those added so far. If it throws, nothing listens
  // yet, so `createServer` rejects without leaving a port open.
  const routes = listRoutes(app)

  // Waits until the server listens: with port 0 the system picks a free port, and `address()`
  // below knows it only from then on.
  const server = await new Promise<ReturnType<typeof serve>>((resolve) => {
    const started = serve({ fetch: app.fetch, port, hostname }, () => resolve(started))
  })
  serveChatConnections(server as Server, state)
  // On a busy machine a test's next request can come after node's 5 s, and would find its connection closed.
  Object.assign(server, { keepAliveTimeout: 60_000 })
  return {
    /** Ends with "/", like every base URL. */
    url: `http://localhost:${(server.address() as AddressInfo).port}/`,
    /** All routes with their guards. */
    routes,
    state,
    control,
    // Opens a session directly in the state, without a password or a request, so `control` records
    // nothing.
    signIn: (userId: string) => openSession(state, userId),
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve())
        // `close` calls back once the connections have ended, and a kept-alive one could last up
        // to a minute. This ends them at once, along with requests still in flight. HTTP/2
        // servers, which the type of `serve` allows for, lack the method.
        if ('closeAllConnections' in server) server.closeAllConnections()
      }),
  }
}
