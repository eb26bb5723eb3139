/*
 * Shows the cancellation policies as radio buttons, each with a title and a hint, and a link to
 * learn more. The fixed list above the component sets their order and text keys, and the chosen id
 * goes through useEditedField.
 */
import { localized, localizedValue } from 'app/i18n/localized'
import { helpLink } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { RadioEditor } from 'app/screens/EditListing/editor/RadioEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { CancellationPolicyIds } from 'app/screens/ManageBooking/refunds'

const texts = 'screens.edit_listing.rules.cancellation_policy.radio_buttons'

/** In the order of the list. The first two are recommended. */
const policies = [
  { value: CancellationPolicyIds.VeryFlexible, name: 'very_flexible' },
  { value: CancellationPolicyIds.Flexible, name: 'flexible' },
  { value: CancellationPolicyIds.Standard30Days, name: 'standard_30_day' },
  { value: CancellationPolicyIds.Standard90Days, name: 'standard_90_day' },
] as const

export function CancellationPolicyEditor({ listing, space }: EditorProps) {
  // The policy is a field of the space, not of the listing, which here only supplies the use type
  // for the texts.
  const { value: policy, change } = useEditedField('cancellation_policy', space)
  // The extra message depends on the position: indexes 0 and 1 get one, the others undefined.
  // Reordering the policies therefore also changes which of them are recommended.
  return (
    <RadioEditor
      texts="rules.cancellation_policy"
      useType={listing.use_type}
      link={helpLink(
        { sectionVariant: 'rules', subsectionVariant: 'cancellation_policy' },
        'learn_more',
      )}
      items={policies.map(({ value, name }, index) => ({
        key: value,
        value: value as string,
        label: localized(`${texts}.${name}.title`),
        hintText: localized(`${texts}.${name}.hint`),
        themedMessage: index < 2 ? localizedValue(texts, `${name}.message`) : undefined,
      }))}
      value={policy}
      onChange={change}
    />
  )
}
