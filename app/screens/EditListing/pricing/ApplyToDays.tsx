import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getFirstDayOfWeek } from 'app/i18n/calendarLocales'
import { localized, localizedValue } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { pressedState } from 'app/platform/views/pressedState'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { AllDaysOfWeek, getShortDayLabel } from './calendarRateLabels'

const texts = 'screens.edit_listing.pricing.calendar_pricing'

type Props = {
  selected: number[]
  onToggle: (day: number) => void
  /** True once the fields above are valid, so that the error doesn't appear too early. */
  showErrorIfEmpty: boolean
}

export function ApplyToDays({ selected, onToggle, showErrorIfEmpty }: Props) {
  const startsOnSunday = getFirstDayOfWeek(useUserLocale()) === 0
  const days = AllDaysOfWeek.map((name, index) => ({ name, day: index + 1 }))
  const shown = startsOnSunday ? [...days.slice(-1), ...days.slice(0, -1)] : days
  return (
    <>
      <Text style={styles.label}>{localized(`${texts}.edit_rating.label.apply_to_days`)}</Text>
      <View style={[styles.row, showErrorIfEmpty && !selected.length && styles.error]}>
        {shown.map(({ name, day }) => {
          const isSelected = selected.includes(day)
          return (
            <TouchableOpacity
              key={name}
              role="button"
              aria-label={getShortDayLabel([name])}
              {...pressedState(isSelected)}
              activeOpacity={opacityTokens.active}
              onPress={() => onToggle(day)}
              style={[styles.day, isSelected && styles.selected]}
              testID={resolveTestID(testIDs.screens.editListingScreen.addNewRateApplyDaysDayItem)}
            >
              <Text style={[styles.letter, isSelected && styles.selectedLetter]}>
                {localizedValue(`${texts}.new_rate.weekdays`, name.toLowerCase())}
              </Text>
            </TouchableOpacity>
          )
        })}
      </View>
    </>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  label: { ...corvantiaTypography.Medium, marginBottom: 16 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.transparent,
  },
  error: { borderBottomColor: colorTokens.red800 },
  day: {
    alignItems: 'center',
    justifyContent: 'center',
    // All seven days fit into one row, even in a narrow window.
    width: '13%',
    maxWidth: 44,
    aspectRatio: 1,
    borderRadius: 22,
    backgroundColor: colorTokens.gray100,
  },
  selected: { backgroundColor: colorTokens.gray900 },
  letter: corvantiaTypography.Medium,
  selectedLetter: { color: colorTokens.baseWhite },
})
