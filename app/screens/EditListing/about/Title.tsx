import { testIDs } from 'app/components/testIDs/testIDs'
import { editListingTitleSelector } from 'app/screens/EditListing/editListingSelectors'
import { helpLink } from 'app/screens/EditListing/editor/EditorHeading'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { changeTitle } from './titleSlice'

export const Title = () => (
  <TextEditor
    texts="about.title"
    link={helpLink('about', 'title')}
    from={selectActiveListing}
    fill={({ title }) => changeTitle(title ?? '')}
    select={(state) => editListingTitleSelector(state).title}
    change={changeTitle}
    testID={testIDs.screens.editListingScreen.editTitleModalInput}
  />
)
