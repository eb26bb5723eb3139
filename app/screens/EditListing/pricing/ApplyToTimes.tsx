import { StyleSheet, Text, View } from 'react-native'
import { fieldFrame } from 'app/components/fields/fieldFrame'
import { RadioButton } from 'app/components/selection/RadioButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { CLASSIC_12H_FORMATTING, CLASSIC_24H_FORMATTING } from 'app/i18n/datePatterns'
import { is24HoursCountryFormatting } from 'app/i18n/locale'
import { localized, localizedValue } from 'app/i18n/localized'
import { formatDateByType } from 'app/i18n/timeUtils'
import { OptionPicker } from 'app/platform/views/optionPicker'
import type { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { ApplyToTimeVariant, timeToTimestamp } from './calendarRate'
import { isEndValid, type CalendarRateForm } from './calendarRateForm'

const ids = testIDs.screens.editListingScreen
const { timePicker } = testIDs.screens.editListing
const texts = 'screens.edit_listing.pricing.calendar_pricing'

const choices = [
  { value: ApplyToTimeVariant.AllDay, testID: ids.addNewRateAppleToTimesAllDayItem },
  { value: ApplyToTimeVariant.After, testID: ids.addNewRateAppleToTimesAfterItem },
  { value: ApplyToTimeVariant.CustomTime, testID: ids.addNewRateAppleToTimesCustomTimeItem },
]

type Props = {
  rate: CalendarRateForm
  getFieldProps: ReturnType<typeof useEditedField<'calendar_pricing'>>['getFieldProps']
}

export const ApplyToTimes = ({ rate, getFieldProps }: Props) => (
  <View role="radiogroup" aria-label={localized(`${texts}.edit_rating.label.apply_to_times`)}>
    <Text style={styles.label}>{localized(`${texts}.edit_rating.label.apply_to_times`)}</Text>
    {choices.map(({ value, testID }) => (
      <View key={value} style={styles.choice} testID={resolveTestID(testID)}>
        <RadioButton
          label={localizedValue(`${texts}.new_rate.times`, value.toLowerCase())}
          value={value}
          isSelected={value === rate.variant}
          onChange={getFieldProps('variant').onChange}
        />
        {value === rate.variant && <RateTimePicker rate={rate} getFieldProps={getFieldProps} />}
      </View>
    ))}
  </View>
)

function RateTimePicker({ rate, getFieldProps }: Props) {
  if (rate.variant === ApplyToTimeVariant.AllDay) return null
  if (rate.variant === ApplyToTimeVariant.After) {
    return (
      <TimeRow name="starts" {...getFieldProps('after')} testID={timePicker.startAfterTimePicker} />
    )
  }
  return (
    <>
      <TimeRow
        name="starts"
        {...getFieldProps('starts')}
        testID={timePicker.startCustomTimePicker}
      />
      <TimeRow
        name="ends"
        {...getFieldProps('ends')}
        isValid={isEndValid(rate)}
        testID={timePicker.endCustomTimePicker}
      />
    </>
  )
}

type TimeRowProps = {
  name: 'starts' | 'ends'
  value: number
  onChange: (stamp: number) => void
  isValid?: boolean
  testID: string
}

const HALF_HOURS_OF_DAY = 48

function TimeRow({ name, value, onChange, isValid = true, testID }: TimeRowProps) {
  const locale = useAppSelector(profilesMeSelector)?.preferred_locale
  const pattern = is24HoursCountryFormatting(locale)
    ? CLASSIC_24H_FORMATTING
    : CLASSIC_12H_FORMATTING
  const offered = Array.from({ length: HALF_HOURS_OF_DAY }, (_, slot) =>
    timeToTimestamp(0, slot * 30),
  )
  // A rate that was saved elsewhere may have a time between the half hours.
  const time = new Date(value)
  const current = timeToTimestamp(time.getHours(), time.getMinutes())
  const stamps = [...new Set([...offered, current])].sort((a, b) => a - b)
  return (
    <View style={styles.time}>
      <Text style={legacyTheme.corvantiaTypography.Regular}>
        {localized(`${texts}.new_rate.time_label.${name}`)}
      </Text>
      <View style={[styles.box, !isValid && fieldFrame.error]}>
        <OptionPicker
          aria-label={localized(`${texts}.new_rate.time_label.${name}`)}
          options={stamps.map((stamp) => ({
            id: String(stamp),
            name: formatDateByType(stamp, pattern),
          }))}
          selectedId={String(current)}
          onSelect={(index) => onChange(stamps[index])}
          placeholder=""
          testID={resolveTestID(testID)}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  label: { ...legacyTheme.corvantiaTypography.Medium, marginBottom: 8 },
  choice: { paddingVertical: 8 },
  time: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 16,
  },
  box: { ...fieldFrame.normal, width: 140 },
})
