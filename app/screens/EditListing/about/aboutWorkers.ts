/*
 * Saves the fields of the "about" section, with one worker for each field. Most are built by
 * saveToListing or saveToSpace from a request, a body read from the state and, where a value can
 * be unfit, a refusal: a condition paired with the key of its message. The brand name has a
 * generator of its own, because it takes other arguments and reloads the spaces afterwards.
 */
import { toPlainNumber } from 'app/i18n/plainNumber'
import { call, select } from 'typed-redux-saga'
import {
  editListingAboutApi as api,
  updateSpacesRequest,
} from 'app/screens/EditListing/editListingRequests'
import {
  editListingDescriptionSelector,
  editListingTitleSelector,
  selectEditListingInstantBookVariant,
  selectEditListingSecurityDevices,
  selectEditListingSize,
} from 'app/screens/EditListing/editListingSelectors'
import { reloadSpaces, saveToListing, saveToSpace } from 'app/screens/EditListing/saveField'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { selectEditListingBrandName, selectEditListingBrandNameValidityError } from './brandName'
import { instantBookVariants } from './instantBookSlice'

export const changeTitleWorker = saveToListing({
  refusal: [(state) => !editListingTitleSelector(state).title.isValid, 'about.title.input_error'],
  request: api.updateTitleApi,
  body: (state) => ({ title: editListingTitleSelector(state).title.value }),
})

/**
 * There is no refusal here, so an empty description may be saved, unlike an empty title.
 */
export const changeDescriptionWorker = saveToListing({
  request: api.updateDescriptionApi,
  body: (state) => ({ description: editListingDescriptionSelector(state).description.value }),
})

export const changeInstantBookWorker = saveToListing({
  request: api.updateInstantBookApi,
  // The server takes a boolean: the variant 'on' becomes true and 'off' becomes false.
  body: (state) => ({
    is_instant_book_enabled:
      selectEditListingInstantBookVariant(state) === instantBookVariants.INSTANT_BOOK_ON,
  }),
})

export const changeSizeWorker = saveToSpace({
  refusal: [(state) => !selectEditListingSize(state).size.isValid, 'about.size.input_error'],
  request: api.updateSizeApi,
  // The unit serves as the name of the sent field. With units 'sqm' and the text '50', the body
  // has the single key sqm, holding the plain form of 50.
  body: (state) => {
    const { units, value } = selectEditListingSize(state).size
    return { [units]: toPlainNumber(value) }
  },
})

export const changeSecurityDevicesWorker = saveToSpace({
  refusal: [
    (state) => {
      // A missing description matters only if there are devices. With the flag off, even an empty
      // one passes.
      const { hasCamerasRecordingDevices, description } = selectEditListingSecurityDevices(state)
      return hasCamerasRecordingDevices && !description.isValid
    },
    'about.security_devices.input_error',
  ],
  request: api.updateSecurityDevicesApi,
  // Without devices the spread of false adds nothing, so the body is { surveillance_info: {
  // has_surveillance: false } } and a text typed earlier is not sent.
  body: (state) => {
    const { hasCamerasRecordingDevices, description } = selectEditListingSecurityDevices(state)
    return {
      surveillance_info: {
        has_surveillance: hasCamerasRecordingDevices,
        ...(hasCamerasRecordingDevices && { description: description.value }),
      },
    }
  },
})

export function* changeBrandNameWorker() {
  // The selector gives a message key, or a falsy value if the name may be saved. Throwing here
  // stops the worker before any request.
  const refusal = yield* select(selectEditListingBrandNameValidityError)
  if (refusal) throw new Error(refusal)
  const { parentSpaceId } = yield* select(selectActiveListing)
  yield* call(updateSpacesRequest, parentSpaceId, yield* select(selectEditListingBrandName))
  // The reload has to come after the update, or it could bring back the old name.
  yield* reloadSpaces()
}
