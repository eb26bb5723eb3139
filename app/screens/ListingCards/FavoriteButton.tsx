/*
 * Draws a heart button that its parent controls completely: the props say whether it is filled,
 * whether it is busy and what a press does. Presses go through usePressLock, which also gets the
 * loading flag, and the Pressable itself stays enabled to keep catching touches on the card.
 */
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { Spinner } from 'app/components/buttons/Spinner'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { listingCardTestIDs } from 'app/components/testIDs/listingCardTestIDs'
import { localizedWithArgs } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { pressedState } from 'app/platform/views/pressedState'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

/**
 * These ids sit on the icon, not on the button, so neither of them can be found while the spinner
 * is shown.
 */
const { filledInHeartIcon, notFilledInHeartIcon } = listingCardTestIDs.listingCard

type Props = {
  style?: StyleProp<ViewStyle>
  /** Shows a spinner in place of the heart, and ignores presses. */
  isLoading?: boolean
  /** The name of what it saves. */
  title: string
  /**
   * Decides the icon, its test id and the pressed state together, so that what is seen and what is
   * spoken agree.
   */
  isSelected: boolean
  onToggle: () => void
  testID?: string
  color?: string
}

/** The heart on the home screen's and the boards' cards. */
export function FavoriteButton({
  style,
  title,
  isLoading = false,
  isSelected,
  onToggle,
  testID,
  color = colorTokens.baseWhite,
}: Props) {
  const press = usePressLock(onToggle, isLoading)
  return (
    <Pressable
      role="button"
      aria-label={localizedWithArgs('spoken.save_space', title)}
      {...pressedState(isSelected)}
      testID={testID}
      // Not disabled: a second press would then open the listing below.
      aria-busy={isLoading}
      hitSlop={6}
      onPress={press}
      style={({ pressed }) => [
        styles.disc,
        { opacity: pressed ? opacityTokens.active : opacityTokens.initial },
        style,
      ]}
    >
      {isLoading ? (
        <Spinner color={color} />
      ) : (
        <Icon
          name={isSelected ? 'HeartFilled20' : 'Heart20'}
          color={color}
          testID={isSelected ? filledInHeartIcon : notFilledInHeartIcon}
        />
      )}
    </Pressable>
  )
}

/**
 * The fixed size keeps the disc from changing when the spinner replaces the heart. The suffix B3
 * is the alpha channel, 179 of 255 or about 70%, and this works only while gray900 is a six-digit
 * hex color.
 */
const styles = StyleSheet.create({
  disc: {
    width: 32,
    height: 32,
    padding: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: `${colorTokens.gray900}B3`,
  },
})
