/*
 * Checks that what a guest types into the activity field is matched against the known activities
 * and saved for the listing when the screen closes. Each case opens the screen in a real
 * navigator, types a text, reads the pressed rows, goes back and then reads the planning from the
 * store.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { selectPlanning } from 'app/records/bookingInProgress/newBookingSelectors'
import { envReducer } from 'app/session/envSlice'
import { renderNavigator } from 'app/store/renderNavigator'

/**
 * The longer name comes first, so a match by prefix alone would pick it for "fete " and fail the
 * first case.
 */
const names = ['Fête d’anniversaire', 'Fête']
const env = {
  ...envReducer(undefined, { type: '' }),
  bookingActivities: names.map((name) => ({ id: name, dropdown: name })),
}

// Each row holds the typed text, the rows expected to be pressed, and the text expected in the
// store.
test.each([
  ['fete ', ['Fête'], 'Fête'],
  ['concert', [], 'concert'],
])('"%s" checks %j and is saved as "%s"', async (typed, checked, saved) => {
  const store = await renderNavigator({ user: 'guest', state: { env } })
  // This screen is opened first so that GoBack has a screen to return to.
  await act(async () => Navigate('BookingDetailsScreen', { listingId: 'loft' }))
  await act(async () => Navigate('SelectActivityScreen', { listingId: 'loft' }))
  const field = screen.getByRole('textbox', { name: 'What are you planning?' })
  fireEvent.change(field, { target: { value: typed } })
  const rows = screen.queryAllByRole('button', { pressed: true })
  expect(rows.map(({ textContent }) => textContent)).toEqual(checked)
  await act(async () => GoBack())
  expect(selectPlanning(store.getState(), 'loft')).toBe(saved)
})
