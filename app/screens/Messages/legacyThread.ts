/** A message that the server keeps, of a booking without a channel of the live chat. */
export type LegacyMessage = {
  msg_id?: string
  body?: string
  subject?: string
  created?: string
  /** "sy_mg" for one of the system. */
  msg_type?: string
  is_read?: boolean
  /** "help" and "sys" stand for the marketplace itself. */
  from?: { sso_id?: string; avatar_id?: string }
  to?: { sso_id?: string }
}

/** The answer that holds a booking's messages. */
export type LegacyThread = {
  thread?: { thread_id?: string; total_msg_count?: number; msgs?: LegacyMessage[] }
}
