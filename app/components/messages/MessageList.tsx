import { useEffect, useRef } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import type { MessageListProps } from './messageListProps'

/** The list scrolls to a new message only if the user is within 80 points of the newest one. */
const keepPosition = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 }

/** The messages of a conversation, opened at the newest one. */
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
      maintainVisibleContentPosition={keepPosition}
      data={newestFirst}
      keyExtractor={props.getKey}
      renderItem={({ item, index }) => props.renderMessage(item, newestFirst[index + 1])}
      // The list is inverted: its footer is at the start of the conversation.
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
