import { useAppSelector } from 'app/session/useAppSelector'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { selectBillingAddressForm, selectIsPosting } from 'app/screens/NewBooking/feesSelectors'
import { SubmitBillingFormSubject$ } from './SubmitBillingFormSubject'

/** Stands in the header of the billing form. */
export function BillingSaveButton() {
  const { isFormDirty } = useAppSelector(selectBillingAddressForm)
  const isDisabled = useAppSelector(selectIsPosting) || !isFormDirty
  return (
    <SaveAddButton
      disabled={isDisabled}
      onPress={() => SubmitBillingFormSubject$.next()}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(isDisabled)}
    />
  )
}
