import { Directory, File, Paths } from 'expo-file-system'
import { v4 as uuid } from 'uuid'
import type { PickedMedia } from './pickedMedia'

/** All copies of what the user has picked. */
const getFolder = () => new Directory(Paths.cache, 'picked')

/** Android's picker makes a second copy of each file, and tells of one only. Both pickers' names. */
const copies = /^(rn_image_picker_lib_temp_.*|DocumentPicker)$/

function removeOtherCopies() {
  for (const entry of Paths.cache.list()) {
    if (!copies.test(entry.name)) continue
    try {
      entry.delete()
    } catch {
      // What was picked can be sent all the same. The next start tries it again.
    }
  }
}

/** The pickers copy each file for the app, and leave that to it. One that can't be read loses its address. */
export function moveToPickedFolder(picked: PickedMedia[]) {
  const folder = getFolder()
  folder.create({ idempotent: true, intermediates: true })
  const files = picked.map((media) => {
    try {
      if (!media.uri) return media
      const copy = new File(media.uri)
      const place = new File(folder, uuid() + copy.extension)
      copy.moveSync(place)
      return { ...media, uri: place.uri }
    } catch {
      return { ...media, uri: undefined }
    }
  })
  removeOtherCopies()
  return files
}

/** Deletes the app's copy; never a file that is the user's own. */
export function forgetPicked(uri: string) {
  const copy = new File(uri)
  if (uri.startsWith(getFolder().uri) && copy.exists) copy.delete()
}

/** Deletes what a former user, or a former run of the app, has left. */
export function forgetAllPicked() {
  const folder = getFolder()
  if (folder.exists) folder.delete()
  removeOtherCopies()
}
