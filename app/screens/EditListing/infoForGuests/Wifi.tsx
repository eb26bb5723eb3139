import { testIDs } from 'app/components/testIDs/testIDs'
import { useScreenMask } from 'app/components/layout/privacyMask'
import { selectEditListingWifi } from 'app/screens/EditListing/editListingSelectors'
import { HintSection } from 'app/screens/EditListing/editor/HintSection'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { selectActiveSpace } from 'app/records/listings/listingSelectors'
import { changeWifi } from './wifiSlice'

export function Wifi() {
  // The password of the space's wifi stands here.
  useScreenMask()
  return (
    <TextEditor
      texts="info_for_guests.wifi"
      hasListingType={false}
      autoFocus={false}
      from={(state) => selectActiveSpace(state)?.wifi_instructions}
      fill={changeWifi}
      select={(state) => selectEditListingWifi(state).wifi}
      change={changeWifi}
      testID={testIDs.screens.editListingScreen.editWifiModalInput}
    >
      <HintSection />
    </TextEditor>
  )
}
