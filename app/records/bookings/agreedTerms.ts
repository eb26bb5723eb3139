import type { Action } from '@reduxjs/toolkit'
import { call, put } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { TimeUtils } from 'app/i18n/timeUtils'
import { findContract, getNewestContracts } from './activeBookingTerms'
import type { BookingBundle } from './bookingBundle'
import { BookingChangedError } from './BookingChangedError'
import { ContractTypes } from './bookingStates'
import { requestOnBooking } from './requestOnBooking'

/** When, with how many people and with what: the open booking, or what waits for an answer in its place. */
export function describeTerms(booking: BookingBundle) {
  const { details, pending_contracts } = booking
  const pending = findContract(pending_contracts, ContractTypes.SpaceRental)?.meta?.booking
  const items = getNewestContracts(booking).filter(({ type }) => type === ContractTypes.Item)
  return JSON.stringify([
    (pending?.schedule ?? details?.schedule ?? []).map(TimeUtils.scheduleToReviewDates),
    pending?.number_of_guests ?? details?.attendees,
    items.map(({ item_id, units }) => `${item_id} ${units}`).sort(),
  ])
}

/** By the keys of the names that they have on the screen. */
type NamedTerms = Partial<Record<TextKey | '', string | boolean>>

/** A sum that isn't known, such as one that an answer lacks, is agreed to by nobody. */
export type AgreedTerms = (number | string | NamedTerms | undefined)[]

type Agreement<Answer> = {
  /** What stood on the screen when its button was pressed: the sums, and the terms, by name or as one text. */
  shown: AgreedTerms
  /** What stood there when the request before this one was sent, and failed. It may have been read anew since. */
  agreedBefore?: AgreedTerms
  /** Whose price it is, once there is a booking. */
  bookingId?: string
  /** Asks for the booking or the quote once more. */
  ask: () => Promise<{ data: Answer }>
  /** The sums and terms of `shown` as the answer has them. */
  read: (answer: Answer) => AgreedTerms
  /** Puts the answer on the screen, unless it is left by then. */
  show?: (answer: Answer) => Action | Action[]
  isOpen?: () => boolean
}

const toCents = (agreed: AgreedTerms) =>
  agreed.flatMap((part) => (typeof part === 'number' ? Math.round(part * 100) : [])).join()
const getTerms = (agreed: AgreedTerms): NamedTerms =>
  Object.assign({}, ...agreed.map((part) => (typeof part === 'string' ? { '': part } : part)))

/**
 * Comes right before money moves. The other side may have changed the price or the terms since they
 * were drawn; then the new ones are shown, and the error keeps the caller from sending anything.
 */
export function* assertTermsUnchanged<Answer>({
  shown,
  agreedBefore = shown,
  bookingId,
  ask,
  read,
  show,
  isOpen = () => true,
}: Agreement<Answer>) {
  const { data } = yield* bookingId ? requestOnBooking(bookingId, ask) : call(ask)
  const now = read(data)
  if ([...shown, ...now].includes(undefined)) throw new Error('A sum is unknown')
  const previousOnes = [agreedBefore, shown]
  const isSameSum = previousOnes.every((previous) => toCents(now) === toCents(previous))
  const terms = getTerms(now)
  const changed = (Object.keys(terms) as (TextKey | '')[]).filter((name) =>
    previousOnes.some((previous) => terms[name] !== getTerms(previous)[name]),
  )
  if (isSameSum && !changed.length) return
  if (show && isOpen()) for (const action of [show(data)].flat()) yield* put(action)
  const what = isSameSum ? 'booking' : 'amount'
  const title = changed.flatMap((name) => (name ? localized(name) : [])).join(', ')
  throw new BookingChangedError(localized(`checkout_screen.errors.${what}_changed`), { title })
}
