import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Phones keep screen readers to the open screen by themselves. */
export const ScreenReach = ({ children }: { isFocused: boolean; children: ReactNode }) => children

export const SheetReach = ({ children }: { isOpen: boolean; children: ReactNode }) => children

/** Fills its place with what a panel may cover, and is then out of reach. */
export const CoveredReach = ({
  isCovered,
  children,
}: {
  isCovered: boolean
  children: ReactNode
}) => (
  <View aria-hidden={isCovered} style={styles.fill}>
    {children}
  </View>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
