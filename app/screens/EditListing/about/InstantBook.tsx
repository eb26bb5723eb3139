/*
 * Turns instant booking of a listing on or off with two radio buttons. The field holds a boolean
 * while the buttons work with 'on' and 'off', so the value is translated on its way in and back
 * again on its way out.
 */
import { localized } from 'app/i18n/localized'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { RadioEditor } from 'app/screens/EditListing/editor/RadioEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { useLinking } from 'app/services/links/useLinking'

/**
 * The value of a button completes this key, as in "radio_buttons.on.title", so a renamed value
 * needs renamed texts as well.
 */
const texts = 'screens.edit_listing.about.instant_book.radio_buttons'

export function InstantBook({ listing }: EditorProps) {
  const { openInstantBookGuidelinesURL } = useLinking()
  // An unset value is falsy and therefore selects 'off'.
  const { value: isOn, change } = useEditedField('instant_book', listing)
  return (
    <RadioEditor
      texts="about.instant_book"
      useType={listing.use_type}
      link={{
        text: localized('screens.edit_listing.buttons.learn_more'),
        onPress: openInstantBookGuidelinesURL,
      }}
      items={(['on', 'off'] as const).map((value) => ({
        key: value,
        value,
        label: localized(`${texts}.${value}.title`),
        hintText: localized(`${texts}.${value}.hint`),
      }))}
      value={isOn ? 'on' : 'off'}
      onChange={(value) => change(value === 'on')}
    />
  )
}
