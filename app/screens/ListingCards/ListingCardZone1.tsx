/*
 * Renders the title of a card and, unless the variant is TitleOnly, the rating after it. It
 * returns a fragment, so both become direct children of the row that ListingCardLayout draws for
 * zone 1.
 */
import { StyleSheet, Text } from 'react-native'
import { listingCardTestIDs } from 'app/components/testIDs/listingCardTestIDs'
import { typography } from 'app/theme/typography'
import { CardZone1Variant } from './cardZoneVariants'
import { ListingCardRatingShort } from './ListingCardRatingShort'

const ids = listingCardTestIDs.listingCard

type Props = {
  variant: CardZone1Variant
  title: string
  rating?: number | null
  reviewsAmount?: number | null
}

export function ListingCardZone1({ variant, title, rating, reviewsAmount }: Props) {
  return (
    <>
      <Text numberOfLines={1} style={styles.title} testID={ids.title}>
        {title}
      </Text>
      {variant !== CardZone1Variant.TitleOnly && (
        <ListingCardRatingShort
          containerStyle={styles.rating}
          rating={rating}
          reviewsAmount={reviewsAmount}
          containerTestID={ids.rating}
          labelTestID={ids.ratingLabel}
        />
      )}
    </>
  )
}

/**
 * The flex value relies on that parent row: the title takes the width the rating leaves, which
 * pushes the rating to the far edge and cuts a long title to one line.
 */
const styles = StyleSheet.create({
  title: { ...typography.body2M, flex: 1 },
  rating: { marginLeft: 24 },
})
