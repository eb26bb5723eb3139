import { call, fork, put, take } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { CurrentRouteKey, GoBack } from 'app/navigation/navigationService'
import { whileOpen } from 'app/services/state/whileOpen'
import { clearMessage, finishLoading, setMessage, startLoading } from './apiSlice'
import {
  cancelEditListingSubmitRequest,
  editListingSubmit,
  type FieldChange,
} from './editListingActions'
import { readChangedListing } from './editedListingWorkers'
import { describeFailure, showEditListingError } from './editListingError'
import { saveField } from './saveField'

/**
 * Saves an editor and closes it. One that the host closes earlier has sent its value all the same, so
 * the listing is loaded again in either case.
 */
function* processChangeRequest(change: FieldChange) {
  yield* put(startLoading())
  const editorKey = CurrentRouteKey()
  yield* whileOpen(cancelEditListingSubmitRequest.match, function* (isOpen) {
    try {
      yield* call(saveField, change)
      // The host may have opened the help above the editor, which then stays.
      if (CurrentRouteKey() === editorKey) yield* call(GoBack)
      else if (isOpen()) yield* put(cancelEditListingSubmitRequest())
      yield* readChangedListing(change.listingId)
    } catch (error) {
      const message = describeFailure(error)
      if (!isOpen()) return tellFailure(message)
      showEditListingError(message)
      yield* put(setMessage(message))
      yield* put(cancelEditListingSubmitRequest())
    } finally {
      if (isOpen()) yield* put(finishLoading())
    }
  })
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
    yield* put(finishLoading())
  }
}
