import { call, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { withDefaults } from 'app/services/forms/defaults'
import { selectIsOpenAgain } from 'app/services/forms/formsSlice'
import { changeWorker } from 'app/services/forms/formWorker'
import { profileApi } from 'app/services/profile/profileApi'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'
import { getEditedListing } from './editedListingsSlice'
import { getEditedListingWorker, refetchListing } from './editedListingWorkers'
import type { editListingSubmit } from './editListingActions'
import { parseEditingError } from './editListingError'
import { loadListing } from './editListingRequests'
import type { Field } from './field'
import { fields, isOfSpace } from './fields'
import { refetchSpaces } from './refetchSpaces'

async function loadSpace(id: string, state: RootState) {
  const { data } = await profileApi.getProfileSpacesApi(ssoIdSelector(state) ?? '')
  return data.spaces.find(({ _id }) => _id === id)
}

/**
 * Saves the changes of an editor, and the defaults that it shows but the server has never stored. Merges them into
 * the current value (three-way merge).
 */
export const saveFieldWorker = changeWorker(
  'saveField',
  ({ payload }: ReturnType<typeof editListingSubmit>) => payload.form,
  function* ({ payload: { listingId, spaceId, field, form, notStored } }, rebase) {
    const { read, defaultValue, validate, load, enabledBy, save } = fields[field] as Field<
      unknown,
      unknown
    >
    const belongsToSpace = isOfSpace(field)
    const id = belongsToSpace ? spaceId : listingId
    const state = yield* select()
    const { value: localChange } = rebase<{ value?: unknown }>({})
    // A primitive replaces the stored value. Otherwise the current one is fetched: another device may have changed
    // other parts of it, or have stored a value where this editor shows a default.
    const isPrimitive = localChange !== undefined && typeof localChange !== 'object'
    const source = yield* call(() => {
      if (isPrimitive) return undefined
      if (load) return load(id, localChange ?? notStored)
      return belongsToSpace ? loadSpace(id, state) : loadListing(id)
    })
    const stored = source && withDefaults(read(source, state), defaultValue)
    const { value } = rebase({ value: stored ?? notStored }, enabledBy)
    const error = validate?.(value)
    if (!error) yield* call(save, id, value, state, stored, form)
    if (belongsToSpace) yield* refetchSpaces()
    // A validation error may come from another device's change, which the editor doesn't show yet.
    else if (error || (yield* select(selectIsOpenAgain, form))) {
      yield* call(getEditedListingWorker, getEditedListing({ _id: listingId }))
    }
    yield* refetchListing(listingId)
    if (error) return localized(`screens.edit_listing.${error}`)
  },
  parseEditingError,
)
