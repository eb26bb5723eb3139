import { useEffect, useState } from 'react'
import { AccessibilityInfo, Platform, type ScrollViewProps } from 'react-native'

/**
 * Lets the end of a list scroll clear of a bar that lies over it, by a padding. With VoiceOver it is an inset: VoiceOver
 * presses a button by touching its middle, and scrolls what it reads out of an inset, but not out from under a bar.
 */
export function useClearOfBar(
  height: number,
  contentStyle?: ScrollViewProps['contentContainerStyle'],
): Pick<ScrollViewProps, 'contentInset' | 'contentContainerStyle'> {
  // Not from the first render on: React Native removes the inset of a native view that it reuses, but still takes it for
  // set, and would skip an equal one.
  const [hasVoiceOver, setHasVoiceOver] = useState(false)
  useEffect(() => {
    if (Platform.OS !== 'ios') return
    void AccessibilityInfo.isScreenReaderEnabled().then(setHasVoiceOver)
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setHasVoiceOver)
    return () => subscription.remove()
  }, [])
  return hasVoiceOver
    ? { contentInset: { bottom: height }, contentContainerStyle: contentStyle }
    : { contentContainerStyle: [contentStyle, { paddingBottom: height }] }
}
