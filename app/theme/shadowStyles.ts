/*
 * Builds the app's shadows from blur radius, downward offset, opacity and colour.
 */
import type { ViewStyle } from 'react-native'
import { colorTokens } from './colorTokens'

const shadow = (
  shadowRadius: number,
  height: number,
  shadowOpacity: number,
  shadowColor: string = colorTokens.gray900,
) => ({ shadowColor, shadowRadius, shadowOffset: { width: 0, height }, shadowOpacity }) as ViewStyle

/**
 * shadow(2, 1, 0.14) blurs by 2, one down, at 14 percent. Android draws elevation instead.
 */
export const shadowStyles = {
  shadowXs: { ...shadow(2, 1, 0.14), elevation: 2 },
  shadowSm: shadow(8, 2, 0.08, colorTokens.baseBlack),
  shadowMd: shadow(4, 2, 0.14),
  shadowLg: shadow(8, 4, 0.14),
  shadowXl: shadow(24, 8, 0.12),
  shadowXxl: shadow(24, 8, 0.12),
}
