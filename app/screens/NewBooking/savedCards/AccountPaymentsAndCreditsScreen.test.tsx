/*
 * Runs the payments screen inside the app's navigator and store, to check that a card entered
 * during a new booking is listed and selected beside the saved one.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { DialogHost } from 'app/platform/views/dialog'
import { getCreditCardsSuccess } from 'app/records/cards/cardsSlice'
import { recordOpened } from 'app/services/state/keptById'
import { renderNavigator, openScreen } from 'app/store/renderNavigator'

test('a new booking may be paid with a card that isn’t saved', async () => {
  const { dispatch } = await renderNavigator({ user: 'guest' })
  render(<DialogHost />)
  const listingId = 'loft'
  await act(async () => {
    dispatch(recordOpened({ listingId }))
    dispatch(getCreditCardsSuccess({ data: [{ id: 'c1', brand: 'Visa', last4: '1111' }] }))
  })
  await openScreen('AccountPaymentsCreditsScreen', { fromBooking: true, listingId })
  fireEvent.click(screen.getByLabelText('Add a credit or debit card'))
  fireEvent.click(await screen.findByText('•••• 4242'))
  const list = screen.getByLabelText('Payment methods')
  // Text content joins the rows without a separator, so the string also fixes their order: new
  // card first. The saved card has no expiry, hence no date after 1111.
  await waitFor(() => expect(list.textContent).toBe('•••• 4242Visa 1111'))
  expect(list.querySelector('[aria-checked=true]')?.textContent).toBe('•••• 4242')
})
