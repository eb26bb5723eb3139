/*
 * Draws a star and a short rating text as one unit for the zones of a listing card. The visible
 * text comes from ratingLabel, which also decides whether anything is drawn, and the spoken text
 * from getRatingLabel.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { getRatingLabel } from 'app/components/text/getRatingLabel'
import { Icon } from 'app/icons/Icon'
import { typography } from 'app/theme/typography'
import { ratingLabel } from './ratingLabel'

type Props = {
  containerStyle?: StyleProp<ViewStyle>
  rating?: number | null
  reviewsAmount?: number | null
  containerTestID?: string
  labelTestID?: string
}

/** "★ 4.9 (12)"; nothing before the first review. */
export function ListingCardRatingShort({
  containerStyle,
  rating,
  reviewsAmount,
  containerTestID,
  labelTestID,
}: Props) {
  const label = ratingLabel(rating, reviewsAmount)
  if (!label) return null
  // The row is a single accessible element, so a screen reader reads the full spoken label once
  // instead of the star and the bare numbers. A null rating is passed on as 0 because the visible
  // label alone decides whether to render.
  return (
    <View
      accessible
      role="img"
      aria-label={getRatingLabel(rating ?? 0, reviewsAmount)}
      style={[styles.row, containerStyle]}
      testID={containerTestID}
    >
      <Icon name="StarFilled16" />
      <Text style={typography.body1} testID={labelTestID}>
        {label}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } })
