import { readPicked } from './readPicked'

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
const describeFile = (file: Blob, fileName: string) => ({
  uri: URL.createObjectURL(file),
  fileName,
  fileSize: file.size,
  type: file.type,
})

export const describeFiles = (files: File[]) =>
  readPicked(files.map((file) => describeFile(file, file.name)))
