/*
 * Draws one card of the carousel: picture with price badge, title, rating, number of guests, a
 * label and a heart for saving. The picture and the texts are two separate pressables that call
 * the same `onPress`, and only the texts are exposed as a link. The parent decides the width and
 * what a press does, while saving is handled here through a hook.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { originTypes } from 'app/analytics/analyticsSlice'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LabelledImage } from 'app/components/text/LabelledImage'
import { Rating } from 'app/components/text/Rating'
import { localizeHostResponsiveness } from 'app/i18n/listingLabels'
import { localized } from 'app/i18n/localized'
import { localizedCount } from 'app/i18n/localizedCount'
import { InstantBookingIcon, PeopleIcon } from 'app/icons/namedIcons'
import { Favorite } from 'app/screens/ListingCards/Favorite'
import { ListingPriceBadge } from 'app/screens/ListingCards/ListingPriceBadge'
import { useSaveListing } from 'app/screens/ListingCards/useSaveListing'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

const ids = testIDs.components.listingCard
/**
 * Shared by the frame and the image it holds, so the two must change together.
 */
const IMAGE_HEIGHT = 200

type Props = { item: ListingCardModel; width: number; onPress: () => void }

/** One similar space. */
export function ListingItem({ item, width, onPress }: Props) {
  const { images, title, price, review, maxGuests, isInstantBookActive } = item
  const id = item.id ?? ''
  // Only the first image is used. Without one the ID is null, and the picture is left out together
  // with the price badge inside it.
  const imageId = images[0]?.externalId ?? null
  // The saved entry carries the picture and the title as well as the ID, and the origin tells
  // analytics that the space was saved from the recommendations.
  const save = useSaveListing({ id, imageId, name: title }, originTypes.RecommendedListings)

  // The picture is skipped by the keyboard and screen readers, since the link below it leads to
  // the same page and would otherwise be met twice. The rating needs both a review and a star
  // value above zero, so a new space shows no empty rating. An unknown number of guests is spoken
  // as 0 but leaves the visible text blank. The heart comes last and is positioned absolutely,
  // which puts it above the picture and outside both pressables.
  return (
    <View style={{ width }} testID={resolveTestID(ids.listingCardContainer)}>
      {!!imageId && (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={onPress}
          style={({ pressed }) => [styles.frame, pressed && styles.pressed]}
        >
          <CloudinaryImage imageId={imageId} width={width} height={IMAGE_HEIGHT} />
          <ListingPriceBadge
            hourlyPrice={price.hourly}
            totalPrice={price.total}
            priceCurrency={price.currency}
            isInstantBookActive={isInstantBookActive}
          />
        </Pressable>
      )}
      <Pressable
        role="link"
        onPress={onPress}
        style={({ pressed }) => [styles.texts, pressed && styles.pressed]}
      >
        <Text numberOfLines={1} style={styles.title} testID={resolveTestID(ids.listingTitle)}>
          {title}
        </Text>
        <View style={styles.row} testID={resolveTestID(ids.listingRating)}>
          {review.count > 0 && review.stars > 0 && (
            <Rating rating={review.stars} reviewsAmount={review.count} />
          )}
          <LabelledImage
            text={localizedCount('spoken.up_to_people', maxGuests ?? 0)}
            style={styles.row}
          >
            <PeopleIcon width={16} height={16} color={colorTokens.gray600} />
            <Text style={styles.small} testID={resolveTestID(ids.numberOfGuestsLabel)}>
              {maxGuests}
            </Text>
          </LabelledImage>
        </View>
      </Pressable>
      <ListingLabel item={item} />
      <Favorite listingId={id} title={title} onToggle={save} style={styles.heart} />
    </View>
  )
}

/** Shows that the space can be booked instantly, or else how soon its host responds. */
function ListingLabel({ item }: { item: ListingCardModel }) {
  // Instant booking wins: the response time isn't looked at for such a space, so a card carries at
  // most one of the two labels.
  if (item.isInstantBookActive) {
    return (
      <View style={styles.pill}>
        <InstantBookingIcon width={16} height={16} color={colorTokens.gray600} />
        <Text style={styles.small}>{localized('components.list_item.label.instant_book')}</Text>
      </View>
    )
  }
  const response = localizeHostResponsiveness(item.hostResponsiveness)
  // Without a text for the response time there is no label, rather than a sentence that breaks
  // off.
  if (!response) return null
  return (
    <Text style={styles.small} testID={resolveTestID(ids.hostResponsivenessLabel)}>
      {`${localized('landing.list_item.responds')} ${response}`}
    </Text>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * `flex-start` keeps the pill as wide as its content; by default it would stretch across the card.
 * The heart's offsets count from the corner of the whole card.
 */
const styles = StyleSheet.create({
  frame: { height: IMAGE_HEIGHT },
  pressed: { opacity: opacityTokens.active },
  texts: { gap: 4, paddingTop: 12, paddingBottom: 8 },
  title: corvantiaTypography.Medium,
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  small: { ...corvantiaTypography.Small, color: colorTokens.gray700 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray200,
  },
  heart: { position: 'absolute', top: 8, right: 8 },
})
