/*
 * Checks both sides of the development log in one loop: in the first pass a watcher takes the
 * action, in the second there are no watchers.
 */
import { getOutstandingBalance } from 'app/screens/ManageBooking/manageBookingSlice'
import { manageBookingWatchers } from 'app/screens/ManageBooking/manageBookingState'
import { startTestStore } from './startTestStore'

test('in development, an action that no worker takes is logged', async () => {
  const consoleError = jest.spyOn(console, 'error').mockImplementation(() => {})
  for (const watchers of [manageBookingWatchers, []]) {
    const { dispatch, stop } = startTestStore(watchers)
    // In the second pass this proves that the first one logged nothing.
    expect(consoleError).not.toHaveBeenCalled()
    dispatch(getOutstandingBalance({ bookingId: 'booking-1' }))
    // The channel looks for a worker in a microtask, which has to run before the check.
    await Promise.resolve()
    stop()
  }
  expect(consoleError).toHaveBeenCalledWith(
    expect.stringContaining('manageBooking/getOutstandingBalance'),
  )
  consoleError.mockRestore()
})
