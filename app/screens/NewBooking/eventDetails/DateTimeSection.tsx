/*
 * Lists the booked days with controls to edit, remove or extend them. It keeps no state: one hook
 * supplies the days, the warning and the handlers, and each press goes back to a handler of that
 * hook. The first day is laid out differently from the others, because it shares its row with a
 * text link for editing.
 */
import { StyleSheet, Text, View } from 'react-native'
import { RemovalShield } from 'app/components/layout/PressShield'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { DateAndTimeItem } from 'app/screens/NewBooking/DateAndTimeItem'
import { useCreateBookingDateSection } from 'app/screens/NewBooking/useCreateBookingDateSection'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.bookingDetails

/** The chosen days, each of which can be changed here. */
export function DateTimeSection({ listingId }: { listingId: string }) {
  const days = useCreateBookingDateSection(listingId)
  // isFSV decides only whether the link for extending a day is shown; the days and their handlers
  // are the same either way.
  const { reviewPricingDates, preferredLocale, isFSV } = days
  // Comes after the hook, so the hook order stays the same when days appear or disappear. With no
  // days the warning and the extend link are left out too, not just the list.
  if (!reviewPricingDates.length) return null
  // The key joins date and start time, so two entries may share a date but not both values. For
  // index 0 the row style applies and the link calls onPressEditADay(0), the handler that
  // DateAndTimeItem also receives; for later days the style is false, which React Native ignores.
  return (
    <View style={styles.section}>
      <View testID={resolveTestID(ids.dateTimesContainer)}>
        {reviewPricingDates.map((day, index) => (
          <View key={`${day.date} ${day.startTime}`} style={index === 0 && styles.first}>
            <View style={styles.day}>
              <DateAndTimeItem
                scheduled={day}
                index={index}
                preferredLocale={preferredLocale}
                onEdit={days.onPressEditADay}
                onPress={days.onPressRemoveADay}
                dateStyle={typography.body2M}
                timeStyle={styles.times}
                iconColor={colorTokens.gray900}
              />
            </View>
            {index === 0 && (
              <Text
                role="button"
                onPress={() => days.onPressEditADay(0)}
                style={typography.body2Link}
              >
                {localized('screens.booking_details_v2.date_row.button.edit')}
              </Text>
            )}
          </View>
        ))}
        <RemovalShield count={reviewPricingDates.length} />
      </View>
      {!!days.warning && <Text style={styles.warning}>{days.warning}</Text>}
      {!isFSV && (
        <Text
          role="button"
          onPress={days.onPressExtendADay}
          style={styles.extend}
          testID={resolveTestID(ids.dateTimesExtendADayButton)}
        >
          {localized('components.date_and_time.extend_day.title')}
        </Text>
      )}
    </View>
  )
}

/**
 * In the first row the day grows and shrinks while the edit link keeps its own width. alignSelf on
 * the extend link limits its pressable area to the text instead of the full width.
 */
const styles = StyleSheet.create({
  section: { gap: 4 },
  first: { flexDirection: 'row', alignItems: 'center', gap: 16, marginVertical: 5 },
  day: { flexGrow: 1, flexShrink: 1 },
  times: { color: colorTokens.gray600 },
  warning: { ...typography.body2, color: colorTokens.red800 },
  extend: { ...typography.body2Link, alignSelf: 'flex-start', paddingVertical: 8 },
})
