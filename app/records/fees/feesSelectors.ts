import type { RootState } from 'app/session/rootState'

export const selectBillingAddressData = (state: RootState) => state.fees.billingAddress.data
export const selectHasFullBillingAddressFlag = (state: RootState) =>
  selectBillingAddressData(state).has_full_address ?? false
export const selectIsFetching = (state: RootState) => state.fees.billingAddress.isFetching
/** The last load has failed: the user may have an address that isn't loaded. */
export const selectHasBillingFailed = (state: RootState) => state.fees.billingAddress.hasFetchFailed
export const NOT_LOADED = 'account_edit.payments.billing_fetch_error'

/**
 * The text key of the error that prevents paying; undefined with a full address. A failed load has an error of its
 * own, since the user may have an address.
 */
export function selectAddressProblem(state: RootState) {
  if (selectHasFullBillingAddressFlag(state)) return undefined
  return selectHasBillingFailed(state) ? NOT_LOADED : 'screens.checkout.errors.full_billing_address'
}
export const selectBillingSaves = (state: RootState) => state.fees.billingSaves
/** The billing address is being saved. */
export const selectIsPosting = (state: RootState) => state.fees.billingAddress.isPosting
/** False until the first request has ended, and again after signing out. */
export const selectBillingAddressFetchStatus = (state: RootState) =>
  state.fees.billingAddress.hasFetched
export const selectVatAddressData = (state: RootState) => state.fees.vatAddress.data
export const selectVatAddressFetchStatus = (state: RootState) => state.fees.vatAddress.hasFetched
export const selectShowBillingAddressForm = (state: RootState) => state.fees.showBillingAddress
