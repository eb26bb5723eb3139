import { useDispatch, useStore } from 'react-redux'
import { TrackAppReviewDialogShown, TrackAppReviewDialogSuccess } from 'app/analytics/appEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { askForReview } from 'app/platform/device/storeReview'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'
import { selectAppReviewed, selectReviewableBookingIds } from './manageBookingSelectors'
import { setIsAppRated } from './manageBookingSlice'

/** Asks for a rating in the phone's store, at most once while the app runs. */
export function useAppRateTrigger() {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()

  async function sendRateTrigger() {
    if (selectAppReviewed(getState())) return
    dispatch(setIsAppRated())
    const isHost = profilesMeIsHostSelector(getState())
    TrackAppReviewDialogShown(isHost)
    try {
      if (await askForReview()) TrackAppReviewDialogSuccess(isHost)
    } catch (error) {
      reportFailure('askForReview', error)
    }
  }

  return {
    sendRateTrigger: () => void sendRateTrigger(),
    /** Only in the conversation of a booking that the host has just accepted. */
    checkBookingAndSendAppRate(bookingId: string) {
      if (selectReviewableBookingIds(getState()).includes(bookingId)) void sendRateTrigger()
    },
  }
}
