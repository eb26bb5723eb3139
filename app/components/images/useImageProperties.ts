import { useEffect, useState } from 'react'
import { Image } from 'react-native'
import { whileMounted } from 'app/basics/whileMounted'
import { device } from 'app/platform/device/device'

type ImageProperties = {
  width: number
  height: number
  originWidth: number
  originHeight: number
}

const inLayoutUnits = (pixels: number) => Math.ceil(pixels / device.pixelRatio)

/** The size of the picture at an address, in layout units and in its own pixels, once it is known. */
export function useImageProperties(address?: string | null | false) {
  const [imageProperties, setImageProperties] = useState<ImageProperties>()

  useEffect(() => {
    if (!address) return
    return whileMounted((isShown) =>
      Image.getSize(
        address,
        (originWidth, originHeight) => {
          if (!isShown()) return
          setImageProperties({
            width: inLayoutUnits(originWidth),
            height: inLayoutUnits(originHeight),
            originWidth,
            originHeight,
          })
        },
        // Without its size the picture is drawn as it is.
        () => {},
      ),
    )
  }, [address])

  return { imageProperties }
}
