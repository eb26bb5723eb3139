import { testIDs } from 'app/components/testIDs/testIDs'
import { writeNumber } from 'app/i18n/localized'
import { editListingMinimumHoursSelector } from 'app/screens/EditListing/editListingSelectors'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { changeMinimumHours } from './minimumHoursSlice'

export const MinimumHours = () => (
  <TextEditor
    texts="rules.minimum_hours"
    from={selectActiveListing}
    fill={(listing) => changeMinimumHours(writeNumber(listing.minimum_duration || 1))}
    select={(state) => editListingMinimumHoursSelector(state).minimumHours}
    change={changeMinimumHours}
    keyboardType="numeric"
    testID={testIDs.screens.editListingScreen.minimumHoursInput}
  />
)
