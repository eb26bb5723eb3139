/*
 * Renders a rounded chip with a title, optional icons on both sides and an optional bubble on its
 * corner. It keeps no state: `highlighted` and `isGhost` come from the caller and select styles
 * that are layered in a fixed order. Highlighted styles follow the ghost ones, so a chip with both
 * flags looks highlighted and shows its left icon, yet still ignores presses.
 */
import {
  StyleSheet,
  Text,
  type StyleProp,
  type TextProps,
  type TextStyle,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Icon } from 'app/icons/Icon'
import { pressedState } from 'app/platform/views/pressedState'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { PillBadge, PillCount } from './PillBubble'

type PillHeaderButtonProps = {
  /**
   * Still laid out in a ghost, only transparent, which gives the placeholder its width. Without a
   * title the right icon drops its left margin.
   */
  title?: string
  onPress?: () => void
  highlighted?: boolean
  /** A placeholder: a grey pill of the title's size that ignores presses. */
  isGhost?: boolean
  /**
   * Left out of a ghost unless it is also highlighted.
   */
  leftIconName?: string
  /**
   * Cuts the right padding from 12 to 6. Unlike the left icon, it is drawn in a ghost too.
   */
  iconName?: string
  /** A count on the corner; 0 shows none. */
  notifications?: number
  /** A short text on the corner. */
  badge?: string
  ellipsizeMode?: TextProps['ellipsizeMode']
  hitSlop?: TouchableOpacityProps['hitSlop']
  /**
   * Applied last, so it overrides the ghost and highlighted looks as well.
   */
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Its colour gives way to that of a ghost or highlighted title, which comes later in the array.
   */
  titleStyle?: StyleProp<TextStyle>
  testID?: string
}

/** A chip in a row of filters or choices. */
export function PillHeaderButton({
  title,
  onPress,
  highlighted = false,
  isGhost = false,
  leftIconName,
  iconName,
  notifications = 0,
  badge,
  ellipsizeMode,
  hitSlop = 4,
  containerStyle,
  titleStyle,
  testID,
}: PillHeaderButtonProps) {
  // The `!!` before each optional part matters: a bare 0 or empty string would be rendered as a
  // child outside a `Text`, which React Native does not allow.
  return (
    <TouchableOpacity
      role="button"
      {...pressedState(highlighted)}
      disabled={isGhost}
      hitSlop={hitSlop}
      onPress={onPress}
      style={[
        styles.pill,
        !!iconName && styles.withIcon,
        isGhost && styles.ghost,
        highlighted && styles.highlighted,
        containerStyle,
      ]}
      testID={testID}
    >
      {!!leftIconName && (highlighted || !isGhost) && (
        <Icon name={leftIconName} style={styles.leftIcon} />
      )}
      <Text
        ellipsizeMode={ellipsizeMode}
        numberOfLines={1}
        style={[
          styles.title,
          titleStyle,
          isGhost && styles.ghostTitle,
          highlighted && styles.highlightedTitle,
        ]}
      >
        {title}
      </Text>
      {!!iconName && (
        <Icon
          name={iconName}
          style={!!title && styles.rightIcon}
          testID={resolveTestID(testIDs.components.closeIcon.closeIconButton)}
        />
      )}
      {!!notifications && <PillCount count={notifications} />}
      {!!badge && <PillBadge text={badge} />}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 36,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: 'transparent',
  },
  withIcon: { paddingRight: 6 },
  ghost: { borderColor: colorTokens.gray200, backgroundColor: colorTokens.gray200 },
  highlighted: {
    borderWidth: 1.5,
    borderColor: colorTokens.gray900,
    backgroundColor: colorTokens.gray100,
  },
  leftIcon: { marginRight: 4 },
  rightIcon: { marginLeft: 2 },
  title: { ...typography.body1MLong, flexShrink: 1, textAlign: 'center' },
  ghostTitle: { color: 'transparent' },
  highlightedTitle: { color: colorTokens.gray900 },
})
