import { chooseFiles, describeFile } from './chooseFiles'
import type { PickedMedia } from './photoLibrary'

export const pickDocuments = async (): Promise<PickedMedia[]> =>
  (await chooseFiles({ multiple: true })).map((file) => describeFile(file.name, file))
