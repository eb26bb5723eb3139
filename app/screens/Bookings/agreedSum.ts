import type { Action } from '@reduxjs/toolkit'
import { call, put } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'

/** Nothing was sent: the money that would move is not what the person has agreed to. */
export class SumChangedError extends Error {
  constructor() {
    super(localized('checkout_screen.errors.amount_changed'))
  }
}

type Agreement<Answer> = {
  /** What stood on the screen when its button was pressed. */
  shown: number[]
  /** Asks for the booking or the quote once more. */
  ask: () => Promise<{ data: Answer }>
  /** The same sums as they are now. */
  read: (answer: Answer) => number[]
  /** Puts the answer on the screen, unless it is left by then. */
  show?: (answer: Answer) => Action
  isOpen?: () => boolean
}

const toCents = (sums: number[]) => sums.map((sum) => Math.round(sum * 100)).join()

/**
 * Comes right before money moves. The other side may have changed the price since it was drawn; then the
 * new one is shown, and the error keeps the caller from sending anything.
 */
export function* keepToAgreedSum<Answer>({
  shown,
  ask,
  read,
  show,
  isOpen = () => true,
}: Agreement<Answer>) {
  const { data } = yield* call(ask)
  if (toCents(read(data)) === toCents(shown)) return
  if (show && isOpen()) yield* put(show(data))
  throw new SumChangedError()
}
