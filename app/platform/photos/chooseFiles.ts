import { readPicked } from './readPicked'

type Choice = { accept?: string; multiple?: boolean; capture?: 'environment' }

/**
 * Safari tells only from 16.4 on that the user has cancelled, and Chromium from 113 on. They can't be asked for
 * that, but those that know this newer method do.
 */
const tellsOfCancel = () => 'getSetCookie' in Headers.prototype

/** A chooser that has closed may still convert what was chosen. Films take longer than photos. */
const longestConversion = ({ accept }: Choice) =>
  !accept || accept.includes('video/') ? 120_000 : 10_000

/** In a browser: the files that the user chooses, none when cancelled. */
export const chooseFiles = (choice: Choice) =>
  new Promise<File[]>((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', ...choice })
    function end() {
      resolve([...(input.files ?? [])])
      input.remove()
    }
    input.addEventListener('change', end)
    input.addEventListener('cancel', end)
    // WebKit forgets a field that the page doesn't hold, however long its user still chooses.
    input.hidden = true
    document.body.append(input)
    input.click()
    if (tellsOfCancel()) return
    // iPhones tell of no focus.
    for (const sign of ['focus', 'pointerdown']) {
      window.addEventListener(sign, () => setTimeout(end, longestConversion(choice)), {
        once: true,
      })
    }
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
