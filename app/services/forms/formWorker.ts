import type { Action } from '@reduxjs/toolkit'
import { call, put, select } from 'typed-redux-saga'
import { ReadableError } from 'app/i18n/ReadableError'
import { storedSession } from 'app/services/session/session'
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

/**
 * A worker that stores what a form holds. Watch it with `takeEvery`: every save has an outcome, and those of
 * one form go in their order. Why it was refused is put into words for people here; an open form only says
 * where they are shown (`tellRefusal` of `useForm`). To whoever has left it a toast tells them, and what was
 * typed waits in the form. Work that finds a refusal by itself, which is no failure, ends with its reason.
 */
export const formWorker = <A extends Action>(
  location: string,
  getKey: (action: A) => FormKey,
  run: (action: A, onto: Onto) => Generator<unknown, string | void>,
  /** Why a request has failed, where the failure doesn't say it to people by itself. */
  explain: (error: unknown) => string | undefined = () => undefined,
) =>
  function* (action: A) {
    const key = getKey(action)
    const session = storedSession()
    const { words, began, visit } = yield* select(selectForm, key)
    let refusal: string | void = ''
    yield* put(formSent({ key }))
    yield* worker<A>(
      location,
      function* (started) {
        let sent = words
        try {
          refusal = yield* inTurn(key, function* () {
            // A save that reads the words when its turn comes sends none that were replaced until then.
            const { words: current } = yield* select(selectForm, key)
            const isCurrent = ([name, word]: [string, unknown]) => word === current[name]
            sent = Object.fromEntries(Object.entries(words).filter(isCurrent))
            return yield* run(started, (now) => layOver(now, began, sent))
          })
        } catch (error) {
          if (!(error instanceof ReadableError)) refusal = explain(error)
          throw error
        }
        if (!refusal) yield* put(formStored({ key, words: sent, visit }))
      },
      (reason) => void (refusal ||= reason),
    )(action)
    if (!refusal) return
    const isOpen = visit !== '' && (yield* select(selectForm, key)).visit === visit
    if (!isOpen) tellOfForm(key, refusal)
    // Whoever has lost the session is told that alone, and signs in above the open form.
    const isLost = (yield* call(() => session)).ssoid && !(yield* call(storedSession)).ssoid
    yield* put(formRefused({ key, message: refusal, visit: isLost ? '' : visit, words, began }))
  }
