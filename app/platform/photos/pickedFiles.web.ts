import type { PickedMedia } from './pickedMedia'

/** A browser makes no copies. */
export const moveToPickedFolder = (picked: PickedMedia[]) => picked
export const deletePickedFile = (_uri: string) => {}
export const deleteAllPickedFiles = () => {}
