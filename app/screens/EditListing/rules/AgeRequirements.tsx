/*
 * Lets the host choose the minimum age of guests from a list of radio buttons. The choices are
 * computed, and useEditedField supplies the chosen value and takes the changes.
 */
import { Separator } from 'app/components/layout/Separator'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { RadioEditor } from 'app/screens/EditListing/editor/RadioEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'

const OLDEST = 21
const texts = 'screens.edit_listing.rules.age_requirements.radio_buttons'

/** All ages first, then the minimum ages in descending order. */
const getAges = () =>
  Array.from({ length: OLDEST + 1 }, (_, index) => {
    // Index 0 stays 0 because of `&&` and stands for all ages. After it, index 1 gives 22 - 1 = 21
    // and index 21 gives 1, so there are 22 choices.
    const value = String(index && OLDEST + 1 - index)
    const label = index ? localizedWithArgs(`${texts}.ages`, value) : localized(`${texts}.all_ages`)
    return { key: value, value, label }
  })

export function AgeRequirements({ listing }: EditorProps) {
  const { value, change } = useEditedField('age_requirements', listing)
  return (
    <>
      <RadioEditor
        texts="rules.age_requirements"
        useType={listing.use_type}
        items={getAges()}
        value={value}
        onChange={change}
      />
      <Separator size={40} />
    </>
  )
}
