/*
 * Shows a fixed notice about payments below a booking, with a link to more information. It takes
 * no props and looks the same for guests and hosts.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { textsUnder } from 'app/i18n/localized'
import { SpecialCharacters } from 'app/i18n/specialCharacters'
import { InsuranceIcon } from 'app/icons/namedIcons'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/**
 * Binds the common start of the text keys, so the calls below name just the last part, such as
 * `learn_more`.
 */
const text = textsUnder('inbox.bookings_insurance')

/** Warns of payments that the marketplace does not protect. */
export function PaymentsDisclaimer() {
  // The link drops the result of this function with `void`, so nothing here waits for the page to
  // open or handles a failure.
  const { openInsuranceInfo } = useLinking()
  return (
    <View style={styles.row}>
      <InsuranceIcon />
      <View style={styles.column}>
        <Text role="heading" aria-level={2} style={styles.heading}>
          {text('protect_payments')}
        </Text>
        <Text style={styles.text}>
          {text('never_accept')}
          {SpecialCharacters.Space}
          <Text
            role="link"
            onPress={() => void openInsuranceInfo()}
            style={styles.link}
            testID={resolveTestID('linkBtn')}
          >
            {text('learn_more')}
          </Text>
        </Text>
      </View>
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * `flex: 1` gives the column the width that the icon leaves, so that long texts wrap beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, marginHorizontal: 16, marginBottom: 50 },
  column: { flex: 1, gap: 4 },
  heading: { ...corvantiaHeadlines.H6, color: colorTokens.gray600 },
  text: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
  link: { textDecorationLine: 'underline' },
})
