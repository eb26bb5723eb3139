import { FlatList, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { BrowseListingGalleryImageDetails } from 'app/analytics/listingEvents'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import type { ListingImage } from 'app/screens/Listing/listingDetails'
import { selectActiveListing, selectImageViewMode } from 'app/screens/Listing/listingSelectors'
import {
  ImageViewMode,
  setInitialImageIndex,
  setShowingImageDetails,
} from 'app/screens/Listing/listingsSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { ListingsImageryHeader } from './ListingsImageryHeader'

const IMAGE_MARGIN = 8
const PLACEHOLDER_HEIGHT = 250

/** One column, or two whose photos keep their own heights. */
export function ListingsImageryGrid({ width }: { width: number }) {
  const { images } = useAppSelector(selectActiveListing)
  const mode = useAppSelector(selectImageViewMode)

  const columnWidth = (width - IMAGE_MARGIN) / 2
  const column = (remainder: number) => (
    <View style={styles.column}>
      {images.map(
        (image, index) =>
          index % 2 === remainder && (
            <Photo key={image._id ?? index} image={image} index={index} width={columnWidth} />
          ),
      )}
    </View>
  )
  return (
    <>
      <ListingsImageryHeader />
      {mode === ImageViewMode.Panel ? (
        <ScrollView contentContainerStyle={styles.columns}>
          {column(0)}
          {column(1)}
        </ScrollView>
      ) : (
        <FlatList
          data={images}
          keyExtractor={({ _id }, index) => _id ?? String(index)}
          renderItem={({ item, index }) => <Photo image={item} index={index} width={width} />}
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

type PhotoProperties = { image: ListingImage; index: number; width: number }

function Photo({ image, index, width }: PhotoProperties) {
  const dispatch = useDispatch()
  const listing = useAppSelector(selectActiveListing)
  const open = () => {
    dispatch(setInitialImageIndex(index))
    dispatch(setShowingImageDetails(true))
    BrowseListingGalleryImageDetails(listing, image)
  }
  return (
    <TouchableOpacity
      role="button"
      aria-label={`${index + 1} / ${listing.images.length}`}
      activeOpacity={legacyTheme.opacity.active}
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
