import type { Channel, FormatMessageResponse, MessageResponse, StreamChat } from 'stream-chat'
import { stripBidiControls } from 'app/basics/stripBidiControls'
import { whenVisible } from 'app/platform/device/appState'

export type ChatAttachment = {
  /** "image", "video" or another kind. */
  type?: string
  title?: string
  asset_url?: string
  image_url?: string
  thumb_url?: string
  mime_type?: string
  file_size?: number | string
  /** The text of the link preview that the service creates for a web page. */
  text?: string
  title_link?: string
  og_scrape_url?: string
}

export type ChatMessage = {
  id: string
  text: string
  type: 'regular' | 'system' | 'deleted'
  created_at: string
  user: { id: string; name?: string; avatar_id?: string }
  attachments: ChatAttachment[]
}

export type OutgoingMessage = {
  /** Created by the client as an idempotency key: a message that is sent twice is stored once. */
  id: string
  text: string
  attachments: ChatAttachment[]
  metadata?: object
}

export type ChatUser = {
  id: string
  name: string
  first_name: string
  last_name: string
  image?: string
  avatar_url?: string
  avatar_id?: string
}

type MessageFlag = { reason: string; custom: { reason: string; user_comment: string } }

export type ChatChannel = {
  id: string
  /** The latest messages when the channel was opened, oldest first. */
  messages: ChatMessage[]
  /** The page of messages before this one; empty if it was the first. */
  loadBefore: (messageId: string) => Promise<ChatMessage[]>
  sendMessage: (message: OutgoingMessage) => Promise<ChatMessage>
  flagMessage: (messageId: string, flag: MessageFlag) => Promise<void>
  /**
   * Calls `onMessages` with each new or changed message, the user's own included. After a reconnect
   * `onReconnect` gets the latest messages; the user may have missed others before them. Returns the
   * unsubscribe function.
   */
  listen: (
    onMessages: (messages: ChatMessage[]) => void,
    onReconnect?: (latest: ChatMessage[]) => void,
  ) => () => void
}

type ChatConnection = {
  /** The service's key for this app. */
  key?: string
  /** The address of the marketplace server, which mocks the service where there is no key. */
  serverUrl: string
  user: ChatUser
  /** Called whenever the service needs a new token. */
  getToken: () => Promise<string>
  /** Called when disconnecting fails. */
  onDisconnectError: (error: unknown) => void
}

const TIMEOUT = 6000
const PAGE = 25

const toChatMessage = (message: MessageResponse | FormatMessageResponse): ChatMessage => ({
  id: message.id,
  text: stripBidiControls(message.text ?? ''),
  type: message.deleted_at ? 'deleted' : message.type === 'system' ? 'system' : 'regular',
  created_at: new Date(message.created_at ?? Date.now()).toISOString(),
  user: { id: '', ...message.user, name: stripBidiControls(message.user?.name ?? '') },
  attachments: ((message.attachments ?? []) as ChatAttachment[]).map((file) => ({
    ...file,
    title: file.title && stripBidiControls(file.title),
  })),
})

/**
 * The service allows one connection at a time, so conversations share it by a reference count. A new
 * conversation reuses the connection of one that was closed while still connecting or sending.
 */
type Connection = {
  userId: string
  refCount: number
  connected: Promise<StreamChat>
  onDisconnectError: (error: unknown) => void
}

let shared: Connection | undefined
/** The next connection waits until the previous user is disconnected. */
let disconnecting: Promise<unknown> = Promise.resolve()

function endConnection(ended: Connection) {
  if (shared !== ended) return
  shared = undefined
  // The package can't close a connection that is still opening.
  disconnecting = ended.connected.then(
    (client) => client.disconnectUser().catch(ended.onDisconnectError),
    () => {},
  )
}

function startConnection({
  key = 'local',
  serverUrl,
  user,
  getToken,
  onDisconnectError,
}: ChatConnection) {
  const connection: Connection = {
    userId: user.id,
    refCount: 0,
    connected: connect(),
    onDisconnectError,
  }
  async function connect() {
    // Lazy-loaded: the package is large, and not needed before the first conversation.
    const [{ StreamChat }] = await Promise.all([import('stream-chat'), disconnecting])
    if (shared !== connection) throw new Error('The chat was left')
    const client = StreamChat.getInstance(key, { timeout: TIMEOUT })
    if (key === 'local') client.setBaseURL(`${serverUrl}chat`)
    client.defaultWSTimeout = TIMEOUT
    await client.connectUser(user, getToken)
    return client
  }
  // `openChannel` rejects with the error; the next call of `connectToChat` tries again.
  connection.connected.catch(() => endConnection(connection))
  return connection
}

/** Connects the user to the chat service until `leave` is called. */
export function connectToChat(access: ChatConnection) {
  if (shared && shared.userId !== access.user.id) endConnection(shared)
  const connection = (shared ??= startConnection(access))
  connection.refCount++
  let isLeft = false
  return {
    connected: connection.connected,
    /** Null when the user has no channel by this id. */
    async openChannel(channelId: string): Promise<ChatChannel | null> {
      const client = await connection.connected
      if (isLeft) throw new Error('The chat was left')
      const [channel] = await client.queryChannels(
        { type: 'messaging', cid: `messaging:${channelId}` },
        [{ last_message_at: -1 }],
        { state: true, message_limit: PAGE },
      )
      return channel ? toChatChannel(channel, channelId) : null
    },
    leave() {
      isLeft = true
      connection.refCount--
      const endIfUnused = () => void (connection.refCount === 0 && endConnection(connection))
      connection.connected.then(endIfUnused, endIfUnused)
    },
  }
}

function toChatChannel(channel: Channel, id: string): ChatChannel {
  const client = channel.getClient()
  let stopWaiting = () => {}
  function markRead() {
    stopWaiting()
    stopWaiting = whenVisible(() => void channel.markRead().catch(() => {}))
  }
  async function findRecentMessage(messageId: string) {
    if (!channel.state.findMessage(messageId)) await channel.query({ messages: { limit: PAGE } })
    return channel.state.findMessage(messageId)
  }
  async function send(message: OutgoingMessage) {
    try {
      return (await channel.sendMessage(message)).message
    } catch (error) {
      // The message may have been sent although the response was lost or timed out.
      const sent = await findRecentMessage(message.id).catch(() => undefined)
      if (!sent) throw error
      return sent
    }
  }
  markRead()
  return {
    id,
    messages: channel.state.messages.map(toChatMessage),
    async loadBefore(messageId) {
      const { messages } = await channel.query({ messages: { limit: PAGE, id_lt: messageId } })
      return messages.map(toChatMessage)
    },
    async sendMessage(message) {
      const sent = await send(message)
      // Rejected by the service, for example for forbidden words: nobody else sees it.
      if (sent.type === 'error') throw new Error(sent.text)
      return toChatMessage(sent)
    },
    async flagMessage(messageId, flag) {
      await client.flagMessage(messageId, flag)
    },
    listen(onMessages, onReconnect = onMessages) {
      const notify = ({ message }: { message?: MessageResponse }) => {
        if (message) onMessages([toChatMessage(message)])
      }
      const subscriptions = [
        channel.on('message.new', (event) => {
          notify(event)
          markRead()
        }),
        channel.on('message.updated', notify),
        channel.on('message.deleted', notify),
        client.on('connection.recovered', () => {
          onReconnect(channel.state.messages.map(toChatMessage))
          markRead()
        }),
      ]
      return () => subscriptions.forEach((subscription) => subscription.unsubscribe())
    },
  }
}
