import type { Action } from '@reduxjs/toolkit'
import { call, put, select } from 'typed-redux-saga'
import { ReadableError } from 'app/i18n/ReadableError'
import { EncryptedSession, storedSession } from 'app/services/session/session'
import { inTurn } from 'app/services/state/inTurn'
import { quietWorker } from 'app/services/state/worker'
import { formRefused, formSent, formStored, selectForm, type Form, type Words } from './formsSlice'
import type { FormKey } from './formTitles'
import { layOver } from './layOver'
import { tellOfForm } from './tellOfForm'

/**
 * Lays what the user has changed over the fields of the record as it is now, for a save that sends all of them.
 * Over `{}` it gives the changes alone.
 */
export type Onto = <Fields extends object>(now: Fields) => Fields

type Outcome = {
  /** Why nothing was stored, in words for people. */
  refusal?: string | void
  /** Something else has told them already. */
  isTold?: boolean
  /** What the form needn't keep any more. */
  stored?: Words
}

/** Whoever is asked to sign in again hears of the form after that: both at once would be too much. */
function tellAfterSignIn(key: FormKey, refusal: string, userId: string) {
  const stop = EncryptedSession.subscribe(({ ssoid }) => {
    stop()
    // It is nothing to somebody else.
    if (!ssoid || ssoid === userId) tellOfForm(key, refusal)
  })
}

/**
 * Keeps in mind what becomes of a form that is sent. Where it is refused, an open form says so itself
 * (`tellRefusal` of `useForm`); to whoever has left it a toast does, and what was typed waits there.
 */
export function* followForm(key: FormKey, send: (form: Form) => Generator<unknown, Outcome>) {
  const session = storedSession()
  const form = yield* select(selectForm, key)
  const { words, began, visit } = form
  yield* put(formSent({ key }))
  const { refusal, isTold, stored = {} } = yield* send(form)
  if (!refusal) {
    yield* put(formStored({ key, words: stored, visit }))
    return
  }
  const isOpen = visit !== '' && (yield* select(selectForm, key)).visit === visit
  // Whoever has lost the session is told that alone, and signs in above the open form.
  const { ssoid } = yield* call(() => session)
  const isLost = ssoid && !(yield* call(storedSession)).ssoid
  if (!isOpen && !isTold) {
    if (isLost) tellAfterSignIn(key, refusal, ssoid)
    else tellOfForm(key, refusal)
  }
  yield* put(formRefused({ key, message: refusal, visit: isLost ? '' : visit, words, began }))
}

/**
 * A worker that stores what a form holds. Watch it with `takeEvery`: every save has an outcome, and those of
 * one form go in their order. Why one has failed is put into words for people here. Work that finds a refusal
 * by itself, which is no failure, ends with its reason.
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
    yield* followForm(key, function* ({ words, began }) {
      let refusal: string | void = ''
      let stored = words
      yield* quietWorker<A>(
        location,
        function* (started) {
          try {
            refusal = yield* inTurn(key, function* () {
              // A save that reads the words when its turn comes sends none that were replaced until then.
              const { words: current } = yield* select(selectForm, key)
              const isCurrent = ([name, word]: [string, unknown]) => word === current[name]
              stored = Object.fromEntries(Object.entries(words).filter(isCurrent))
              return yield* run(started, (now) => layOver(now, began, stored))
            })
          } catch (error) {
            if (!(error instanceof ReadableError)) refusal = explain(error)
            throw error
          }
        },
        (reason) => void (refusal ||= reason),
      )(action)
      return { refusal, stored }
    })
  }
