/*
 * Shows a rating as a row of stars, followed by the number of reviews if there is one.
 * `getRatingStars` supplies the characters and `getRatingLabel` the words for screen readers. The
 * component keeps no state: a tap only reports a number, and the stars change once the caller
 * passes a new `rating`.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { pressedState } from 'app/platform/views/pressedState'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { typography } from 'app/theme/typography'
import { getRatingLabel } from './getRatingLabel'
import { getRatingStars } from './ratingStars'

type RatingProps = {
  /** From 0 to 5. */
  rating?: number | null
  /**
   * Zero is shown as "0"; null and undefined leave the number out.
   */
  reviewsAmount?: number | null
  /** Larger stars, which can be tapped to select a rating. */
  editable?: boolean
  /**
   * Gets the position of the tapped star, from 1 to 5, so never a half. Called only if `editable`
   * is set.
   */
  onRatingSelect?: (rating: number) => void
  /** Makes the number of reviews a link. */
  scrollToReviews?: () => void
  containerStyle?: StyleProp<ViewStyle>
}

const ids = testIDs.components.rating

export function Rating({
  rating,
  reviewsAmount,
  editable = false,
  onRatingSelect,
  scrollToReviews,
  containerStyle,
}: RatingProps) {
  const reviews = reviewsAmount != null && (
    <Text
      role={scrollToReviews && 'link'}
      aria-label={
        scrollToReviews && rating != null ? getRatingLabel(rating, reviewsAmount) : undefined
      }
      onPress={scrollToReviews && (() => scrollToReviews())}
      style={[styles.reviews, !!scrollToReviews && styles.link]}
      testID={scrollToReviews ? undefined : resolveTestID(ids.ratingReviewsAmount)}
    >
      {reviewsAmount}
    </Text>
  )
  // Without a rating, the count stands alone, or nothing is rendered if that is absent too. A
  // rating of 0 passes this check and gives a row without stars.
  if (rating == null) return reviews || null

  // Only editable stars get a role, a label and a handler. The comparison with `rating` is exact:
  // 3 marks the third star as pressed, 3.5 marks none.
  const stars = getRatingStars(rating).map((star, index) => (
    <Text
      key={index}
      {...(editable && {
        role: 'button',
        'aria-label': getRatingLabel(index + 1),
        onPress: () => onRatingSelect?.(index + 1),
        ...pressedState(index + 1 === rating),
      })}
      style={editable ? legacyTheme.corvantiaRating.Large : legacyTheme.corvantiaRating.Small}
      testID={resolveTestID(ids.ratingStarContainer)}
    >
      {star}
    </Text>
  ))
  // A rating that is only shown is one element for screen readers. An editable one must not be, or
  // its stars could not be reached one by one.
  return (
    <View style={[styles.row, containerStyle]} testID={resolveTestID(ids.ratingStarsContainer)}>
      {/* Screen readers get a number: the stars are characters of an icon font. */}
      <View
        accessible={!editable}
        role={editable ? 'group' : 'img'}
        aria-label={getRatingLabel(rating)}
        style={styles.row}
      >
        {stars}
      </View>
      {reviews}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  reviews: { ...typography.body2, color: colorTokens.gray600, marginLeft: 6 },
  link: { textDecorationLine: 'underline' },
})
