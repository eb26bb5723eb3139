/*
 * Links the draft of the date screen with the time picker and the search. The draft yields the
 * weekdays for the default times and tells whether only today is meant; useSearchTimePicker turns
 * both into wheel state, which is passed on to the screen. Submitting or clearing writes the
 * filter first, then drops the prefilled date, then starts the search.
 */
import { useDispatch } from 'react-redux'
import { CalendarTypeEnum } from 'app/basics/enumerations'
import { useQuarterHour } from 'app/components/calendar/useQuarterHour'
import {
  formatFlexibleSearchSelection,
  formatMultidateSearchSelection,
  getIsForTodayOnly,
  getPostFilterRequestPayloadBase,
} from 'app/i18n/searchDateTexts'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { selectFilterKeyword } from 'app/records/search/searchSelectors'
import { clearPrefilledDate, postFiltersRequest } from 'app/records/search/searchSlice'
import { selectSearchedTimeZone } from 'app/screens/Search/derivedSearchSelectors'
import { useSearch } from 'app/screens/Search/useSearch'
import { useAppSelector } from 'app/session/useAppSelector'
import { getDefaultTimePayloadForSelections } from './defaultTimeDays'
import { useSearchTimePicker } from './useSearchTimePicker'

type Choice = {
  selectedDates: string[]
  selectedDows: number[]
  selectedMonths: string[]
  calendarType: CalendarTypeEnum
}

/** The state of the time picker for the selected dates, and callbacks that apply or clear them in the search. */
export function useFlexibleSearchCalendar(choice: Choice) {
  const { selectedDates: dates, selectedDows: dows, selectedMonths: months, calendarType } = choice
  const dispatch = useDispatch()
  const { performSearch } = useSearch()
  const locale = useUserLocale()
  const activity = useAppSelector(selectFilterKeyword)
  const isCalendar = calendarType === CalendarTypeEnum.MULTIPLE
  // Moves on with the clock, so a screen left open past midnight stops treating yesterday as
  // today.
  const now = useQuarterHour(useAppSelector(selectSearchedTimeZone))
  // Weekdays and months never mean today alone, so the flexible tab doesn't hide passed slots.
  const isForTodayOnly = isCalendar && getIsForTodayOnly(dates, new Date(now))
  // Undefined if the flexible tab has no choice; the picker then gets an empty list.
  const days = getDefaultTimePayloadForSelections({ calendarType, dates, dows, months })
  const {
    startTime = '',
    endTime = '',
    ...picker
  } = useSearchTimePicker({
    isForTodayOnly,
    defaultTimesRequestPayload: days ?? [],
  })

  function submitDateAndTime(isTimeWanted: boolean) {
    // Applying counts only while a slot is left. If the last one passes while the sheet is open,
    // the days are submitted without a time. The indices are sent either way, and timeSelected
    // tells whether they were chosen.
    const timeSelected = isTimeWanted && picker.hasTimeLeft
    dispatch(
      postFiltersRequest({
        ...(isCalendar ? { dates, dows: [], months: [] } : { dates: [], dows, months }),
        ...getPostFilterRequestPayloadBase({
          startTime,
          startIndex: picker.selectedStartTimeIndex,
          endTime,
          endIndex: picker.selectedEndTimeIndex,
          calendarType,
          calendar: { timeSelected, isPreselected: picker.isPreselected, activity },
        }),
      }),
    )
    // Otherwise other spaces would still get the day of the last search.
    dispatch(clearPrefilledDate())
    performSearch({ resetMap: false })
  }

  // Null indices mean that no time is stored, so the picker goes back to default times. The type
  // is kept because the screen opens on the tab that the filter names.
  function clearDateFilters(type: CalendarTypeEnum) {
    const noTime = { startTime: '', endTime: '', startIndex: null, endIndex: null, calendar: {} }
    dispatch(postFiltersRequest({ dates: [], dows: [], months: [], ...noTime, calendarType: type }))
    dispatch(clearPrefilledDate())
    performSearch({ resetMap: false })
  }

  return {
    ...picker,
    pickerTitle: isCalendar
      ? formatMultidateSearchSelection(dates, locale)
      : formatFlexibleSearchSelection(dows, months, locale),
    submitDateAndTime,
    clearCalendarDateFilters: () => clearDateFilters(CalendarTypeEnum.MULTIPLE),
    clearFlexibleDateFilters: () => clearDateFilters(CalendarTypeEnum.FLEXIBLE),
  }
}
