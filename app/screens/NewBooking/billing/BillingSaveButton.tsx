import { useAppSelector } from 'app/session/useAppSelector'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { selectBillingAddressForm, selectIsPosting } from 'app/screens/NewBooking/feesSelectors'

/** Stands in the header of the billing form. */
export function BillingSaveButton() {
  const { isFormDirty, onSubmit } = useAppSelector(selectBillingAddressForm)
  const isDisabled = useAppSelector(selectIsPosting) || !isFormDirty
  return (
    <SaveAddButton
      disabled={isDisabled}
      onPress={() => onSubmit?.()}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(isDisabled)}
    />
  )
}
