import { testIDs } from 'app/components/testIDs/testIDs'
import { editListingMaximumGuestsSelector } from 'app/screens/EditListing/editListingSelectors'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { changeMaximumGuests } from './maximumGuestsSlice'

export const MaximumGuests = () => (
  <TextEditor
    texts="rules.maximum_guests"
    from={selectActiveListing}
    fill={(listing) => changeMaximumGuests(String(listing.number_guests || 1))}
    select={(state) => editListingMaximumGuestsSelector(state).maximumGuests}
    change={changeMaximumGuests}
    keyboardType="numeric"
    testID={testIDs.screens.editListingScreen.maximumGuestsInput}
  />
)
