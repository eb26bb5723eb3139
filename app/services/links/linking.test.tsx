/*
 * Renders the useLinking hook with a real store and checks the address that reaches window.open
 * for a given language. A second test lets an opening fail and looks for the address in the error
 * dialog.
 */
import { render, renderHook, screen } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { settings } from 'app/platform/settings/settings'
import { DialogHost } from 'app/platform/views/dialog'
import { setPreferredLangRequest } from 'app/screens/Account/languageSlice'
import { startTestStore } from 'app/store/startTestStore'
import { openOrShowError } from './openURL'
import { useLinking } from './useLinking'

const { BASE_WWW_URL: site, HELP_CENTER_URL: help } = settings

type Links = ReturnType<typeof useLinking>

// Rows take the links as an argument because the openers exist only after the hook has rendered.
// Neighbouring rows need different addresses: openURL remembers the last one across tests and
// would ignore a repetition within its double-tap time.
test.each<[string, (links: Links) => Promise<void>, string]>([
  ['en-US', (links) => links.openTermsURL(), `${site}legal/terms`],
  ['en-GB', (links) => links.openTermsURL(), `${site}uk/legal/terms`],
  ['fr-FR', (links) => links.openTermsURL(), `${site}fr/legal/terms`],
  ['fr-FR', (links) => links.openLocalizedQuestionsLink(), `${help}hc/fr`],
  ['en-AU', (links) => links.openLocalizedQuestionsLink(), `${help}hc/en`],
  ['de-DE', (links) => links.openIdvZendesk(), `${help}hc/de-de/requests/new`],
  [
    'en-US',
    (links) => links.openMapsURL('1 A & B St #2'),
    'https://maps.apple.com/?address=1%20A%20%26%20B%20St%20%232',
  ],
])('in %s, link %#', async (preferredLang, open, address) => {
  const opened = jest.spyOn(window, 'open').mockReturnValue(null)
  const store = startTestStore([])
  // The language must be in the store before the hook renders, since the openers capture their
  // addresses during the render.
  store.dispatch(setPreferredLangRequest(preferredLang))
  const { result } = renderHook(useLinking, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  })
  // A double tap opens one page.
  await Promise.all([open(result.current), open(result.current)])
  // The first call records its address before it awaits anything, so the second one returns early
  // and the list has a single entry.
  expect(opened.mock.calls.map(([opening]) => opening)).toEqual([address])
  opened.mockRestore()
})

test('the error for a page that cannot be opened contains its URL', async () => {
  // The rejection is caught inside, so this await completes and the dialog can be checked.
  await openOrShowError('https://calendars.example', () => Promise.reject(new Error('No browser')))
  render(<DialogHost />)
  expect(screen.getByText(/https:\/\/calendars\.example/)).toBeTruthy()
})
