import { useStore } from 'react-redux'
import { askForAppRating } from './askForAppRating'
import { selectReviewableBookingIds } from './appRatingSlice'
import type { RootState } from './rootState'

export function useAppRateTrigger() {
  const { dispatch, getState } = useStore<RootState>()
  return {
    /** Only in the conversation of a booking that the host has just accepted. */
    checkBookingAndSendAppRate(bookingId: string) {
      if (selectReviewableBookingIds(getState()).includes(bookingId)) dispatch(askForAppRating())
    },
  }
}
