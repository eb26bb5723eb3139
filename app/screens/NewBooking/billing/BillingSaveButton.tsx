/*
 * Binds the header's button to the save function and change state of useBillingForm.
 */
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { selectIsPosting } from 'app/records/fees/feesSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { useBillingForm } from './useBillingForm'

/** The button in the header of the billing form. */
export function BillingSaveButton() {
  const { isDirty, save } = useBillingForm()
  // Off during a post, so that a second press can't send the address twice. The hook comes first
  // so that it runs on every render.
  const isDisabled = useAppSelector(selectIsPosting) || !isDirty
  return (
    <SaveAddButton
      disabled={isDisabled}
      onPress={save}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(isDisabled)}
    />
  )
}
