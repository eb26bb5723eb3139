import axios from 'axios'

export type ChatMessage = {
  id: string
  text: string
  type: 'regular' | 'system'
  /** As the service writes it. */
  created_at: string
  user: { id: string; avatar_id?: string }
}

export type OutgoingMessage = {
  /** Made by the sender: a message that is sent twice is there once. */
  id: string
  text: string
  metadata?: object
}

export type ChatChannel = {
  id: string
  /** Those that were there when the channel was opened, oldest first. */
  messages: ChatMessage[]
  sendMessage: (message: OutgoingMessage) => Promise<ChatMessage>
  /** Hands over each message that comes later, the user's own ones too. */
  listen: (onMessages: (messages: ChatMessage[]) => void) => () => void
  close: () => void
}

type Service = { address: string; token: string }

const TIMEOUT = 6000
const TIME_BETWEEN_LOOKS = 1000

/** Opens a channel of the chat that the marketplace's own server keeps; null when it has none by this id. */
export async function openChannel(
  service: Service,
  channelId: string,
): Promise<ChatChannel | null> {
  const url = `${service.address}chat/channels/${encodeURIComponent(channelId)}/messages`

  async function ask(query = '', message?: OutgoingMessage) {
    const { status, data } = await axios.request({
      url: url + query,
      method: message ? 'POST' : 'GET',
      headers: { Authorization: service.token },
      data: message,
      timeout: TIMEOUT,
      validateStatus: (code) => code < 300 || code === 404,
    })
    return status === 404 ? null : data
  }

  const opened: { messages: ChatMessage[] } | null = await ask()
  if (!opened) return null

  const listeners = new Set<(messages: ChatMessage[]) => void>()
  let latest = opened.messages.at(-1)?.id ?? ''
  let isLooking = false

  async function look() {
    if (isLooking || listeners.size === 0) return
    isLooking = true
    try {
      const answer: typeof opened = await ask(`?after=${encodeURIComponent(latest)}`)
      const messages = answer?.messages ?? []
      latest = messages.at(-1)?.id ?? latest
      if (messages.length > 0) for (const tell of [...listeners]) tell(messages)
    } catch {
      // The next look finds what this one has missed.
    } finally {
      isLooking = false
    }
  }
  const timer = setInterval(() => void look(), TIME_BETWEEN_LOOKS)

  return {
    id: channelId,
    messages: opened.messages,
    async sendMessage(message) {
      const answer: { message: ChatMessage } | null = await ask('', message)
      if (!answer) throw new Error('The channel is gone')
      return answer.message
    },
    listen(onMessages) {
      listeners.add(onMessages)
      return () => void listeners.delete(onMessages)
    },
    close() {
      clearInterval(timer)
      listeners.clear()
    },
  }
}
