import { StackActions } from '@react-navigation/native'
import {
  PricingCalcEditDayAnalytics,
  PricingCalcExtendDayAnalytics,
} from 'app/analytics/bookingEvents'
import { Dispatch } from 'app/navigation/navigationService'
import { useChosenDays } from './useChosenDays'

/** `useChosenDays` for the steps of a booking, with analytics events. */
export function useCreateBookingDateSection(listingId: string) {
  const { extendADay, editADay, removeADay, ...days } = useChosenDays(listingId, (params) =>
    // Pushes a second calendar, which returns to this step. The first one is further down in the stack.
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
