/*
 * Renders a pill-shaped button with a label, an optional icon before it and an optional loading
 * indicator laid over both. It keeps no state: on each render one function turns the variant and
 * the loading flag into the styles and colours of the container, text, icon and indicator. The
 * indicator is display only, so onPress stays attached while it shows.
 */
import type { ComponentType } from 'react'
import { Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { typography } from 'app/theme/typography'
import { LoadingIndicator } from './LoadingIndicator'

const ToggleButtonVariant = { dark: 'dark', light: 'light' } as const

type StyleOptions = {
  variant?: keyof typeof ToggleButtonVariant
  /** Shows a loading indicator. Label and icon only become transparent, so that the button keeps its size. */
  showIndicator?: boolean
}

type ToggleButtonProps = StyleOptions & {
  label: string
  onPress?: () => void
  /**
   * Gets its transparency through `style` and the label's colour through `color`; an icon that
   * ignores `style` stays visible under the indicator.
   */
  LeftIcon?: ComponentType<{ style?: StyleProp<ViewStyle>; color?: string }>
  testID?: string
}

/**
 * The defaults stand here and not in the component, which passes its optional props on as they
 * are, undefined included.
 */
function getToggleButtonStyles({
  variant = ToggleButtonVariant.light,
  showIndicator = false,
}: StyleOptions) {
  const isDark = variant === ToggleButtonVariant.dark
  const color = isDark ? colorTokens.baseWhite : colorTokens.gray900
  const visibility = { opacity: showIndicator ? 0 : 1 }
  // `as const` keeps values such as 'row' and 'absolute' literal, as the style types require. The
  // indicator is positioned absolutely, so it takes no place in the row and adds no gap. Its
  // variant is the opposite of the pill's: a dark pill gets a 'light' indicator.
  return {
    container: {
      flexDirection: 'row',
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      minHeight: 40,
      paddingHorizontal: 16,
      paddingVertical: 10,
      borderRadius: radiusTokens.roundedCircular,
      backgroundColor: isDark ? colorTokens.gray900 : colorTokens.baseWhite,
      ...shadowStyles.shadowSm,
      // On a white page the shadow alone shows no edge.
      ...(!isDark && { borderWidth: 1, borderColor: colorTokens.gray400 }),
    },
    label: { ...typography.body1MLong, ...visibility, color, textAlign: 'center' },
    icon: visibility,
    indicator: { position: 'absolute' },
    indicatorVariant: isDark ? 'light' : 'dark',
    iconColor: color,
  } as const
}

/** A floating pill, such as the button that shows the map above a list. */
export function ToggleButton({
  label,
  onPress,
  variant,
  showIndicator,
  LeftIcon,
  testID,
}: ToggleButtonProps) {
  const styles = getToggleButtonStyles({ variant, showIndicator })
  return (
    <TouchableOpacity
      role="button"
      aria-busy={showIndicator}
      activeOpacity={opacityTokens.active}
      onPress={onPress}
      style={styles.container}
      testID={testID}
    >
      {!!LeftIcon && <LeftIcon style={styles.icon} color={styles.iconColor} />}
      <Text style={styles.label}>{label}</Text>
      {showIndicator && (
        <View style={styles.indicator}>
          <LoadingIndicator colorVariant={styles.indicatorVariant} />
        </View>
      )}
    </TouchableOpacity>
  )
}
