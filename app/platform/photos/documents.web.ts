import { chooseFiles, describeFile } from './chooseFiles'
import type { PickedMedia } from './pickedMedia'

export const pickDocuments = async (): Promise<PickedMedia[]> =>
  (await chooseFiles({ multiple: true })).map((file) => describeFile(file.name, file))
