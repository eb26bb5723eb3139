/*
 * Edits the description of a listing in a long text field. A listing without a description starts
 * with an empty text, because the field needs a string, and the use type and help link are handed
 * on to TextEditor.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { helpLink } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'

export const Description = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('description', listing.description ?? '')}
    isLong
    useType={listing.use_type}
    link={helpLink({ sectionVariant: 'about', subsectionVariant: 'description' })}
    testID={testIDs.screens.editListingScreen.editDescriptionModalTextArea}
  />
)
