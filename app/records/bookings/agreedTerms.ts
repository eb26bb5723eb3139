import type { Action } from '@reduxjs/toolkit'
import { call, put } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { BookingChangedError } from './BookingChangedError'
import { requestOnBooking } from './requestOnBooking'

/** Terms by the text keys of the names that the screen shows for them. */
type NamedTerms = Partial<Record<TextKey | '', string | boolean>>

/** Amounts and terms. An unknown amount, such as one that a response lacks, is undefined: nobody can agree to it. */
export type AgreedTerms = (number | string | NamedTerms | undefined)[]

type Agreement<Data> = {
  /** What the screen showed when the user tapped the button: the amounts, and the terms by name or as one text. */
  shown: AgreedTerms
  /** What it showed for the previous request, if that has failed. The screen may have been refetched since. */
  agreedBefore?: AgreedTerms
  /** The booking that the price belongs to, if it exists already. */
  bookingId?: string
  /** Refetches the booking or the quote. */
  refetch: () => Promise<{ data: Data }>
  /** Reads the same amounts and terms as in `shown` from the response. */
  read: (data: Data) => AgreedTerms
  /** The actions that show the response, unless the screen has closed (`isOpen`). */
  show?: (data: Data) => Action | Action[]
  isOpen?: () => boolean
}

const toCents = (agreed: AgreedTerms) =>
  agreed.flatMap((part) => (typeof part === 'number' ? Math.round(part * 100) : [])).join()
const getTerms = (agreed: AgreedTerms): NamedTerms =>
  Object.assign({}, ...agreed.map((part) => (typeof part === 'string' ? { '': part } : part)))

/**
 * Refetches the price and the terms right before a payment or a refund (optimistic concurrency control). If the other
 * side has changed them since they were rendered, it shows the new ones and throws, so that the caller sends nothing.
 */
export function* assertTermsUnchanged<Data>({
  shown,
  agreedBefore = shown,
  bookingId,
  refetch,
  read,
  show,
  isOpen = () => true,
}: Agreement<Data>) {
  const { data } = yield* bookingId ? requestOnBooking(bookingId, refetch) : call(refetch)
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
