import { StyleSheet, Text, View } from 'react-native'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { MAX_FONT_SCALE, typography } from 'app/theme/typography'

type Props = {
  /** Undefined if there is never any: an empty one keeps its space, so that the wheels above stay in place. */
  warning?: string
  hasFixedDuration: boolean
  isDisabled: boolean
  onSubmit?: () => void
}

/**
 * The texts have a limited font scale, so that the button stays visible: on phones the wheels above take every drag
 * that would scroll to it.
 */
export const SelectTimeFooter = ({ warning, hasFixedDuration, isDisabled, onSubmit }: Props) => (
  <ScreenFooter style={styles.footer}>
    {warning !== undefined && (
      <View style={styles.warningLine}>
        {!!warning && (
          <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.warning}>
            {warning}
          </Text>
        )}
      </View>
    )}
    {hasFixedDuration && (
      <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.hint}>
        {localized('screens.booking_calendar.time_picker.more_time')}
      </Text>
    )}
    <PrimaryButton
      disabled={isDisabled}
      onPress={onSubmit}
      testID={resolveTestID(testIDs.components.calendarDateAndTime.submitDateTimeButton)}
    >
      {localized('screens.booking_calendar.time_picker.submit')}
    </PrimaryButton>
  </ScreenFooter>
)

const styles = StyleSheet.create({
  footer: { paddingBottom: 0, paddingHorizontal: 0, borderTopWidth: 0 },
  // A long warning covers the last, faded rows of the wheels, which can still be dragged there.
  warningLine: { height: 44, pointerEvents: 'none' },
  // Absolute: phones would cut a long one to the height of its line.
  warning: {
    ...typography.body2,
    position: 'absolute',
    left: 5,
    right: 5,
    bottom: 10,
    color: colorTokens.red800,
    backgroundColor: colorTokens.baseWhite,
  },
  hint: {
    ...typography.body1,
    color: colorTokens.gray600,
    textAlign: 'center',
    marginVertical: 16,
  },
})
