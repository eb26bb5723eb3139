import { StyleSheet } from 'react-native'
import { LinkedText } from 'app/components/text/LinkedText'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/** What the user agrees to by continuing, with a link to each of the legal pages. */
export function TermsSentence() {
  const linking = useLinking()
  const link = (key: TextKey, open: () => unknown) => ({ text: localized(key), open })
  return (
    <LinkedText
      style={styles.text}
      linkStyle={styles.link}
      parts={[
        `${localized('booking.request_to_book.confirmation.text_one')} `,
        { text: localized('account.sign_up.text.continue'), style: styles.bold },
        ` ${localized('booking.request_to_book.confirmation.text_two')} `,
        link('booking.request_to_book.confirmation.text_three', linking.openTermsURL),
        ', ',
        link('common.privacy_policy', linking.openPrivacyPolicyURL),
        ', ',
        link('bookings.cancel_booking.cancellation_policy', linking.openCancellationPolicy),
        ', ',
        link('screens.tos.footer.guest_referral_terms', linking.openReferralTerms),
        ` ${localized('bookings.name.and')} `,
        link('screens.tos.footer.fees_overview', linking.openCleaningFeeOverviewURL),
        `; ${localized('screens.tos.footer.agree_to')} `,
        link('booking.request_to_book.confirmation.text_five', linking.openCommunityGuideLines),
        ` ${localized('bookings.name.and')} `,
        link('screens.tos.footer.social_event_policy', () => linking.openSocialEventPolicy()),
        '.',
      ]}
    />
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  text: { ...corvantiaTypography.Small, color: colorTokens.gray600, textAlign: 'center' },
  bold: { ...corvantiaTypography.SmallBold, color: colorTokens.gray900 },
  link: {
    ...corvantiaTypography.SmallBold,
    color: colorTokens.gray900,
    textDecorationLine: 'underline',
  },
})
