import { useState } from 'react'
import {
  defaultCloudinaryOptions,
  urlForID,
  type ImageOptions,
} from 'app/services/images/imageService'

export type CloudinaryImageSource = {
  /** The picture's public id at the image service. */
  imageId?: string | null
  /** Pass the same record at each drawing. */
  options?: ImageOptions
  width?: number
  height?: number
}

/**
 * The address of a stored picture in the size that is asked for. `changeImageURL` replaces it until
 * the picture or its size changes.
 */
export function useCloudinaryImage({
  imageId,
  options = defaultCloudinaryOptions,
  width,
  height,
}: CloudinaryImageSource) {
  // A picture without a size yet keeps the address that it has.
  const sized = width || height ? urlForID(imageId ?? '', options, width, height) : undefined
  const address = imageId ? sized : null
  const [builtAddress, setBuiltAddress] = useState(address)
  const [imageURL, changeImageURL] = useState(address ?? null)
  if (address !== undefined && address !== builtAddress) {
    setBuiltAddress(address)
    changeImageURL(address)
  }

  return { imageURL, changeImageURL }
}
