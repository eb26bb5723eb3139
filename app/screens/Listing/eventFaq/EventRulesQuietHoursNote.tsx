/*
 * Draws a shaded note about quiet hours in residential spaces, followed by a link to the policy on
 * social events. The link opens the policy in the app's RNWebView route.
 */
import { StyleSheet, Text } from 'react-native'
import { SplitLocalizedString } from 'app/components/text/SplitLocalizedString'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { ExternalLinks } from 'app/services/links/externalLinks'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { FAQ } from './faqEntries'

/**
 * The header title is looked up on press, not when the module loads.
 */
const openPolicy = () =>
  Navigate('RNWebView', {
    destination: ExternalLinks.SocialEventPolicyForResidences,
    headerTitle: localized(`${FAQ}.rules.social_event_policy`),
  })

/**
 * The link is a Text within the Text, so it continues on the note's last line. The explicit space
 * is needed because JSX drops the line break between the two elements.
 */
export const EventRulesQuietHoursNote = () => (
  <Text style={styles.box}>
    <SplitLocalizedString
      stringKey={`${FAQ}.rules.quiet_hours.residential_note_body`}
      middleStringKey={`${FAQ}.rules.residential_spaces`}
      middleStyle={styles.bold}
    />{' '}
    <Text role="link" style={styles.link} onPress={openPolicy}>
      {localized('screens.edit_listing.buttons.learn_more')}
    </Text>
  </Text>
)

const styles = StyleSheet.create({
  box: {
    ...typography.body1Long,
    padding: 12,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray100,
  },
  bold: { fontFamily: legacyTheme.fontFamilies.bold },
  link: { textDecorationLine: 'underline' },
})
