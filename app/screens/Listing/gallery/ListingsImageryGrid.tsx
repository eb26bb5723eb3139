/*
 * Lays out a listing's photos in one column or two, depending on the view mode in the store, which
 * the header's button changes. The single column is a FlatList, which renders in batches by
 * itself. Two columns of uneven heights don't fit into its rows, so PhotoColumns counts the
 * rendered photos itself and raises that count on scroll. Both layouts draw the same Photo, which
 * hands its index in the full list of images to onOpen.
 */
import { useState } from 'react'
import {
  FlatList,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { BrowseListingGalleryImageDetails } from 'app/analytics/listingEvents'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { localizedWithArgs } from 'app/i18n/localized'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { ListingDetails, ListingImage } from 'app/records/listings/listingDetails'
import { selectImageViewMode } from 'app/records/listings/listingSelectors'
import { ImageViewMode } from 'app/records/listings/listingsSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { opacityTokens } from 'app/theme/opacityTokens'
import { ListingsImageryHeader } from './ListingsImageryHeader'

/**
 * The gap between photos in both directions. With two columns it comes off the width before
 * halving: a width of 400 gives (400 - 8) / 2 = 196 for each photo.
 */
const IMAGE_MARGIN = 8
/**
 * Reserves room for a photo in the grid before its scaled height is known.
 */
const PLACEHOLDER_HEIGHT = 250

type Props = { listing: ListingDetails; width: number; onOpen: (index: number) => void }

/** One column, or two whose photos keep their own heights. */
export function ListingsImageryGrid({ listing, width, onOpen }: Props) {
  const { images } = listing
  const mode = useAppSelector(selectImageViewMode)
  return (
    <>
      <ListingsImageryHeader listing={listing} />
      {mode === ImageViewMode.Panel ? (
        <PhotoColumns listing={listing} width={(width - IMAGE_MARGIN) / 2} onOpen={onOpen} />
      ) : (
        <FlatList
          data={images}
          keyExtractor={({ _id }, index) => _id ?? String(index)}
          renderItem={({ item, index }) => (
            <Photo listing={listing} image={item} index={index} width={width} onOpen={onOpen} />
          )}
          initialNumToRender={3}
          maxToRenderPerBatch={3}
          updateCellsBatchingPeriod={60}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.column}
        />
      )}
    </>
  )
}

/**
 * Counts photos across both columns, so a batch adds six to each.
 */
const COLUMNS_BATCH = 12

/** Infinite scroll: renders more photos as the guest comes near the end. */
function PhotoColumns({ listing, width, onOpen }: Props) {
  const { images } = listing
  // May end up above the number of images, which slice accepts: for 30 photos it goes 12, 24, 36
  // and then stays.
  const [count, setCount] = useState(COLUMNS_BATCH)
  const showMore = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    // True when less than one screen height remains below the visible part. With a screen of 800
    // and content of 3000, that is at an offset above 1400.
    const isNearEnd = contentOffset.y + 2 * layoutMeasurement.height > contentSize.height
    if (isNearEnd && count < images.length) setCount(count + COLUMNS_BATCH)
  }
  // Even indexes go into one column and odd ones into the other, so a new batch is added below and
  // no photo changes sides. The index remains the position in the full list, which onOpen relies
  // on.
  return (
    <ScrollView
      onScroll={showMore}
      scrollEventThrottle={100}
      contentContainerStyle={styles.columns}
    >
      {[0, 1].map((column) => (
        <View key={column} style={styles.column}>
          {images
            .slice(0, count)
            .map(
              (image, index) =>
                index % 2 === column && (
                  <Photo
                    key={image._id ?? index}
                    listing={listing}
                    image={image}
                    index={index}
                    width={width}
                    onOpen={onOpen}
                  />
                ),
            )}
        </View>
      ))}
    </ScrollView>
  )
}

type PhotoProps = Props & { image: ListingImage; index: number }

/**
 * The spoken number starts at 1, while onOpen gets the index, which starts at 0.
 */
function Photo({ listing, image, index, width, onOpen }: PhotoProps) {
  const open = () => {
    onOpen(index)
    BrowseListingGalleryImageDetails(listing, image)
  }
  return (
    <TouchableOpacity
      role="button"
      aria-label={localizedWithArgs('spoken.photo', index + 1)}
      activeOpacity={opacityTokens.active}
      onPress={open}
      style={{ width }}
    >
      <CloudinaryImage
        imageId={image.external_id}
        width={width}
        useScaledHeight
        defaultPlaceholderHeight={PLACEHOLDER_HEIGHT}
        styles={styles.photo}
      />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: IMAGE_MARGIN },
  column: { gap: IMAGE_MARGIN },
  photo: { borderRadius: 0 },
})
