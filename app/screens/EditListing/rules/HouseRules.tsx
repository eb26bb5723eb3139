/*
 * Shows a text editor for the house rules of a listing. What `useEditedField` returns for the
 * stored rules is spread into the editor, next to a help link for the same section.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { helpLink } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'

export const HouseRules = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('house_rules', listing.rules)}
    isLong
    useType={listing.use_type}
    link={helpLink({ sectionVariant: 'rules', subsectionVariant: 'house_rules' })}
    testID={testIDs.screens.editListingScreen.houseRulesTextArea}
  />
)
