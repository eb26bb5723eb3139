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
  /** Of the preview that the service makes of a web page. */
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
  /** Made by the sender: a message that is sent twice is there once. */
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
  /** The latest that were there when the channel was opened, oldest first. */
  messages: ChatMessage[]
  /** The messages before one of them; none when it was the first. */
  loadBefore: (messageId: string) => Promise<ChatMessage[]>
  sendMessage: (message: OutgoingMessage) => Promise<ChatMessage>
  flagMessage: (messageId: string, flag: MessageFlag) => Promise<void>
  /**
   * Hands over each message that comes or changes later, the user's own ones too. When a lost
   * connection has returned `onReturn` gets the latest ones, before which others may have come.
   */
  listen: (
    onMessages: (messages: ChatMessage[]) => void,
    onReturn?: (latest: ChatMessage[]) => void,
  ) => () => void
}

type ChatConnection = {
  /** The service's key for this app. */
  key?: string
  /** Of the marketplace server, which plays the service where there is no key. */
  serverAddress: string
  user: ChatUser
  /** Asked whenever the service wants a new one. */
  getToken: () => Promise<string>
  /** Told when the service could not be left. */
  onLeavingFailed: (error: unknown) => void
}

const TIMEOUT = 6000
const PAGE = 25

const schema = (message: MessageResponse | FormatMessageResponse): ChatMessage => ({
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
 * The service allows one connection at a time. A conversation that opens shares that of one which was
 * left while it was still connecting, or while a message was going out.
 */
type Connection = {
  userId: string
  holders: number
  connected: Promise<StreamChat>
  onLeavingFailed: (error: unknown) => void
}

let shared: Connection | undefined
/** Whoever connects next has to wait until the user before has left. */
let leaving: Promise<unknown> = Promise.resolve()

function end(ended: Connection) {
  if (shared !== ended) return
  shared = undefined
  // The package closes no connection that is still being opened.
  leaving = ended.connected.then(
    (client) => client.disconnectUser().catch(ended.onLeavingFailed),
    () => {},
  )
}

function begin({ key = 'local', serverAddress, user, getToken, onLeavingFailed }: ChatConnection) {
  const begun: Connection = { userId: user.id, holders: 0, connected: connect(), onLeavingFailed }
  async function connect() {
    // The service's package is large, and nobody needs it before the first conversation.
    const [{ StreamChat }] = await Promise.all([import('stream-chat'), leaving])
    if (shared !== begun) throw new Error('The chat was left')
    const client = StreamChat.getInstance(key, { timeout: TIMEOUT })
    if (key === 'local') client.setBaseURL(`${serverAddress}chat`)
    client.defaultWSTimeout = TIMEOUT
    await client.connectUser(user, getToken)
    return client
  }
  // Whoever asks for a channel is told of a failure; the next one tries again.
  begun.connected.catch(() => end(begun))
  return begun
}

/** Connects the user to the chat service until they `leave`. */
export function connectToChat(access: ChatConnection) {
  if (shared && shared.userId !== access.user.id) end(shared)
  const own = (shared ??= begin(access))
  own.holders++
  let isLeft = false
  return {
    connected: own.connected,
    /** Null when the user has no channel by this id. */
    async openChannel(channelId: string): Promise<ChatChannel | null> {
      const client = await own.connected
      if (isLeft) throw new Error('The chat was left')
      const [channel] = await client.queryChannels(
        { type: 'messaging', cid: `messaging:${channelId}` },
        [{ last_message_at: -1 }],
        { state: true, message_limit: PAGE },
      )
      return channel ? describe(channel, channelId) : null
    },
    leave() {
      isLeft = true
      own.holders--
      const endIfUnused = () => void (own.holders === 0 && end(own))
      own.connected.then(endIfUnused, endIfUnused)
    },
  }
}

function describe(channel: Channel, id: string): ChatChannel {
  const client = channel.getClient()
  let stopWaiting = () => {}
  function markRead() {
    stopWaiting()
    stopWaiting = whenVisible(() => void channel.markRead().catch(() => {}))
  }
  async function findLatest(messageId: string) {
    if (!channel.state.findMessage(messageId)) await channel.query({ messages: { limit: PAGE } })
    return channel.state.findMessage(messageId)
  }
  async function send(message: OutgoingMessage) {
    try {
      return (await channel.sendMessage(message)).message
    } catch (error) {
      // Only the answer may have been lost, or too late.
      const sent = await findLatest(message.id).catch(() => undefined)
      if (!sent) throw error
      return sent
    }
  }
  markRead()
  return {
    id,
    messages: channel.state.messages.map(schema),
    async loadBefore(messageId) {
      const { messages } = await channel.query({ messages: { limit: PAGE, id_lt: messageId } })
      return messages.map(schema)
    },
    async sendMessage(message) {
      const sent = await send(message)
      // The service has refused it, as for forbidden words: nobody else sees it.
      if (sent.type === 'error') throw new Error(sent.text)
      return schema(sent)
    },
    async flagMessage(messageId, flag) {
      await client.flagMessage(messageId, flag)
    },
    listen(onMessages, onReturn = onMessages) {
      const tell = ({ message }: { message?: MessageResponse }) => {
        if (message) onMessages([schema(message)])
      }
      const subscriptions = [
        channel.on('message.new', (event) => {
          tell(event)
          markRead()
        }),
        channel.on('message.updated', tell),
        channel.on('message.deleted', tell),
        client.on('connection.recovered', () => {
          onReturn(channel.state.messages.map(schema))
          markRead()
        }),
      ]
      return () => subscriptions.forEach((subscription) => subscription.unsubscribe())
    },
  }
}
