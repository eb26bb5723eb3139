/*
 * Turns a listing model into a card by preparing its data with the cardData helpers and handing
 * one render function per zone to ListingCardLayout, which decides where each goes. A zone whose
 * data is missing returns a falsy value, and the layout then leaves it out. The only state kept
 * here is the photo width measured on layout, used when the caller gives none.
 */
import { useState } from 'react'
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { capitalizeLabel } from 'app/i18n/labels'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { Navigate } from 'app/navigation/navigationService'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import {
  getHighTouchProps,
  getImageUrl,
  getMetadata,
  getPriceLabel,
  getPriceSublabel,
} from './cardData'
import { CardZone1Variant, CardZone2Variant } from './cardZoneVariants'
import { HighTouchMD } from './HighTouchMD'
import { ListingCardFavorite } from './ListingCardFavorite'
import { ListingCardImageCarousel } from './ListingCardImageCarousel'
import { ListingCardLayout } from './ListingCardLayout'
import { ListingCardZone1 } from './ListingCardZone1'
import { ListingCardZone2 } from './ListingCardZone2'
import { ListingCardZone3 } from './ListingCardZone3'
import { ListingCardZone3B } from './ListingCardZone3B'

type Props = {
  listing: ListingCardModel
  /** Where the user saves the listing, for analytics. */
  origin?: string
  /**
   * Given to both the card and its photos, because a photo is a pressable of its own and takes the
   * touch before the card does.
   */
  onPress?: () => void
  /**
   * Runs before the price breakdown opens, and also when the price has no breakdown to open.
   */
  beforeZone3Press?: () => void
  /**
   * Runs before the listing is saved or the save sheet is asked for.
   */
  beforeFavoritePress?: () => void
  /** Callers give the card's width here. */
  containerStyle?: StyleProp<ViewStyle>
  zone1Variant?: CardZone1Variant
  /** Null hides the line. */
  zone2AVariant?: CardZone2Variant | null
  zone2BVariant?: CardZone2Variant | null
  /** The photos' width, if the caller knows it. Without it the photos are fetched again once it is measured. */
  optimizedWidth?: number
}

/** A listing in the home screen's rows and on boards. */
export function ListingCard({
  listing,
  origin,
  onPress,
  beforeZone3Press,
  beforeFavoritePress,
  containerStyle,
  zone1Variant = CardZone1Variant.TitleOnly,
  zone2AVariant = CardZone2Variant.Highlights,
  zone2BVariant = CardZone2Variant.TextOnly,
  optimizedWidth = 0,
}: Props) {
  const locale = useUserLocale()
  const [measuredWidth, setMeasuredWidth] = useState(0)
  // A caller's width wins, and 0 falls through to the measured one. Without a caller's width the
  // first render has 0, so the carousel shows a single photo. Once layout reports 320, say, the
  // image URLs are built again for 320 and the full strip appears.
  const width = optimizedWidth || measuredWidth
  // Attached only when optimizedWidth is 0, which spares the other cards a second render.
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setMeasuredWidth(nativeEvent.layout.width)

  const { title, review, maxGuests, images } = listing
  // An empty label leaves out the whole price zone, including the instant booking sign inside it.
  const price = getPriceLabel(listing.price, locale)
  const captions = getPriceSublabel(listing, locale)
  const metadata = getMetadata(listing)
  const highTouch = getHighTouchProps(listing)

  // Shared by the price and the question icon, so both run the same callback and open the same
  // modal. The callback comes first, so it has run by the time the screen changes.
  const openPrice = () => {
    beforeZone3Press?.()
    // The props are copied into a new object, and a price without them does nothing more on press.
    if (price.modalProps) Navigate('PriceModal', { ...price.modalProps })
  }

  return (
    <ListingCardLayout
      onPress={onPress}
      containerStyle={containerStyle}
      renderBackground={() => (
        <View style={styles.background} onLayout={optimizedWidth ? undefined : measure}>
          <ListingCardImageCarousel
            images={images.map((image) => ({ url: getImageUrl(image, width) }))}
            width={width}
            label={title}
            onPress={onPress}
          />
        </View>
      )}
      renderZone1={() => (
        <ListingCardZone1
          variant={zone1Variant}
          title={title}
          rating={review.stars}
          reviewsAmount={review.count}
        />
      )}
      renderZone2A={() =>
        zone2AVariant && (
          <ListingCardZone2
            variant={zone2AVariant}
            rating={review.stars}
            reviewsAmount={review.count}
            guestsAmount={maxGuests}
          />
        )
      }
      renderZone2B={() =>
        zone2BVariant &&
        metadata && <ListingCardZone2 variant={CardZone2Variant.TextOnly} metadata={metadata} />
      }
      renderZone3={() =>
        price.label && (
          <ListingCardZone3
            label={price.label}
            sublabel={price.sublabel}
            showInstantBook={listing.isInstantBookActive}
            showQuestion={price.showQuestionIcon}
            onPress={openPrice}
            onQuestionPress={openPrice}
          />
        )
      }
      renderZone3B={() => captions.length > 0 && <ListingCardZone3B captions={captions} />}
      renderTLZone={() =>
        highTouch.label && (
          <HighTouchMD label={capitalizeLabel(highTouch.label)} iconName={highTouch.iconName} />
        )
      }
      renderTRZone={() => (
        <ListingCardFavorite
          listingId={listing.id ?? ''}
          imageId={images[0]?.externalId ?? ''}
          title={title}
          origin={origin}
          beforeFavoritePress={beforeFavoritePress}
        />
      )}
    />
  )
}

/**
 * Fills the layout's image box, so the width measured on this view is the width of the photos.
 */
const styles = StyleSheet.create({ background: { width: '100%', height: '100%' } })
