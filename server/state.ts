import { createCards } from './cards'
import type { ListingChanges, SpaceChanges } from './hostChanges'
import type { AddOn } from './seed/addOns'
import { createBoards } from './seed/boards'
import { createBookings } from './seed/bookings'
import { createCalendarBlocks } from './seed/calendarBlocks'
import { createFeeProfiles } from './seed/feeProfiles'
import { createHistory } from './seed/history'
import { createLogins } from './seed/logins'
import { createMessageTemplates } from './seed/messageTemplates'
import { people } from './seed/people'
import { createReferrals } from './seed/referrals'

export type Profile = {
  SSOid: string
  first_name: string
  last_name: string
  email: string
  email_verified: boolean
  /** The national number, without the calling code. */
  phone: string
  phone_formatted: string
  phone_country: string
  phone_country_code: string
  phone_verified: boolean
  is_host: boolean
  avatar_url: string
  profession: string
  organization: string
  /** Null until the user or the app has chosen one. */
  preferred_locale: string | null
  guest_review_count: number
  push_permissions: {
    marketing_alerts: boolean
    marketing_inspire: boolean
    transactional: boolean
  }
  date_created: string
}

export type HistoryEvent = {
  name: 'search' | 'viewed-listing'
  timestamp: string
  entity?: { id: string }
  metadata?: Record<string, unknown>
}

/** Photos of a past booking, as the app sends them. */
export type PhotoSubmission = {
  bookingId: string
  role: string
  containsChildren: boolean
  parentalConsentGiven: true | null
  socialAccounts: Record<string, string>
  description: string
  images: { url: string; externalId: string }[]
}

type Review = {
  bookingId: string
  listingId: string
  guestId: string
  stars: number
  text: string
  date: string
}

type Moment = { date: { y: number; m: number; d: number }; time?: { h: number; m: number } }

/** A time that the host has blocked, in the time zone of the space. */
export type CalendarBlock = {
  groupId: string
  spaceId: string
  summary: string
  allDay: boolean
  start: Moment
  end: Moment
}

/** Another hourly rate on some days of the week, from 1 for Monday to 7 for Sunday. */
export type CalendarRate = {
  listingId: string
  group_id: string
  name: string
  dows: number[]
  hourly_rate: number
  all_day: boolean
  start?: { time: { h: number; m: number } }
  end?: { time: { h: number; m: number } }
}

type ExternalCalendar = {
  calendars: { calendar_id: string; calendar_name: string }[]
  connectedId?: string
  syncedAt: Date
  /** How many more polls report that it is still syncing. */
  pollsUntilSynced: number
}

/** All data that requests can change. Each server starts with the same. */
export function createState() {
  return {
    profiles: new Map(people.map((profile) => [profile.SSOid, structuredClone(profile)])),
    logins: createLogins(),
    /** The saved cards by user, the oldest first. */
    cards: createCards(),
    bookings: createBookings(),
    ...createBoards(),
    /** The add-ons of those listings whose host has changed them. */
    inventories: new Map<string, AddOn[]>(),
    /** What each user searched and viewed, the newest first. */
    history: new Map([['guest-1', createHistory()]]),
    /** Credit balances. Seeded users have some left from earlier credits. */
    credits: new Map(people.map(({ SSOid }) => [SSOid, 25])),
    ...createReferrals(),
    /** Bookings whose payment needs authentication (3D Secure), and whether the guest has started it. */
    cardAuthentications: new Map<string, { isStarted: boolean; onConfirmed?: () => boolean }>(),
    /** Payments about which the bank is still deciding, by booking. */
    bankDecisions: new Map<string, { on: Date; decide: () => void }>(),
    /** Billing addresses and tax records by user, the newest first. */
    feeProfiles: createFeeProfiles(),
    /** Users who must verify their identity before they book. */
    unverifiedGuests: new Set(['host-2']),
    /** The last identity check of each user, and how often its result was polled. */
    identitySessions: new Map<string, { polls: number }>(),
    /** Updated terms, in markdown, that a user hasn't accepted yet. */
    pendingTerms: new Map<string, string>(),
    /** Photos of bookings that guests have submitted since the start. */
    photoSubmissions: [] as PhotoSubmission[],
    /** Reviews that guests have written since the start, newest first. */
    reviews: [] as Review[],
    messageTemplates: createMessageTemplates(),
    /** Users who haven't dismissed the notice that messages can have attachments. */
    usersWithInboxNotice: new Set<string>(),
    calendarBlocks: createCalendarBlocks(),
    /** Minutes blocked before and after each booking, by the id of the space. */
    bufferTimes: new Map<string, number>(),
    /** The ids of the buffers that the host has deleted. */
    deletedBuffers: new Set<string>(),
    /** The outside calendars of spaces, by the space's id. */
    externalCalendars: new Map<string, ExternalCalendar>(),
    /** What hosts have changed since the start, by the ids of their listings and spaces. */
    listingChanges: new Map<string, ListingChanges>(),
    spaceChanges: new Map<string, SpaceChanges>(),
    /** Answers to the questions about events, by the space. */
    eventAnswers: new Map<string, Record<string, unknown>>(),
    calendarRates: [] as CalendarRate[],
    /** Hosts who have confirmed that their calendar is up to date. */
    confirmedCalendars: new Set<string>(),
    /** Access and refresh tokens with the id of their user. */
    accessTokens: new Map<string, string>(),
    refreshTokens: new Map<string, string>(),
    /** Tokens of the chat service with the id of their user. */
    chatTokens: new Map<string, string>(),
    /** What users have reported in the chat. */
    flaggedMessages: [] as {
      messageId: string
      userId: string
      reason: string
      custom?: { reason: string; user_comment: string }
    }[],
  }
}

export type ServerState = ReturnType<typeof createState>
