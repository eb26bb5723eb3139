import { Fragment, useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native'
import type { MessageListProps } from './messageListProps'
import { VirtualizedPart } from './VirtualizedPart'

/** How many messages are drawn at first, and with each scroll to their start. */
const PAGE = 25

// A browser would keep this in view, not the messages, when older ones come between.
const beyondOlder = { overflowAnchor: 'none' } as ViewStyle

/**
 * What was written in a conversation, which opens at its newest message. A list that is turned over would
 * be read out, and walked through with keys, from its end.
 */
export function MessageList<Message>(props: MessageListProps<Message>) {
  const { messages, getKey, renderMessage, sending, start, onLoadOlder, testID } = props
  const scroller = useRef<ScrollView>(null)
  const [first, setFirst] = useState<string[]>([])
  /** The oldest messages, which nobody has scrolled to yet. */
  const [undrawn, setUndrawn] = useState(0)
  if (first.length === 0 && messages.length > 0) {
    setFirst(messages.map(getKey))
    setUndrawn(Math.max(0, messages.length - PAGE))
  }
  const newFrom = messages.findLastIndex((message) => first.includes(getKey(message))) + 1

  function showOlderNearStart() {
    const { scrollTop, scrollHeight, clientHeight } =
      scroller.current?.getScrollableNode() as unknown as HTMLElement
    // The newest message is at 0, and all that is above it below that.
    if (scrollHeight + scrollTop >= 2 * clientHeight) return
    if (undrawn > 0) setUndrawn(Math.max(0, undrawn - PAGE))
    else onLoadOlder?.()
  }
  useEffect(() => {
    if (sending) scroller.current?.scrollTo({ y: 0, animated: false })
  }, [sending])

  const draw = (from: number, to?: number) =>
    messages
      .slice(from, to)
      .map((message, index) => (
        <Fragment key={getKey(message)}>
          {renderMessage(message, messages[from + index - 1])}
        </Fragment>
      ))
  // Counted from the newest of them on: older ones that come join the first part, or begin another.
  const parts = Array.from({ length: Math.ceil((newFrom - undrawn) / PAGE) }, (_, part) => {
    const to = newFrom - part * PAGE
    return { part, from: Math.max(undrawn, to - PAGE), to }
  }).reverse()
  return (
    <ScrollView
      ref={scroller}
      // Arrow keys scroll it, also where the messages have no buttons.
      tabIndex={0}
      onScroll={showOlderNearStart}
      onContentSizeChange={showOlderNearStart}
      scrollEventThrottle={100}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
      testID={testID ?? undefined}
    >
      <View style={beyondOlder}>{undrawn === 0 && start}</View>
      {parts.map(({ part, from, to }) => (
        <VirtualizedPart key={part} scroller={scroller} draw={() => draw(from, to)} />
      ))}
      {/* Screen readers say what is added here. */}
      <View role="log">{draw(newFrom)}</View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, flexDirection: 'column-reverse' },
  content: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8 },
})
