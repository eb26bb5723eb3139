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

/** Stores what an editor has changed, and what it shows though nobody has ever stored it. */
export const saveFieldWorker = changeWorker(
  'saveField',
  ({ payload }: ReturnType<typeof editListingSubmit>) => payload.form,
  function* ({ payload: { listingId, spaceId, field, form, notStored } }, rebase) {
    const { read, defaultValue, refuse, load, enabledBy, save } = fields[field] as Field<
      unknown,
      unknown
    >
    const ofSpace = isOfSpace(field)
    const id = ofSpace ? spaceId : listingId
    const state = yield* select()
    const { value: typed } = rebase<{ value?: unknown }>({})
    // Another device may have stored other parts of the value since, or what nobody has typed here.
    const isWhole = typed !== undefined && typeof typed !== 'object'
    const source = yield* call(() => {
      if (isWhole) return undefined
      if (load) return load(id, typed ?? notStored)
      return ofSpace ? loadSpace(id, state) : loadListing(id)
    })
    const now = source && withDefaults(read(source, state), defaultValue)
    const { value } = rebase({ value: now ?? notStored }, enabledBy)
    const refusal = refuse?.(value)
    if (!refusal) yield* call(save, id, value, state, now, form)
    if (ofSpace) yield* refetchSpaces()
    // A refused editor doesn't show yet what another device has put in its way.
    else if (refusal || (yield* select(selectIsOpenAgain, form))) {
      yield* call(getEditedListingWorker, getEditedListing({ _id: listingId }))
    }
    yield* refetchListing(listingId)
    if (refusal) return localized(`screens.edit_listing.${refusal}`)
  },
  parseEditingError,
)
