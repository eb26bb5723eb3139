/*
 * Derives the title, highlight and press handler of a date button from the search's calendar type,
 * dates, weekdays and months in the store. A change to one of them renders the caller again.
 */
import { useUserLocale } from 'app/i18n/useUserLocale'
import { Navigate } from 'app/navigation/navigationService'
import {
  getSearchAvailabilityFilterLabel,
  hasAvailabilityFilter,
} from 'app/records/search/availabilityLabel'
import {
  selectFilterDates,
  selectFilterDows,
  selectFilterMonths,
  selectSearchCalendarType,
} from 'app/records/search/searchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** The props of the date filter's button. */
export function useAvailabilityButton(isCarousel: boolean) {
  const preferredLocale = useUserLocale()
  const dates = useAppSelector(selectFilterDates)
  const dows = useAppSelector(selectFilterDows)
  const months = useAppSelector(selectFilterMonths)
  const calendarType = useAppSelector(selectSearchCalendarType)
  // The label and the highlight are computed from this same object, so both describe the same
  // choice.
  const choice = { dates, dows, months, calendarType }
  return {
    title: getSearchAvailabilityFilterLabel({ isCarousel, preferredLocale, ...choice }),
    highlighted: hasAvailabilityFilter(choice),
    onPress: () => Navigate('SearchDateTimeScreen'),
  }
}
