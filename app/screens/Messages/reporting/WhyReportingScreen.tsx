/*
 * Lists the reasons from `getReasons` as rows and leads on to the next question. A reason with
 * categories opens the details screen, which gets no reason because it is fixed to scam; the
 * others pass their `value` along to the screen for a written message.
 */
import { StyleSheet } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { ReasonRow } from './ReasonRow'
import { getReasons } from './reportReasons'
import { ReportScreen } from './ReportScreen'
import { useReport } from './useReport'

/** Asks for the reason of a report. */
export function WhyReportingScreen() {
  const { askForDetails, askForMessage } = useReport()
  return (
    <ReportScreen title="screens.why_reporting.title" subtitle="screens.why_reporting.subtitle">
      <Divider style={styles.divider} />
      {getReasons().map(({ value, label, testID, hasCategories }) => (
        <ReasonRow
          key={value}
          label={label}
          testID={testID}
          onPress={hasCategories ? askForDetails : () => askForMessage(value)}
        />
      ))}
    </ReportScreen>
  )
}

const styles = StyleSheet.create({ divider: { marginVertical: 24 } })
