/*
 * Shows a listing's photos as a strip that can be paged, with dots when there is more than one.
 * The current page is held here: the strip reports changes, and the dots and the focus rules
 * follow it.
 */
import { useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import { DotCarousel } from 'app/components/dots/DotCarousel'
import { PhotoStrip } from 'app/components/PhotoStrip'

type Props = {
  images: { url: string }[]
  /** 0 until the card has been laid out. Only the first photo is rendered then. */
  width: number
  /** The label of the photos for screen readers. */
  label?: string
  onPress?: () => void
}

export function ListingCardImageCarousel({ images, width, label, onPress }: Props) {
  const [page, setPage] = useState(0)

  // Only the photo on the current page can be focused, so screen readers and keyboards skip those
  // scrolled out of view. An empty URL leaves a blank but still pressable page.
  const photo = (index: number) => (
    <Pressable
      role="link"
      aria-label={label}
      accessible={index === page}
      tabIndex={index === page ? 0 : -1}
      onPress={onPress}
      style={styles.fill}
    >
      {!!images[index].url && (
        <Image
          source={{ uri: images[index].url, cache: 'force-cache' }}
          resizeMode="cover"
          style={styles.fill}
        />
      )}
    </Pressable>
  )

  // Paging needs a real page width, so 0 gives a plain first photo. The length check keeps
  // photo(0) from reading a missing entry.
  if (!width) return <View style={styles.fill}>{images.length > 0 && photo(0)}</View>
  // The height follows the 1.25 aspect ratio of the image box in ListingCardLayout: a width of 320
  // gives 256. Change both together.
  return (
    <>
      <PhotoStrip
        count={images.length}
        page={page}
        onPage={setPage}
        pageWidth={width}
        height={width / 1.25}
        renderPage={photo}
      />
      {images.length > 1 && (
        <DotCarousel numItems={images.length} activeIndex={page} style={styles.dots} />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  dots: { position: 'absolute', left: 0, right: 0, bottom: 12 },
})
