import { Directory, File, Paths } from 'expo-file-system'
import { v4 as uuid } from 'uuid'
import type { PickedMedia } from './pickedMedia'

/** The folder with all copies of picked files. */
const getFolder = () => new Directory(Paths.cache, 'picked')

/**
 * Android's pickers make a second copy of each file, and return only one. These are the names of the others.
 */
const copies = /^(rn_image_picker_lib_temp_.*|DocumentPicker)$/

function removeOtherCopies() {
  for (const entry of Paths.cache.list()) {
    if (!copies.test(entry.name)) continue
    try {
      entry.delete()
    } catch {
      // The picked file can still be sent. The next start tries again.
    }
  }
}

/**
 * Moves picked files to the app's folder: the pickers copy each file for the app, and never delete the copy.
 * A file that can't be read loses its `uri`.
 */
export function moveToPickedFolder(picked: PickedMedia[]) {
  const folder = getFolder()
  folder.create({ idempotent: true, intermediates: true })
  const files = picked.map((media) => {
    try {
      if (!media.uri) return media
      const copy = new File(media.uri)
      const destination = new File(folder, uuid() + copy.extension)
      copy.moveSync(destination)
      return { ...media, uri: destination.uri }
    } catch {
      return { ...media, uri: undefined }
    }
  })
  removeOtherCopies()
  return files
}

/** Deletes the app's copy, and never the user's own file. */
export function deletePickedFile(uri: string) {
  const copy = new File(uri)
  if (uri.startsWith(getFolder().uri) && copy.exists) copy.delete()
}

/** Deletes the files of a previous user, or of a previous run of the app. */
export function deleteAllPickedFiles() {
  const folder = getFolder()
  if (folder.exists) folder.delete()
  removeOtherCopies()
}
