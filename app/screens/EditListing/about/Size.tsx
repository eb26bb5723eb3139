import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, writeNumber } from 'app/i18n/localized'
import { helpLink } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectAreaUnits } from './areaUnits'

const texts = 'screens.edit_listing.about.size'

export function Size({ listing, space }: EditorProps) {
  const units = useAppSelector((state) => selectAreaUnits(state, space?.country))
  const { value, change, refusal } = useEditedField('size', {
    units,
    // A size that was converted from the other unit may have any number of decimals.
    text: writeNumber(Number((space?.[units] ?? 0).toFixed(2))),
  })
  return (
    <TextEditor
      value={value.text}
      change={(text) => change({ units, text })}
      refusal={refusal}
      texts="about.size"
      useType={listing.use_type}
      link={helpLink({ sectionVariant: 'about', subsectionVariant: 'size', units })}
      title={localized(`${texts}.input_title.${units}`)}
      description={refusal ? undefined : localized(`${texts}.input_description`)}
      keyboardType="numeric"
      testID={testIDs.screens.editListingScreen.editSizeModalInput}
    />
  )
}
