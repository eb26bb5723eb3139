/*
 * Builds the top of the listing page: a photo carousel, then the title block, then the price with
 * instant booking if the listing offers it. The route may name the photo to start with, and the
 * choice between total and other price is made here once and handed to both the title and the
 * price, so they agree.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { Navigate } from 'app/navigation/navigationService'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { ListingParams } from 'app/screens/Listing/listingParams'
import { useShowsTotalPrice } from 'app/screens/Listing/pricing/useShowsTotalPrice'
import { ImageCarousel } from 'app/screens/ListingCards/ImageCarousel'
import { convertListingImage } from 'app/services/listings/convertListingItemProps'
import { InstantBooking } from './InstantBooking'
import { ListingTitle } from './ListingTitle'

type Props = { item: ListingDetails; scrollToReviews: () => void }

/** Photos, title and facts. */
export function GeneralInfo({ item, scrollToReviews }: Props) {
  const { params } = useRoute<RouteProp<ListingParams, 'ListingScreen'>>()
  const showTotal = useShowsTotalPrice(item)

  // The index is -1 when no photo has the id that the route asks for.
  const requestedIndex = item.images.findIndex(
    ({ external_id }) => external_id === (params?.coverImageExternalId ?? ''),
  )
  // Compared with zero because 0 is a valid match, the first photo. A match at 2 wins over a
  // selected cover at 4; without a match the cover's 4 is used, and without a cover 0.
  const coverIndex = requestedIndex < 0 ? (item.cover_image_selected?.index ?? 0) : requestedIndex

  return (
    <View>
      {item.images.length > 0 && (
        <ImageCarousel
          images={item.images.map(convertListingImage)}
          label={item.title}
          listingId={item._id}
          coverImageIndex={coverIndex}
          clickImageAction={() => Navigate('ListingImageryScreen', { listingId: item._id })}
          item={{
            images: item.images,
            awards: item.awards && { countryCode: item.country, ...item.awards },
          }}
          pagingEnabled
          hasArrows={false}
          useDimensionsWidth
          isFiveByFour
          countPhotos
        />
      )}
      <View style={[styles.facts, !item.images.length && styles.belowHeader]}>
        <ListingTitle item={item} showTotal={showTotal} scrollToReviews={scrollToReviews} />
        {item.is_instant_book_active && (
          <>
            <Divider variant="medium" />
            <InstantBooking isInstantBookActive listing={item} showTotal={showTotal} />
          </>
        )}
      </View>
    </View>
  )
}

/**
 * Without photos belowHeader comes later in the style array, so its 120 replaces the 24 of facts.
 */
const styles = StyleSheet.create({
  facts: { paddingTop: 24, paddingHorizontal: 16 },
  belowHeader: { paddingTop: 120 },
})
