import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'

/** As long as somebody may take for a second press on the same button. */
const DOUBLE_PRESS = 300
/** As long as a screen that closes is still seen, with the button that has closed it. In browsers it is gone at once. */
const CLOSING = Platform.OS === 'web' ? DOUBLE_PRESS : 500

type Props = {
  /** What lies in front now; empty where nothing does that a second press could harm. */
  inFront: string
  /** What lay there before, for a shield that comes with what is in front now. */
  before?: string
  /** How many screens lie below. */
  depth?: number
}

/**
 * The second press on a button that has closed or opened a screen or a dialog, or opened a sheet, would
 * fall on whatever stands at that place now, as a button that deletes, or the backdrop that closes the
 * sheet again. It is caught here; the lock of the first button can't know.
 */
export function PressShield({ inFront, before = inFront, depth = 0 }: Props) {
  const [isUp, setIsUp] = useState(false)
  const last = useRef(before)
  const lastDepth = useRef(depth)
  const takeDuration = useEffectEvent(() => {
    const isClosing = depth < lastDepth.current
    lastDepth.current = depth
    return isClosing ? CLOSING : DOUBLE_PRESS
  })

  useLayoutEffect(() => {
    if (last.current === inFront) return
    last.current = inFront
    setIsUp(inFront !== '')
    const timer = setTimeout(() => setIsUp(false), takeDuration())
    return () => clearTimeout(timer)
  }, [inFront])

  return isUp && <View style={styles.shield} />
}

const styles = StyleSheet.create({
  shield: {
    ...StyleSheet.absoluteFill,
    // Too faint to see. Phones leave out a view that shows nothing, and on Android a press on a sheet's
    // backdrop goes through one that has no colour.
    backgroundColor: 'rgba(0, 0, 0, 0.004)',
    // A browser takes the second click for the wish to select the text around it.
    userSelect: 'none',
  },
})
