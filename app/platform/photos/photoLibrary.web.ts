export type PickedPhoto = {
  uri?: string
  fileName?: string
  fileSize?: number
  type?: string
}

const chooseFiles = (multiple: boolean) =>
  new Promise<File[]>((resolve) => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = 'image/*'
    input.multiple = multiple
    input.addEventListener('change', () => resolve([...(input.files ?? [])]))
    input.addEventListener('cancel', () => resolve([]))
    input.click()
  })

/** The photo itself when it is small enough, or of a kind that the browser can't draw. */
async function scaleDown(file: File, maxSize: number): Promise<Blob> {
  const bitmap = await createImageBitmap(file).catch(() => null)
  const scale = bitmap ? maxSize / Math.max(bitmap.width, bitmap.height) : 1
  if (!bitmap || scale >= 1) return file
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(bitmap.width * scale)
  canvas.height = Math.round(bitmap.height * scale)
  canvas.getContext('2d')?.drawImage(bitmap, 0, 0, canvas.width, canvas.height)
  return new Promise((resolve) => canvas.toBlob((scaled) => resolve(scaled ?? file), file.type))
}

/** The photo's address holds for this page only. */
const describe = (fileName: string, photo: Blob): PickedPhoto => ({
  uri: URL.createObjectURL(photo),
  fileName,
  fileSize: photo.size,
  type: photo.type,
})

export async function pickPhoto(maxSize: number): Promise<PickedPhoto | undefined> {
  const [file] = await chooseFiles(false)
  return file && describe(file.name, await scaleDown(file, maxSize))
}

export async function pickPhotos(most: number): Promise<PickedPhoto[]> {
  const files = await chooseFiles(true)
  return files.slice(0, most).map((file) => describe(file.name, file))
}
