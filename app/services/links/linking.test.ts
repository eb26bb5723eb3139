/*
 * Checks which address the browser is asked to open for a language, and that a failed opening ends
 * in a dialog with the address in it. window.open is replaced by a spy, so no page is loaded.
 */
import { render, screen } from '@testing-library/react'
import { createElement } from 'react'
import { settings } from 'app/platform/settings/settings'
import { DialogHost } from 'app/platform/views/dialog'
import { openOrTell } from './openURL'
import { connectLinking, useLinking as openersOf } from './useLinking'

const links = openersOf()
const { BASE_WWW_URL: site, HELP_CENTER_URL: help } = settings

// The last row holds characters that would break a query: an unencoded "&" would end the address
// parameter and "#" would start a fragment.
test.each([
  ['en-US', links.openTermsURL, `${site}legal/terms`],
  ['en-GB', links.openTermsURL, `${site}uk/legal/terms`],
  ['fr-FR', links.openTermsURL, `${site}fr/legal/terms`],
  ['fr-FR', links.openLocalizedQuestionsLink, `${help}hc/fr`],
  ['en-AU', links.openLocalizedQuestionsLink, `${help}hc/en`],
  ['de-DE', links.openIdvZendesk, `${help}hc/de-de/requests/new`],
  [
    'en-US',
    () => links.openMapsURL('1 A & B St #2'),
    'https://maps.apple.com/?address=1%20A%20%26%20B%20St%20%232',
  ],
])('in %s, link %#', async (preferredLang, open, address) => {
  const opened = jest.spyOn(window, 'open').mockReturnValue(null)
  connectLinking(() => ({ preferredLang }))
  // A double press opens one page.
  await Promise.all([open(), open()])
  // Comparing the whole list checks the number of openings as well as the address.
  expect(opened.mock.calls.map(([opening]) => opening)).toEqual([address])
  opened.mockRestore()
})

test('a page that cannot be opened is named', async () => {
  await openOrTell('https://calendars.example', () => Promise.reject(new Error('No browser')))
  render(createElement(DialogHost))
  expect(screen.getByText(/https:\/\/calendars\.example/)).toBeTruthy()
})
