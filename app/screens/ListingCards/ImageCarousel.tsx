/*
 * Shows photos in a paged strip and lays the controls and labels over it. useImageCarousel owns
 * the current page and the list of photos to show; swipes and arrows report to it, and the strip,
 * dots and count all read the page from it, which keeps them in step. The component adds the
 * sizes, derived from the window's width, and remembers measured heights for photos that can be
 * zoomed.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { DotCarousel } from 'app/components/dots/DotCarousel'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { ZoomView } from 'app/components/images/ZoomView'
import { Deferred } from 'app/components/layout/Deferred'
import { PhotoStrip } from 'app/components/PhotoStrip'
import { ChevronLeftIcon, ChevronRightIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { windowWidth } from 'app/theme/window'
import { Awards } from './Awards'
import type { AwardsRecord } from './hasAwards'
import { ListingPriceBadge } from './ListingPriceBadge'
import { useImageCarousel, type CarouselImage } from './useImageCarousel'

const { corvantiaTypography } = legacyTheme

/**
 * Anything may be missing: the price parts then become null with USD as the currency, the photo
 * count 0 and the awards an empty record.
 */
type Item = {
  images?: unknown[] | null
  price?: { hourly?: number | null; total?: number | null; currency?: string } | null
  isInstantBookActive?: boolean
  awards?: AwardsRecord | null
}

type Props = {
  /**
   * These are the photos that are shown. The images of item serve only for the total in the photo
   * count, so the caller has to keep the two lists consistent.
   */
  images: CarouselImage[]
  /** The label of the photos for screen readers. */
  label?: string
  /** The listing, for the price or the photo count and for its awards. */
  item?: Item
  listingId?: string | null
  /**
   * Counts from 0 in images, before duplicates are dropped: for the ids a, b, b, index 2 means b
   * and so the second page. An index past the end starts at the first photo.
   */
  coverImageIndex?: number
  initialImagePage?: number
  /**
   * Gets the page counted from 0, and is also called for the page at which the carousel starts.
   */
  onChangeImage?: (page: number) => void
  clickImageAction?: () => void
  /** Snaps to whole photos and shows the page dots. */
  pagingEnabled: boolean
  hasArrows: boolean
  /** For two carousels side by side. */
  halfSize?: boolean
  /** As wide as the screen, without margins. */
  useDimensionsWidth?: boolean
  isFiveByFour?: boolean
  /**
   * Replaces the height that follows from the width. The arrows don't take it into account, as
   * their position depends on the width alone.
   */
  height?: number
  skipImagesFiltering?: boolean
  countPhotos?: boolean
  showPrice?: boolean
  allowZooming?: boolean
  listStyle?: StyleProp<ViewStyle>
}

/**
 * Both side margins together. In a window 390 wide a full carousel gets 358 and a half one 195 -
 * 22.5 = 172.5, so two halves leave 45 for the margins and the gap between them.
 */
const getMargins = (halfSize: boolean) => (halfSize ? 22.5 : 32)

