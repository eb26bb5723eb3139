import { call, cancel, fork, put, take } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { CurrentRouteKey, GoBack } from 'app/navigation/navigationService'
import { getListing } from 'app/records/listings/listingsSlice'
import { clearMessage, finishLoading, setMessage, startLoading } from './apiSlice'
import {
  cancelEditListingSubmitRequest,
  editListingSubmit,
  type FieldChange,
} from './editListingActions'
import { describeFailure, showEditListingError } from './editListingError'
import { saveField } from './saveField'

/** Runs for as long as the editor is open. */
function* watchEditor() {
  yield* take(cancelEditListingSubmitRequest)
  yield* put(finishLoading())
}

/**
 * Saves an editor and closes it. One that the host closes earlier has sent its value all the same, so
 * the listing is loaded again in either case.
 */
function* processChangeRequest(change: FieldChange) {
  yield* put(startLoading())
  const editorKey = CurrentRouteKey()
  const editor = yield* fork(watchEditor)
  try {
    yield* call(saveField, change)
    // The host may have opened the help above the editor, which then stays.
    if (CurrentRouteKey() === editorKey) yield* call(GoBack)
    else if (editor.isRunning()) yield* put(cancelEditListingSubmitRequest())
    yield* put(getListing({ listingId: change.listingId }))
  } catch (error) {
    const message = describeFailure(error)
    if (!editor.isRunning()) return tellFailure(message)
    showEditListingError(message)
    yield* put(setMessage(message))
    yield* put(cancelEditListingSubmitRequest())
  } finally {
    if (editor.isRunning()) yield* put(finishLoading())
    yield* cancel(editor)
  }
}

/**
 * Saves one editor at a time. Until the editor has closed, or its save has failed, further presses of
 * Save are ignored.
 */
export function* editListingFlow() {
  while (true) {
    const { payload } = yield* take(editListingSubmit)
    yield* put(clearMessage())
    yield* fork(processChangeRequest, payload)
    yield* take(cancelEditListingSubmitRequest)
  }
}
