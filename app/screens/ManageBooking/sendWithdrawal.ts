import type { Action } from '@reduxjs/toolkit'
import { put } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { localized } from 'app/i18n/localized'
import { whileOpen } from 'app/services/state/whileOpen'
import { sendDecision } from 'app/records/bookings/bookingDecision'
import type { Proof } from 'app/records/bookings/decisionProofs'

type Outcome = { succeed: () => Action; fail: () => Action; textKey: string }

/**
 * Takes something back, and tells its form how that has ended. Once the form was left, the person hears
 * of a failure wherever they are by now, and the next form nothing of the outcome.
 */
export function* sendWithdrawal(
  bookingId: string,
  isDone: Proof,
  send: () => Promise<unknown>,
  left: (action: Action) => boolean,
  { succeed, fail, textKey }: Outcome,
) {
  yield* whileOpen(left, function* (isOpen) {
    try {
      yield* sendDecision(bookingId, isDone, send)
      if (isOpen()) yield* put(succeed())
    } catch (error) {
      if (isOpen()) yield* put(fail())
      else tellFailure(localized(textKey))
      throw error
    }
  })
}
