import { NavigationContext } from '@react-navigation/native'
import {
  Children,
  isValidElement,
  use,
  useEffect,
  useRef,
  type PropsWithChildren,
  type ReactNode,
} from 'react'
import { AccessibilityInfo } from 'react-native'
import { useStableCallback } from 'app/basics/useStableCallback'

/** Milliseconds until a text is announced. By then a screen reader has moved to the new screen's title or button. */
const DELAY = 600

const textOf = (content: ReactNode): string =>
  Children.toArray(content)
    .map((part) => (isValidElement<PropsWithChildren>(part) ? textOf(part.props.children) : part))
    .join('')

/** Screen readers announce nothing of a covered screen. */
function useAnnounce() {
  const navigation = use(NavigationContext)
  return useStableCallback((text: string) => {
    if (!text || navigation?.isFocused() === false) return
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
  })
}

/**
 * Makes screen readers announce a text when it appears or changes. Both systems get announcements: iOS has no live
 * regions, and React Native drops those of Android from texts, and from views that only lay out others.
 */
export function useAnnouncement(content: ReactNode) {
  const text = textOf(content)
  const announce = useAnnounce()
  useEffect(() => {
    const timer = setTimeout(announce, DELAY, text)
    return () => clearTimeout(timer)
  }, [announce, text])
}

/**
 * Announces a text only when it changes, such as a total, which is read with the rest of a new screen. What changes with
 * each step of a slider is announced once. `undefined` while it is loading: what it was before still counts as known.
 */
export function useChangeAnnouncement(text: string | undefined) {
  const announce = useAnnounce()
  const known = useRef<string>(undefined)
  useEffect(() => {
    if (text === undefined) return
    const timer = setTimeout(() => {
      if (known.current !== undefined && known.current !== text) announce(text)
      known.current = text
    }, DELAY)
    return () => clearTimeout(timer)
  }, [announce, text])
}

type Arrival = { id: string; text: string }

/**
 * Announces the messages that are added to the end of a conversation, oldest first. Those that are there from the
 * beginning aren't announced, nor older ones that are loaded.
 */
export function useArrivalAnnouncement(messages: Arrival[]) {
  const announce = useAnnounce()
  const known = useRef(new Set<string>())
  useEffect(() => {
    const last = messages.findLastIndex(({ id }) => known.current.has(id))
    if (last >= 0)
      for (const { text } of messages.slice(last + 1)) setTimeout(announce, DELAY, text)
    for (const { id } of messages) known.current.add(id)
  }, [announce, messages])
}
