/*
 * Shows a listing's photos one at a time, with paging, zoom and a header on top.
 * ListingsImageryDetails owns the index and passes it to PhotoPages, which reports a page change
 * back through onPage. Each change of the index also sends an analytics event. Because the index
 * lives above the keyed PhotoPages, it survives the remount when the width changes, while the zoom
 * state within does not.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { ZoomView } from 'app/components/images/ZoomView'
import { PhotoStrip } from 'app/components/PhotoStrip'
import type { ListingDetails, ListingImage } from 'app/records/listings/listingDetails'
import { useListingAnalytics } from 'app/screens/Listing/useListingAnalytics'
import { colorTokens } from 'app/theme/colorTokens'
import { ListingsImageryHeader } from './ListingsImageryHeader'

/** A slighter pinch doesn't count as zooming. */
const ZOOM_THRESHOLD = 1.25
/** Limits the width, so that a whole photo fits on the screen in landscape. */
const TYPICAL_ASPECT_RATIO = 1.5

type Size = { width: number; height: number }
type Props = {
  listing: ListingDetails
  /**
   * The area available to a page. A new width remounts the pages.
   */
  size: Size
  /** The photo that was tapped. */
  initialIndex: number
  close: () => void
}

/** One photo at a time. */
export function ListingsImageryDetails({ listing, size, initialIndex, close }: Props) {
  const { _id, images } = listing
  const [index, setIndex] = useState(initialIndex)
  const { TrackListingImageViewed } = useListingAnalytics(_id)

  // An effect event sees the latest images and tracker without being a dependency. The effect thus
  // reports the initial photo and each change of the index, but not a render for another reason.
  const view = useEffectEvent((page: number) => TrackListingImageViewed(images[page]?._id ?? ''))
  useEffect(() => view(index), [index])

  return (
    <View style={styles.fill}>
      <StatusBar barStyle="light-content" backgroundColor={colorTokens.baseBlack} />
      {/* Remounts when the phone is turned: every photo moves, and the zoom is reset. */}
      <PhotoPages
        key={size.width}
        listing={listing}
        size={size}
        page={index}
        onPage={setIndex}
        close={close}
      />
    </View>
  )
}

type PagesProps = Omit<Props, 'initialIndex'> & {
  page: number
  onPage: (page: number) => void
}

function PhotoPages({ listing, size, page, onPage, close }: PagesProps) {
  // Kept above the strip because two parts need it: while a photo is zoomed, the strip stops
  // scrolling, so that a drag doesn't turn the page, and the header hides.
  const [isZoomed, setIsZoomed] = useState(false)
  const { images } = listing
  // In landscape the height limits the photo: an area of 800 by 400 gives min(800, 600) = 600. In
  // portrait, 400 by 800, it gets the full 400.
  return (
    <>
      <PhotoStrip
        count={images.length}
        page={page}
        onPage={onPage}
        pageWidth={size.width}
        height={size.height}
        scrollEnabled={!isZoomed}
        tabIndex={0}
        renderPage={(index) => (
          <View style={styles.page}>
            <ZoomablePhoto
              image={images[index]}
              width={Math.min(size.width, size.height * TYPICAL_ASPECT_RATIO)}
              onZoom={(zoom) => setIsZoomed(zoom > ZOOM_THRESHOLD)}
            />
          </View>
        )}
      />
      <ListingsImageryHeader
        listing={listing}
        middleLabel={`${page + 1}/${images.length}`}
        shouldHideHeader={isZoomed}
        goBack={close}
      />
    </>
  )
}

type PhotoProps = { image: ListingImage; width: number; onZoom: (zoom: number) => void }

function ZoomablePhoto({ image, width, onZoom }: PhotoProps) {
  // Starts as an estimate, such as 400 for a width of 600, until the image reports its scaled
  // height. The zoom view gets the same value, so its frame follows the photo's real shape.
  const [height, setHeight] = useState(width / TYPICAL_ASPECT_RATIO)
  return (
    <ZoomView width={width} height={height} maxZoom={2} onTransform={onZoom}>
      <CloudinaryImage
        imageId={image.external_id}
        width={width}
        useScaledHeight
        defaultPlaceholderHeight={height}
        handleScaledHeight={setHeight}
        styles={styles.photo}
      />
    </ZoomView>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  photo: { borderRadius: 0 },
})
