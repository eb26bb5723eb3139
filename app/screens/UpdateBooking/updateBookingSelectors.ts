import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from 'app/session/rootState'

export const selectPickersLoading = (state: RootState) => state.updateBooking.pickersLoading
export const selectPickersFailed = (state: RootState) => state.updateBooking.pickersFailed
export const selectPickerStartTimes = (state: RootState) => state.updateBooking.pickerStartTimes
export const selectPickerEndTimes = (state: RootState) => state.updateBooking.pickerEndTimes
export const selectSelectedStartIndex = (state: RootState) => state.updateBooking.selectedStartIndex
export const selectSelectedEndIndex = (state: RootState) => state.updateBooking.selectedEndIndex
export const selectGuestUpdateReviewDates = (state: RootState) => state.updateBooking.reviewDates
export const selectAttendeeIndex = (state: RootState) => state.updateBooking.attendeeIndex
export const selectNumOfUpdateGuests = (state: RootState) => state.updateBooking.numOfGuests
export const selectAttendeeErrorMessage = (state: RootState) =>
  state.updateBooking.attendeeErrorMessage
export const selectUpdatedAddons = (state: RootState) => state.updateBooking.selectedAddons
export const selectInitialQuoteAddOnsIds = (state: RootState) =>
  state.updateBooking.initialQuoteAddOnsIds
export const selectAddOnsAreMerged = (state: RootState) => state.updateBooking.addOnsMerged
export const selectOverlappingReviewDates = (state: RootState) =>
  state.updateBooking.overlappingReviewDates
export const selectUpdateAlcoholConsumed = (state: RootState) => state.updateBooking.alcoholConsumed
export const selectUpdateProcessing = (state: RootState) => state.updateBooking.isUpdateProcessing
export const selectUpdateComplete = (state: RootState) => state.updateBooking.isUpdateComplete
export const selectUpdateError = (state: RootState) => state.updateBooking.updateErrorMessage
export const selectPendingUpdateQuote = (state: RootState) => state.updateBooking.pendingUpdateQuote
export const selectUpdateQuoteError = (state: RootState) =>
  state.updateBooking.updateQuoteFailureMessage
export const selectUpdateQuoteLoading = (state: RootState) => state.updateBooking.isLoadingQuote
export const selectRemainingSPPaymentRequired = (state: RootState) =>
  state.updateBooking.remainingSPPaymentRequired
export const selectGuestApplyCredits = (state: RootState) => state.updateBooking.applyCredits
export const selectCreditsLoading = (state: RootState) => state.updateBooking.creditsLoading
export const selectCreditsToApply = (state: RootState) => state.updateBooking.creditsToApply

/** The chosen add-ons as they are sent. One that the booking had and that is no longer wanted counts 0. */
export const selectAddOnsToSend = createSelector(
  [selectUpdatedAddons, selectInitialQuoteAddOnsIds],
  (addOns, bookedIds) =>
    addOns
      .filter(({ _id = '', count }) => count > 0 || bookedIds.includes(_id))
      .map(({ _id = '', count }) => ({ _id, count })),
)
