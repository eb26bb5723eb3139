import type { PickedMedia } from './pickedMedia'

/** A browser makes no copies. */
export const moveToPickedFolder = (picked: PickedMedia[]) => picked
export const forgetPicked = (_uri: string) => {}
export const forgetAllPicked = () => {}
