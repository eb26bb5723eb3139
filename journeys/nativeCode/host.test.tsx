import { waitFor } from '@testing-library/react-native'
import { followLink, press, pressText, findText, startPhone, type } from './phone'

test('a host accepts a request and writes to a guest', async () => {
  const { state, control } = await startPhone({ user: 'host-1', link: 'booking_details/booking-2' })
  const findBooking = (bookingId: string) => state.bookings.find(({ id }) => id === bookingId)
  await press('manageBookingBtn')
  const countOpenedChats = () =>
    control.received('/chat/channels').filter(({ path }) => path === '/chat/channels').length
  const untilChatOpens = (times: number) => waitFor(() => expect(countOpenedChats()).toBe(times))
  await press('messageGuestBtn')
  await untilChatOpens(1)
  await press('bookingHeaderCnt')
  await press('receiptBtn')
  await press('socialEventPolicyCheckbox')
  // Opening the conversation that led here, and going back, leaves the request unchanged.
  await press('messageGuestBtn')
  await untilChatOpens(2)
  await press('backBtn')
  await pressText('Accept booking')
  await findText('Your booking is confirmed')
  expect(findBooking('booking-2')?.state).toBe('ACTIVE')

  await followLink('inbox/booking-1')
  await type('autoCompleteTxt', 'The door is open from nine.')
  await press('sendMessageBtn')
  await findText('The door is open from nine.')
  // Optimistic: the message shows before the server has it.
  const bodies = () => findBooking('booking-1')?.messages.map(({ body }) => body)
  await waitFor(() => expect(bodies()).toContain('The door is open from nine.'))
})
