import { StyleSheet, Text, View } from 'react-native'
import { RemovalShield } from 'app/components/layout/PressShield'
import { Checkbox } from 'app/components/selection/Checkbox'
import { AlertText } from 'app/components/text/AlertText'
import { localized } from 'app/i18n/localized'
import type { ReviewDates } from 'app/i18n/timeUtils'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { CalendarIcon, ForwardArrowIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { getOverlapWarning } from 'app/records/bookings/getOverlapWarning'
import { DateAndTimeItem } from 'app/screens/NewBooking/DateAndTimeItem'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

type Props = {
  reviewDates: ReviewDates[]
  /** The days that overlap another one. */
  overlappingReviewDates?: ReviewDates[]
  /** Without it the days are read-only. */
  onPressEditADay?: (index: number) => void
  onPressRemoveADay?: (index: number) => void
  onPressAddNew?: () => void
  /** Further days may be added. */
  extendDayAvailable?: boolean
  isRequired?: boolean
  hasDateInPast?: boolean
  /** Is shown below the days. */
  warning?: string
  /** The dates of an inquiry may be flexible. */
  isInquiry?: boolean
  isFlex?: boolean
  onToggleFlex?: () => void
}

/** The days of a booking that is being edited, or a button to add the first one. */
export function BookingDates({
  reviewDates,
  overlappingReviewDates = [],
  onPressEditADay,
  onPressRemoveADay,
  onPressAddNew,
  extendDayAvailable = true,
  isRequired = false,
  hasDateInPast = false,
  warning,
  isInquiry = false,
  isFlex = false,
  onToggleFlex = () => {},
}: Props) {
  const locale = useUserLocale()
  const title = localized('manage_booking.update_booking.booking_details.date_time_title')
  const error =
    getOverlapWarning(overlappingReviewDates, locale, ', ') ||
    (hasDateInPast && localized('components.date_and_time.error.start_time_in_past'))
  return (
    <View style={!isInquiry && styles.below}>
      <View style={styles.row}>
        <View style={styles.icon}>
          <CalendarIcon width={20} height={20} />
        </View>
        <View style={styles.days}>
          <Text role="heading" aria-level={2} style={legacyTheme.corvantiaHeadlines.H6}>
            {isRequired ? `${title}*` : title}
          </Text>
          {reviewDates.length === 0 ? (
            <TouchableOpacity
              role="button"
              activeOpacity={opacityTokens.active}
              disabled={!onPressEditADay}
              onPress={() => onPressEditADay?.(0)}
              style={styles.first}
            >
              <Text style={styles.add}>{localized('host_messages.dates.add_new')}</Text>
              <ForwardArrowIcon color={colorTokens.gray600} />
            </TouchableOpacity>
          ) : (
            <View>
              {reviewDates.map((day, index) => (
                <DateAndTimeItem
                  key={`${day.date} ${day.startTime} ${day.endTime} ${index}`}
                  scheduled={day}
                  index={index}
                  preferredLocale={locale}
                  onEdit={onPressEditADay}
                  onPress={onPressRemoveADay}
                  timeStyle={styles.muted}
                />
              ))}
              {!!warning && <Text style={styles.warning}>{warning}</Text>}
              <RemovalShield count={reviewDates.length} />
            </View>
          )}
          {onPressAddNew && extendDayAvailable && (
            <Text role="button" onPress={onPressAddNew} style={styles.extend}>
              {localized('host_messages.placeholders.extend_day')}
            </Text>
          )}
          {isInquiry && (
            <Checkbox
              name="dates-are-flexible"
              size={24}
              value={isFlex}
              onToggle={onToggleFlex}
              placeholder={localized('form_placeholders.dates.dates_flexible')}
            />
          )}
        </View>
      </View>
      {!!error && <AlertText style={styles.error}>{error}</AlertText>}
    </View>
  )
}

const styles = StyleSheet.create({
  below: { marginTop: 20 },
  row: { flexDirection: 'row' },
  icon: { flex: 1 },
  days: { flex: 9, gap: 16 },
  first: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 40 },
  add: { ...typography.body2, color: colorTokens.gray600, flex: 1 },
  warning: { ...typography.body2, color: colorTokens.red800 },
  muted: { color: colorTokens.gray600 },
  extend: {
    ...typography.body2Link,
    alignSelf: 'flex-start',
    paddingVertical: 4,
    color: colorTokens.purple600,
  },
  error: { ...typography.body2, marginVertical: 12, color: colorTokens.red800 },
})
