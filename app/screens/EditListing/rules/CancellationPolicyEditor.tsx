import { localized } from 'app/i18n/localized'
import { selectCancellationPolicy } from 'app/screens/EditListing/editListingSelectors'
import { helpLink } from 'app/screens/EditListing/editor/EditorHeading'
import { RadioEditor } from 'app/screens/EditListing/editor/RadioEditor'
import { CancellationPolicyIds } from 'app/screens/ManageBooking/refunds'
import { selectActiveSpace } from 'app/records/listings/listingSelectors'
import { changeCancellationPolicy } from './cancellationPolicySlice'

const texts = 'screens.edit_listing.rules.cancellation_policy.radio_buttons'

/** In the order of the list. The first two are recommended. */
const policies = [
  { value: CancellationPolicyIds.VeryFlexible, name: 'very_flexible' },
  { value: CancellationPolicyIds.Flexible, name: 'flexible' },
  { value: CancellationPolicyIds.Standard30Days, name: 'standard_30_day' },
  { value: CancellationPolicyIds.Standard90Days, name: 'standard_90_day' },
]

export const CancellationPolicyEditor = () => (
  <RadioEditor
    texts="rules.cancellation_policy"
    link={helpLink('rules', 'cancellation_policy', 'learn_more')}
    items={policies.map(({ value, name }, place) => ({
      key: value,
      value: value as string,
      label: localized(`${texts}.${name}.title`),
      hintText: localized(`${texts}.${name}.hint`),
      themedMessage: place < 2 ? localized(`${texts}.${name}.message`) : undefined,
    }))}
    from={selectActiveSpace}
    fill={(space) =>
      changeCancellationPolicy(space?.cancellation_policy?.id ?? CancellationPolicyIds.VeryFlexible)
    }
    select={selectCancellationPolicy}
    change={changeCancellationPolicy}
  />
)
