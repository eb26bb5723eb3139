/*
 * Shows a note on residential spaces that ends with a link to the event policy. The note's name
 * selects the sentence, and the words for the residential spaces are set in bold within it.
 * Tapping the link opens the policy inside the app, through a function that other code can also
 * call with a different destination.
 */
import { StyleSheet, Text } from 'react-native'
import { SplitLocalizedString } from 'app/components/text/SplitLocalizedString'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { ExternalLinks } from 'app/services/links/externalLinks'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { faces } from 'app/theme/typography'
import { FAQ } from './faqEntries'

/**
 * The header title is the same for every destination; only the page changes.
 */
export const openEventPolicy = (destination: string) =>
  Navigate('RNWebView', {
    destination,
    headerTitle: localized(`${FAQ}.rules.social_event_policy`),
  })

/**
 * These names are appended to the path of the FAQ rules to form the text key, so a new note needs
 * a text under that path.
 */
type Note = 'quiet_hours.residential_note_body' | 'related.note'

/** The policy for residential spaces. Some rules refer to it with an asterisk. */
export const PolicyNote = ({ name, hasStar = false }: { name: Note; hasStar?: boolean }) => (
  <Text style={styles.box}>
    {hasStar && '* '}
    <SplitLocalizedString
      stringKey={`${FAQ}.rules.${name}`}
      middleStringKey={`${FAQ}.rules.residential_spaces`}
      middleStyle={styles.bold}
    />{' '}
    <Text
      role="link"
      style={styles.link}
      onPress={() => openEventPolicy(ExternalLinks.SocialEventPolicyForResidences)}
    >
      {localized('screens.edit_listing.buttons.learn_more')}
    </Text>
  </Text>
)

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  box: {
    ...corvantiaTypography.Small,
    color: colorTokens.gray600,
    padding: 12,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray100,
  },
  bold: { fontFamily: faces.bold },
  link: { textDecorationLine: 'underline' },
})
