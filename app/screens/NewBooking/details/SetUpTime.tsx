/*
 * Shows a three-part reminder above a checkbox. The parent owns the value, and this component only
 * reports the press.
 */
import { StyleSheet, Text, View } from 'react-native'
import { CheckboxRow } from 'app/components/selection/CheckboxRow'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { textsUnder } from 'app/i18n/localized'
import { typography } from 'app/theme/typography'

/**
 * `onToggle` gets no new value here, so the parent has to work it out from the one it passed in.
 */
type Props = { value: boolean; onToggle: () => void }

/** Reminds the guest to include time for setting up and cleaning. */
export function SetUpTime({ value, onToggle }: Props) {
  const text = textsUnder('screens.booking_details.set_up_time')
  // The nested `Text` runs on in the same paragraph with a different weight. JSX adds no space at
  // these line breaks, so the three texts must bring their own.
  return (
    <View style={styles.block}>
      <Text style={typography.body2}>
        {text('description_1')}
        <Text style={typography.body2M}>{text('description_2')}</Text>
        {text('description_3')}
      </Text>
      <CheckboxRow
        name="accounted-set-up-time"
        aria-label={text('checkbox_label')}
        value={value}
        onToggle={onToggle}
        testID={resolveTestID(testIDs.screens.bookingDetails.setUpTimeCheckbox)}
      >
        <Text style={styles.label}>{text('checkbox_label')}</Text>
      </CheckboxRow>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  label: { ...typography.body2, flex: 1 },
})
