import type { Action } from '@reduxjs/toolkit'
import { put, select } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { localized } from 'app/i18n/localized'
import { inTurn } from 'app/services/state/inTurn'
import { worker } from 'app/services/state/worker'
import { formRefused, formSent, formStored, selectForm } from './formsSlice'
import type { FormKey } from './formTitles'
import { layOver } from './layOver'
import { tellOfForm } from './tellOfForm'

/**
 * Lays what the user has changed over the fields of the record as it is now, for a save that sends all of them.
 * Over `{}` it gives the changes alone.
 */
export type Onto = <Fields extends object>(now: Fields) => Fields

/** For a form that doesn't show why it was refused. */
export const tellReason = (message: string, _action: Action, isOpen: boolean) =>
  void (isOpen && tellFailure(message))

/**
 * A worker that stores what a form holds. Watch it with `takeEvery`: every save has an outcome, and those of
 * one form go in their order. An open form tells itself why it was refused; otherwise a toast does, and the
 * words wait in the form. Work that reports a refusal itself, or takes it for no failure, ends with its
 * reason, as the user reads it.
 */
export const formWorker = <A extends Action>(
  location: string,
  getKey: (action: A) => FormKey,
  run: (action: A, onto: Onto) => Generator<unknown, string | void>,
  /** An open form may tell the reason in a way of its own. */
  onFailure?: (message: string, action: A, isOpen: boolean) => Action | undefined,
) =>
  function* (action: A) {
    const key = getKey(action)
    const { words, began, visit } = yield* select(selectForm, key)
    let refusal = ''
    let reason: string | void = ''
    yield* put(formSent({ key }))
    yield* worker<A>(
      location,
      function* (started) {
        let sent = words
        reason = yield* inTurn(key, function* () {
          // A save that reads the words when its turn comes sends none that were replaced until then.
          const { words: current } = yield* select(selectForm, key)
          const isCurrent = ([name, word]: [string, unknown]) => word === current[name]
          sent = Object.fromEntries(Object.entries(words).filter(isCurrent))
          return yield* run(started, (now) => layOver(now, began, sent))
        })
        if (reason) refusal = reason
        else yield* put(formStored({ key, words: sent, visit }))
      },
      (message) => void (refusal = message),
    )(action)
    if (!refusal) return
    const isOpen = visit !== '' && (yield* select(selectForm, key)).visit === visit
    const failure = onFailure?.(refusal, action, isOpen)
    if (failure) yield* put(failure)
    if (!isOpen) {
      tellOfForm(key, reason || localized('common.exceptions.something_went_wrong'))
    }
    yield* put(formRefused({ key, message: refusal, visit, words, began }))
  }
