import { useState } from 'react'
import {
  defaultCloudinaryOptions,
  urlForID,
  type ImageOptions,
} from 'app/services/images/imageService'

export type CloudinaryImageSource = {
  /** The picture's public id at the image service. */
  imageId?: string | null
  /** Pass the same object on each render. */
  options?: ImageOptions
  width?: number
  height?: number
}

/**
 * The URL of a stored picture in the given size. `changeImageURL` replaces it until the picture or its size
 * changes.
 */
export function useCloudinaryImage({
  imageId,
  options = defaultCloudinaryOptions,
  width,
  height,
}: CloudinaryImageSource) {
  // While the size is unknown, the previous URL is kept.
  const sized = width || height ? urlForID(imageId ?? '', options, width, height) : undefined
  const url = imageId ? sized : null
  const [builtURL, setBuiltURL] = useState(url)
  const [imageURL, changeImageURL] = useState(url ?? null)
  if (url !== undefined && url !== builtURL) {
    setBuiltURL(url)
    changeImageURL(url)
  }

  return { imageURL, changeImageURL }
}
