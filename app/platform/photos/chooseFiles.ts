import type { PickedMedia } from './pickedMedia'

type Choice = { accept?: string; multiple?: boolean; capture?: 'environment' }

/** In a browser: the files that the user chooses, none when cancelled. */
export const chooseFiles = (choice: Choice) =>
  new Promise<File[]>((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', ...choice })
    input.addEventListener('change', () => resolve([...(input.files ?? [])]))
    input.addEventListener('cancel', () => resolve([]))
    input.click()
  })

/** The file's address holds for this page only. */
export const describeFile = (fileName: string, file: Blob): PickedMedia => ({
  uri: URL.createObjectURL(file),
  fileName,
  fileSize: file.size,
  type: file.type,
})
