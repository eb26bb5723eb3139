import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Phones keep screen readers to the open screen by themselves. */
export const ScreenReach = ({ children }: { isFocused: boolean; children: ReactNode }) => children

export const SheetReach = ({ children }: { isOpen: boolean; children: ReactNode }) => children

type CoveredProps = { isCovered: boolean; isLoose?: boolean; children: ReactNode }

/**
 * Fills its place with what a panel may cover or that may leave the window, and is then out of
 * reach. What is loose has a place of its own.
 */
export const CoveredReach = ({ isCovered, isLoose = false, children }: CoveredProps) => (
  <View
    aria-hidden={isCovered}
    pointerEvents="box-none"
    style={isLoose ? StyleSheet.absoluteFill : styles.fill}
  >
    {children}
  </View>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
