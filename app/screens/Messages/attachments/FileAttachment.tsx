/*
 * Draws one file as a tile with an icon, a title and a size, in two modes. In a sent message the
 * tile is a link that opens the file. While a message is being written, the tile itself can't be
 * pressed, and layers for loading, retry and removal appear on it. The presence of onDismiss
 * selects the mode, while the state selects the layer.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { DownloadIcon, FileIcon, RetryIcon, VideoIcon } from 'app/icons/namedIcons'
import type { ChatAttachment } from 'app/platform/chat/chatService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { formatFileSize } from './formatFileSize'
import { openChatLink } from './openChatLink'
import { RemoveButton } from './RemoveButton'
import type { Upload } from './useUploads'

const ids = testIDs.screens.messageChatStream.components.fileAttachment

type Props = {
  /**
   * A file that is still being uploaded has no asset_url here; only its title, size and type are
   * needed for the tile.
   */
  attachment: ChatAttachment
  /** Only for a file of the message that is being written. */
  state?: Upload['state']
  /**
   * Called only from the layer that covers the tile after a failed upload.
   */
  onRetry?: () => void
  /**
   * Its presence makes the tile a draft: the link role, the press and the download icon go, and
   * the remove button appears.
   */
  onDismiss?: () => void
  /**
   * For the title only; longer ones are cut off.
   */
  numberOfLines?: number
  /**
   * Applied after the tile's own style, so it can override the fixed width.
   */
  containerStyle?: StyleProp<ViewStyle>
}

/** A file of a message. A tap opens it, unless the message is still being written. */
export function FileAttachment({
  attachment,
  state,
  onRetry,
  onDismiss,
  numberOfLines = 2,
  containerStyle,
}: Props) {
  // The defaults cover undefined fields, so the type check below works without a MIME type and
  // falls back to the general icon.
  const { asset_url = '', title, file_size, mime_type = '' } = attachment
  const hasFailed = state === 'upload_failed'
  // A video can end up here as a file: "video/mp4" gets the video icon, "application/pdf" the file
  // icon.
  const Icon = mime_type.startsWith('video/') ? VideoIcon : FileIcon
  // An empty result leaves the line out, so the title stands alone.
  const size = formatFileSize(file_size)
  // In a draft the content isn't one accessible element, so a screen reader doesn't offer it as
  // something to press. The layers follow the content to be drawn above it, and the retry label
  // includes the title to tell several failed files apart.
  return (
    <View style={[styles.tile, containerStyle]} testID={resolveTestID(ids.container)}>
      <TouchableOpacity
        role={onDismiss ? undefined : 'link'}
        accessible={!onDismiss}
        activeOpacity={opacityTokens.active}
        disabled={Boolean(onDismiss)}
        onPress={() => openChatLink(asset_url)}
        style={styles.content}
        testID={resolveTestID(ids.contentContainer)}
      >
        <Icon width={24} height={24} />
        <View style={styles.details}>
          <Text
            numberOfLines={numberOfLines}
            style={styles.title}
            testID={resolveTestID(ids.title)}
          >
            {title}
          </Text>
          {size ? (
            <Text style={styles.size} testID={resolveTestID(ids.fileSize)}>
              {size}
            </Text>
          ) : null}
        </View>
        {!onDismiss && <DownloadIcon width={24} style={styles.download} />}
      </TouchableOpacity>
      {state === 'uploading' && (
        <ScreenLoader containerStyle={styles.loader} color={colorTokens.baseWhite} />
      )}
      {hasFailed && (
        <TouchableOpacity
          role="button"
          aria-label={`${localized('components.load_failure.try_again')}: ${title}`}
          activeOpacity={opacityTokens.active}
          onPress={onRetry}
          style={styles.failed}
        >
          <RetryIcon width={20} color={colorTokens.baseWhite} />
        </TouchableOpacity>
      )}
      {onDismiss && (
        <RemoveButton name={title} onPress={onDismiss} testID={resolveTestID(ids.removeButton)} />
      )}
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * The content and the details take the free width, so a long title is shortened instead of pushing
 * the icons out. The retry layer fills the whole tile, which makes all of it a target for a tap.
 */
const styles = StyleSheet.create({
  tile: {
    width: 256,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    paddingBottom: 10,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colorTokens.baseWhite,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  details: { flex: 1, paddingLeft: 8 },
  title: { ...corvantiaTypography.SmallBold, fontWeight: '500' },
  size: { ...corvantiaTypography.Tiny, color: colorTokens.gray600 },
  download: { marginLeft: 4 },
  loader: { borderRadius: 8, backgroundColor: colorTokens.gray900, opacity: 0.95 },
  failed: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colorTokens.gray900At60,
  },
})
