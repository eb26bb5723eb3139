/** What the platform returns for a picked photo. */
export type PickedPhoto = {
  /** Missing where the file can't be read. */
  uri?: string
  fileName?: string
  /** In bytes. */
  fileSize?: number
  /** The MIME type. */
  type?: string
}

/** A photo, a video or another file. */
export type PickedMedia = PickedPhoto & {
  width?: number
  height?: number
  /** In seconds. */
  duration?: number
}
