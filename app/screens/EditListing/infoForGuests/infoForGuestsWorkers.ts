import { editListingInfoForGuestsApi as api } from 'app/screens/EditListing/editListingRequests'
import {
  selectEditListingArrival,
  selectEditListingParking,
  selectEditListingWifi,
} from 'app/screens/EditListing/editListingSelectors'
import { saveToSpace } from 'app/screens/EditListing/saveField'

export const changeParkingWorker = saveToSpace({
  refusal: [
    (state) => {
      const { hasParkingOptions, description } = selectEditListingParking(state)
      return hasParkingOptions && !description.isValid
    },
    'info_for_guests.parking.description_error_message',
  ],
  request: api.updateParkingApi,
  body: (state) => {
    const { hasParkingOptions, parkingOptions, description } = selectEditListingParking(state)
    return {
      parking_info: {
        is_available: hasParkingOptions,
        ...(hasParkingOptions && { types: parkingOptions, description: description.value }),
      },
    }
  },
})

export const changeArrivalWorker = saveToSpace({
  request: api.updateArrivalApi,
  body: (state) => ({ getting_there: selectEditListingArrival(state).value }),
})

export const changeWifiWorker = saveToSpace({
  request: api.updateWifiApi,
  body: (state) => ({ wifi_instructions: selectEditListingWifi(state).wifi.value }),
})
