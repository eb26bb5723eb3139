/*
 * Shows the marketing text and a checkbox that mirrors a flag in the auth slice. A press
 * dispatches a toggle and the new value returns through authSelector, so nothing is kept in the
 * component. A ticked box means that the user does not want the e-mails.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { CheckboxRow } from 'app/components/selection/CheckboxRow'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { authSelector } from 'app/screens/Auth/authSelectors'
import { toggleUnsubscribeEmail } from 'app/screens/Auth/authSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.screens.accountAuthorization.accountSignUpFooter

/** Lets the user opt out of marketing e-mails. */
export function AccountSignUpFooter() {
  const dispatch = useDispatch()
  const { unsubscribeEmail } = useAppSelector(authSelector)
  return (
    <View style={styles.footer}>
      <Text style={styles.text}>{localized('account.sign_up.marketing_description')}</Text>
      <CheckboxRow
        name="unsubscribe-email"
        aria-label={localized('account.sign_up.buttons.marketing')}
        size={16}
        value={unsubscribeEmail}
        onToggle={() => void dispatch(toggleUnsubscribeEmail())}
        style={styles.row}
        testID={resolveTestID(ids.unsubscribeEmailCheckbox)}
      >
        <Text style={[styles.text, styles.label]}>
          {localized('account.sign_up.buttons.marketing')}
        </Text>
      </CheckboxRow>
    </View>
  )
}

/**
 * Has to stay above the styles, which read it as soon as the module loads.
 */
const { corvantiaTypography } = legacyTheme

/**
 * The colour comes after the spread so that it wins over one in the typography. The label may
 * shrink, which lets a long text wrap beside the checkbox instead of running out of the row.
 */
const styles = StyleSheet.create({
  footer: { gap: 8, paddingBottom: 150 },
  row: { alignItems: 'center', gap: 8 },
  text: { ...corvantiaTypography.Small, color: colorTokens.gray600 },
  label: { flexShrink: 1 },
})
