/*
 * Shows a linked page as a card with an optional picture, title, text and host. The whole card is
 * one link, and the host shown is taken from the same URL that a tap opens.
 */
import { StyleSheet, Text, View } from 'react-native'
import type { ChatAttachment } from 'app/platform/chat/chatService'
import { Picture } from 'app/platform/views/picture'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { getHost, openChatLink } from './openChatLink'

/** A preview of a page that a message links to, made by the chat service. */
export function LinkPreview({ page }: { page: ChatAttachment }) {
  const { title_link, og_scrape_url, image_url, thumb_url, title, text } = page
  // The thumbnail is used only if image_url is null or undefined.
  const image = image_url ?? thumb_url
  // title_link wins over the scraped URL when both are present. The tap and the host must share
  // this value, or the card could name one site and open another.
  const url = title_link ?? og_scrape_url ?? ''
  // Where the link really leads: the sender controls the rest.
  const host = getHost(url)
  // The block of texts is left out if it would be empty, so a card with just a picture has no
  // padding below it.
  return (
    <TouchableOpacity
      role="link"
      activeOpacity={opacityTokens.active}
      onPress={() => openChatLink(url)}
      style={styles.card}
    >
      {image && <Picture source={{ uri: image }} resizeMethod="resize" style={styles.cover} />}
      {(title || text || host) && (
        <View style={[styles.texts, image ? styles.belowCover : undefined]}>
          {title && (
            <Text numberOfLines={1} style={corvantiaTypography.TinyBold}>
              {title}
            </Text>
          )}
          {text && (
            <Text numberOfLines={3} style={corvantiaTypography.Tiny}>
              {text}
            </Text>
          )}
          {host && <Text style={styles.host}>{host}</Text>}
        </View>
      )}
    </TouchableOpacity>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * The cover's corners run parallel to the card's: a radius of 11 less the padding of 4 gives 7.
 * belowCover comes later in the style list, so its 4 replaces the upper padding of 8.
 */
const styles = StyleSheet.create({
  card: {
    width: 256,
    padding: 4,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: 11,
    overflow: 'hidden',
  },
  cover: { width: '100%', height: 128, borderTopLeftRadius: 7, borderTopRightRadius: 7 },
  texts: { gap: 2, padding: 8 },
  host: { ...corvantiaTypography.Tiny, color: colorTokens.gray600 },
  belowCover: { paddingTop: 4 },
})
