/*
 * Shows a numeric text editor for how many guests a listing admits.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'

/**
 * `||` replaces 0 as well as a missing number, so both give "1", while 8 gives "8".
 */
export const MaximumGuests = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('maximum_guests', String(listing.number_guests || 1))}
    useType={listing.use_type}
    keyboardType="numeric"
    testID={testIDs.screens.editListingScreen.maximumGuestsInput}
  />
)
