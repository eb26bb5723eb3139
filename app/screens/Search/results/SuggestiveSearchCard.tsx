/*
 * Draws a card with two pictures side by side above a heading, a description, a sentence with a
 * link and a button. It keeps no state and decides nothing about when it appears: both presses go
 * to callbacks from the parent, one directly through the button and the other through the sentence
 * component.
 */
import { Image, StyleSheet, Text, View } from 'react-native'
import { Button } from 'app/components/buttons/Button'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { typography } from 'app/theme/typography'
import { FullServiceSentence } from './FullServiceSentence'
import { NewBadge } from './NewBadge'

/**
 * A common prefix, not a text of its own: the title, description and button texts are looked up by
 * adding their suffix to it.
 */
const KEY = 'search_screen.results.suggest_full_service_filter'

type Props = { onPressButton: () => void; onPressLink: () => void }

/** Suggests venues that include food and drink. */
export const SuggestiveSearchCard = ({ onPressButton, onPressLink }: Props) => (
  <View style={styles.card}>
    <View style={styles.pictures}>
      <Image
        source={require('app/assets/images/venue_food_drink_left.png')}
        resizeMode="cover"
        style={[styles.picture, styles.left]}
      />
      <Image
        source={require('app/assets/images/venue_food_drink_right.png')}
        resizeMode="cover"
        style={[styles.picture, styles.right]}
      />
    </View>
    <View style={styles.content}>
      <View style={styles.texts}>
        <View style={styles.heading}>
          <NewBadge />
          <Text role="heading" aria-level={2} style={styles.title}>
            {localized(`${KEY}.title`)}
          </Text>
        </View>
        <Text style={styles.description}>{localized(`${KEY}.description`)}</Text>
        <FullServiceSentence style={typography.caption2} onPressLink={onPressLink} />
      </View>
      <View style={styles.bottom}>
        <Button appearance="purple" text={localized(`${KEY}.button`)} onPress={onPressButton} />
      </View>
    </View>
  </View>
)

/**
 * The card doesn't clip its children, so each picture rounds its own outer top corner. Their
 * radius of 8 has to match the card's, or the corners would stick out or leave a gap. The
 * elevation comes after the spread shadow style, so 4 wins over a value from there.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 8,
    backgroundColor: colorTokens.purple200,
    ...shadowStyles.shadowMd,
    elevation: 4,
  },
  pictures: { flexDirection: 'row' },
  picture: { width: '50%', height: 149 },
  left: { borderTopLeftRadius: 8 },
  right: { borderTopRightRadius: 8 },
  content: { paddingHorizontal: 20, paddingBottom: 28 },
  texts: { paddingVertical: 24 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...typography.headline2M, color: colorTokens.purple900, flexShrink: 1 },
  description: { ...typography.body1Long, marginVertical: 4, paddingRight: 10 },
  bottom: { flexDirection: 'row' },
})
