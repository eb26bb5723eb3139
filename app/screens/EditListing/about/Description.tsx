import { testIDs } from 'app/components/testIDs/testIDs'
import { editListingDescriptionSelector } from 'app/screens/EditListing/editListingSelectors'
import { helpLink } from 'app/screens/EditListing/editor/EditorHeading'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { changeDescription } from './descriptionSlice'

export const Description = () => (
  <TextEditor
    isLong
    texts="about.description"
    link={helpLink('about', 'description')}
    from={selectActiveListing}
    fill={({ description }) => changeDescription(description ?? '')}
    select={(state) => editListingDescriptionSelector(state).description}
    change={changeDescription}
    testID={testIDs.screens.editListingScreen.editDescriptionModalTextArea}
  />
)
