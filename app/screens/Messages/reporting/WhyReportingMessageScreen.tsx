/*
 * Asks for a free-text comment and submits it with the category of the report. The text lives in
 * local state, while the category, the progress and the request come from `useReport`;
 * `ReportScreen` draws the frame and the button.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { TextArea } from 'app/components/fields/TextArea'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ReportScreen } from './ReportScreen'
import { useReport } from './useReport'

const ids = testIDs.screens.whyReportingCustomComment

/** Lets the user describe why a message is reported. */
export function WhyReportingMessageScreen() {
  const { category, isSubmitting, submit } = useReport()
  const [comment, setComment] = useState('')
  return (
    <ReportScreen
      title="screens.why_reporting.title.provide_more_details"
      subtitle="screens.why_reporting.subtitle.more_descriptive"
      submit={{
        loading: isSubmitting,
        // Reads the comment at the time of the press and passes it on as typed. `disabled` isn't
        // set, so the comment may be left empty.
        onPress: () => submit(category, comment),
        testID: ids.submitButton,
      }}
    >
      <TextArea
        value={comment}
        onChange={setComment}
        placeholder={localized('screens.why_reporting.custom_comment.input.placeholder')}
        testID={ids.textInput}
        containerStyle={styles.field}
      />
    </ReportScreen>
  )
}

const styles = StyleSheet.create({ field: { marginTop: 24 } })
