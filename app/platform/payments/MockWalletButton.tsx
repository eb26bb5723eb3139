/*
 * Draws a black button in the app's own theme for builds without a real wallet button. It keeps no
 * state: the label comes from the props, and a press goes straight to the caller's `onPress`.
 */
import { Pressable, StyleSheet, Text } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import type { WalletButtonProps } from './payments'

/**
 * Later styles win, so a disabled button gets the inactive opacity even if it also counts as
 * pressed.
 */
export const MockWalletButton = ({ label, onPress, disabled }: WalletButtonProps) => (
  <Pressable
    role="button"
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [
      styles.button,
      pressed && { opacity: opacityTokens.active },
      disabled && { opacity: opacityTokens.inactive },
    ]}
  >
    <Text style={styles.label}>{label}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  button: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.baseBlack,
  },
  label: { ...typography.headline2M, color: colorTokens.baseWhite },
})
