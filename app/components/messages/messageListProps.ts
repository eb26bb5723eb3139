import type { ReactElement } from 'react'

export type MessageListProps<Message> = {
  /** Oldest first. */
  messages: Message[]
  getKey: (message: Message) => string
  renderMessage: (message: Message, before?: Message) => ReactElement
  /** Identifies the message that the user is sending. A new value scrolls the list to the newest message. */
  sending?: string
  /** Rendered above the oldest message. */
  start?: ReactElement | null
  onLoadOlder?: () => void
  isRefreshing?: boolean
  /** Pull to refresh. Not available in a browser. */
  onRefresh?: () => void
  testID?: string | null
}
