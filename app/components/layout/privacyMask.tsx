import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { createSubject } from 'app/basics/createSubject'
import { useSubject } from 'app/basics/useSubject'
import { ReplayMask } from 'app/platform/reports/crashReporter'

const PrivacyMaskSubject$ = createSubject<{ showMask: boolean }>()

/** Hides the screen from session replays, which show it otherwise. */
export const maskScreenForSentry = () => PrivacyMaskSubject$.next({ showMask: true })
export const unmaskScreenForSentry = () => PrivacyMaskSubject$.next({ showMask: false })

/** Masks the screen while the component is mounted. */
export function useScreenMask() {
  useEffect(() => {
    maskScreenForSentry()
    return unmaskScreenForSentry
  }, [])
}

/** Covers the app in session replays only. The user neither sees it nor touches it. */
export function PrivacyMask() {
  const [isShown, setIsShown] = useState(false)
  useSubject(PrivacyMaskSubject$, ({ showMask }) => setIsShown(showMask))
  if (!isShown) return null
  return (
    <View style={styles.mask}>
      <ReplayMask style={styles.element} />
    </View>
  )
}

const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  element: { width: '100%', height: '100%' },
})
