import { randomUUID } from 'node:crypto'
import type { Server } from 'node:http'
import { WebSocketServer, type WebSocket } from 'ws'
import { runBankDecisions } from './cards'
import { toChatMessage } from './responses/chatMessage'
import type { ServerState } from './state'

/** Milliseconds. Each connection polls the state for new messages, whichever route has added them. */
const POLL_INTERVAL = 200

/** The WebSocket of the chat service: sends new messages to connected users. */
export function serveChatConnections(server: Server, state: ServerState) {
  const sockets = new WebSocketServer({ noServer: true })

  function connect(socket: WebSocket, token: string, userId: string) {
    const send = (event: object) => socket.send(JSON.stringify(event))
    const connection_id = randomUUID()
    const me = { id: userId, mutes: [], channel_mutes: [] }
    const sendHealthCheck = () => send({ type: 'health.check', connection_id, me })
    const known = new Set(state.bookings.flatMap(({ messages }) => messages))

    function sendNewMessages() {
      if (!state.chatTokens.has(token)) return socket.close()
      // A guest who waits in the inbox for a payment sends no request that would run it.
      runBankDecisions(state, new Date())
      for (const { channelId, guestId, listing, messages } of state.bookings) {
        if (!channelId || ![guestId, listing.ownerId].includes(userId)) continue
        for (const message of messages) {
          if (known.has(message)) continue
          known.add(message)
          send({
            type: 'message.new',
            cid: `messaging:${channelId}`,
            channel_id: channelId,
            channel_type: 'messaging',
            created_at: message.created,
            message: toChatMessage(state, message),
          })
        }
      }
    }
    const timer = setInterval(sendNewMessages, POLL_INTERVAL)
    socket.on('close', () => clearInterval(timer))
    // The client sends health checks and expects a response.
    socket.on('message', sendHealthCheck)
    sendHealthCheck()
  }

  server.on('upgrade', (request, socket, head) => {
    const { pathname, searchParams } = new URL(request.url ?? '', 'http://localhost')
    const token = searchParams.get('authorization') ?? ''
    const userId = state.chatTokens.get(token)
    if (pathname !== '/chat/connect' || !userId) return socket.destroy()
    sockets.handleUpgrade(request, socket, head, (opened) => connect(opened, token, userId))
  })
}
