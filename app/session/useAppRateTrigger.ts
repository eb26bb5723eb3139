import { useStore } from 'react-redux'
import { selectReviewableBookingIds } from './appRatingSlice'
import { askForAppRating } from './askForAppRating'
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
