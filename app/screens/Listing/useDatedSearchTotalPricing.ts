import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'
import type { PrefilledDate } from 'app/screens/NewBooking/bookingCalendarSlice'
import { selectInquiryDates, selectPrefilledDate } from 'app/screens/NewBooking/newBookingSelectors'
import { selectBookingTotalPrice } from 'app/screens/NewBooking/quoteSelectors'
import type { PriceEstimate } from 'app/services/listings/convertPriceEstimateDto'
import { useAppSelector } from 'app/session/useAppSelector'
import { getDatedPricingSteps } from './bookingSheet/bookingSheetSteps'

type SearchedDay = Pick<PrefilledDate, 'dateString' | 'startTime' | 'endTime'>

/** The day that was searched for as the only chosen day of a booking. */
export function getBookingCalendarPayloadFromPrefilledDate({
  dateString,
  startTime,
  endTime,
}: SearchedDay) {
  const reviewPricingDates = [{ date: dateString, startTime, endTime }]
  return { reviewPricingDates, inquiryDates: convertReviewDatesToSchedule(reviewPricingDates) }
}

type Options = {
  /** A price is on its way. */
  isLoading: boolean
  priceEstimate: PriceEstimate | null
  isFullService?: boolean
  userShouldSeeTotalPrice?: boolean
}

/** Tells when the day of a search has to become the booking's day, and when to ask for its price. */
export function useDatedSearchTotalPricing({
  isLoading,
  priceEstimate,
  isFullService = false,
  userShouldSeeTotalPrice = false,
}: Options) {
  const prefilledDate = useAppSelector(selectPrefilledDate)
  const quoteTotal = useAppSelector(selectBookingTotalPrice)
  const hasDays = useAppSelector(selectInquiryDates).length > 0
  return {
    ...getDatedPricingSteps({
      userShouldSeeTotalPrice,
      isFullService,
      hasEstimate: !!priceEstimate,
      isLoading,
      quoteTotal,
      hasPrefilledDate: !!prefilledDate,
      hasDays,
    }),
    submitDateAndTimePayload: prefilledDate
      ? getBookingCalendarPayloadFromPrefilledDate(prefilledDate)
      : null,
  }
}
