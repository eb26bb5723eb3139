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
 * The addresses of stored files open them only for a while: the server gives new ones once each time
 * that a message is shown. Where it gives none, the message's own ones stay.
 */
export function useAttachmentRefresh(attachments: ChatAttachment[], channelId: string) {
  const [refreshed, setRefreshed] = useState<ChatAttachment[] | null>(null)
  const isNeeded = !refreshed && attachments.length > 0 && channelId !== ''

  useEffect(() => {
    if (!isNeeded) return
    return whileMounted(async (isShown) => {
      const signed = await refreshAttachment(channelId, attachments)
      const latest = signed?.length ? await Promise.all(signed.map(withThumbnail)) : attachments
      if (isShown()) setRefreshed(latest)
    })
  }, [isNeeded, attachments, channelId])

  return {
    refreshed: Boolean(refreshed) || attachments.length === 0,
    attachments: refreshed ?? attachments,
  }
}
