import { flag, list, number, record, text, type Infer } from 'app/basics/schema'

/** A message about a booking without a live chat. The marketplace's server stores it, not the chat service. */
const message = record({
  msg_id: text(),
  body: text(),
  subject: text(),
  created: text(),
  /** "sy_mg" for a system message. */
  msg_type: text(),
  is_read: flag(),
  /** "help" and "sys" stand for the marketplace itself. */
  from: record({ sso_id: text(), avatar_id: text() }),
  to: record({ sso_id: text() }),
})

export type LegacyMessage = Infer<typeof message>

/** The response with a booking's messages. */
export const legacyThread = record({
  thread: record({ thread_id: text(), total_msg_count: number(), msgs: list(message) }),
})

export type LegacyThread = Infer<typeof legacyThread>
