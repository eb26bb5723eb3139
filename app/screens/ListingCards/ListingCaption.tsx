/*
 * Lays out the texts of a search card: title, rating and guests, metadata, one price and, if there
 * is something to tell, a line of details. captionPrice looks at the price and the total price
 * experiment, and its answer decides between the total and the hourly component as well as the
 * hours in the details. Helpers then turn the same price and the attendee range into props for the
 * chosen component. The caption keeps no state, so what it shows follows from its props, the
 * locale and the experiment.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useShouldSeeTotalPrice } from 'app/analytics/useExperimentValues'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LabelledImage } from 'app/components/text/LabelledImage'
import { localizedCount } from 'app/i18n/localizedCount'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { AccountIcon } from 'app/icons/namedIcons'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { captionPrice, hourlyPriceProps, totalPriceProps, type AttendeeRange } from './captionPrice'
import { HourlyListingPrice } from './HourlyListingPrice'
import { ListingCaptionDetails } from './ListingCaptionDetails'
import { Metadata } from './Metadata'
import { RatingShort } from './RatingShort'
import { SeparatorDot } from './SeparatorDot'
import { TotalListingPrice } from './TotalListingPrice'

const ids = testIDs.components.listingCard

type Props = {
  title?: string
  /**
   * Shown only together with reviewRating: if either is null or 0, the rating and the dot after it
   * are left out.
   */
  reviewCount?: number | null
  reviewRating?: number | null
  /**
   * Unlike the rating, the guest count has no hidden state: without a value the row shows 0.
   */
  numberOfGuests?: number
  isInstantBook: boolean
  hostResponsiveness?: ListingCardModel['hostResponsiveness']
  price: ListingCardModel['price']
  /**
   * Goes into the price props alone. The number next to the person icon is numberOfGuests.
   */
  attendees: AttendeeRange
  badges: string[]
  /**
   * Serves the caption as a whole and, with isTitleLink, the title as well, which then has the
   * link role that the surrounding Pressable lacks.
   */
  onPress?: () => void
  isPaidBoost?: boolean
  /** Without photos the title is the link to the listing. */
  isTitleLink?: boolean
}

/** The text below a search card's photos. A tap opens the listing; on the price, its breakdown. */
export function ListingCaption({
  title = '',
  reviewCount = null,
  reviewRating = null,
  numberOfGuests = 0,
  isInstantBook,
  hostResponsiveness,
  price,
  attendees,
  badges,
  onPress,
  isPaidBoost = false,
  isTitleLink = false,
}: Props) {
  const preferredLang = useUserLocale()
  // Used twice: captionPrice weighs it in choosing the price, and it turns on the question icon.
  // If a total is chosen while this is false, it appears without the icon.
  const shouldSeeTotalPrice = useShouldSeeTotalPrice()
  // Hours that are missing or 0 count as nothing to tell. If both are, and the listing isn't
  // boosted, the details aren't rendered at all.
  const { isTotal, minDurationHours, flatRateNumberHours } = captionPrice(
    price,
    shouldSeeTotalPrice,
  )

  // The conditions are turned into booleans first, because a count of 0 in front of && would
  // itself be rendered, as bare text outside a Text. The pressed style is on the outer element and
  // so dims all the rows at once.
  return (
    // Not focusable: for keyboards and screen readers the photos, or else the title, are the link.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {!!title && (
        <Text
          {...(isTitleLink && { role: 'link', onPress })}
          numberOfLines={1}
          style={styles.title}
          testID={resolveTestID(ids.listingTitle)}
        >
          {title}
        </Text>
      )}
      <View
        style={[styles.row, !!title && styles.belowTitle]}
        testID={resolveTestID(ids.listingLowTouchZone)}
      >
        {!!reviewCount && !!reviewRating && (
          <>
            <RatingShort rating={reviewRating} reviewsAmount={reviewCount} />
            <SeparatorDot style={styles.dot} />
          </>
        )}
        <LabelledImage
          text={localizedCount('spoken.up_to_people', numberOfGuests)}
          style={styles.row}
        >
          <AccountIcon filled width={16} height={16} />
          <Text style={styles.guests} testID={resolveTestID(ids.numberOfGuestsLabel)}>
            {numberOfGuests}
          </Text>
        </LabelledImage>
      </View>
      <Metadata
        isInstantBook={isInstantBook}
        hostResponsiveness={hostResponsiveness}
        badges={badges}
      />
      {isTotal ? (
        <TotalListingPrice
          {...totalPriceProps(price, attendees)}
          isInstantBookActive={isInstantBook}
          showQuestionIcon={shouldSeeTotalPrice}
        />
      ) : (
        <HourlyListingPrice
          {...hourlyPriceProps(price, attendees)}
          isInstantBookActive={isInstantBook}
        />
      )}
      {(isPaidBoost || !!minDurationHours || !!flatRateNumberHours) && (
        <ListingCaptionDetails
          isPaidBoost={isPaidBoost}
          minDurationHours={minDurationHours}
          flatRateNumberHours={flatRateNumberHours}
          flatRateFAndBAmount={price.flatRateFAndBAmount}
          currency={price.currency}
          preferredLang={preferredLang}
        />
      )}
    </Pressable>
  )
}

/**
 * The row style serves both the line below the title and the icon with its number inside it. The
 * top margin is added only if there is a title, so a caption without one starts flush with its top
 * edge.
 */
const styles = StyleSheet.create({
  pressed: { opacity: opacityTokens.active },
  title: legacyTheme.corvantiaTypography.Medium,
  row: { flexDirection: 'row', alignItems: 'center' },
  belowTitle: { marginTop: 4 },
  dot: { marginHorizontal: 7 },
  guests: { ...legacyTheme.corvantiaTypography.Small, marginLeft: 4 },
})
