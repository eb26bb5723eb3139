/*
 * Keeps a draft of the date selection, seeded from the search filter, and hands it to the store
 * only when it is submitted. The toggle decides which panel is shown and which half of the draft
 * counts: days for the calendar, weekdays and months for the flexible tab. Both panels end in the
 * same finalize step, which opens the time sheet, or submits or clears at once and goes back. The
 * sheet is part of this screen and shares its picker state through useFlexibleSearchCalendar, so
 * the wheels always belong to the current draft.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import {
  TrackSearchAvailabilityApplyTime,
  TrackSearchAvailabilitySkipTime,
} from 'app/analytics/searchEvents'
import { CalendarTypeEnum } from 'app/basics/enumerations'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { useToday } from 'app/components/calendar/useToday'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { localized } from 'app/i18n/localized'
import { filterSelector } from 'app/records/search/searchSelectors'
import { selectSearchedTimeZone } from 'app/screens/Search/derivedSearchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { CalendarDateSearchPanel } from './CalendarDateSearchPanel'
import { DateSearchTypeToggle } from './DateSearchTypeToggle'
import { FlexibleDateSearchPanel } from './FlexibleDateSearchPanel'
import { SearchTimePicker } from './SearchTimePicker'
import { useFlexibleSearchCalendar } from './useFlexibleSearchCalendar'

/** Selects the days on which the spaces must be free. The search changes only on submit. */
export function SearchDateTimeScreen() {
  const navigation = useNavigation()
  const filter = useAppSelector(filterSelector)
  const today = useToday(useAppSelector(selectSearchedTimeZone))
  // The filter gives only the first value. Closing the screen without submitting drops the draft
  // and leaves the search as it was.
  const [chosenDates, setSelectedDates] = useState(filter.dates)
  // After midnight a selected day may be in the past.
  const selectedDates = chosenDates.filter((day) => day >= today)
  const [selectedDows, setSelectedDows] = useState(filter.dows)
  const [selectedMonths, setSelectedMonths] = useState(filter.months)
  // A filter without a calendar type opens on the calendar tab.
  const [calendarType, setCalendarType] = useState(filter.calendarType || CalendarTypeEnum.MULTIPLE)
  const { openBottomSheet } = useBottomSheet()
  // What is left in timePicker after these callbacks goes to SearchTimePicker as props: the title,
  // the slots, the indices and their setters.
  const {
    getUpdatedDefaultTimes,
    submitDateAndTime,
    clearCalendarDateFilters,
    clearFlexibleDateFilters,
    hasTimeLeft,
    ...timePicker
  } = useFlexibleSearchCalendar({ selectedDates, selectedDows, selectedMonths, calendarType })

  useEffect(() => {
    ScreenAnalytics('Date Filter')
  }, [])

  const isFlexible = calendarType === CalendarTypeEnum.FLEXIBLE
  // Only the shown tab counts. With two days chosen in the calendar and nothing on the flexible
  // tab, switching to flexible makes this true, yet the days stay in the draft and return with the
  // calendar.
  const isEmpty = isFlexible
    ? !selectedDows.length && !selectedMonths.length
    : !selectedDates.length

  const onFinalizeSelection = () => {
    // Comes first because it asks for the default times of the weekdays selected now and lets the
    // response move the wheels again. By then the sheet may already be open, showing its loading
    // state.
    getUpdatedDefaultTimes()
    // An empty selection skips the sheet, since a time without days has no use, and goes on to
    // clear the search.
    if (!isEmpty && hasTimeLeft) {
      openBottomSheet(BottomSheetNames.SearchDateTime)
      return
    }
    // Late in the evening there is no time to choose for today.
    if (!isEmpty) submitDateAndTime(false)
    else if (isFlexible) clearFlexibleDateFilters()
    else clearCalendarDateFilters()
    navigation.goBack()
  }

  // Applying and skipping both submit the days; the flag decides whether the hours on the wheels
  // count as selected.
  const onSubmitDateAndTime = (timeSelected: boolean) => {
    if (timeSelected) TrackSearchAvailabilityApplyTime()
    else TrackSearchAvailabilitySkipTime()
    submitDateAndTime(timeSelected)
    navigation.goBack()
  }

  return (
    <ScreenContainer edges={[]}>
      <View style={styles.header}>
        <View style={styles.titleRow}>
          <Text role="heading" aria-level={1} style={styles.title}>
            {localized('screens.search_date_time.title')}
          </Text>
          <CloseButton onPress={navigation.goBack} style={styles.close} />
        </View>
        <DateSearchTypeToggle dateSearchType={calendarType} setDateSearchType={setCalendarType} />
      </View>
      {isFlexible ? (
        <FlexibleDateSearchPanel
          canClearFilters={isEmpty}
          selectedDows={selectedDows}
          setSelectedDows={setSelectedDows}
          selectedMonths={selectedMonths}
          setSelectedMonths={setSelectedMonths}
          onFinalizeSelection={onFinalizeSelection}
          onClearSelection={() => {
            // Both lists have to go, because either of them alone keeps isEmpty false.
            setSelectedDows([])
            setSelectedMonths([])
          }}
        />
      ) : (
        <CalendarDateSearchPanel
          canClearFilters={isEmpty}
          selectedDays={selectedDates}
          setSelectedDays={setSelectedDates}
          onFinalizeSelection={onFinalizeSelection}
          onClearSelection={() => setSelectedDates([])}
        />
      )}
      <SearchTimePicker {...timePicker} onSubmitDateAndTime={onSubmitDateAndTime} />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  header: { gap: 16, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 20 },
  titleRow: { justifyContent: 'center', minHeight: 24 },
  title: { ...typography.headline1M, textAlign: 'center' },
  close: { position: 'absolute', right: 0 },
})
