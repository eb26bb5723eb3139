import { toDate } from 'app/i18n/dates'
import { checkDatesMatch } from 'app/i18n/timeUtils'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { formatShortDate } from './inboxThread'
import type { LegacyMessage, LegacyThread } from './legacyThread'

type ConversationEntry = {
  senderName: string
  systemMessage: boolean
  isMine: boolean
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

const marketplaceSenders = ['help', 'sys']

/** An invalid time counts as the oldest. */
const sentAt = ({ messageSentTime }: ConversationEntry) => +toDate(messageSentTime) || 0

/** Newest first, also among messages with the same time. */
const sortByDate = (entries: ConversationEntry[]) =>
  entries.sort((a, b) => sentAt(a) - sentAt(b)).reverse()

/** Groups the messages by day. The newest day comes first, and the newest message of each day. */
export function mutateActiveThreads(conversation: Conversation): ConversationSection[] {
  const { activeThread, activeBooking, myFirstName, ssoId, preferredLang } = conversation
  if (!activeBooking) return []
  const { guest, host } = activeBooking.details ?? {}
  const theirFirstName = (guest?.sso_id ? guest : host)?.name?.first ?? ''

  const getName = (sender = '') => {
    if (sender === ssoId) return myFirstName
    return marketplaceSenders.includes(sender) ? 'Corvantia' : theirFirstName
  }
  const toEntry = ({ from, msg_type, ...message }: LegacyMessage): ConversationEntry => ({
    senderName: getName(from?.sso_id),
    systemMessage: msg_type === 'sy_mg',
    isMine: from?.sso_id === ssoId,
    senderAvatar: from?.avatar_id,
    messageSentTime: message.created ?? '',
    senderMessage: message.body ?? '',
    messageId: message.msg_id ?? '',
  })

  const sections: ConversationSection[] = []
  for (const entry of sortByDate((activeThread?.thread?.msgs ?? []).map(toEntry))) {
    const day = sections.at(-1)
    // Compares the dates: the titles have no year.
    if (day && checkDatesMatch(day.data[0].messageSentTime, entry.messageSentTime)) {
      day.data.push(entry)
    } else {
      const title = formatShortDate(toDate(entry.messageSentTime), preferredLang)
      sections.push({ title, data: [entry] })
    }
  }
  return sections
}
