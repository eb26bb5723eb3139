/*
 * Second question of a scam report: the user picks one of the ready-made comments and submits it,
 * or moves on to write a text of their own. The picked comment lives in local state, while
 * `useReport` takes the message's id from the route and does the sending and the navigation. Both
 * ways out carry the same reason, `reasonVariants.SCAM`, so this screen needs no `category` from
 * the route.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { RadioButtonList } from 'app/components/selection/RadioButtonList'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { legacyTheme } from 'app/theme/legacyTheme'
import { ReasonRow } from './ReasonRow'
import { getDefaultComments, reasonVariants } from './reportReasons'
import { ReportScreen } from './ReportScreen'
import { useReport } from './useReport'

const ids = testIDs.screens.whyReportingMoreDetails

/** Asks what kind of scam or spam a message was. */
export function WhyReportingMoreDetailsScreen() {
  const { askForMessage, isSubmitting, submit } = useReport()
  // Empty until an item is chosen, and `!comment` keeps the submit button disabled for that long.
  // "Something else" doesn't touch it: that row leaves for another screen at once.
  const [comment, setComment] = useState('')
  return (
    <ReportScreen
      title="screens.why_reporting.title.provide_more_details"
      subtitle="screens.why_reporting.subtitle"
      submit={{
        disabled: !comment,
        loading: isSubmitting,
        onPress: () => submit(reasonVariants.SCAM, comment),
        testID: ids.submitButton,
      }}
    >
      <Divider style={styles.divider} />
      <RadioButtonList
        items={getDefaultComments()}
        value={comment}
        onChange={setComment}
        labelStyle={legacyTheme.corvantiaTypography.Regular}
        dividerStyle={styles.divider}
        testID={resolveTestID(ids.commentsListContainer)}
      />
      <Divider style={styles.divider} />
      <ReasonRow
        label={localized('common.something_else')}
        testID={ids.somethingElseButton}
        onPress={() => askForMessage(reasonVariants.SCAM)}
      />
    </ReportScreen>
  )
}

const styles = StyleSheet.create({ divider: { marginVertical: 24 } })
