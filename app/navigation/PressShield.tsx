import { useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/** As long as somebody may take for a second press on the same button. */
const DOUBLE_PRESS = 300

/**
 * The second press on a button that has closed or opened a screen would fall on whatever stands at
 * that place now, as a button that deletes. It is caught here; the lock of the first button can't know.
 */
export function PressShield({ openRoute }: { openRoute: string }) {
  const [isUp, setIsUp] = useState(false)
  const lastRoute = useRef(openRoute)

  useLayoutEffect(() => {
    if (lastRoute.current === openRoute) return
    lastRoute.current = openRoute
    setIsUp(true)
    const timer = setTimeout(() => setIsUp(false), DOUBLE_PRESS)
    return () => clearTimeout(timer)
  }, [openRoute])

  return isUp && <View style={styles.shield} />
}

const styles = StyleSheet.create({
  // A browser takes the second click for the wish to select the text around it.
  shield: { ...StyleSheet.absoluteFill, userSelect: 'none' },
})
