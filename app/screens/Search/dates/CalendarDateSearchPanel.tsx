/*
 * Lets the guest pick separate days on a scrolling calendar, with a footer to clear them or go on.
 * The selection belongs to the parent: a press computes a new list and hands it up, unless the
 * list would exceed the limit, in which case a warning appears and nothing changes.
 */
import { StyleSheet, View } from 'react-native'
import { toggle } from 'app/basics/toggle'
import CVCalendar from 'app/components/calendar/CVCalendar'
import { useToday } from 'app/components/calendar/useToday'
import { hideToast, NotifyUser } from 'app/components/toasts/NotifyUser'
import { ToastMessage } from 'app/components/toasts/ToastMessage'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { selectSearchedTimeZone } from 'app/screens/Search/derivedSearchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { DateSearchSubtitle } from './DateSearchSubtitle'
import { StickyFooter } from './StickyFooter'

const MAX_DATES = 20
const MONTHS_AHEAD = 18

type Props = {
  canClearFilters: boolean
  /** Days as "yyyy-MM-dd", in the order in which they were selected. */
  selectedDays: string[]
  /**
   * Takes the whole new list, not the day that changed.
   */
  setSelectedDays: (days: string[]) => void
  onFinalizeSelection: () => void
  onClearSelection: () => void
}

/**
 * Reads `styles` only when called, so its declaration further down is already initialized by then.
 */
function showLimit() {
  hideToast()
  NotifyUser(
    <ToastMessage
      title={localized('screens.search_date_time.toast.limit_error')}
      numberOfLines={0}
      showCloseButton
    />,
    'warning',
    3000,
    'slide-in',
    'bottom',
    { style: styles.toast },
  )
}

/** Particular days, on a calendar. */
export function CalendarDateSearchPanel({
  canClearFilters,
  selectedDays,
  setSelectedDays,
  onFinalizeSelection,
  onClearSelection,
}: Props) {
  // The first selectable day follows the time zone of the searched place, which may be on another
  // date than the device.
  const today = useToday(useAppSelector(selectSearchedTimeZone))
  const preferredLang = useUserLocale()

  const onCalendarDayPress = ({ dateString }: { dateString: string }) => {
    const days = toggle(selectedDays, dateString)
    // A press on a 21st day is refused and the 20 chosen ones stay. Removing a day shortens the
    // list, so it remains possible at the limit.
    if (days.length <= MAX_DATES) setSelectedDays(days)
    else showLimit()
  }

  return (
    <View style={styles.panel}>
      <CVCalendar
        minDate={today}
        preferredLang={preferredLang}
        selectedDays={selectedDays}
        futureScrollRange={MONTHS_AHEAD}
        onCalendarDayPress={onCalendarDayPress}
        listHeader={() => <DateSearchSubtitle />}
      />
      <StickyFooter
        clearSelectionDisabled={!selectedDays.length}
        onPressNext={onFinalizeSelection}
        canClearFilters={canClearFilters}
        onClearSelection={onClearSelection}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  toast: { bottom: 32 },
})
