import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { preventClicks } from 'app/platform/views/preventClicks'

/** The longest time between the two taps of a double tap. */
const DOUBLE_TAP_MS = 300
/** How long a closing screen stays visible, with the button that closed it. In browsers it disappears at once. */
const CLOSING_MS = Platform.OS === 'web' ? DOUBLE_TAP_MS : 500
/** A little longer than a double tap, and shorter than the time between two taps that remove two rows on purpose. */
const REMOVAL_MS = 350
/** Phones also take taps this far around the buttons that remove a row, and these may be at the edge of the list. */
const REMOVAL_SLOP = 12

type Props = {
  /** Identifies what is in front now. Empty if a second tap there can do no harm. */
  inFront: string
  /** The previous value, for a shield that mounts together with what is in front now. */
  previous?: string
  /** The number of screens below. If it decreases, a screen is closing. */
  depth?: number
  /** How long it catches presses: by default the time of a double tap. */
  duration?: number
  /** How far around itself it catches them on phones. */
  hitSlop?: number
}

/**
 * Catches the second tap of a double tap after the first one has opened or closed a screen or a dialog, or opened
 * a sheet. It would hit whatever is in that place now, such as a delete button, or the backdrop that closes the
 * sheet again. The press lock of the first button can't prevent that.
 */
export function PressShield({
  inFront,
  previous = inFront,
  depth = 0,
  duration = DOUBLE_TAP_MS,
  hitSlop,
}: Props) {
  const [isUp, setIsUp] = useState(false)
  const last = useRef(previous)
  const lastDepth = useRef(depth)
  const takeDuration = useEffectEvent(() => {
    const isClosing = depth < lastDepth.current
    lastDepth.current = depth
    return isClosing ? CLOSING_MS : duration
  })

  useLayoutEffect(() => {
    if (last.current === inFront) return
    last.current = inFront
    setIsUp(inFront !== '')
    const timer = setTimeout(() => setIsUp(false), takeDuration())
    return () => clearTimeout(timer)
  }, [inFront])

  return isUp && <View ref={preventClicks} hitSlop={hitSlop} style={styles.shield} />
}

type RemovalProps = Pick<Props, 'duration'> & {
  /** The number of rows. If it decreases, the others move up. */
  count: number
}

/**
 * Rendered over a list from which the user can remove rows: the second tap would remove the row that has moved up to
 * that place. What is rendered after it, such as a button that adds a row, takes presses at once.
 */
export function RemovalShield({ count, duration = REMOVAL_MS }: RemovalProps) {
  const [lastCount, setLastCount] = useState(count)
  const [removals, setRemovals] = useState(0)
  if (count !== lastCount) {
    setLastCount(count)
    if (count < lastCount) setRemovals(removals + 1)
  }
  return <PressShield inFront={`${removals} removed`} duration={duration} hitSlop={REMOVAL_SLOP} />
}

const styles = StyleSheet.create({
  shield: {
    ...StyleSheet.absoluteFill,
    // Too faint to see, but needed: phones leave out a view that shows nothing, and on Android a tap passes through
    // a view without a colour to the backdrop of a sheet.
    backgroundColor: 'rgba(0, 0, 0, 0.004)',
    // In a browser, a double click would select the text around it.
    userSelect: 'none',
  },
})
