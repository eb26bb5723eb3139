import { toDate } from 'app/i18n/dates'
import { checkDatesMatch } from 'app/i18n/timeUtils'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { formatShortDate } from './inboxThread'
import type { LegacyMessage, LegacyThread } from './legacyThread'

type ConversationEntry = {
  senderName: string
  systemMessage: boolean
  senderAvatar?: string
  messageSentTime: string
  senderMessage: string
  messageId: string
}

/** The messages of one day. */
export type ConversationSection = { title: string; data: ConversationEntry[] }

type Conversation = {
  activeThread?: LegacyThread | null
  activeBooking?: BookingBundle | null
  myFirstName: string
  ssoId: string
  preferredLang?: string | null
}

const ownSenders = ['help', 'sys']

/** A time that can't be read counts as the oldest. */
const sentAt = ({ messageSentTime }: ConversationEntry) => +toDate(messageSentTime) || 0

/** Latest first; of those sent at the same moment too. */
const sortByDate = (entries: ConversationEntry[]) =>
  entries.sort((a, b) => sentAt(a) - sentAt(b)).reverse()

/** The messages by day, the latest day and within it the latest message first. */
export function mutateActiveThreads(conversation: Conversation): ConversationSection[] {
  const { activeThread, activeBooking, myFirstName, ssoId, preferredLang } = conversation
  if (!activeBooking) return []
  const { guest, host } = activeBooking.details ?? {}
  const theirFirstName = (guest?.sso_id ? guest : host)?.name?.first ?? ''

  const getName = (sender = '') => {
    if (sender === ssoId) return myFirstName
    return ownSenders.includes(sender) ? 'Corvantia' : theirFirstName
  }
  const toEntry = ({ from, msg_type, ...message }: LegacyMessage): ConversationEntry => ({
    senderName: getName(from?.sso_id),
    systemMessage: msg_type === 'sy_mg',
    senderAvatar: from?.avatar_id,
    messageSentTime: message.created ?? '',
    senderMessage: message.body ?? '',
    messageId: message.msg_id ?? '',
  })

  const sections: ConversationSection[] = []
  for (const entry of sortByDate((activeThread?.thread?.msgs ?? []).map(toEntry))) {
    const day = sections.at(-1)
    // The titles name no year, so they can't tell the days apart.
    if (day && checkDatesMatch(day.data[0].messageSentTime, entry.messageSentTime)) {
      day.data.push(entry)
    } else {
      const title = formatShortDate(toDate(entry.messageSentTime), preferredLang)
      sections.push({ title, data: [entry] })
    }
  }
  return sections
}
