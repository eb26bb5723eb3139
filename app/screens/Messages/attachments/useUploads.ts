import { useRef, useState } from 'react'
import { v4 as uuid } from 'uuid'
import type { ChatAttachment } from 'app/platform/chat/chatService'
import { doUploadAttachment, type PickedFile } from './doUploadAttachment'

export type Upload = {
  id: string
  file: PickedFile
  state: 'uploading' | 'uploaded' | 'upload_failed'
}

const isPicture = ({ type }: PickedFile) => type.startsWith('image/')
const isVideo = ({ type }: PickedFile) => type.startsWith('video/')

function toAttachment(file: PickedFile, address: string): ChatAttachment {
  const { name: title, type: mime_type, size: file_size } = file
  const asset = { title, mime_type, file_size, asset_url: address }
  if (isPicture(file)) return { ...asset, type: 'image', image_url: address, thumb_url: address }
  return { ...asset, type: isVideo(file) ? 'video' : 'file' }
}

/** The files of the message that is being written. They are sent ahead while the user types. */
export function useUploads(channelId: string) {
  const [uploads, setUploads] = useState<Upload[]>([])
  /** The address of each file, as soon as it has one. */
  const sending = useRef(new Map<string, Promise<string | undefined>>())

  function start({ id, file }: Pick<Upload, 'id' | 'file'>) {
    const put = (state: Upload['state']) =>
      setUploads((known) =>
        known.map((upload) => (upload.id === id ? { id, file, state } : upload)),
      )
    put('uploading')
    const address = doUploadAttachment(file, channelId)
    sending.current.set(id, address)
    void address.then((found) => put(found ? 'uploaded' : 'upload_failed'))
    return address
  }

  function add(files: PickedFile[]) {
    const added = files.map((file) => ({ id: uuid(), file, state: 'uploading' as const }))
    setUploads((known) => [...known, ...added])
    added.forEach(start)
  }

  return {
    uploads,
    add,
    retry: start,
    remove: (id: string) => setUploads((known) => known.filter((upload) => upload.id !== id)),
    clear: () => setUploads([]),
    /** The attachments when all files have arrived; those that had failed are tried once more. */
    async finish(): Promise<ChatAttachment[] | null> {
      const addresses = await Promise.all(
        uploads.map((upload) =>
          upload.state === 'upload_failed' ? start(upload) : sending.current.get(upload.id),
        ),
      )
      const attachments = uploads.flatMap(({ file }, index) => {
        const address = addresses[index]
        return address ? [toAttachment(file, address)] : []
      })
      return attachments.length === uploads.length ? attachments : null
    },
  }
}
