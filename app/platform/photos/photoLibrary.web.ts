import { chooseFiles, describeFiles } from './chooseFiles'
import type { PickedMedia, PickedPhoto } from './pickedMedia'

/**
 * Apple's photos are HEIC, which few other devices can show. For "image/*" macOS returns them unchanged; for
 * a list of types it converts them to the first one.
 */
const photos = { accept: 'image/jpeg,image/png,image/webp' }
const media = { accept: 'image/jpeg,image/png,image/gif,image/webp,video/*' }

type Drawing = ImageBitmap | HTMLCanvasElement

/**
 * In steps of at most a half. In larger steps browsers skip pixels, and hair or striped cloth gets patterns; not all of
 * them support a better quality. The first step is a half: on iPhones, too large a canvas stays empty, as of a panorama.
 */
function drawScaled(drawing: Drawing, width: number, height: number): HTMLCanvasElement {
  if (drawing.width > 2 * width) {
    const half = drawScaled(drawing, drawing.width / 2, drawing.height / 2)
    return drawScaled(half, width, height)
  }
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(width)
  canvas.height = Math.round(height)
  canvas.getContext('2d')?.drawImage(drawing, 0, 0, canvas.width, canvas.height)
  return canvas
}

/** Returns the original if it is small enough, or of a type that the browser can't decode. */
async function scaleDown(file: File, maxSize: number): Promise<File> {
  const bitmap = await createImageBitmap(file).catch(() => null)
  const scale = bitmap ? maxSize / Math.max(bitmap.width, bitmap.height) : 1
  if (!bitmap || scale >= 1) return file
  const canvas = drawScaled(bitmap, bitmap.width * scale, bitmap.height * scale)
  const scaled = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, file.type))
  return scaled ? new File([scaled], file.name, { type: scaled.type }) : file
}

export async function pickPhoto(maxSize: number): Promise<PickedPhoto | undefined> {
  const [file] = await chooseFiles(photos)
  if (!file) return undefined
  const [photo] = await describeFiles([await scaleDown(file, maxSize)])
  return photo
}

/** A browser that is set to load no images fires neither `load` nor `error`. */
const TIMEOUT = 3000

/** An image that the browser can't show loses its `uri`, like a file that can't be read. */
async function checkImage(media: PickedMedia): Promise<PickedMedia> {
  const { uri, type } = media
  if (!uri || !type?.startsWith('image/')) return media
  const isBroken = await new Promise((resolve) => {
    const image = new Image()
    image.onload = () => resolve(false)
    image.onerror = () => resolve(true)
    setTimeout(resolve, TIMEOUT, false)
    image.src = uri
  })
  return isBroken ? { ...media, uri: undefined } : media
}

const describeMedia = async (files: File[]) =>
  Promise.all((await describeFiles(files)).map(checkImage))

/** Browsers have no limit. One file more than `max` tells the app that the user has picked too many. */
async function pick(choice: Parameters<typeof chooseFiles>[0], max: number) {
  const files = await chooseFiles({ ...choice, multiple: true })
  return describeMedia(files.slice(0, max + 1))
}

export const pickPhotos = (max: number): Promise<PickedPhoto[]> => pick(photos, max)

export const pickMedia = (max: number): Promise<PickedMedia[]> => pick(media, max)

/** Phones open their camera; other browsers let the user choose a file. */
export const captureMedia = async (): Promise<PickedMedia[]> =>
  describeMedia(await chooseFiles({ ...media, capture: 'environment' }))
