import { useEffect, useState } from 'react'
import { Image } from 'react-native'
import { whileMounted } from 'app/basics/whileMounted'
import { device } from 'app/platform/device/device'

type ImageProps = {
  width: number
  height: number
  originWidth: number
  originHeight: number
}

const inLayoutUnits = (pixels: number) => Math.ceil(pixels / device.pixelRatio)

/** The size of the picture at a URL, in layout units and in pixels; undefined until it has loaded. */
export function useImageProperties(url?: string | null | false) {
  const [imageProperties, setImageProperties] = useState<ImageProps>()

  useEffect(() => {
    if (!url) return
    return whileMounted((isMounted) =>
      Image.getSize(
        url,
        (originWidth, originHeight) => {
          if (!isMounted()) return
          setImageProperties({
            width: inLayoutUnits(originWidth),
            height: inLayoutUnits(originHeight),
            originWidth,
            originHeight,
          })
        },
        // If this fails, the picture is rendered without its scaled size.
        () => {},
      ),
    )
  }, [url])

  return { imageProperties }
}
