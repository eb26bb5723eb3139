import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'

type ScreenFooterProps = {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The bar at the bottom of a screen that holds its main buttons. */
export function ScreenFooter({ children, style }: ScreenFooterProps) {
  return <View style={[styles.footer, style]}>{children}</View>
}

const styles = StyleSheet.create({
  footer: {
    paddingVertical: 13,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderStyle: 'solid',
    borderTopColor: colorTokens.gray200,
    backgroundColor: colorTokens.baseWhite,
  },
})
