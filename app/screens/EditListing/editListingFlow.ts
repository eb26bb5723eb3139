import { call, cancel, fork, put, select, take } from 'typed-redux-saga'
import { GoBack } from 'app/navigation/navigationService'
import { selectActiveListingId } from 'app/screens/Listing/listingSelectors'
import { getListing } from 'app/screens/Listing/listingsSlice'
import { clearMessage, finishLoading, setMessage, startLoading } from './apiSlice'
import type { ContentKey } from './contentKeys'
import { cancelEditListingSubmitRequest, editListingSubmit } from './editListingActions'
import { describeFailure, showEditListingError } from './editListingError'
import { submitWorkers } from './submitWorkers'

/** Their values go to the editor below, which is saved itself. */
const partsOfAnEditor: ContentKey[] = ['add_edit_amenity', 'attendee_maximum_guests']

export function* processChangeRequest(contentType: ContentKey) {
  yield* put(startLoading())
  try {
    const save = submitWorkers[contentType]
    if (!save) throw new Error('No workers were found. Please add for ur case :)')
    yield* call(save)
    yield* call(GoBack)
    if (partsOfAnEditor.includes(contentType)) return
    const listingId = yield* select(selectActiveListingId)
    yield* put(getListing({ listingId }))
  } catch (error) {
    const message = describeFailure(error)
    showEditListingError(message)
    yield* put(setMessage(message))
    yield* put(cancelEditListingSubmitRequest())
  } finally {
    yield* put(finishLoading())
  }
}

/**
 * Saves one editor at a time. Until the editor has closed, or its save has failed, further presses of
 * Save are ignored. An editor that closes earlier ends its save.
 */
export function* editListingFlow() {
  while (true) {
    const { payload } = yield* take(editListingSubmit)
    yield* put(clearMessage())
    const save = yield* fork(processChangeRequest, payload)
    yield* take(cancelEditListingSubmitRequest)
    yield* cancel(save)
  }
}
