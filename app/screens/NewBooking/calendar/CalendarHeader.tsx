/*
 * Draws a bar with a back button, a title and a button that clears the selection. Clearing closes
 * the time sheet and then dispatches a fresh selection for the given listing, so the calendar
 * changes through the store and not through a callback.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { BackButton } from 'app/components/buttons/BackButton'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { FittedText } from 'app/components/text/FittedText'
import { localized } from 'app/i18n/localized'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { setDateSelected } from 'app/records/bookingInProgress/bookingCalendarSlice'
import { getSelectedDate } from 'app/records/bookings/selectedDate'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

/** The header of the calendar, in place of the navigator's. */
export function CalendarHeader({ listingId }: { listingId: string }) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { closeBottomSheet } = useBottomSheet()

  // The sheet's time wheels work on the same selection, so it is closed along with the clearing.
  // The replacement comes from getSelectedDate without arguments, which means that neither a day
  // nor hours are handed over.
  function clearAll() {
    closeBottomSheet(BottomSheetNames.SelectBookingTime)
    dispatch(setDateSelected({ listingId, selected: getSelectedDate() }))
  }

  return (
    <View style={styles.bar}>
      <View style={[styles.side, styles.left]}>
        <BackButton onPress={navigation.goBack} />
      </View>
      <FittedText role="heading" aria-level={1} style={styles.title}>
        {localized('screens.booking_calendar.header.title')}
      </FittedText>
      <View style={[styles.side, styles.right]}>
        <TouchableOpacity
          role="button"
          activeOpacity={opacityTokens.active}
          hitSlop={12}
          onPress={clearAll}
          testID={resolveTestID(testIDs.screens.createBooking.calendarClearAllButton)}
        >
          <FittedText style={styles.clear}>
            {localized('screens.booking_calendar.header.clear_all')}
          </FittedText>
        </TouchableOpacity>
      </View>
    </View>
  )
}

/**
 * Both sides start from 96 points and grow equally, which keeps the title in the middle as long as
 * there is room. Shrinking is weighted by factor times basis, so the left side absorbs practically
 * all of a shortage: if 40 points are missing, it goes from 96 to 56. It can give up 72 points
 * before it reaches its minimum of 24, and only then does the title shrink.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray200,
  },
  side: { flexGrow: 1, flexBasis: 96, flexDirection: 'row' },
  // On narrow phones the left side shrinks first, which moves the title and keeps all texts legible. The title
  // shrinks only after that, because a browser truncates a text that lacks a fraction of a point.
  left: { flexShrink: 1e5, minWidth: 24 },
  right: { justifyContent: 'flex-end' },
  title: { ...typography.headline2M, flexShrink: 1 },
  clear: typography.body1Link,
})
