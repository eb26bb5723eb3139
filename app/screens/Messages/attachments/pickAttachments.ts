import { reportFailure } from 'app/analytics/reportFailure'
import { stripBidiControls } from 'app/basics/stripBidiControls'
import { keepUsable, pickTen, requestCameraPermission } from 'app/components/photos/selectImage'
import { pickDocuments } from 'app/platform/photos/documents'
import { captureMedia, pickMedia } from 'app/platform/photos/photoLibrary'
import type { PickedMedia } from 'app/platform/photos/pickedMedia'
import type { PickedFile } from './doUploadAttachment'

const toFiles = (picked: PickedMedia[]): PickedFile[] =>
  picked.flatMap(({ uri, fileName, fileSize, type }) =>
    uri
      ? [
          {
            uri,
            name: stripBidiControls(fileName || uri.split('/').at(-1) || 'file'),
            // The system doesn't know the type of every file.
            type: type || 'application/octet-stream',
            size: fileSize,
          },
        ]
      : [],
  )

const pickers = {
  /** Up to ten photos and videos. */
  library: () => pickTen(pickMedia),
  camera: async () => ((await requestCameraPermission()) ? captureMedia() : []),
}

/** If one photo is unreadable, the whole picker fails. That counts as one unreadable file, and shows a message. */
async function pick(source: keyof typeof pickers): Promise<PickedMedia[]> {
  try {
    return await pickers[source]()
  } catch (error) {
    reportFailure('pickMultipleImages', error)
    return [{ uri: undefined }]
  }
}

/** Photos come before videos. Empty if the user picks nothing, or denies access. */
export async function pickMultipleImages(source: keyof typeof pickers): Promise<PickedFile[]> {
  const picked = await pick(source)
  const files = toFiles(picked)
  const ofKind = (kind: string) => files.filter(({ type }) => type.startsWith(kind))
  const photos = ofKind('image/').map((file) => ({ ...file, isPhoto: true }))
  return keepUsable(picked, [...photos, ...ofKind('video/')])
}

/** Files of every type. Empty if the picker fails, which a toast reports. */
export async function pickMultipleDocuments(): Promise<PickedFile[]> {
  try {
    const picked = await pickDocuments()
    return keepUsable(picked, toFiles(picked))
  } catch (error) {
    reportFailure('pickMultipleDocuments', error)
    return keepUsable([{ uri: undefined }], [])
  }
}
