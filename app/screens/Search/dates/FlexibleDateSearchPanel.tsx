/*
 * Lets the guest combine weekdays with upcoming months, each as an independent set of checkboxes.
 * Both selections belong to the parent; a press toggles one value and hands up the complete new
 * list. The texts and the months on offer are derived again on each render from the user's locale
 * and from today in the searched place.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { toggle } from 'app/basics/toggle'
import { useToday } from 'app/components/calendar/useToday'
import { getWeekdayName, toDate } from 'app/i18n/dates'
import { localized } from 'app/i18n/localized'
import {
  getDateLocale,
  getDowsLocalized,
  getMonthsHeaderLocalized,
  getNextSixMonthsLocalized,
} from 'app/i18n/searchDateTexts'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { selectSearchedTimeZone } from 'app/screens/Search/derivedSearchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { DateSearchSubtitle } from './DateSearchSubtitle'
import { DowButton } from './DowButton'
import { MonthButton } from './MonthButton'
import { StickyFooter } from './StickyFooter'

/** Between the months, across and down. */
const MONTHS_GRID_GAP = 16

type Props = {
  canClearFilters: boolean
  /** Weekdays, 0 for Sunday, in the order in which they were selected. */
  selectedDows: number[]
  /**
   * Gets the full list after a press, which keeps the order of selection and is not sorted by
   * weekday.
   */
  setSelectedDows: (dows: number[]) => void
  /** Months as "yyyy-MM", in the same order. */
  selectedMonths: string[]
  setSelectedMonths: (months: string[]) => void
  onFinalizeSelection: () => void
  onClearSelection: () => void
}

/** Any weekdays, in any of the next months. */
export function FlexibleDateSearchPanel({
  canClearFilters,
  selectedDows,
  setSelectedDows,
  selectedMonths,
  setSelectedMonths,
  onFinalizeSelection,
  onClearSelection,
}: Props) {
  const locale = useUserLocale()
  // Near midnight the searched place can already be in another month than the device, and the
  // first month on offer depends on this day.
  const today = useToday(useAppSelector(selectSearchedTimeZone))
  const months = getNextSixMonthsLocalized(locale, toDate(today))
  // Two months to a row. The last slice takes whatever is left and must not be empty, since the
  // first month of each row supplies its key.
  const rows = [months.slice(0, 2), months.slice(2, 4), months.slice(4)]

  return (
    <View style={styles.panel}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <DateSearchSubtitle />
        <Text role="heading" aria-level={2} style={styles.heading}>
          {localized('screens.search_date_time.flexible_panel.dow_header')}
        </Text>
        <View style={styles.dows}>
          {getDowsLocalized(locale).map(({ display, value }) => (
            <DowButton
              key={value}
              label={display}
              name={getWeekdayName(getDateLocale(locale), value, 'wide')}
              isSelected={selectedDows.includes(value)}
              onPress={() => setSelectedDows(toggle(selectedDows, value))}
            />
          ))}
        </View>
        <Text role="heading" aria-level={2} style={styles.heading}>
          {getMonthsHeaderLocalized(locale, selectedDows)}
        </Text>
        <View style={styles.months}>
          {rows.map((row) => (
            <View key={row[0].value} style={styles.monthRow}>
              {row.map(({ monthDisplay, yearDisplay, value }) => (
                <MonthButton
                  key={value}
                  monthLabel={monthDisplay}
                  yearLabel={yearDisplay}
                  isSelected={selectedMonths.includes(value)}
                  onPress={() => setSelectedMonths(toggle(selectedMonths, value))}
                />
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
      <StickyFooter
        clearSelectionDisabled={!selectedDows.length && !selectedMonths.length}
        onPressNext={onFinalizeSelection}
        canClearFilters={canClearFilters}
        onClearSelection={onClearSelection}
      />
    </View>
  )
}

/**
 * One gap serves between the rows, between the months in a row and below the content, so the grid
 * keeps even distances.
 */
const styles = StyleSheet.create({
  panel: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: MONTHS_GRID_GAP },
  heading: { ...typography.headline1M, marginTop: 32, marginBottom: 16 },
  dows: { flexDirection: 'row', justifyContent: 'space-between' },
  months: { gap: MONTHS_GRID_GAP },
  monthRow: { flexDirection: 'row', gap: MONTHS_GRID_GAP },
})
