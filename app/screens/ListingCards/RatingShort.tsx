/*
 * Draws a star with a short rating text in two sizes, either as a static label or as a link to the
 * reviews. Whether scrollToReviews is given decides which: it moves the role, spoken label and
 * press handler between the row and the text inside it.
 */
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getRatingLabel } from 'app/components/text/getRatingLabel'
import { Icon } from 'app/icons/Icon'
import { StarIcon } from 'app/icons/namedIcons'
import { typography } from 'app/theme/typography'
import { ratingLabel } from './ratingLabel'

const ids = testIDs.components.rating

type Props = {
  rating?: number | null
  reviewsAmount?: number | null
  size?: 'small' | 'large'
  /**
   * Read only for the large size; the small one has a single star icon.
   */
  iconStyle?: 'filled' | 'outlined'
  /** Makes the label a link to the reviews. */
  scrollToReviews?: () => void
  containerStyle?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** "★ 4.9 (123)"; nothing before the first review. */
export function RatingShort({
  rating,
  reviewsAmount,
  size = 'small',
  iconStyle = 'filled',
  scrollToReviews,
  containerStyle,
  labelStyle,
}: Props) {
  const label = ratingLabel(rating, reviewsAmount)
  if (!label) return null
  // Used by exactly one element, the row or the link, so the rating isn't announced twice.
  const spoken = getRatingLabel(rating ?? 0, reviewsAmount)
  const isLarge = size === 'large'
  // An accessible parent hides its children from screen readers. The row is therefore one image
  // element only when there is no link; otherwise it stays plain so that the text can be focused
  // and pressed. The caller's labelStyle comes last and can override the size and the underline.
  return (
    <View
      {...(!scrollToReviews && { accessible: true, role: 'img', 'aria-label': spoken })}
      style={[styles.row, containerStyle]}
      testID={resolveTestID(ids.ratingStarsContainer)}
    >
      {isLarge ? <Icon name={iconStyle === 'filled' ? 'StarFilled20' : 'Star20'} /> : <StarIcon />}
      <Text
        role={scrollToReviews && 'link'}
        aria-label={scrollToReviews && spoken}
        onPress={scrollToReviews}
        style={[
          isLarge ? typography.body2 : typography.body1,
          !!scrollToReviews && styles.link,
          labelStyle,
        ]}
        testID={resolveTestID(ids.ratingReviewsAmount)}
      >
        {label}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { textDecorationLine: 'underline' },
})
