import { useIsFocused } from '@react-navigation/native'
import { useEffectEvent, useLayoutEffect, useRef } from 'react'
import { useStore } from 'react-redux'
import { useLeaveWarning } from 'app/platform/links/leaveWarning'
import { useListing } from 'app/records/listings/useListing'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  beginDraft,
  endDraft,
  forDraft,
  hasDraft,
  selectDraftListingId,
  showDraft,
} from './bookingDrafts'
import { resetCheckout } from './checkoutSlice'
import { clearCreateBookingFields } from './clearCreateBookingFields'
import { resetInquiryState } from './inquirySlice'
import { selectReviewPricingDates } from './newBookingSelectors'

/**
 * Brings the booking of this listing to the front with the screen, before anything there asks for a price.
 * The listing's page begins it. A step does so only where the page is gone, as it is after a sign-out.
 */
export function useDraft(listingId: string, isPage = false) {
  const { dispatch, getState } = useStore<RootState>()
  const isFocused = useIsFocused()
  const isInFront = useAppSelector(
    (state) => selectDraftListingId(state) === listingId && !state.drafts.isCovered,
  )
  const hasBegun = useRef(false)

  const begin = useEffectEvent(() => {
    hasBegun.current = true
    dispatch(beginDraft(listingId))
  })
  useLayoutEffect(() => {
    if (isPage) begin()
    return () => {
      if (!hasBegun.current) return
      hasBegun.current = false
      dispatch(forDraft(listingId, clearCreateBookingFields()))
      dispatch(forDraft(listingId, resetInquiryState()))
      dispatch(forDraft(listingId, resetCheckout()))
      dispatch(endDraft(listingId))
    }
  }, [dispatch, listingId, isPage])

  useLayoutEffect(() => {
    if (!isFocused || isInFront) return
    if (hasDraft(getState(), listingId)) dispatch(showDraft(listingId))
    else begin()
  }, [dispatch, getState, isFocused, isInFront, listingId])
}

/** The same for a step, which gets its listing. */
export function useDraftStep(listingId: string) {
  useDraft(listingId)
  const hasDays = useAppSelector(selectReviewPricingDates).length > 0
  useLeaveWarning(useIsFocused() && hasDays)
  return useListing(listingId).listing
}
