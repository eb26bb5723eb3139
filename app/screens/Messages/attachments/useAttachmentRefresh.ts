import { useEffect, useState } from 'react'
import { whileMounted } from 'app/basics/whileMounted'
import type { ChatAttachment } from 'app/platform/chat/chatService'
import { makeVideoThumbnail } from 'app/platform/photos/videoThumbnail'
import { refreshAttachment } from 'app/screens/Messages/chat/chatRequests'

async function withThumbnail(attachment: ChatAttachment): Promise<ChatAttachment> {
  if (attachment.type !== 'video') return attachment
  const thumb_url = await makeVideoThumbnail(attachment.asset_url ?? '').catch(() => undefined)
  return { ...attachment, thumb_url }
}

/**
 * The signed URLs of attachments expire: each message fetches new ones when it mounts. If the server returns none,
 * those of the message stay.
 */
export function useAttachmentRefresh(attachments: ChatAttachment[], channelId: string) {
  const [refreshed, setRefreshed] = useState<ChatAttachment[] | null>(null)
  const isNeeded = !refreshed && attachments.length > 0 && channelId !== ''

  useEffect(() => {
    if (!isNeeded) return
    return whileMounted(async (isMounted) => {
      const signed = await refreshAttachment(channelId, attachments)
      const latest = signed?.length ? await Promise.all(signed.map(withThumbnail)) : attachments
      if (isMounted()) setRefreshed(latest)
    })
  }, [isNeeded, attachments, channelId])

  return {
    refreshed: Boolean(refreshed) || attachments.length === 0,
    attachments: refreshed ?? attachments,
  }
}
