/*
 * Builds the delivery URLs of stored images and uploads new photos as JPEG. urlForID only joins
 * strings and makes no request, while uploadImage sends a form and passes the answer through a
 * schema before the caller sees it. Both read the settings at the time of the call and append
 * paths directly to the base URLs, so these must end with a slash.
 */
import { required, object, string } from 'app/basics/schema'
import { device } from 'app/platform/device/device'
import { uploadForm } from 'app/platform/photos/uploadForm'
import { settings } from 'app/platform/settings/settings'
import { parseOrThrow } from 'app/services/server/parseOrThrow'

export type ImageOptions = {
  crop?: string
  gravity?: string
  dpr?: string
  fetchFormat?: string
  quality?: string
  width?: number
  height?: number
}

type Size = number | string

export const defaultCloudinaryOptions: ImageOptions = {
  crop: 'fill',
  gravity: 'auto',
  dpr: String(device.pixelRatio),
  fetchFormat: 'auto',
  quality: 'auto',
}

/**
 * The order of these keys is the order in the URL, and an option without an entry here would not
 * reach it.
 */
const parameters = {
  crop: 'c',
  gravity: 'g',
  dpr: 'dpr',
  fetchFormat: 'f',
  quality: 'q',
  width: 'w',
  height: 'h',
} as const

/**
 * Cuts off decimals and treats zero or unreadable sizes as not given: 48.9 becomes 48, "300"
 * becomes 300, while 0, 0.5 and "abc" become undefined.
 */
const toInteger = (size?: Size) => Math.trunc(Number(size ?? 0)) || undefined

/** The URL of a stored image in the requested size. */
export function urlForID(imageId: string, options: ImageOptions = {}, width?: Size, height?: Size) {
  // A usable size argument wins over the one in `options`; a size of 0 leaves options.width or
  // options.height in force.
  const allOptions = {
    ...options,
    width: toInteger(width) ?? options.width,
    height: toInteger(height) ?? options.height,
  }
  const transformation = Object.entries(parameters)
    .map(([option, short]) => [short, allOptions[option as keyof typeof parameters]])
    .filter(([, value]) => value !== undefined)
    .map((parameter) => parameter.join('_'))
    .join(',')
  // Without a transformation, the filter prevents a double slash before the id.
  const path = [transformation, imageId].filter(Boolean).join('/')
  return `${settings.IMAGE_DELIVERY_URL}image/upload/${path}.jpg`
}

/** How long a form waits for the upload of its photo, in milliseconds. */
export const IMAGE_UPLOAD_TIMEOUT = 60_000

const uploadedImage = object({ public_id: required(string()), secure_url: required(string()) })

/** Uploads a photo to the image service. `uri` is a file on the device. */
export const uploadImage = async (
  uri: string,
  name: string,
  preset = settings.IMAGE_UPLOAD_PRESET,
) =>
  parseOrThrow(
    uploadedImage,
    await uploadForm(
      `${settings.IMAGE_UPLOAD_URL}v1_1/${settings.IMAGE_ACCOUNT}/upload`,
      { uri, name, type: 'image/jpeg' },
      { upload_preset: preset },
    ),
  )
