import { StackActions } from '@react-navigation/native'
import {
  PricingCalcEditDayAnalytics,
  PricingCalcExtendDayAnalytics,
} from 'app/analytics/bookingEvents'
import { Dispatch } from 'app/navigation/navigationService'
import { useChosenDays } from './useChosenDays'

/** The chosen days of the booking in progress, and how the guest changes them. */
export function useCreateBookingDateSection(listingId: string) {
  const { extendADay, editADay, removeADay, ...days } = useChosenDays(listingId, (params) =>
    // A second calendar, which leads back to here: the first one lies below the booking's other steps.
    Dispatch(StackActions.push('BookingCalendarScreen', params)),
  )
  return {
    ...days,
    onPressExtendADay() {
      PricingCalcExtendDayAnalytics(listingId || null)
      extendADay()
    },
    onPressEditADay(index: number) {
      PricingCalcEditDayAnalytics()
      editADay(index)
    },
    onPressRemoveADay: removeADay,
  }
}
