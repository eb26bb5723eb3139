/*
 * Shows a box with two rows, the number of referrals and the credit earned, from figures that the
 * parent passes in.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { formatReferralAmount } from './formatReferralAmount'

const ids = testIDs.screens.referrals

/**
 * Both figures are optional but the object is not, so the box can be drawn before the figures are
 * known.
 */
type Props = { earnings: { referralsCount?: number; referralsCredit?: number } }

/**
 * A missing count is shown as 0, so this box alone does not tell "not loaded" from "none yet"; the
 * parent decides whether to show it. The credit goes to `formatReferralAmount` as it is, since
 * that accepts undefined.
 */
export const ReferralEarnings = ({ earnings }: Props) => (
  <View style={styles.box}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {localized('referrals_screen.earnings.title')}
    </Text>
    <View style={[styles.row, styles.line]}>
      <Text style={styles.label}>{localized('referrals_screen.earnings.referrals.title')}</Text>
      <Text style={styles.value} testID={resolveTestID(ids.earningsReferralsValue)}>
        {earnings.referralsCount ?? 0}
      </Text>
    </View>
    <View style={styles.row}>
      <Text style={styles.label}>{localized('referrals_screen.earnings.credits.title')}</Text>
      <Text style={styles.value} testID={resolveTestID(ids.earningsCreditEarnedValue)}>
        {formatReferralAmount(earnings.referralsCredit)}
      </Text>
    </View>
  </View>
)

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * `line` is added to the first row and separates it from the second. `flex: 1` on the label pushes
 * the value to the right edge.
 */
const styles = StyleSheet.create({
  box: {
    marginHorizontal: '5%',
    marginTop: 32,
    padding: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded6,
  },
  title: { ...corvantiaHeadlines.H4, marginBottom: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 12 },
  line: { borderBottomWidth: 1, borderBottomColor: colorTokens.gray300 },
  label: { ...corvantiaTypography.Regular, flex: 1 },
  value: corvantiaTypography.Medium,
})
