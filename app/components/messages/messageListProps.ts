import type { ReactElement } from 'react'

export type MessageListProps<Message> = {
  /** Oldest first. */
  messages: Message[]
  getKey: (message: Message) => string
  renderMessage: (message: Message, before?: Message) => ReactElement
  /** Tells apart what the user is sending. Whoever sends from far above is taken to the newest message. */
  sending?: string
  /** Stands above the oldest message. */
  start?: ReactElement | null
  onLoadOlder?: () => void
  isRefreshing?: boolean
  /** A browser's list can't be pulled. */
  onRefresh?: () => void
  testID?: string | null
}
