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

test('a guest can load the rules for events again, and agrees anew to rules that have changed', async () => {
  const listingId = 'loft'
  const store = await renderNavigator({ user: 'guest' })
  await act(async () => {
    store.dispatch(recordOpened({ _id: listingId }))
    store.dispatch(getListingSuccess({ ...DEFAULT_LISTING, _id: listingId }))
  })
  await act(async () => Navigate('HostRulesScreen', { listingId }))
  const risk = { guest_social_events_policy_agreement_required: true }
  const data = { children: [{ type: SpaceTypeVariant.Rental, meta: { risk } }] }
  await act(async () => store.dispatch(getBookingPricingSuccess({ listingId, data })))
  await act(async () => store.dispatch(getSocialEventsPolicyFailure({ listingId })))
  // Above stands that of the price, which no server has answered here.
  const tries = () => screen.queryAllByText('Try again')
  expect(tries()).toHaveLength(2)
  await act(async () => void fireEvent.click(tries()[1]))
  expect(tries()).toHaveLength(1)
  const policy = ['No fireworks.']
  await act(async () => store.dispatch(getSocialEventsPolicySuccess({ listingId, policy })))
  screen.getByText('No fireworks.')

  const box = () => screen.getByRole('checkbox')
  const isTicked = () => box().getAttribute('aria-checked')
  await act(async () => void fireEvent.click(box()))
  expect(isTicked()).toBe('true')
  const rules = 'No confetti.'
  await act(async () =>
    store.dispatch(getListingSuccess({ ...DEFAULT_LISTING, _id: listingId, rules })),
  )
  expect(isTicked()).toBe('false')
})
