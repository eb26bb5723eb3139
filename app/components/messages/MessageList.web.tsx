import { Fragment, useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native'
import type { MessageListProps } from './messageListProps'
import { VirtualizedPart } from './VirtualizedPart'

/** How many messages are rendered initially, and added each time the user scrolls near the top. */
const PAGE = 25

// Excluded from scroll anchoring: when older messages are inserted, the browser would keep this element in view,
// not the messages.
const noScrollAnchor = { overflowAnchor: 'none' } as ViewStyle

/**
 * The messages of a conversation, opened at the newest one. Not an inverted list, which screen readers and the
 * keyboard would go through from its end.
 */
export function MessageList<Message>(props: MessageListProps<Message>) {
  const { messages, getKey, renderMessage, sending, start, onLoadOlder, testID } = props
  const scroller = useRef<ScrollView>(null)
  const [initialKeys, setInitialKeys] = useState<string[]>([])
  /** How many of the oldest messages aren't rendered, since the user hasn't scrolled to them yet. */
  const [unrenderedCount, setUnrenderedCount] = useState(0)
  if (initialKeys.length === 0 && messages.length > 0) {
    setInitialKeys(messages.map(getKey))
    setUnrenderedCount(Math.max(0, messages.length - PAGE))
  }
  const firstNewIndex =
    messages.findLastIndex((message) => initialKeys.includes(getKey(message))) + 1

  function showOlderNearStart() {
    const { scrollTop, scrollHeight, clientHeight } =
      scroller.current?.getScrollableNode() as unknown as HTMLElement
    // With `column-reverse`, `scrollTop` is 0 at the newest message and negative above it.
    if (scrollHeight + scrollTop >= 2 * clientHeight) return
    if (unrenderedCount > 0) setUnrenderedCount(Math.max(0, unrenderedCount - PAGE))
    else onLoadOlder?.()
  }
  useEffect(() => {
    if (sending) scroller.current?.scrollTo({ y: 0, animated: false })
  }, [sending])

  const renderMessages = (from: number, to?: number) =>
    messages
      .slice(from, to)
      .map((message, index) => (
        <Fragment key={getKey(message)}>
          {renderMessage(message, messages[from + index - 1])}
        </Fragment>
      ))
  // Counted from the newest message: older ones that are loaded extend the first part, or start another.
  const parts = Array.from(
    { length: Math.ceil((firstNewIndex - unrenderedCount) / PAGE) },
    (_, part) => {
      const to = firstNewIndex - part * PAGE
      return { part, from: Math.max(unrenderedCount, to - PAGE), to }
    },
  ).reverse()
  return (
    <ScrollView
      ref={scroller}
      // Makes it scrollable by arrow keys, even if the messages have no buttons.
      tabIndex={0}
      onScroll={showOlderNearStart}
      onContentSizeChange={showOlderNearStart}
      scrollEventThrottle={100}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
      testID={testID ?? undefined}
    >
      <View style={noScrollAnchor}>{unrenderedCount === 0 && start}</View>
      {parts.map(({ part, from, to }) => (
        <VirtualizedPart
          key={part}
          scroller={scroller}
          renderContent={() => renderMessages(from, to)}
        />
      ))}
      {/* A live region: screen readers announce messages that are added here. */}
      <View role="log">{renderMessages(firstNewIndex)}</View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, flexDirection: 'column-reverse' },
  content: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8 },
})
