import { NavigationContext } from '@react-navigation/native'
import {
  Children,
  isValidElement,
  use,
  useEffect,
  useRef,
  useState,
  type PropsWithChildren,
  type ReactNode,
} from 'react'
import { AccessibilityInfo } from 'react-native'
import { useStableCallback } from 'app/basics/useStableCallback'

/**
 * Milliseconds until a text is announced. By then a screen reader has moved to the title of a new screen, and what
 * changes with each step of a slider is announced once.
 */
const DELAY = 600

const textOf = (content: ReactNode): string =>
  Children.toArray(content)
    .map((part) => (isValidElement<PropsWithChildren>(part) ? textOf(part.props.children) : part))
    .join('')

/** None on phones: Android would say what is announced a second time. */
export const liveRegion = {}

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

/** Announces a text only when it changes, such as a total, which is read with the rest of a new screen. */
export function useChangeAnnouncement(text: string) {
  const [initial] = useState(text)
  const [hasChanged, setHasChanged] = useState(false)
  if (!hasChanged && text !== initial) setHasChanged(true)
  useAnnouncement(hasChanged && text)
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
    if (last >= 0) for (const { text } of messages.slice(last + 1)) announce(text)
    for (const { id } of messages) known.current.add(id)
  }, [announce, messages])
}
