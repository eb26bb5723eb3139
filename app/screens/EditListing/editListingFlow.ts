import { call, cancel, fork, put, select, take } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { CurrentRouteKey, GoBack } from 'app/navigation/navigationService'
import { selectActiveListingId } from 'app/records/listings/listingSelectors'
import { getListing } from 'app/records/listings/listingsSlice'
import { clearMessage, finishLoading, setMessage, startLoading } from './apiSlice'
import type { ContentKey } from './contentKeys'
import { cancelEditListingSubmitRequest, editListingSubmit } from './editListingActions'
import { describeFailure, showEditListingError } from './editListingError'
import { submitWorkers } from './submitWorkers'

/** Their values go to the editor below, which is saved itself. */
const partsOfAnEditor: ContentKey[] = ['add_edit_amenity', 'attendee_maximum_guests']

/** Runs for as long as the editor is open. */
function* watchEditor() {
  yield* take(cancelEditListingSubmitRequest)
  yield* put(finishLoading())
}

/**
 * Saves an editor and closes it. One that the host closes earlier has sent its value all the same, so
 * the listing is loaded again in either case.
 */
export function* processChangeRequest(contentType: ContentKey) {
  yield* put(startLoading())
  const listingId = yield* select(selectActiveListingId)
  const editorKey = CurrentRouteKey()
  const editor = yield* fork(watchEditor)
  try {
    const save = submitWorkers[contentType]
    if (!save) throw new Error('No workers were found. Please add for ur case :)')
    yield* call(save)
    // The host may have opened the help above the editor, which then stays.
    if (CurrentRouteKey() === editorKey) yield* call(GoBack)
    else if (editor.isRunning()) yield* put(cancelEditListingSubmitRequest())
    if (partsOfAnEditor.includes(contentType)) return
    const isListingOpen = (yield* select(selectActiveListingId)) === listingId
    if (isListingOpen) yield* put(getListing({ listingId }))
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
