/*
 * Fills ListingCardLayout with a grey block for the photo and grey bars for the texts, one render
 * function for each zone. Its zones therefore move along when that layout changes.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { CardZone2Variant } from './cardZoneVariants'
import { GhostBar } from './GhostBar'
import { ListingCardLayout } from './ListingCardLayout'

type Props = {
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Null leaves the zone's bar out, whereas undefined brings back the default variant, because
   * default values apply to undefined alone.
   */
  zone2AVariant?: CardZone2Variant | null
  zone2BVariant?: CardZone2Variant | null
}

/**
 * Both middle zones use this bar. Their variants decide whether it is drawn, not how it looks.
 */
const line = () => <GhostBar textStyle={typography.body1} style={styles.zone2} />

/** The skeleton of a card whose listing is still loading. */
export const GhostListingCard = ({
  containerStyle,
  zone2AVariant = CardZone2Variant.Highlights,
  zone2BVariant = CardZone2Variant.TextOnly,
}: Props) => (
  <ListingCardLayout
    containerStyle={containerStyle}
    renderBackground={() => <View style={styles.image} />}
    renderZone1={() => <GhostBar textStyle={typography.body2M} style={styles.zone1} />}
    renderZone2A={() => zone2AVariant && line()}
    renderZone2B={() => zone2BVariant && line()}
    renderZone3={() => <GhostBar textStyle={typography.body2M} style={styles.zone3} />}
  />
)

const styles = StyleSheet.create({
  image: { width: '100%', height: '100%', backgroundColor: colorTokens.gray200 },
  zone1: { flex: 1 },
  zone2: { width: '33%' },
  zone3: { width: '45%' },
})
