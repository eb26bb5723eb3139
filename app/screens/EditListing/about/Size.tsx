/*
 * Edits the size of a space as text, in the unit that the field's value carries. The unit is shown
 * but can't be changed here: it selects the input's title and is passed to the help link.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { helpLink } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'

const texts = 'screens.edit_listing.about.size'

export function Size({ listing, space }: EditorProps) {
  // The value has two parts, text and units, and the input is bound to the text alone. The usual
  // description gives way to an error, so the two are not shown together.
  const { value, getFieldProps, error } = useEditedField('size', space)
  const { units } = value
  return (
    <TextEditor
      value={value.text}
      change={getFieldProps('text').onChange}
      error={error}
      texts="about.size"
      useType={listing.use_type}
      link={helpLink({ sectionVariant: 'about', subsectionVariant: 'size', units })}
      title={localized(`${texts}.input_title.${units}`)}
      description={error ? undefined : localized(`${texts}.input_description`)}
      keyboardType="decimal-pad"
      testID={testIDs.screens.editListingScreen.editSizeModalInput}
    />
  )
}
