import { Fragment, useEffect, useEffectEvent, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native'
import type { MessageListProps } from './messageListProps'

// A browser would keep this in view, not the messages, when older ones come between.
const beyondOlder = { overflowAnchor: 'none' } as ViewStyle

/**
 * What was written in a conversation, which opens at its newest message. A list that is turned over would
 * be read out, and walked through with keys, from its end.
 */
export function MessageList<Message>(props: MessageListProps<Message>) {
  const { messages, getKey, renderMessage, start, onLoadOlder, testID } = props
  const scroller = useRef<ScrollView>(null)
  const [first, setFirst] = useState<string[]>([])
  if (first.length === 0 && messages.length > 0) setFirst(messages.map(getKey))
  const newFrom = messages.findLastIndex((message) => first.includes(getKey(message))) + 1

  function loadOlderNearStart() {
    const { scrollTop, scrollHeight, clientHeight } =
      scroller.current?.getScrollableNode() as unknown as HTMLElement
    // The newest message is at 0, and all that is above it below that.
    if (scrollHeight + scrollTop < 2 * clientHeight) onLoadOlder?.()
  }
  const onMore = useEffectEvent(loadOlderNearStart)
  useEffect(() => onMore(), [messages.length])

  const rows = messages.map((message, index) => (
    <Fragment key={getKey(message)}>{renderMessage(message, messages[index - 1])}</Fragment>
  ))
  return (
    <ScrollView
      ref={scroller}
      onScroll={loadOlderNearStart}
      scrollEventThrottle={100}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
      testID={testID ?? undefined}
    >
      <View style={beyondOlder}>{start}</View>
      {rows.slice(0, newFrom)}
      {/* Screen readers say what is added here. */}
      <View role="log">{rows.slice(newFrom)}</View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, flexDirection: 'column-reverse' },
  content: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8 },
})
