import { useEffect, useRef, type ReactNode } from 'react'
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native'

/** Phones keep screen readers to the open screen by themselves. */
export const ScreenReach = ({ children }: { isFocused: boolean; children: ReactNode }) => children

type SheetProps = {
  isOpen: boolean
  /** Closes or lowers the sheet, where the user may do so. */
  leave?: () => void
  children: ReactNode
}

/** A sheet has risen by then, and what it holds can be found. */
const RISE_MS = 500

/** Leads VoiceOver to an open sheet and keeps it there; its own gesture leads out again. */
function ModalReach({ isOpen, leave, children }: SheetProps) {
  const frame = useRef<View>(null)
  useEffect(() => {
    if (!isOpen) return
    const goThere = () =>
      frame.current && AccessibilityInfo.sendAccessibilityEvent(frame.current, 'focus')
    const timer = setTimeout(goThere, RISE_MS)
    return () => clearTimeout(timer)
  }, [isOpen])
  return (
    <View
      ref={frame}
      // Without a view of its own from the start the sheet would move to another one as it opens.
      collapsable={false}
      accessibilityViewIsModal={isOpen}
      // An open one only: elsewhere the gesture goes back.
      onAccessibilityEscape={isOpen ? leave : undefined}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  )
}

/** TalkBack has nothing of the kind. */
const UsualReach = ({ children }: SheetProps) => children

export const SheetReach = Platform.OS === 'ios' ? ModalReach : UsualReach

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
