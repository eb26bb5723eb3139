/*
 * A highlighted box with an icon and a note about prohibited events. The activities block passes
 * it as a component, along with its list of prohibited events, so it takes no properties and reads
 * its text itself.
 */
import { StyleSheet, Text, View } from 'react-native'
import { InfoIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { faqText } from './faqEntries'

export const EventActivitesNote = () => (
  <View style={styles.box}>
    <InfoIcon filledIn width={20} height={20} color={colorTokens.feedbackGold} />
    <Text style={styles.text}>{faqText('activities.prohibited.listing_note')}</Text>
  </View>
)

/**
 * The text takes the width left beside the icon, so long notes wrap inside the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.yellow200,
  },
  text: { ...typography.body1Long, flex: 1 },
})
