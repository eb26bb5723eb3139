/*
 * Draws the card of a prompt: a coloured tile with an icon or pictures, a title with its
 * descriptions, and an arrow. The content comes in as props, so nothing here knows which prompt is
 * shown or what a tap does. The loading placeholder shares the card's outer style, which keeps the
 * two alike.
 */
import { StyleSheet, Text, View } from 'react-native'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { Icon } from 'app/icons/Icon'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { generateDescriptionItems } from './generateDescriptionItems'

/**
 * Sets the tile, the pictures and the least height of the texts. With the card's vertical padding
 * of 16 on each side it makes 16 + 64 + 16 = 96, the card's minHeight, so the two numbers must
 * change together.
 */
const NUDGE_HEIGHT = 64
const SUB_IMAGE_HEIGHT = 32

export type NudgeProps = {
  title?: string
  highlightTitle?: boolean
  descriptionItems?: string[]
  subDescriptionItems?: string[]
  /** An icon's name without its size. */
  leftIcon?: string
  /**
   * May be null or empty. The card tests it with !!, because an empty string would otherwise be
   * rendered as bare text, which React Native doesn't allow outside a Text.
   */
  imageID?: string | null
  /** A small round picture at the corner of the other one. */
  subImageID?: string | null
  /**
   * Without it the card looks the same but a tap leads nowhere.
   */
  onPress?: () => void
}

/** A card that invites the guest to a next step. */
export function Nudge({
  title,
  highlightTitle = false,
  descriptionItems = [],
  subDescriptionItems = [],
  leftIcon,
  imageID,
  subImageID,
  onPress,
}: NudgeProps) {
  // Nothing here chooses between the icon and the picture: if both are given, both are laid out in
  // the tile. The small picture comes last, so it is drawn on top.
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
      onPress={onPress}
      style={nudgeStyles.card}
    >
      <View style={styles.tile}>
        {!!leftIcon && <Icon name={`${leftIcon}24`} color={colorTokens.baseWhite} />}
        {!!imageID && <Picture imageId={imageID} radius={radiusTokens.rounded4} />}
        {!!subImageID && (
          <View style={styles.subImage}>
            <Picture imageId={subImageID} radius={radiusTokens.roundedCircular} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[typography.body2M, highlightTitle && styles.highlighted]}>
          {title}
        </Text>
        {generateDescriptionItems(descriptionItems)}
        {generateDescriptionItems(subDescriptionItems)}
      </View>
      <Icon name="ChevronRight24" />
    </TouchableOpacity>
  )
}

/**
 * Can stand below Nudge, as can the styles, because they are read when the card renders, after the
 * whole module has run.
 */
const Picture = ({ imageId, radius }: { imageId: string; radius: number }) => (
  <CloudinaryImage
    imageId={imageId}
    width={NUDGE_HEIGHT}
    height={NUDGE_HEIGHT}
    styles={{ borderRadius: radius }}
    useRelativePosition
  />
)

/** The placeholder while the card is loading. */
export const GhostNudge = () => <View style={nudgeStyles.card} />

/**
 * The minHeight gives the empty placeholder the height of a card with its tile, so the content
 * below doesn't jump when the card arrives.
 */
const nudgeStyles = StyleSheet.create({
  card: {
    minHeight: 96,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    // Set here, not in the section: there is no card if the activity of the last search is no longer offered.
    marginTop: 40,
    paddingVertical: 16,
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: radiusTokens.rounded9,
    backgroundColor: colorTokens.gray100,
  },
})

/**
 * The small picture is positioned absolutely so that it doesn't shift the centred icon or picture.
 * It reaches 6 beyond the corner and covers 26 by 26 of the tile. The texts take the width left
 * over, so a long title is cut off instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  tile: {
    width: NUDGE_HEIGHT,
    height: NUDGE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.purple600,
  },
  subImage: {
    position: 'absolute',
    right: -6,
    bottom: -6,
    width: SUB_IMAGE_HEIGHT,
    height: SUB_IMAGE_HEIGHT,
    borderRadius: radiusTokens.roundedCircular,
    borderWidth: 1,
    borderColor: colorTokens.baseWhite,
  },
  texts: { flex: 1, minHeight: NUDGE_HEIGHT, justifyContent: 'space-between' },
  highlighted: { color: colorTokens.purple800 },
})
