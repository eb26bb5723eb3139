import { testIDs } from 'app/components/testIDs/testIDs'
import { selectEditListingArrival } from 'app/screens/EditListing/editListingSelectors'
import { helpLink } from 'app/screens/EditListing/editor/EditorHeading'
import { HintSection } from 'app/screens/EditListing/editor/HintSection'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { selectActiveSpace } from 'app/records/listings/listingSelectors'
import { changeArrival } from './arrivalSlice'

export const ArrivalInstructions = () => (
  <TextEditor
    isLong
    texts="info_for_guests.arrival_instructions"
    link={helpLink('info_for_guests', 'arrival_instructions')}
    hasListingType={false}
    from={(state) => selectActiveSpace(state)?.getting_there ?? ''}
    fill={changeArrival}
    select={selectEditListingArrival}
    change={changeArrival}
    testID={testIDs.screens.editListingScreen.editArrivalInstructionsTextArea}
  >
    <HintSection />
  </TextEditor>
)
