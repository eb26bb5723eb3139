/*
 * Edits the title of a listing in a text field. A listing without a title starts with an empty
 * text, because the field needs a string, and the help link leads to the part about titles.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { helpLink } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'

export const Title = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('title', listing.title ?? '')}
    useType={listing.use_type}
    link={helpLink({ sectionVariant: 'about', subsectionVariant: 'title' })}
    testID={testIDs.screens.editListingScreen.editTitleModalInput}
  />
)
