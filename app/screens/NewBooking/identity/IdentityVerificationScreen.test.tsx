/*
 * Plays one guest's story on the identity screen against a test server: a cancelled sheet, a
 * failed check that rules out another attempt, and a check of a different listing that succeeds.
 * Sagas and store are real, while the failed result is dispatched directly instead of being polled
 * for.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Navigate } from 'app/navigation/navigationService'
import { DialogHost } from 'app/platform/views/dialog'
import {
  pollIdentitySessionRequest,
  pollIdentitySessionSuccess,
} from 'app/records/bookingInProgress/bookingDetailsSlice'
import { setSession } from 'app/screens/Auth/authSlice'
import { identityVerificationSaga } from 'app/screens/NewBooking/checkoutState'
import { startTestServer } from 'app/services/startTestServer'
import { postContextToState } from 'app/session/userSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { forAllTests } from 'server/forAllTests'

const server = forAllTests(startTestServer)

test('a guest can cancel the check; one who is too young sees the reason and can’t retry, until a check for another booking succeeds', async () => {
  const store = await renderNavigator({ watchers: identityVerificationSaga })
  render(<DialogHost />)
  const listingId = '10062'
  const session = await server.signIn('host-2')
  await act(async () => {
    // The id used here, `host-2`, is also the one in the path that is rewritten further down.
    store.dispatch(setSession(session))
    store.dispatch(postContextToState({ credentials: { ssoId: 'host-2' } }))
  })
  await act(async () => Navigate('IdentityVerificationScreen', { listingId, askedBy: '' }))

  fireEvent.click(await screen.findByTestId('verifyIdentityBtn'))
  fireEvent.click(await screen.findByText('Cancel'))
  await screen.findByText(/requires identity verification to be completed/)

  const failed = { verification_status: 'failed', failure_code: 'under_supported_age' }
  // The session has no `retry`, so `session.retry === true` is false and the button goes away,
  // while the failure code picks the age message.
  await act(async () => store.dispatch(pollIdentitySessionSuccess({ listingId, session: failed })))
  await screen.findByText('You do not meet the age requirement to book this space.')
  screen.getByText('Contact Support')
  expect(screen.queryByTestId('verifyIdentityBtn')).toBeNull()

  // The check for another booking, on a screen above this one, succeeds.
  const verified = { verification_status: 'verified' }
  // The answer has to be replaced before the poll is requested, because the worker reads this very
  // path.
  server.control.rewrite('/v2/payments/users/host-2/verification', () => verified)
  await act(async () => store.dispatch(pollIdentitySessionRequest({ listingId: '10063' })))
  await screen.findByText('Verified')
})
