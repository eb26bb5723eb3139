/*
 * Draws a header with a back arrow and optional share and favourite buttons, either see-through
 * over a picture or filled with a colour. The background colour passed in drives the rest: the
 * transparent token brings white icons, a gradient behind them and a light status bar, while
 * another colour brings black icons and no gradient. The component keeps no state, so a parent
 * that changes the colour switches the whole look at once. Presses go straight to the callbacks.
 */
import { useIsFocused } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { Image, StatusBar, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { appImages } from 'app/components/images/appImages'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ChevronLeftIcon, ShareIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { Favorite } from 'app/screens/ListingCards/Favorite'
import { absoluteFillImage } from 'app/theme/absoluteFillImage'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'

/** Without the status bar. */
export const HERO_HEADER_HEIGHT = 64

type Props = {
  goBackToPreviousScreen: () => void
  /**
   * Leaving out this callback or toggleFavorite removes the matching button.
   */
  onPressShareListing?: () => void
  toggleFavorite?: () => void
  /** The theme's transparent colour lets the picture below show through. */
  backgroundColor: string
  /**
   * Applied last, so it can override the height, padding and background computed here.
   */
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Used along with title by the favourite button alone, so pass both whenever toggleFavorite is
   * given.
   */
  listingId?: string
  title?: string
}

/** Lies over a large picture at the top of a screen. */
export function HeroAnimatedHeader({
  goBackToPreviousScreen,
  onPressShareListing,
  toggleFavorite,
  backgroundColor,
  containerStyle,
  listingId = '',
  title = '',
}: Props) {
  // The inset is added to the height and again as top padding, which leaves the buttons centred in
  // the remaining 64. An inset of 47 gives a height of 111.
  const { top } = useSafeAreaInsets()
  // A screen covered by another one can stay mounted. Without this check its StatusBar element
  // would go on setting light text for the screen on top.
  const isFocused = useIsFocused()
  // Compares with the token itself, so a transparent colour written in another way counts as
  // opaque.
  const isTransparent = backgroundColor === colorTokens.transparent
  const color = isTransparent ? colorTokens.baseWhite : colorTokens.baseBlack
  // The shade comes before the buttons so that it is painted beneath them. It ignores touches
  // because it reaches below the header, where it would otherwise block the content there.
  return (
    <View
      style={[
        styles.header,
        { height: top + HERO_HEADER_HEIGHT, paddingTop: top, backgroundColor },
        containerStyle,
      ]}
    >
      {isTransparent && isFocused && <StatusBar barStyle="light-content" />}
      <View pointerEvents="none" style={styles.shade}>
        <Image
          source={isTransparent ? appImages.gradient : appImages.transparent}
          resizeMode="stretch"
          style={absoluteFillImage}
        />
      </View>
      <HeaderButton
        Icon={ChevronLeftIcon}
        color={color}
        label={localized('components.screen_loader.button.go_back')}
        onPress={goBackToPreviousScreen}
      />
      <View style={styles.right}>
        {!!onPressShareListing && (
          <HeaderButton
            Icon={ShareIcon}
            color={color}
            label={localized('common.actions.listing.share')}
            onPress={onPressShareListing}
            testID={resolveTestID(testIDs.components.shareButton)}
          />
        )}
        {!!toggleFavorite && (
          <Favorite
            listingId={listingId}
            title={title}
            onToggle={toggleFavorite}
            color={color}
            style={styles.heart}
          />
        )}
      </View>
    </View>
  )
}

type ButtonProps = {
  Icon: ComponentType<{ color?: string }>
  color: string
  label: string
  onPress: () => void
  testID?: string
}

/**
 * The icon has no text, so the label is what a screen reader announces.
 */
const HeaderButton = ({ Icon, color, label, onPress, testID }: ButtonProps) => (
  <TouchableOpacity
    role="button"
    aria-label={label}
    activeOpacity={opacityTokens.active}
    onPress={onPress}
    style={styles.button}
    testID={testID}
  >
    <Icon color={color} />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
  },
  // The gradient extends below the buttons, so that they stay visible over a white wall.
  shade: { ...StyleSheet.absoluteFill, bottom: -40 },
  right: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  button: { padding: 10 },
  heart: { backgroundColor: colorTokens.transparent },
})
