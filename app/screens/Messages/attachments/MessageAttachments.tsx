/*
 * Sorts the attachments of a message into media, link previews and files, and shows each kind in
 * its own way. A tap on a tile stores its index, which opens the full-screen gallery at that item;
 * closing it clears the index.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Spinner } from 'app/components/buttons/Spinner'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { ChatAttachment, ChatMessage } from 'app/platform/chat/chatService'
import { AttachmentGallery } from './AttachmentGallery'
import { CustomGallery } from './CustomGallery'
import { FileAttachment } from './FileAttachment'
import { LinkPreview } from './LinkPreview'
import { useAttachmentRefresh } from './useAttachmentRefresh'

const ids = testIDs.screens.messageChatStream.components

/** The chat service adds one for a URL in the text. */
const isLinkPreview = ({ og_scrape_url, title_link }: ChatAttachment) =>
  Boolean(og_scrape_url ?? title_link)
/**
 * Everything that is neither this nor a link preview is shown as a file, including an attachment
 * without a type.
 */
const isMedia = ({ type }: ChatAttachment) => type === 'image' || type === 'video'

type Props = { message: ChatMessage; channelId: string; isMyMessage: boolean }

/** The photos, videos, link previews and files of a message. */
export function MessageAttachments({ message, channelId, isMyMessage }: Props) {
  // null means closed. The check below compares with null because 0 is the first picture.
  const [openIndex, setOpenIndex] = useState<number | null>(null)
  const { refreshed, attachments } = useAttachmentRefresh(message.attachments, channelId)
  // Stands after the hooks, since their number must be the same on every render.
  if (!refreshed) return <Spinner style={styles.loading} />

  // Link previews are taken out first. One with the type "image" and a title_link would otherwise
  // appear among the sender's own photos.
  const pages = attachments.filter(isLinkPreview)
  const own = attachments.filter((attachment) => !isLinkPreview(attachment))
  // The tiles and the gallery get this same list, so an index from one fits the other.
  const media = own.filter(isMedia)
  const files = own.filter((attachment) => !isMedia(attachment))
  return (
    <View
      style={[styles.column, isMyMessage && styles.mine]}
      testID={resolveTestID(ids.customAttachment.container)}
    >
      {media.length > 0 && <CustomGallery media={media} onOpen={setOpenIndex} />}
      {pages.map((page, index) => (
        <LinkPreview key={index} page={page} />
      ))}
      {files.map((file, index) => (
        <FileAttachment key={index} attachment={file} />
      ))}
      {openIndex !== null && (
        <AttachmentGallery
          message={message}
          media={media}
          firstIndex={openIndex}
          onClose={() => setOpenIndex(null)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: 8 },
  mine: { alignItems: 'flex-end' },
  loading: { height: 64 },
})
