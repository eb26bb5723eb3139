/*
 * Shows one of two views, depending on whether the booking of this listing has days. Without days,
 * a single row reports an analytics event and hands over to the parent's callback. With days, each
 * is listed with the edit and remove handlers of the same hook that supplied the days, so the list
 * and its handlers belong to one listing id.
 */
import { StyleSheet, Text, View } from 'react-native'
import { PricingCalcDateFieldAnalytics } from 'app/analytics/bookingEvents'
import { Divider } from 'app/components/layout/Divider'
import { RemovalShield } from 'app/components/layout/PressShield'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { DateAndTimeItem } from 'app/screens/NewBooking/DateAndTimeItem'
import { useCreateBookingDateSection } from 'app/screens/NewBooking/useCreateBookingDateSection'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.listingBottomSheetDetails

/**
 * Used by both views: beside the prompt when there are no days, and beside the first day
 * otherwise.
 */
const Arrow = () => (
  <View testID={resolveTestID(ids.arrowRightIconButton)}>
    <ForwardArrowIcon />
  </View>
)

type Props = { listingId: string; onStartBooking: () => void }

/** The selected days, or a button to choose the first one. */
export function ListingSheetDateTimeSection({ listingId, onStartBooking }: Props) {
  // Kept whole as well as destructured, because the handlers for editing, removing and extending
  // are read from it below.
  const days = useCreateBookingDateSection(listingId)
  const { reviewPricingDates, preferredLocale, isFSV } = days
  // Built before the branch, so that both views carry the same level 2 heading.
  const title = (
    <Text role="heading" aria-level={2} style={typography.headline2M}>
      {localized('components.date_and_time.title')}
    </Text>
  )

  if (!reviewPricingDates.length) {
    // Reports the event before handing over. Only the view without days comes through here;
    // editing a listed day uses the hook's own handler and sends nothing from this component.
    const chooseDay = () => {
      PricingCalcDateFieldAnalytics()
      onStartBooking()
    }
    return (
      <View style={styles.section}>
        {title}
        <TouchableOpacity
          role="button"
          activeOpacity={opacityTokens.active}
          onPress={chooseDay}
          style={styles.row}
        >
          <Text style={styles.day}>{localized('screens.booking_calendar.header.title')}</Text>
          <Arrow />
        </TouchableOpacity>
      </View>
    )
  }
  // Only index 0 gets the row layout and the arrow: with three days, the first has an arrow and
  // the other two are plain items below it. The key joins date and start time, so two bookings on
  // one date stay distinct if they start at different times. When `isFSV` is set, both the divider
  // and the button for extending are left out.
  return (
    <View style={styles.section}>
      {title}
      <View testID={resolveTestID(ids.dateTimesContainer)}>
        {reviewPricingDates.map((day, index) => (
          <View key={`${day.date} ${day.startTime}`} style={index === 0 && styles.row}>
            <View style={index === 0 && styles.day}>
              <DateAndTimeItem
                scheduled={day}
                index={index}
                preferredLocale={preferredLocale}
                onEdit={days.onPressEditADay}
                onPress={days.onPressRemoveADay}
              />
            </View>
            {index === 0 && <Arrow />}
          </View>
        ))}
        <RemovalShield count={reviewPricingDates.length} />
      </View>
      {!isFSV && (
        <>
          <Divider style={styles.line} />
          <Text
            role="button"
            onPress={days.onPressExtendADay}
            style={styles.extend}
            testID={resolveTestID(ids.dateTimeExtendDayButton)}
          >
            {localized('components.date_and_time.extend_day.title')}
          </Text>
        </>
      )}
    </View>
  )
}

/**
 * `flex: 1` in `day` makes the text, or the first day, fill the row, which pushes the arrow to the
 * far end.
 */
const styles = StyleSheet.create({
  section: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  day: { ...typography.body2, flex: 1 },
  line: { marginBottom: 0 },
  extend: { ...typography.body2Link, alignSelf: 'flex-start', paddingVertical: 4 },
})
