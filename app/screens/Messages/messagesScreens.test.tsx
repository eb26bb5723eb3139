import { selectActiveBooking } from 'app/records/bookings/bookingsSelectors'
import { act, screen, waitFor } from '@testing-library/react'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { setSession } from 'app/screens/Auth/authSlice'
import { bookingsWatchers } from 'app/screens/Bookings/bookingsState'
import { startTestServer } from 'app/services/startTestServer'
import { drawNavigator } from 'app/store/drawNavigator'
import { getMessageThreads, getMessageThreadsSuccess } from './messagesSlice'
import { inquiryMessageWatchers } from './messagesState'

const go = (...route: Parameters<typeof Navigate>) => act(async () => Navigate(...route))

test('an empty inbox says so once both lists have come, and while it is asked for again', async () => {
  const { dispatch } = await drawNavigator({ user: 'guest' })
  await go('MessageThreadsScreen')
  const answer = (isPriority: boolean) => {
    const data = { threads: {}, totalCount: 0, isPriority, reset: true }
    return act(async () => void dispatch(getMessageThreadsSuccess({ data, message: '' })))
  }
  const findNotice = () => screen.queryByTestId('noContentLbl')
  await answer(true)
  expect(findNotice()).toBeNull()
  await answer(false)
  expect(findNotice()).toBeTruthy()
  await act(async () => void dispatch(getMessageThreads({ type: 'requested' })))
  expect(findNotice()).toBeTruthy()
})

test('a conversation finds its booking again after another one was open above it', async () => {
  const server = await startTestServer()
  const session = await server.signIn('guest-1')
  const watchers = [...bookingsWatchers, ...inquiryMessageWatchers]
  const { dispatch, getState } = await drawNavigator({ watchers })
  await act(async () => void dispatch(setSession(session)))
  const waitForBooking = (id: string) =>
    waitFor(() => expect(selectActiveBooking(getState())?.details?.booking_id).toBe(id))

  await go('MessageChatScreen', { bookingId: 'booking-4' })
  await waitForBooking('booking-4')
  await go('ManageBooking', { bookingId: 'booking-1' })
  await waitForBooking('booking-1')
  await act(async () => GoBack())
  await waitForBooking('booking-4')
  await server.close()
})
