import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Spinner } from 'app/components/buttons/Spinner'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { ChatAttachment, ChatMessage } from 'app/platform/chat/chatService'
import { AttachmentGallery } from './AttachmentGallery'
import { CustomGallery } from './CustomGallery'
import { FileAttachment } from './FileAttachment'
import { PageCard } from './PageCard'
import { useAttachmentRefresh } from './useAttachmentRefresh'

const ids = testIDs.screens.messageChatStream.components

/** A preview that the service has made of a page named in the text. */
const isPage = ({ og_scrape_url, title_link }: ChatAttachment) =>
  Boolean(og_scrape_url ?? title_link)
const isSeen = ({ type }: ChatAttachment) => type === 'image' || type === 'video'

type Props = { message: ChatMessage; channelId: string; isMyMessage: boolean }

/** The pictures, pages and files of a message. */
export function MessageAttachments({ message, channelId, isMyMessage }: Props) {
  const [openIndex, setOpenIndex] = useState<number | null>(null)
  const { refreshed, attachments } = useAttachmentRefresh(message.attachments, channelId)
  if (!refreshed) return <Spinner style={styles.loading} />

  const pages = attachments.filter(isPage)
  const own = attachments.filter((attachment) => !isPage(attachment))
  const media = own.filter(isSeen)
  const files = own.filter((attachment) => !isSeen(attachment))
  return (
    <View
      style={[styles.column, isMyMessage && styles.mine]}
      testID={resolveTestID(ids.customAttachment.container)}
    >
      {media.length > 0 && <CustomGallery media={media} onOpen={setOpenIndex} />}
      {pages.map((page, index) => (
        <PageCard key={index} page={page} />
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
