/*
 * Shows the requested days of an inquiry as rows that can be edited or removed, and a single row
 * for adding a day when there are none. It holds no state: values and callbacks arrive as props
 * from the date selection hook, and each press goes back through them. The checkbox for flexible
 * dates is shown in either case.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { Checkbox } from 'app/components/selection/Checkbox'
import { localized } from 'app/i18n/localized'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { DateAndTimeItem } from 'app/screens/NewBooking/DateAndTimeItem'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'
import type { useInquiryDateSelectionState } from './useInquiryDateSelectionState'

/**
 * Derived from the hook's return type, so renaming or retyping one of these members there fails to
 * compile here instead of drifting apart.
 */
type Props = Pick<
  ReturnType<typeof useInquiryDateSelectionState>,
  | 'reviewPricingDates'
  | 'preferredLocale'
  | 'isFSV'
  | 'isFlexible'
  | 'extendADay'
  | 'editADay'
  | 'removeADay'
  | 'toggleFlexible'
>

/** The days that the guest asks for, or the way to the first one. */
export function BookingDates(props: Props) {
  const { reviewPricingDates, preferredLocale, isFSV, isFlexible, editADay } = props
  const flexible = localized('form_placeholders.dates.dates_flexible')
  // `editADay` takes a position in `reviewPricingDates`. With an empty list the row passes 0, the
  // place of the first day; with two days the items get the indexes 0 and 1, which must follow the
  // order of that array. The key is made from the date and start time and not from the index, so
  // removing the first day does not hand its row to the second. The button to extend a day depends
  // on `isFSV` alone and can therefore appear before a day has been chosen.
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} style={typography.headline1M}>
        {`${localized('manage_booking.update_booking.booking_details.date_time_title')}*`}
      </Text>
      {reviewPricingDates.length === 0 ? (
        <TouchableOpacity
          role="button"
          activeOpacity={opacityTokens.active}
          onPress={() => editADay(0)}
          style={styles.row}
        >
          <Text style={styles.add}>{localized('host_messages.dates.add_new')}</Text>
          <ForwardArrowIcon color={colorTokens.gray600} />
        </TouchableOpacity>
      ) : (
        <View>
          {reviewPricingDates.map((day, index) => (
            <DateAndTimeItem
              key={`${day.date} ${day.startTime}`}
              scheduled={day}
              index={index}
              preferredLocale={preferredLocale}
              onEdit={editADay}
              onPress={props.removeADay}
              timeStyle={styles.muted}
            />
          ))}
        </View>
      )}
      {!isFSV && (
        <Text role="button" onPress={props.extendADay} style={styles.extend}>
          {localized('host_messages.placeholders.extend_day')}
        </Text>
      )}
      <Checkbox
        name="flexible"
        value={isFlexible}
        onToggle={props.toggleFlexible}
        placeholder={flexible}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 40 },
  add: { ...typography.body2, color: colorTokens.gray600, flex: 1 },
  muted: { color: colorTokens.gray600 },
  extend: { ...typography.body2Link, alignSelf: 'flex-start', paddingVertical: 4 },
})
