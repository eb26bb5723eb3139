import { nanoid, type Action } from '@reduxjs/toolkit'
import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { ReadableError } from 'app/i18n/ReadableError'
import { readFailure } from 'app/services/server/readFailure'
import { EncryptedSession, storedSession } from 'app/services/session/session'
import { inTurn } from 'app/services/state/inTurn'
import { quietWorker } from 'app/services/state/worker'
import { findSent, formRefused, formSent, formStored, selectForm, type Words } from './formsSlice'
import type { FormKey } from './formTitles'
import { mergeForm, type Switches } from './merge'
import { tellOfForm } from './tellOfForm'

/** Lays what the user has changed over the record as it is now. Over `{}` it gives the changes alone. */
export type Onto = <Fields extends object>(now: Fields, switches?: Switches) => Fields

type Outcome = {
  /** Why nothing was stored, in words for people. */
  refusal?: string | void
  /** Something else has told them already. */
  isTold?: boolean
  /** Nobody knows whether it was stored. */
  isUnsure?: boolean
}

/** Whether nobody knows what became of a save that has failed. */
export const isUnheard = (error: unknown) => (readFailure(error) ?? 'unheard') === 'unheard'

/** Whoever is asked to sign in again hears of the form after that: both at once would be too much. */
function tellAfterSignIn(key: FormKey, refusal: string, userId: string) {
  const stop = EncryptedSession.subscribe(({ ssoid }) => {
    stop()
    // The refusal is nothing to somebody else.
    if (!ssoid || ssoid === userId) tellOfForm(key, refusal)
  })
}

/**
 * Keeps in mind that a form is sent, and gives what takes the outcome. Where it is refused, an open form says so
 * itself (`tellRefusal` of `useForm`); to whoever has left it a toast does, and what was typed waits there.
 */
export function* beginSave(key: FormKey) {
  const session = storedSession()
  const { words, began, visit } = yield* select(selectForm, key)
  const sent = { id: nanoid(), words, began }
  yield* put(formSent({ key, sent }))
  return {
    sent,
    /** With the words that are stored, and need not be held any longer. */
    *end({ refusal, isTold, isUnsure }: Outcome, words: Words = {}) {
      if (!refusal) return void (yield* put(formStored({ key, visit, sent: { ...sent, words } })))
      const isOpen = visit !== '' && (yield* select(selectForm, key)).visit === visit
      // Whoever has lost the session is told that alone, and signs in above the open form.
      const { ssoid } = yield* call(() => session)
      const isLost = ssoid && !(yield* call(storedSession)).ssoid
      if (!isOpen && !isTold) {
        if (isLost) tellAfterSignIn(key, refusal, ssoid)
        else tellOfForm(key, refusal)
      }
      const outcome = { message: refusal, visit: isLost ? '' : visit, sent, isUnsure }
      yield* put(formRefused({ key, ...outcome }))
    },
  }
}

/**
 * A worker that stores what a form holds. Watch it with `takeEvery`: every save has an outcome, and those of
 * one form go in their order. Why one has failed is put into words for people here. Work that finds a refusal
 * by itself, which is no failure, ends with its reason.
 */
export const formWorker = <A extends Action>(
  location: string,
  getKey: (action: A) => FormKey,
  run: (action: A, onto: Onto) => Generator<unknown, string | void | Outcome>,
  /** Why a request has failed, where the failure doesn't say it to people by itself. */
  explain: (error: unknown) => string | undefined = () => undefined,
) =>
  quietWorker<A>(location, function* (action) {
    const key = getKey(action)
    const save = yield* beginSave(key)
    yield* inTurn(key, function* () {
      // The saves before this one may have changed what it begins with.
      const { sent } = findSent(yield* select(selectForm, key), save.sent)
      let outcome: Outcome
      try {
        const result = yield* run(action, (now, switches) => mergeForm(sent, now, switches))
        outcome = typeof result === 'object' ? result : { refusal: result }
      } catch (error) {
        const told = reportFailure(location, error)
        const reason = error instanceof ReadableError ? undefined : explain(error)
        outcome = { refusal: reason || told, isUnsure: isUnheard(error) }
      }
      yield* save.end(outcome, sent.words)
    })
  })

/**
 * A `formWorker` for what is there already. It sends nothing where nothing is touched, and the server holds all that
 * is shown: what it doesn't hold is the `unheld` of the action.
 */
export const changeWorker = <A extends Action & { payload: object }>(
  ...[location, getKey, run, explain]: Parameters<typeof formWorker<A>>
) =>
  formWorker<A>(
    location,
    getKey,
    function* (action, onto) {
      const { unheld } = action.payload as { unheld?: unknown }
      if (unheld !== undefined || Object.keys(onto({})).length > 0) return yield* run(action, onto)
    },
    explain,
  )
