import { flag, list, number, record, text, type Infer } from 'app/basics/schema'

/** A message that the server keeps, of a booking without a channel of the live chat. */
const message = record({
  msg_id: text(),
  body: text(),
  subject: text(),
  created: text(),
  /** "sy_mg" for one of the system. */
  msg_type: text(),
  is_read: flag(),
  /** "help" and "sys" stand for the marketplace itself. */
  from: record({ sso_id: text(), avatar_id: text() }),
  to: record({ sso_id: text() }),
})

export type LegacyMessage = Infer<typeof message>

/** The answer that holds a booking's messages. */
export const legacyThread = record({
  thread: record({ thread_id: text(), total_msg_count: number(), msgs: list(message) }),
})

export type LegacyThread = Infer<typeof legacyThread>
