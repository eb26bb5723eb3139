/*
 * Runs the host rules screen inside the real navigator and store, and plays the server's part by
 * dispatching the result actions by hand. The steps build on each other: the policy has to be
 * required before its failure can show, and the rules have to be accepted before a change can undo
 * that.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { Navigate } from 'app/navigation/navigationService'
import {
  getSocialEventsPolicyFailure,
  getSocialEventsPolicySuccess,
} from 'app/records/bookingInProgress/hostRulesSlice'
import { getBookingPricingSuccess } from 'app/records/bookingInProgress/reviewPricingSlice'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
import { SpaceTypeVariant } from 'app/records/prices/bookingInformation'
import { recordOpened } from 'app/services/state/keptById'
import { renderNavigator } from 'app/store/renderNavigator'

test('a guest can retry loading the event policy, and has to accept rules again that have changed', async () => {
  const listingId = 'loft'
  const store = await renderNavigator({ user: 'guest' })
  // The listing has to be in the store before navigating, because Rules renders nothing for a
  // listing without an _id.
  await act(async () => {
    store.dispatch(recordOpened({ _id: listingId }))
    store.dispatch(getListingSuccess({ ...DEFAULT_LISTING, _id: listingId }))
  })
  await act(async () => Navigate('HostRulesScreen', { listingId }))
  // This flag in the quote makes the policy required, and only then does the screen mount the
  // section that can fail and be retried.
  const risk = { guest_social_events_policy_agreement_required: true }
  const data = { children: [{ type: SpaceTypeVariant.Rental, meta: { risk } }] }
  await act(async () => store.dispatch(getBookingPricingSuccess({ listingId, data })))
  await act(async () => store.dispatch(getSocialEventsPolicyFailure({ listingId })))
  // The first button belongs to the price, which has no server in this test.
  const retryButtons = () => screen.queryAllByText('Try again')
  expect(retryButtons()).toHaveLength(2)
  // Index 1 is the policy's own button. Pressing it requests the policy again, which takes its
  // failure message away, so the count falls from 2 to 1.
  await act(async () => void fireEvent.click(retryButtons()[1]))
  expect(retryButtons()).toHaveLength(1)
  const policy = ['No fireworks.']
  await act(async () => store.dispatch(getSocialEventsPolicySuccess({ listingId, policy })))
  screen.getByText('No fireworks.')

  const box = () => screen.getByRole('checkbox')
  const isTicked = () => box().getAttribute('aria-checked')
  await act(async () => void fireEvent.click(box()))
  expect(isTicked()).toBe('true')
  const rules = 'No confetti.'
  // The same listing arrives with other rules. Its described terms no longer equal the accepted
  // ones, so the box loses its tick without a click.
  await act(async () =>
    store.dispatch(getListingSuccess({ ...DEFAULT_LISTING, _id: listingId, rules })),
  )
  expect(isTicked()).toBe('false')
})
