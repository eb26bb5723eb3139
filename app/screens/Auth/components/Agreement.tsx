/*
 * Builds one running sentence out of translated pieces and hands it to `LinkedText`. Plain strings
 * are bare text, a piece with `style` is only set apart visually, and a piece with `open` carries
 * the action of a link. Two neighbouring pieces open the same terms page, and the last one opens
 * the privacy policy. The order of the array is the order of the sentence, and the word between
 * the links gets its spaces here.
 */
import { StyleSheet } from 'react-native'
import { LinkedText } from 'app/components/text/LinkedText'
import { localized } from 'app/i18n/localized'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/** What the user agrees to by signing up. */
export function Agreement() {
  const { openTermsURL, openPrivacyPolicyURL } = useLinking()
  return (
    <LinkedText
      style={styles.text}
      linkStyle={styles.link}
      parts={[
        localized('account.sign_up.text.agreement'),
        { text: localized('account.sign_up.text.sign_up'), style: styles.button },
        localized('account.sign_up.text.agreement.agree'),
        { text: localized('common.corvantias'), open: openTermsURL },
        { text: localized('common.services_agreement'), open: openTermsURL },
        ` ${localized('bookings.name.and')} `,
        { text: localized('common.privacy_policy'), open: openPrivacyPolicyURL },
      ]}
    />
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  text: { ...corvantiaTypography.Small, color: colorTokens.gray600, textAlign: 'center' },
  button: { fontStyle: 'italic' },
  // Enlarges the touch target without changing the line height.
  link: { paddingVertical: 4, textDecorationLine: 'underline' },
})
