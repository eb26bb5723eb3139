import { StyleSheet, Text } from 'react-native'
import { localized } from 'app/i18n/localized'
import { useLinking } from 'app/services/links/useLinking'
import { legacyTheme } from 'app/theme/legacyTheme'

/** What the user agrees to by signing up. */
export function Agreement() {
  const { openTermsURL, openPrivacyPolicyURL } = useLinking()
  const link = (key: string, open: () => Promise<void>) => (
    <Text role="link" onPress={() => void open()} style={styles.link}>
      {localized(key)}
    </Text>
  )
  return (
    <Text style={styles.text}>
      {localized('account.sign_up.text.agreement')}
      <Text style={styles.button}>{localized('account.sign_up.text.sign_up')}</Text>
      {localized('account.sign_up.text.agreement.agree')}
      {link('common.corvantias', openTermsURL)}
      {link('common.services_agreement', openTermsURL)}
      {` ${localized('bookings.name.and')} `}
      {link('common.privacy_policy', openPrivacyPolicyURL)}
    </Text>
  )
}

const { colors, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  text: { ...corvantiaTypography.Small, color: colors.gray600, textAlign: 'center' },
  button: { fontStyle: 'italic' },
  // Widens what a finger can take; the lines stay as high as they are.
  link: { paddingVertical: 4, textDecorationLine: 'underline' },
})
