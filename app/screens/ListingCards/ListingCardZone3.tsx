/*
 * Shows the price row of a card: an optional instant booking sign, the price with its sublabel,
 * and an optional question icon. The price and the icon are separate pressables with separate
 * handlers, and the caller decides whether both do the same. The sign is outside both, so it
 * doesn't fade when they are pressed.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { listingCardTestIDs } from 'app/components/testIDs/listingCardTestIDs'
import { capitalizeFirstLetterText } from 'app/i18n/labels'
import { Icon } from 'app/icons/Icon'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'
import { InstantBookSign } from './InstantBookSign'

const ids = listingCardTestIDs.listingCard

type Props = {
  label: string
  sublabel?: string
  /**
   * Without it the price is disabled and loses its link style, so it doesn't look pressable.
   */
  onPress?: () => void
  onQuestionPress?: () => void
  showInstantBook?: boolean
  showQuestion?: boolean
}

/** The price, which opens its breakdown. */
export function ListingCardZone3({
  label,
  sublabel,
  onPress,
  onQuestionPress,
  showInstantBook = false,
  showQuestion = false,
}: Props) {
  // The label and sublabel are nested in one text so that they wrap together as a sentence, with a
  // literal space between them. The hit slop widens the touch area beyond the small text and icon
  // without changing the layout. A press that lands on either is handled there and doesn't also
  // trigger the card's own press.
  return (
    <View style={styles.row} testID={ids.priceContainer}>
      {showInstantBook && (
        <InstantBookSign>
          <Icon name="InstantBookFilled16" />
        </InstantBookSign>
      )}
      <Pressable
        role="button"
        disabled={!onPress}
        hitSlop={10}
        onPress={onPress}
        style={({ pressed }) => [styles.price, pressed && styles.pressed]}
      >
        <Text testID={ids.priceAmountLabel}>
          <Text style={onPress ? typography.body2MLink : typography.body2M}>
            {capitalizeFirstLetterText(label)}
          </Text>
          {!!sublabel && <Text style={typography.body2}> {sublabel}</Text>}
        </Text>
      </Pressable>
      {showQuestion && (
        // Hidden from screen readers: the price beside it does the same.
        <Pressable
          aria-hidden
          tabIndex={-1}
          hitSlop={20}
          disabled={!onQuestionPress}
          onPress={onQuestionPress}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Icon name="Question16" color={colorTokens.gray600} />
        </Pressable>
      )}
    </View>
  )
}

/**
 * Shrinking is what allows the wrap: by default a React Native child keeps its full width in a
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // A long price wraps instead of overflowing into the next card.
  price: { flexShrink: 1 },
  pressed: { opacity: opacityTokens.active },
})
