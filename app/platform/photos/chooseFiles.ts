import { sanitizePickedFiles } from './sanitizePickedFiles'

type Choice = { accept?: string; multiple?: boolean; capture?: 'environment' }

/**
 * The input's `cancel` event exists in Safari from 16.4 on, and in Chromium from 113 on. It can't be detected
 * itself, but browsers that have it also have this newer method.
 */
const supportsCancelEvent = () => 'getSetCookie' in Headers.prototype

/**
 * After the file chooser has closed, the browser may still convert the files. Videos take longer than photos.
 */
const conversionTimeout = ({ accept }: Choice) =>
  !accept || accept.includes('video/') ? 120_000 : 10_000

/** In a browser: the files that the user chooses; empty when cancelled. */
export const chooseFiles = (choice: Choice) =>
  new Promise<File[]>((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', ...choice })
    function end() {
      resolve([...(input.files ?? [])])
      input.remove()
    }
    input.addEventListener('change', end)
    input.addEventListener('cancel', end)
    // WebKit drops an input that isn't in the document, even while the user is still choosing.
    input.hidden = true
    document.body.append(input)
    input.click()
    if (supportsCancelEvent()) return
    // iOS fires no `focus` event.
    for (const type of ['focus', 'pointerdown']) {
      window.addEventListener(type, () => setTimeout(end, conversionTimeout(choice)), {
        once: true,
      })
    }
  })

/** The file's URL is valid in this page only. */
const describeFile = (file: Blob, fileName: string) => ({
  uri: URL.createObjectURL(file),
  fileName,
  fileSize: file.size,
  type: file.type,
})

export const describeFiles = (files: File[]) =>
  sanitizePickedFiles(files.map((file) => describeFile(file, file.name)))
