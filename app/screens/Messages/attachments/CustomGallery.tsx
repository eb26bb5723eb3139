/*
 * Shows the media of a message as a small grid of tiles and reports the index of a tapped one.
 * Messages with more media than tiles get a count on the last tile, and the rest can be reached
 * only through what onOpen opens.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedWithArgs } from 'app/i18n/localized'
import { PlayIcon } from 'app/icons/namedIcons'
import type { ChatAttachment } from 'app/platform/chat/chatService'
import { Picture } from 'app/platform/views/picture'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'

/** The last tile shows how many more there are. */
const MAX_SHOWN = 4

/** Behind transparent pictures: both a floor plan in black and a logo in white stay visible. */
export const PICTURE_GROUND = colorTokens.gray500

/** The URL of a photo, or of a video's thumbnail. */
export const getPictureUrl = ({ type, thumb_url, image_url, asset_url }: ChatAttachment) =>
  type === 'video' ? thumb_url : (image_url ?? thumb_url ?? asset_url)

/** "Photo sofa.jpg" */
export const getMediaLabel = ({ type, title = '' }: ChatAttachment) =>
  localizedWithArgs(type === 'video' ? 'spoken.video' : 'spoken.photo', title)

/**
 * The index passed to onOpen refers to the whole media list, not just to the tiles shown.
 */
type Props = { media: ChatAttachment[]; onOpen: (index: number) => void }

/** The pictures and videos of a message. */
export function CustomGallery({ media, onOpen }: Props) {
  // A single picture gets one large tile instead of half a row.
  const isOne = media.length === 1
  // Six items give 2, shown as "+2". With four or fewer the result is zero or negative, and no
  // tile counts as the last one.
  const hidden = media.length - MAX_SHOWN
  // The item under the count is shown too, so it isn't part of the hidden number.
  const isLast = (index: number) => hidden > 0 && index === MAX_SHOWN - 1
  // The slice starts at 0, so an index here is also valid in media. A video without a thumbnail
  // gets no picture, just the ground and the play icon. The label of the last tile includes the
  // count, since the label replaces the tile's content for a screen reader.
  return (
    <View
      style={styles.gallery}
      testID={resolveTestID(testIDs.screens.messageChatStream.components.imageAttachment.container)}
    >
      {media.slice(0, MAX_SHOWN).map((item, index) => (
        <TouchableOpacity
          key={index}
          role="button"
          aria-label={isLast(index) ? `${getMediaLabel(item)} +${hidden}` : getMediaLabel(item)}
          activeOpacity={opacityTokens.active}
          onPress={() => onOpen(index)}
          style={[styles.tile, isOne && styles.only]}
        >
          {getPictureUrl(item) && (
            <Picture
              source={{ uri: getPictureUrl(item) }}
              resizeMethod="resize"
              style={styles.picture}
            />
          )}
          {item.type === 'video' && (
            <View style={styles.overlay}>
              <PlayIcon color={colorTokens.baseWhite} />
            </View>
          )}
          {isLast(index) && (
            <View style={styles.overlay}>
              <Text style={styles.more}>+{hidden}</Text>
            </View>
          )}
        </TouchableOpacity>
      ))}
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * Two tiles and their gap fill a row exactly: 126 + 4 + 126 = 256. A change to one of these
 * numbers needs a change to the others, or the tiles wrap into one column.
 */
const styles = StyleSheet.create({
  gallery: { width: 256, flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  tile: {
    width: 126,
    height: 126,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: PICTURE_GROUND,
  },
  only: { width: 256, height: 192 },
  picture: { width: '100%', height: '100%' },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorTokens.gray900At60,
  },
  more: { ...corvantiaTypography.Medium, color: colorTokens.baseWhite },
})
