/*
 * Picks files of any type, several at once, through a file input.
 */
import { chooseFiles, describeFiles } from './chooseFiles'
import type { PickedMedia } from './pickedMedia'

export const pickDocuments = async (): Promise<PickedMedia[]> =>
  describeFiles(await chooseFiles({ multiple: true }))
