/*
 * Serves the settings that the app reads from the server, and the translated texts and lists for
 * one locale. The routes only read seed data, except that the settings route counts down
 * `control.responsesWithoutMetros`, which is shared by all callers. Links in the settings are
 * built from the address of the request, so they lead back to the host that the client has
 * reached.
 */
import { Hono } from 'hono'
import { localeCodes } from 'app/i18n/locale'
import type { Control } from '../control'
import { publicRoute } from '../guards'
import { activityNames, keywordsFor } from '../seed/activities'
import { categoriesIn } from '../seed/addOnCategories'
import { metros } from '../seed/metros'
import { cancellationPolicies, socialEventsPolicy } from '../seed/policies'
import { createTranslator } from '../seed/translations'
import { HANDSHAKE } from '../session'

/**
 * Drops language and separator: `en-US` gives `US`. Two locales of one country yield the same code
 * twice, which `Object.fromEntries` merges below.
 */
const countries = localeCodes.map((code) => code.slice(3))
const inSquareFeet = ['US', 'CA', 'GB']
const area = (unit: string) => ({ units_of_measurement: { area: unit } })

export function envRoutes(control: Control) {
  const app = new Hono()

  app.get('/v1/env/ios', publicRoute, (c) => {
    // Expo's server names its folder in the same way: `npm start` recognises both by it.
    c.header('X-React-Native-Project-Root', encodeURI(process.cwd()))
    const origin = new URL(c.req.url).origin
    // The counter says how many more responses leave the metros out. At 2, the next two send an
    // empty list and lower it to 1 and 0; the third sends the metros again.
    const hasMetros = control.responsesWithoutMetros === 0
    if (!hasMetros) control.responsesWithoutMetros--
    return c.json({
      uris: {
        reset_password_uri: `${origin}/pages/reset-password`,
        booking_details_uri: `${origin}/pages/booking-details`,
        add_space_outbound_uri: `${origin}/pages/list-your-space`,
      },
      metros: hasMetros ? metros : [],
      // Without a key, the app mocks the payment service itself.
      stripe: {},
      // Without a key of the chat service, this server mocks it.
      stream_enabled: true,
      countries: Object.fromEntries(
        countries.map((code) => [code, area(inSquareFeet.includes(code) ? 'sqft' : 'sqm')]),
      ),
      active_locales: Object.fromEntries(localeCodes.map((code) => [code, true])),
      feature_flags: { is_edit_space_enabled: true, is_awards_program_enabled: true },
      google: { google_analytics_token: 'GA1.1.1234567890.1700000000' },
      corvantia: { sso_handshake_encoded: HANDSHAKE },
    })
  })

  app.get('/v1/env/ios/:locale', publicRoute, (c) =>
    c.json({
      social_events_policy: socialEventsPolicy.map(createTranslator(c.req.param('locale'))),
    }),
  )
  app.get('/v1/env/keywords/:locale', publicRoute, (c) =>
    c.json({ response: keywordsFor(c.req.param('locale')) }),
  )
  app.get('/v1/env/activities/:locale', publicRoute, (c) =>
    c.json(activityNames(c.req.param('locale'))),
  )
  app.get('/v1/env/spaces/:locale', publicRoute, (c) => {
    // One translator serves all policies of the response. Only name and description are replaced,
    // other fields pass through unchanged.
    const translate = createTranslator(c.req.param('locale'))
    return c.json({
      cancellation_policies: cancellationPolicies.map((policy) => ({
        ...policy,
        name: translate(policy.name),
        description: translate(policy.description),
      })),
    })
  })
  app.get('/v1/env/addons/:locale', publicRoute, (c) => c.json(categoriesIn(c.req.param('locale'))))
  return app
}
