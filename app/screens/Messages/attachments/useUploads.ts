import { useStore } from 'react-redux'
import { v4 as uuid } from 'uuid'
import type { ChatAttachment } from 'app/platform/chat/chatService'
import { forgetPicked } from 'app/platform/photos/pickedFiles'
import { selectUploads } from 'app/screens/Messages/messagesSelectors'
import { changeUploads } from 'app/screens/Messages/messagesSlice'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { doUploadAttachment, type PickedFile } from './doUploadAttachment'

export type Upload = {
  id: string
  file: PickedFile
  state: 'uploading' | 'uploaded' | 'upload_failed'
}

const isVideo = ({ type }: PickedFile) => type.startsWith('video/')

function toAttachment(file: PickedFile, address: string): ChatAttachment {
  const { name: title, type: mime_type, size: file_size } = file
  const asset = { title, mime_type, file_size, asset_url: address }
  if (file.isPhoto) return { ...asset, type: 'image', image_url: address, thumb_url: address }
  return { ...asset, type: isVideo(file) ? 'video' : 'file' }
}

type Sending = {
  /** The file's address, as soon as it has one. */
  address: Promise<string | undefined>
  /** Nobody waits any longer for a file that was taken out, or has gone out. Its copy goes once it isn't read. */
  letGo: () => void
}

/** Files that still belong to a message, also while it is going out. */
const sending = new Map<string, Sending>()

/**
 * The files of the message that is being written. They are sent ahead while the user types, and wait when the
 * conversation is left.
 */
export function useUploads(channelId: string) {
  const { dispatch, getState } = useStore<RootState>()
  const uploads = useAppSelector((state) => selectUploads(state, channelId))

  function change(update: (known: Upload[]) => Upload[]) {
    const known = selectUploads(getState(), channelId)
    dispatch(changeUploads({ channelId, uploads: update(known) }))
  }

  function start({ id, file }: Pick<Upload, 'id' | 'file'>) {
    const put = (state: Upload['state']) =>
      change((known) => known.map((upload) => (upload.id === id ? { id, file, state } : upload)))
    put('uploading')
    const arrival = doUploadAttachment(file, channelId)
    void arrival.then((found) => put(found ? 'uploaded' : 'upload_failed'))
    let letGo = () => {}
    const removal = new Promise<undefined>((resolve) => {
      letGo = () => {
        resolve(undefined)
        void arrival.then(() => forgetPicked(file.uri))
      }
    })
    const address = Promise.race([arrival, removal])
    sending.set(id, { address, letGo })
    return address
  }

  function add(files: PickedFile[]) {
    const added = files.map((file) => ({ id: uuid(), file, state: 'uploading' as const }))
    change((known) => [...known, ...added])
    added.forEach(start)
  }

  function remove(id: string) {
    sending.get(id)?.letGo()
    sending.delete(id)
    change((known) => known.filter((upload) => upload.id !== id))
  }

  return {
    uploads,
    add,
    retry: start,
    remove,
    /**
     * Takes the attachments over when all have arrived; those that had failed are tried once more, and
     * named where they fail again. What is taken out meanwhile stays behind, and what is added waits
     * for the next message.
     */
    async finish(): Promise<{ attachments: ChatAttachment[]; failed: string[] }> {
      const arrived = await Promise.all(
        uploads.map(async (upload) => ({
          ...upload,
          address: await (upload.state === 'upload_failed'
            ? start(upload)
            : sending.get(upload.id)?.address),
        })),
      )
      const kept = arrived.filter(({ id }) => sending.has(id))
      const failed = kept.flatMap(({ file, address }) => (address ? [] : [file.name]))
      if (failed.length > 0) return { attachments: [], failed }
      kept.forEach(({ id }) => remove(id))
      const attachments = kept.map(({ file, address = '' }) => toAttachment(file, address))
      return { attachments, failed }
    },
  }
}
