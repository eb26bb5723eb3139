/*
 * Renders a secondary line of a card in one of two forms chosen by the variant: plain metadata
 * text, or a row with the rating and the guest count. Either half of the row can be absent, and
 * the dot between them appears only when both are there.
 */
import { StyleSheet, Text, View } from 'react-native'
import { listingCardTestIDs } from 'app/components/testIDs/listingCardTestIDs'
import { LabelledImage } from 'app/components/text/LabelledImage'
import { localizedCount } from 'app/i18n/localizedCount'
import { Icon } from 'app/icons/Icon'
import { typography } from 'app/theme/typography'
import { CardZone2Variant } from './cardZoneVariants'
import { ListingCardRatingShort } from './ListingCardRatingShort'
import { ratingLabel } from './ratingLabel'
import { SeparatorDot } from './SeparatorDot'

const ids = listingCardTestIDs.listingCard

type Props = {
  variant: CardZone2Variant
  metadata?: string
  rating?: number | null
  reviewsAmount?: number | null
  guestsAmount?: number | null
}

/** One line of text, or the rating and the number of guests. */
export function ListingCardZone2({
  variant,
  metadata,
  rating,
  reviewsAmount,
  guestsAmount,
}: Props) {
  // The rating and guest props are ignored in this form.
  if (variant === CardZone2Variant.TextOnly) return <Text style={typography.body1}>{metadata}</Text>
  // ratingLabel is called here with the same arguments as inside ListingCardRatingShort, so the
  // dot shows exactly when the rating does; change both together. The double negation matters for
  // 0 guests, as a bare 0 would otherwise be rendered inside a View, which is an error in React
  // Native.
  return (
    <View style={styles.row}>
      <ListingCardRatingShort
        rating={rating}
        reviewsAmount={reviewsAmount}
        containerTestID={ids.rating}
        labelTestID={ids.ratingLabel}
      />
      {!!guestsAmount && (
        <>
          {!!ratingLabel(rating, reviewsAmount) && <SeparatorDot style={styles.dot} />}
          <LabelledImage
            text={localizedCount('spoken.up_to_people', guestsAmount)}
            style={styles.row}
          >
            <Icon name="AccountFilled16" />
            <Text style={styles.guests} testID={ids.numberOfGuestsLabel}>
              {guestsAmount}
            </Text>
          </LabelledImage>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: { marginHorizontal: 8 },
  guests: { ...typography.body1, marginLeft: 4 },
})
