import { nanoid, type Action } from '@reduxjs/toolkit'
import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { classifyError } from 'app/services/server/classifyError'
import { EncryptedSession, storedSession } from 'app/services/session/session'
import { inQueue } from 'app/services/state/inQueue'
import { quietWorker } from 'app/services/state/worker'
import {
  findSubmission,
  formSaveFailed,
  formSubmitted,
  formSaved,
  selectForm,
  type FormValues,
} from './formsSlice'
import type { FormKey } from './formTitles'
import { mergeForm, type EnabledBy } from './merge'
import { showFormErrorToast } from './showFormErrorToast'

/** Applies the user's changes to the current record (`mergeForm`). With `{}` it returns the changes alone. */
export type Rebase = <Fields extends object>(remote: Fields, enabledBy?: EnabledBy) => Fields

type Outcome = {
  /** The message for the user, if the save has failed. */
  error?: string | void
  /** The user has seen it already. */
  isReported?: boolean
  /** The response was lost: the server may have stored it or not. */
  isOutcomeUnknown?: boolean
  /** The user has corrected the values meanwhile, and sees only the outcome of the next save. */
  isSuperseded?: boolean
}

/** Whether the server may have stored a save that has failed. */
export const isOutcomeUnknown = (error: unknown) =>
  (classifyError(error) ?? 'outcomeUnknown') === 'outcomeUnknown'

/** A user who has to sign in again sees the form's error after that, not at the same time. */
function showErrorAfterSignIn(key: FormKey, error: string, userId: string) {
  const stop = EncryptedSession.subscribe(({ ssoid }) => {
    stop()
    // Another user doesn't see it.
    if (!ssoid || ssoid === userId) showFormErrorToast(key, error)
  })
}

/**
 * Marks a form as submitting, and returns `end` to report the outcome. An open form shows an error itself
 * (`onSubmitError` of `useForm`). If the user has left it, a toast does, and the values are kept for the next visit.
 */
export function* beginSave(key: FormKey) {
  const session = storedSession()
  const { values, initialValues, visit } = yield* select(selectForm, key)
  const sent = { id: nanoid(), values, initialValues }
  yield* put(formSubmitted({ key, sent }))
  return {
    sent,
    /** `savedValues` no longer count as unsaved. */
    *end(
      { error, isReported, isOutcomeUnknown, isSuperseded }: Outcome,
      savedValues: FormValues = {},
    ) {
      if (isSuperseded)
        return void (yield* put(formSaveFailed({ key, visit: '', message: '', sent })))
      if (!error)
        return void (yield* put(formSaved({ key, visit, sent: { ...sent, values: savedValues } })))
      const isOpen = visit !== '' && (yield* select(selectForm, key)).visit === visit
      // If the session has ended, the user sees only that, and signs in above the open form.
      const { ssoid } = yield* call(() => session)
      const hasSessionEnded = ssoid && !(yield* call(storedSession)).ssoid
      if (!isOpen && !isReported) {
        if (hasSessionEnded) showErrorAfterSignIn(key, error, ssoid)
        else showFormErrorToast(key, error)
      }
      const outcome = {
        message: error,
        visit: hasSessionEnded ? '' : visit,
        sent,
        isOutcomeUnknown,
      }
      yield* put(formSaveFailed({ key, ...outcome }))
    },
  }
}

/**
 * A worker that saves a form. Watch it with `takeEvery`: every save has an outcome, and those of one form run in a
 * queue. Errors become messages for the user here. `run` may also return a message, such as one of a validation,
 * which is not reported as an error.
 */
export const formWorker = <A extends Action>(
  location: string,
  getKey: (action: A) => FormKey,
  run: (action: A, rebase: Rebase) => Generator<unknown, string | void | Outcome>,
  /** The message for an error that has none for users. */
  explain: (error: unknown) => string | undefined = () => undefined,
) =>
  quietWorker<A>(location, function* (action) {
    const key = getKey(action)
    const save = yield* beginSave(key)
    yield* inQueue(key, function* () {
      // Earlier saves may have changed the base of this one.
      const { sent } = findSubmission(yield* select(selectForm, key), save.sent)
      let outcome: Outcome
      try {
        const result = yield* run(action, (remote, enabledBy) => mergeForm(sent, remote, enabledBy))
        outcome = typeof result === 'object' ? result : { error: result }
      } catch (error) {
        const message = reportFailure(location, error)
        const reason = error instanceof UserFacingError ? undefined : explain(error)
        outcome = { error: reason || message, isOutcomeUnknown: isOutcomeUnknown(error) }
      }
      yield* save.end(outcome, sent.values)
    })
  })

/**
 * A `formWorker` that updates an existing record. It sends nothing if the user has changed nothing, unless the form
 * shows a default that the server hasn't stored yet: the action's `notStored`.
 */
export const changeWorker = <A extends Action & { payload: object }>(
  ...[location, getKey, run, explain]: Parameters<typeof formWorker<A>>
) =>
  formWorker<A>(
    location,
    getKey,
    function* (action, rebase) {
      const { notStored } = action.payload as { notStored?: unknown }
      if (notStored !== undefined || Object.keys(rebase({})).length > 0)
        return yield* run(action, rebase)
    },
    explain,
  )
