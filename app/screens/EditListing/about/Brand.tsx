/*
 * Edits the brand name of a space in a single text field, with the value and its handler taken
 * from useEditedField.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'

export function Brand({ space }: EditorProps) {
  // The handler is taken out of the rest so that it can be wrapped below: " Acme" is passed on as
  // "Acme", and a lone space as an empty text.
  const { change, ...name } = useEditedField('brand', space)
  return (
    <TextEditor
      {...name}
      change={(text) => change(text.trimStart())}
      placeholder={localized('screens.edit_listing.about.brand.placeholder')}
      testID={testIDs.screens.editListingScreen.editTitleModalInput}
    />
  )
}