/** A listing's photos with their overlays: arrows, dots, photo count or price, and awards. */
export function ImageCarousel({
  images,
  label,
  item,
  listingId,
  coverImageIndex = 0,
  initialImagePage,
  onChangeImage,
  clickImageAction,
  pagingEnabled,
  hasArrows,
  halfSize = false,
  useDimensionsWidth = false,
  isFiveByFour = false,
  height,
  skipImagesFiltering = false,
  countPhotos = false,
  showPrice = true,
  allowZooming = false,
  listStyle,
}: Props) {
  const { photos, strip, imagePage, changePage, scrollLeft, scrollRight, onZoom } =
    useImageCarousel({
      images,
      skipImagesFiltering,
      coverImageIndex,
      initialImagePage,
      onChangeImage,
      listingId,
    })
  // The heights that zoomable photos report once they are measured, by page. Until a page has one,
  // its zoom view uses photoHeight.
  const [photoHeights, setPhotoHeights] = useState<Record<number, number | undefined>>({})

  const width =
    (halfSize ? windowWidth / 2 : windowWidth) - (useDimensionsWidth ? 0 : getMargins(halfSize))
  // At a width of 358 this gives 286.4 for five by four and about 212 otherwise.
  const photoHeight = height ?? width / (isFiveByFour ? 1.25 : 1.689)

  // PhotoStrip calls this with a page number, which must be below photos.length: the photo is read
  // without a check.
  const photo = (page: number) => {
    // A zoomable photo gets no height, so that it scales to its own proportions and reports the
    // result. Returning the same object for an unchanged height lets React skip the update; a new
    // object each time could keep rendering and measuring going in a circle.
    const picture = (
      <CloudinaryImage
        imageId={photos[page].externalId ?? ''}
        width={width}
        height={allowZooming ? undefined : photoHeight}
        styles={styles.photo}
        useScaledHeight={allowZooming}
        handleScaledHeight={(measured) =>
          setPhotoHeights((heights) =>
            heights[page] === measured ? heights : { ...heights, [page]: measured },
          )
        }
      />
    )
    // Pages beside the current one may be rendered too, so only the current one can be reached by
    // keyboard or screen reader.
    return (
      <Pressable
        role="link"
        aria-label={label}
        accessible={page === imagePage}
        tabIndex={page === imagePage ? 0 : -1}
        onPress={clickImageAction}
        style={({ pressed }) => [styles.fill, pressed && styles.pressed]}
      >
        {allowZooming ? (
          <ZoomView
            width={windowWidth}
            height={photoHeights[page] ?? photoHeight}
            onTransform={onZoom}
          >
            {picture}
          </ZoomView>
        ) : (
          picture
        )}
      </Pressable>
    )
  }

  // Each arrow takes a quarter of the width, with its chevron at the outer edge. At a width of 358
  // the top is 143.2 of 286.4 for five by four, and 89.5 of about 212 otherwise, a little above
  // the middle.
  const arrowPlace = { width: width / 4, top: width * (isFiveByFour ? 0.4 : 0.25) }

  // The overlays come after the strip and so lie on top of it. The photo count wins over the price
  // when both are asked for, and it lets touches through to the photo. Its total includes
  // duplicates while the dots stand for pages, so '1 / 4' can go with three dots.
  return (
    <View style={[styles.carousel, { width, height: photoHeight }]}>
      <PhotoStrip
        ref={strip}
        count={photos.length}
        page={imagePage}
        onPage={changePage}
        pageWidth={width}
        height={photoHeight}
        pagingEnabled={pagingEnabled}
        renderPage={photo}
        style={listStyle}
      />
      {hasArrows && (
        <>
          <Arrow Chevron={ChevronLeftIcon} onPress={scrollLeft} style={[styles.left, arrowPlace]} />
          <Arrow
            Chevron={ChevronRightIcon}
            onPress={scrollRight}
            style={[styles.right, arrowPlace]}
          />
        </>
      )}
      {pagingEnabled && (
        <Deferred>
          <DotCarousel numItems={photos.length} activeIndex={imagePage} style={styles.dots} />
        </Deferred>
      )}
      {countPhotos && (
        <View style={styles.count} pointerEvents="none">
          <Text style={styles.countLabel}>{`${imagePage + 1} / ${item?.images?.length ?? 0}`}</Text>
        </View>
      )}
      {!countPhotos && showPrice && (
        <ListingPriceBadge
          hourlyPrice={item?.price?.hourly ?? null}
          totalPrice={item?.price?.total ?? null}
          priceCurrency={item?.price?.currency ?? 'USD'}
          isInstantBookActive={item?.isInstantBookActive}
          halfSize={halfSize}
        />
      )}
      {!halfSize && (
        <Deferred>
          <Awards awards={item?.awards ?? {}} />
        </Deferred>
      )}
    </View>
  )
}

type ArrowProps = {
  Chevron: typeof ChevronLeftIcon
  onPress: () => void
  style: StyleProp<ViewStyle>
}

/**
 * Kept away from screen readers and the tab order. The carousel's tests also find the arrows by
 * aria-hidden.
 */
const Arrow = ({ Chevron, onPress, style }: ArrowProps) => (
  <Pressable aria-hidden tabIndex={-1} hitSlop={24} onPress={onPress} style={[styles.arrow, style]}>
    <Chevron color={colorTokens.baseWhite} />
  </Pressable>
)

const styles = StyleSheet.create({
  carousel: { overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  pressed: { opacity: opacityTokens.active },
  photo: { borderRadius: 0 },
  arrow: { position: 'absolute', paddingHorizontal: 6 },
  left: { left: 0, alignItems: 'flex-start' },
  right: { right: 0, alignItems: 'flex-end' },
  dots: { position: 'absolute', left: 0, right: 0, bottom: 12 },
  count: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.baseBlackAt60,
  },
  countLabel: { ...corvantiaTypography.SmallBold, color: colorTokens.baseWhite },
})
