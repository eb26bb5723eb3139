import { StyleSheet, Text, View } from 'react-native'
import { Checkbox } from 'app/components/selection/Checkbox'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { typography } from 'app/theme/typography'

type Props = { value: boolean; onToggle: () => void }

/** Reminds of the time that it takes to set up and to clean. */
export function SetUpTime({ value, onToggle }: Props) {
  const text = (key: string) => localized(`screens.booking_details.set_up_time.${key}`)
  return (
    <View style={styles.block}>
      <Text style={typography.body2}>
        {text('description_1')}
        <Text style={typography.body2M}>{text('description_2')}</Text>
        {text('description_3')}
      </Text>
      <View style={styles.row}>
        <Checkbox
          name="accounted-set-up-time"
          aria-label={text('checkbox_label')}
          size={24}
          value={value}
          onToggle={onToggle}
          testID={resolveTestID(testIDs.screens.bookingDetails.setUpTimeCheckbox)}
        />
        <Text style={styles.label}>{text('checkbox_label')}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { ...typography.body2, flex: 1 },
})
