import { getOutstandingBalance } from 'app/screens/ManageBooking/manageBookingSlice'
import { manageBookingWatchers } from 'app/screens/ManageBooking/manageBookingState'
import { startTestStore } from './startTestStore'

test('developers are told of an action that no worker takes', async () => {
  const told = jest.spyOn(console, 'error').mockImplementation(() => {})
  for (const watchers of [manageBookingWatchers, []]) {
    const { dispatch, stop } = startTestStore(watchers)
    expect(told).not.toHaveBeenCalled()
    dispatch(getOutstandingBalance({ bookingId: 'booking-1' }))
    await Promise.resolve()
    stop()
  }
  expect(told).toHaveBeenCalledWith(expect.stringContaining('manageBooking/getOutstandingBalance'))
  told.mockRestore()
})
