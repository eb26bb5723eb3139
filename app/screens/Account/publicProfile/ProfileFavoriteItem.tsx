/*
 * Draws one listing as a card: a picture with a price badge, the title, and a row with the rating
 * and an optional share button. Picture and title run the same press handler, which opens the
 * listing or shows an error dialog, depending on its status. The card holds no state of its own;
 * it reads the listing from its props and the host flag from the store, and passes both on when
 * the listing is shared.
 */
import { useNavigation } from '@react-navigation/native'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Rating } from 'app/components/text/Rating'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { showDialog } from 'app/platform/views/dialog'
import { ListingPriceBadge } from 'app/screens/ListingCards/ListingPriceBadge'
import { shareListing } from 'app/services/links/shareLinks'
import type { OwnerListing } from 'app/services/profile/profile'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { windowWidth } from 'app/theme/window'

const ids = testIDs.components.listingCard
const ACTIVE = 'ACTIVATED'
/**
 * Takes 16 points off at either side, so a 390 point window gives a 358 point picture. It is
 * computed once, when the module loads.
 */
const WIDTH = windowWidth - 32

type Props = { data: OwnerListing; useShare?: boolean }

/** One of the user's listings. */
export function ProfileFavoriteItem({ data, useShare = false }: Props) {
  const navigation = useNavigation()
  const isHost = useAppSelector(profilesMeIsHostSelector)
  // The price falls back from `price` to the first entry of `prices`, separately for amount and
  // currency. Without `price`, an entry of 50 in EUR shows as 50 EUR; with an empty `prices` too,
  // the amount is null and the currency USD. Both `images` and `prices` may be empty but must be
  // arrays.
  const { _id, title, status, images, price, prices, space_review_count, space_review_stars } = data

  function onShowListingPress() {
    // A missing status counts as active, so the dialog appears just for a status that is present
    // and differs from `ACTIVE`.
    if ((status ?? ACTIVE) === ACTIVE) {
      // Without a navigation state the list is empty, and the press falls through to the `Search`
      // route below.
      const names = navigation.getState()?.routeNames ?? []
      // A profile that was opened from a conversation opens its listings in the same stack.
      if (names.includes('ListingScreenMessages')) {
        return Navigate('ListingScreenMessages', { _id, from: 'messages' })
      }
      // True when the navigator that holds this card has a `ListingScreen` route itself; the flag
      // travels to the listing as a parameter.
      const isAboveProfile = names.includes('ListingScreen')
      const params = { _id, from: 'ViewProfileDetailsScreen', isAboveProfile }
      return Navigate('Search', { screen: 'ListingScreen', params })
    }
    void showDialog(
      localized('favorites_screen.error.title'),
      localized('favorites_screen.error.message'),
      [{ text: localized('general.button.ok') }],
    )
  }

  // The picture is left out of the accessibility tree and the tab order because the title link
  // does the same, which would otherwise be announced twice. The `!!` before the review count
  // matters: a bare 0 would be rendered as text outside a `Text`, which React Native rejects.
  return (
    <View style={styles.item} testID={resolveTestID(ids.listingCardContainer)}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onShowListingPress}
        style={({ pressed }) => [styles.picture, pressed && styles.pressed]}
      >
        <CloudinaryImage
          imageId={images[0]?.external_id ?? null}
          width={WIDTH}
          height={220}
          useRelativePosition
        />
        <ListingPriceBadge
          totalPrice={data.detailed_pricing?.total}
          hourlyPrice={price?.hourly ?? prices[0]?.value ?? null}
          priceCurrency={price?.currency ?? prices[0]?.currency ?? 'USD'}
          isInstantBookActive={data.is_instant_book_active ?? false}
        />
      </Pressable>
      <Pressable
        role="link"
        onPress={onShowListingPress}
        style={({ pressed }) => [styles.texts, pressed && styles.pressed]}
      >
        <Text numberOfLines={2} style={styles.title} testID={resolveTestID(ids.listingTitle)}>
          {title}
        </Text>
      </Pressable>
      <View style={styles.row}>
        {!!space_review_count && (
          <View testID={resolveTestID(ids.listingRating)}>
            <Rating rating={space_review_stars} reviewsAmount={space_review_count} />
          </View>
        )}
        {useShare && (
          <Pressable
            role="button"
            aria-label={`${localized('common.actions.listing.share')}, ${title}`}
            hitSlop={12}
            onPress={() => void shareListing(data, isHost)}
            style={({ pressed }) => pressed && styles.pressed}
            testID={resolveTestID(ids.shareListingButton)}
          >
            <Text style={styles.share}>{localized('common.actions.listing.share')}</Text>
          </Pressable>
        )}
      </View>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  item: { gap: 8, marginBottom: 24 },
  picture: { height: 260, overflow: 'hidden', borderRadius: radiusTokens.rounded6 },
  pressed: { opacity: opacityTokens.active },
  texts: { alignSelf: 'flex-start' },
  title: { ...corvantiaTypography.Large, maxWidth: 250 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  share: { ...corvantiaTypography.Medium, color: colorTokens.purple600 },
})
