/*
 * Renders one listing as a card: photos with a tag and buttons over them, and a caption below. Two
 * conditions shape the layout: whether the card is small, and whether the listing has photos. The
 * function from useSaveListing goes to Favorite, which gets it as its toggle handler, while one
 * onPress serves both the carousel and the caption. The card holds no state of its own, so a
 * changed item simply renders again, except that another cover index remounts the carousel.
 */
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { Deferred } from 'app/components/layout/Deferred'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { CountriesCode, type LocaleCode } from 'app/i18n/locale'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { CloseIcon } from 'app/icons/namedIcons'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import { colorTokens } from 'app/theme/colorTokens'
import { corvantiaTypography } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import type { AttendeeRange } from './captionPrice'
import { getHighTouchProps } from './cardData'
import { Favorite } from './Favorite'
import { HighTouchMD } from './HighTouchMD'
import { ImageCarousel } from './ImageCarousel'
import { ListingCaption } from './ListingCaption'
import { useSaveListing } from './useSaveListing'

type Props = {
  item: ListingCardModel
  /** The number of guests in the search. */
  attendees?: AttendeeRange
  onPress?: () => void
  /**
   * Only the small card has a close button, so a large card never calls this.
   */
  onClose?: () => void
  /** Where the user saves the listing, for analytics. */
  origin?: string
  /** The card over the map. */
  isSmall?: boolean
  /** Not for cards further down a list: they are rendered off-screen, many a second. */
  fadesIn?: boolean
  /**
   * Comes after the card's own style, so it wins where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Comes last, but a plain `padding` here doesn't replace the `paddingRight` reserved for the
   * buttons: React Native prefers the value for a single side.
   */
  informationContainerStyle?: StyleProp<ViewStyle>
}

/** A listing in the search results. */
export function SearchListingCard({
  item,
  attendees = {},
  onPress,
  onClose,
  origin,
  isSmall = false,
  fadesIn = isSmall,
  containerStyle,
  informationContainerStyle,
}: Props) {
  const preferredLang = useUserLocale()
  const id = item.id ?? ''
  // Without a selected cover the carousel starts at the first photo.
  const coverImageIndex = item.coverImageSelected?.index ?? 0
  // The saved image is the first photo, whichever one is the cover. It is null if there are no
  // photos or the first one has no external ID.
  const save = useSaveListing(
    { id, imageId: item.images[0]?.externalId ?? null, name: item.title },
    origin,
  )
  // Both are undefined if the listing has neither a type to show nor a top host; `tag` then
  // renders nothing.
  const { label, iconName } = getHighTouchProps(item)
  // A function, because the tag has two possible places with different styles. The conditions at
  // the two calls exclude each other, so at most one tag appears. The `!!` turns an empty label
  // into `false`, since React Native doesn't accept a bare string inside a View.
  const tag = (style: ViewStyle) =>
    !!label && (
      <HighTouchMD
        label={label}
        iconName={iconName}
        style={style}
        labelStyle={corvantiaTypography.SmallBold}
      />
    )
  // Has the shape of AwardsRecord. The country is in upper case because getAwardsIcon compares it
  // with exactly 'FR'; it is undefined for a locale that CountriesCode lacks.
  const awards = {
    2025: item.hasTamberlynAward,
    countryCode: CountriesCode[preferredLang as LocaleCode]?.toUpperCase(),
    disabled: true,
  }
  // `entering` needs Reanimated's view. The two are different component types, so changing
  // `fadesIn` on a visible card remounts everything in it, including the carousel.
  const Card = fadesIn ? Animated.View : View
  // On a small card the photos also replace the title: the caption then gets an empty one.
  const hasPhotos = item.images.length > 0

  // The buttons and the tag come after the carousel because later siblings are drawn on top.
  return (
    <Card
      {...(fadesIn && { entering: FadeIn })}
      {...(isSmall && { exiting: FadeOut })}
      style={[styles.card, containerStyle]}
      testID={resolveTestID(testIDs.components.listingCard.listingCardContainer)}
    >
      {hasPhotos && (
        <View style={[styles.photos, isSmall && styles.square]}>
          <ImageCarousel
            // Browsers can't scroll a carousel that another screen hides: a new cover remounts it.
            key={coverImageIndex}
            item={{ ...item, awards }}
            images={item.images}
            label={item.title}
            listingId={id}
            coverImageIndex={coverImageIndex}
            pagingEnabled
            hasArrows={false}
            isFiveByFour={!isSmall}
            showPrice={false}
            clickImageAction={onPress}
          />
        </View>
      )}
      <View style={styles.buttons}>
        <Deferred>
          <Favorite listingId={id} title={item.title} onToggle={save} style={styles.button} />
        </Deferred>
        {isSmall && (
          <Pressable
            role="button"
            aria-label={localized('common.actions.close')}
            onPress={onClose}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <CloseIcon width={24} height={24} color={colorTokens.baseWhite} />
          </Pressable>
        )}
      </View>
      {hasPhotos && tag(styles.tag)}
      <View
        style={[
          styles.information,
          !hasPhotos && (isSmall ? styles.besideTwoButtons : styles.besideButtons),
          informationContainerStyle,
        ]}
      >
        {/* Without photos the tag has a line of its own, so that it doesn't cover the title. */}
        {!hasPhotos && tag(styles.tagAlone)}
        <ListingCaption
          title={isSmall && hasPhotos ? '' : item.title}
          reviewCount={item.review.count}
          reviewRating={item.review.stars}
          numberOfGuests={item.maxGuests}
          isInstantBook={item.isInstantBookActive}
          hostResponsiveness={item.hostResponsiveness}
          badges={item.badges.flatMap(({ display_name }) => display_name ?? [])}
          price={item.price}
          attendees={attendees}
          onPress={onPress}
          isPaidBoost={item.isPaidBoost}
          isTitleLink={!hasPhotos}
        />
      </View>
    </Card>
  )
}

/**
 * The close button is 24 + 2 × 8 = 40 wide and 12 from the edge, which makes 52, and
 * `besideButtons` keeps 56 free. Two buttons of that width with the gap take 12 + 40 + 8 + 40 =
 * 100, and `besideTwoButtons` keeps 104 free. Change the icon size, padding, gap and these two
 * styles together.
 */
const styles = StyleSheet.create({
  card: { zIndex: 1 },
  photos: { borderRadius: radiusTokens.rounded4, overflow: 'hidden' },
  square: { borderRadius: 0 },
  buttons: { position: 'absolute', top: 12, right: 12, flexDirection: 'row', gap: 8 },
  button: {
    padding: 8,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: `${colorTokens.gray900}B3`,
  },
  pressed: { opacity: opacityTokens.active },
  tag: { position: 'absolute', top: 12, left: 12 },
  tagAlone: { alignSelf: 'flex-start', marginBottom: 8 },
  information: { marginTop: 8 },
  // Without photos the buttons stand beside the title.
  besideButtons: { minHeight: 56, paddingRight: 56 },
  besideTwoButtons: { minHeight: 56, paddingRight: 104 },
})
