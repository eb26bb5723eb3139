import { Children, isValidElement, useEffect, type PropsWithChildren, type ReactNode } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

const textOf = (content: ReactNode): string =>
  Children.toArray(content)
    .map((part) => (isValidElement<PropsWithChildren>(part) ? textOf(part.props.children) : part))
    .join('')

/** Makes screen readers announce a text when it appears or changes. iOS doesn't do so for live regions. */
export function useAnnouncement(content: ReactNode) {
  const text = Platform.OS === 'ios' ? textOf(content) : ''
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
  }, [text])
}
