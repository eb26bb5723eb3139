/*
 * Draws a card of fixed width with a picture, a button lying over its lower right corner, a title
 * and a list of items. The card keeps no state: the texts, the picture and the reaction to a press
 * come from the caller.
 */
import { StyleSheet, Text, View } from 'react-native'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { Icon } from 'app/icons/Icon'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { typography } from 'app/theme/typography'

/**
 * The image and its frame share these sizes, so that the shadow and the button line up with the
 * picture's edges. The shape is close to 16:9.
 */
const WIDTH = 296
const HEIGHT = 165

/**
 * Item names double as keys and must differ within a card. An item without an icon name shows just
 * its text.
 */
type Props = {
  imageId: string
  title: string
  items: { name: string; iconName?: string }[]
  /** The label of the button over the picture. */
  buttonLabel: string
  onPress: () => void
}

/** One part of a full-service offer: the space or the menu. */
export const FSVCard = ({ imageId, title, items, buttonLabel, onPress }: Props) => (
  <View style={styles.card}>
    <View style={styles.frame}>
      <CloudinaryImage imageId={imageId} width={WIDTH} height={HEIGHT} styles={styles.picture} />
      <TouchableOpacity
        role="button"
        activeOpacity={opacityTokens.active}
        hitSlop={8}
        onPress={onPress}
        style={styles.button}
      >
        <Text style={styles.buttonLabel}>{buttonLabel}</Text>
      </TouchableOpacity>
    </View>
    <Text style={styles.title}>{title}</Text>
    {items.map(({ name, iconName }) => (
      <View key={name} style={styles.line}>
        {!!iconName && <Icon name={iconName} />}
        <Text style={styles.name}>{name}</Text>
      </View>
    ))}
  </View>
)

/**
 * The picture repeats the frame's corner radius because the frame doesn't clip its content;
 * clipping would also cut off the shadow on iOS. `elevation` comes after the spread so that it
 * wins over a value from there.
 */
const styles = StyleSheet.create({
  card: { width: WIDTH, gap: 12 },
  frame: {
    width: WIDTH,
    height: HEIGHT,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.baseWhite,
    ...shadowStyles.shadowMd,
    elevation: 4,
  },
  picture: { borderRadius: radiusTokens.rounded6 },
  button: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.baseWhite,
  },
  buttonLabel: typography.body1M,
  title: { ...typography.body2M, marginTop: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { ...typography.body1Long, flexShrink: 1 },
})
