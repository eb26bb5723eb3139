import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { getDeepLink } from 'app/navigation/deepLinks'
import { DeeplinkNavigationSubject$ } from 'app/navigation/deepLinkSubject'
import { CurrentRoute } from 'app/navigation/navigationService'
import { profileWatchers } from 'app/screens/Account/accountState'
import { termsWatchers } from 'app/screens/Auth/authState'
import { startTestServer } from 'app/services/startTestServer'
import { renderNavigator } from 'app/store/renderNavigator'
import { forAllTests } from 'server/forAllTests'

const server = forAllTests(startTestServer)

const answers = () =>
  server.control
    .received('/v1/profiles/me/experience')
    .filter(({ method }) => method === 'PUT')
    .map(({ body }) => body)

test.each([
  ['Continue', true, 'NotificationSettings'],
  ['Decline', false, 'LandingScreen'],
])('only a button closes the updated terms: %s', async (button, complete_exp, next) => {
  DeeplinkNavigationSubject$.next({})
  await server.signIn('guest-1')
  server.state.pendingTerms.set('guest-1', 'Read **this *and* that** and go on')
  await renderNavigator({ user: 'guest', watchers: [...profileWatchers, ...termsWatchers] })

  await screen.findByText('Updated Corvantia Services Agreement')
  expect(CurrentRoute()).toBe('TosScreen')
  expect(document.body.textContent).toContain('Read this and that and go on')

  const link = getDeepLink('https://www.corvantia.com/settings')!
  await act(async () => DeeplinkNavigationSubject$.next(link))
  expect(CurrentRoute()).toBe('TosScreen')

  fireEvent.click(screen.getAllByText(button).at(-1)!)
  await waitFor(() => expect(answers()).toEqual([{ _id: 'terms', complete_exp }]))
  await waitFor(() => expect(CurrentRoute()).toBe(next))
})
