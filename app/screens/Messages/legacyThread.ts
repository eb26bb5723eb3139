import { boolean, array, number, object, string, type Infer } from 'app/basics/schema'

/** A message about a booking without a live chat. The marketplace's server stores it, not the chat service. */
const message = object({
  msg_id: string(),
  body: string(),
  subject: string(),
  created: string(),
  /** "sy_mg" for a system message. */
  msg_type: string(),
  is_read: boolean(),
  /** "help" and "sys" stand for the marketplace itself. */
  from: object({ sso_id: string(), avatar_id: string() }),
  to: object({ sso_id: string() }),
})

export type LegacyMessage = Infer<typeof message>

/** The response with a booking's messages. */
export const legacyThread = object({
  thread: object({ thread_id: string(), total_msg_count: number(), msgs: array(message) }),
})

export type LegacyThread = Infer<typeof legacyThread>
