/*
 * Checks that a successful upload doesn't pull the guest away from a screen opened on top of the
 * submission, and that the move to `IdeasScreen` follows once they go back.
 */
import { act, waitFor } from '@testing-library/react'
import { CurrentRoute, GoBack } from 'app/navigation/navigationService'
import {
  getUgcEligibleBookingsSuccess,
  setSelectedBookingId,
} from 'app/screens/IdeasPages/ideasSlice'
import { IdeasPhotoSubmissionSubject$ } from 'app/screens/IdeasPages/ideasSubjects'
import { renderNavigator, openScreen } from 'app/store/renderNavigator'

test('after an upload the app moves on once the guest is back from the screen above', async () => {
  const { dispatch } = await renderNavigator({ user: 'guest' })
  const booking = { id: 'booking-1', role: 'guest', activityType: 'Party', numOfImagesUploaded: 0 }
  await act(async () => {
    dispatch(getUgcEligibleBookingsSuccess({ bookings: [booking] }))
    dispatch(setSelectedBookingId(booking.id))
  })
  await openScreen('IdeasPhotoSubmissionScreen')
  await openScreen('AccountHelpScreen')
  // `uploadPhotosWorker` emits this event after a successful submission. Sending it directly
  // spares the test an upload.
  await act(async () => IdeasPhotoSubmissionSubject$.next({ success: true }))
  expect(CurrentRoute()).toBe('AccountHelpScreen')
  await act(async () => GoBack())
  await waitFor(() => expect(CurrentRoute()).toBe('IdeasScreen'))
})
