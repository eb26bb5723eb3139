import { useStore } from 'react-redux'
import { v4 as uuid } from 'uuid'
import type { ChatAttachment } from 'app/platform/chat/chatService'
import { deletePickedFile } from 'app/platform/photos/pickedFiles'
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

function toAttachment(file: PickedFile, url: string): ChatAttachment {
  const { name: title, type: mime_type, size: file_size } = file
  const asset = { title, mime_type, file_size, asset_url: url }
  if (file.isPhoto) return { ...asset, type: 'image', image_url: url, thumb_url: url }
  return { ...asset, type: isVideo(file) ? 'video' : 'file' }
}

type PendingUpload = {
  /** The URL of the uploaded file; undefined if the upload fails, or the file is removed. */
  url: Promise<string | undefined>
  /** For a file that was removed, or is sent: stops waiting for it, and deletes its copy after the upload. */
  release: () => void
}

/** By upload id, until the user removes the file or `waitForUploads` returns it. */
const pendingUploads = new Map<string, PendingUpload>()

/**
 * The files of the message that is being written. They upload while the user types, and are kept when the user leaves
 * the conversation.
 */
export function useUploads(channelId: string) {
  const { dispatch, getState } = useStore<RootState>()
  const uploads = useAppSelector((state) => selectUploads(state, channelId))

  function change(update: (known: Upload[]) => Upload[]) {
    const known = selectUploads(getState(), channelId)
    dispatch(changeUploads({ channelId, uploads: update(known) }))
  }

  function start({ id, file }: Pick<Upload, 'id' | 'file'>) {
    const setState = (state: Upload['state']) =>
      change((known) => known.map((upload) => (upload.id === id ? { id, file, state } : upload)))
    setState('uploading')
    const uploaded = doUploadAttachment(file, channelId)
    void uploaded.then((found) => setState(found ? 'uploaded' : 'upload_failed'))
    let release = () => {}
    const removal = new Promise<undefined>((resolve) => {
      release = () => {
        resolve(undefined)
        void uploaded.then(() => deletePickedFile(file.uri))
      }
    })
    const url = Promise.race([uploaded, removal])
    pendingUploads.set(id, { url, release })
    return url
  }

  function add(files: PickedFile[]) {
    const added = files.map((file) => ({ id: uuid(), file, state: 'uploading' as const }))
    change((known) => [...known, ...added])
    added.forEach(start)
  }

  function remove(id: string) {
    pendingUploads.get(id)?.release()
    pendingUploads.delete(id)
    change((known) => known.filter((upload) => upload.id !== id))
  }

  return {
    uploads,
    add,
    retry: start,
    remove,
    /**
     * Waits for all uploads, and returns them as attachments. Retries failed ones once; if some fail again, returns
     * only their names. Files that are removed meanwhile are left out, and files that are added wait for the next
     * message.
     */
    async waitForUploads(): Promise<{ attachments: ChatAttachment[]; failed: string[] }> {
      const results = await Promise.all(
        uploads.map(async (upload) => ({
          ...upload,
          url: await (upload.state === 'upload_failed'
            ? start(upload)
            : pendingUploads.get(upload.id)?.url),
        })),
      )
      const kept = results.filter(({ id }) => pendingUploads.has(id))
      const failed = kept.flatMap(({ file, url }) => (url ? [] : [file.name]))
      if (failed.length > 0) return { attachments: [], failed }
      kept.forEach(({ id }) => remove(id))
      const attachments = kept.map(({ file, url = '' }) => toAttachment(file, url))
      return { attachments, failed }
    },
  }
}
