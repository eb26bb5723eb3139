import { useEffect, useRef } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import type { MessageListProps } from './messageListProps'

/** In points from the newest message: whoever is nearer sees the next one. */
const stayAbove = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 }

/** What was written in a conversation, which opens at its newest message. */
export function MessageList<Message>(props: MessageListProps<Message>) {
  const { sending } = props
  const newestFirst = [...props.messages].reverse()
  const list = useRef<FlatList<Message>>(null)
  useEffect(() => {
    if (sending) list.current?.scrollToOffset({ offset: 0, animated: false })
  }, [sending])
  return (
    <FlatList
      ref={list}
      inverted
      // A message that comes moves nobody who reads further up.
      maintainVisibleContentPosition={stayAbove}
      data={newestFirst}
      keyExtractor={props.getKey}
      renderItem={({ item, index }) => props.renderMessage(item, newestFirst[index + 1])}
      // The list runs upwards: its end is the start of the conversation.
      ListFooterComponent={props.start}
      onEndReachedThreshold={1}
      onEndReached={props.onLoadOlder}
      refreshing={props.isRefreshing}
      onRefresh={props.onRefresh}
      initialNumToRender={12}
      maxToRenderPerBatch={6}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
      testID={props.testID ?? undefined}
    />
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
})
