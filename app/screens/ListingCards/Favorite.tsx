/*
 * Draws a heart button that reads from the store whether its listing is a favorite, and leaves the
 * saving to its onToggle callback. It keeps no state of its own, so a press alone doesn't fill the
 * heart: that happens when the store's answer changes.
 */
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedWithArgs } from 'app/i18n/localized'
import { FavoriteIcon, NotFavoriteIcon } from 'app/icons/namedIcons'
import { pressedState } from 'app/platform/views/pressedState'
import { selectIsListingFavorited } from 'app/records/boards/boardsSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

const FavoriteVariant = { Small: 'small', Medium: 'medium' } as const

/**
 * The keys are the values of FavoriteVariant, so the variant prop indexes this directly. With the
 * disc's padding of 8 on both sides, a small heart makes a disc of 34 and a medium one of 40.
 */
const iconSizes = { small: 18, medium: 24 }

type Props = {
  listingId: string
  /** The listing's title. */
  title?: string
  onToggle: () => void
  /**
   * Comes last in the style list, so it can override the disc's look and even the pressed opacity.
   */
  style?: StyleProp<ViewStyle>
  color?: string
  /**
   * Disables the button, so onToggle isn't called meanwhile. The heart stays as it is, without a
   * spinner.
   */
  isLoading?: boolean
  variant?: 'small' | 'medium'
}

/** The heart over large photos, filled if the listing is on a board. The parent saves it. */
export function Favorite({
  listingId,
  title = '',
  onToggle,
  style,
  color = colorTokens.baseWhite,
  isLoading = false,
  variant = FavoriteVariant.Medium,
}: Props) {
  const isFavorited = useAppSelector(selectIsListingFavorited(listingId))
  const Heart = isFavorited ? FavoriteIcon : NotFavoriteIcon
  return (
    <Pressable
      role="button"
      aria-label={localizedWithArgs('spoken.save_space', title)}
      {...pressedState(isFavorited)}
      testID={resolveTestID(testIDs.components.favoriteButton)}
      disabled={isLoading}
      hitSlop={5}
      onPress={onToggle}
      style={({ pressed }) => [styles.disc, pressed && styles.pressed, style]}
    >
      <Heart width={iconSizes[variant]} height={iconSizes[variant]} color={color} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  disc: {
    padding: 8,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray900At60,
  },
  pressed: { opacity: opacityTokens.active },
})
