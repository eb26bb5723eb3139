import { useDispatch, useStore } from 'react-redux'
import { askForAppRating } from 'app/session/askForAppRating'
import type { RootState } from 'app/session/rootState'
import { selectReviewableBookingIds } from './manageBookingSelectors'

export function useAppRateTrigger() {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  return {
    /** Only in the conversation of a booking that the host has just accepted. */
    checkBookingAndSendAppRate(bookingId: string) {
      if (selectReviewableBookingIds(getState()).includes(bookingId)) dispatch(askForAppRating())
    },
  }
}
