/*
 * Shows the billing address as a row that opens the billing form, or a spinner or a retry view
 * when there is no address to show. The caller supplies the fetching flag and the formatted parts,
 * while the store tells whether an address is held and whether loading it has failed. Flags
 * derived from these choose the view, and a retry dispatches the billing request again.
 */
import { ActivityIndicator, StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import {
  selectBillingAddressData,
  selectBillingAddressFetchStatus,
  selectHasBillingFailed,
} from 'app/records/fees/feesSelectors'
import { fetchBillingRequest } from 'app/records/fees/feesSlice'
import { PaymentsSection } from 'app/screens/NewBooking/savedCards/PaymentsSection'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { loaderSize } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

type Props = {
  isFetchingBilling: boolean
  /** The parts of the address, which are joined without a separator. */
  formattedBillingAddress: string[]
}

/** The billing address on the account's payments screen. */
export function BillingInformation({ isFetchingBilling, formattedBillingAddress }: Props) {
  const dispatch = useDispatch()
  // An empty record counts as no address, so the row then invites the user to add one.
  const hasProfile = Object.keys(useAppSelector(selectBillingAddressData)).length > 0
  // An address already held outweighs a failed fetch and stays on screen. The hook stands to the
  // left of && because a hook that is sometimes skipped would break React's hook order.
  const isMissing = useAppSelector(selectHasBillingFailed) && !hasProfile
  const isKnown = useAppSelector(selectBillingAddressFetchStatus) && !isMissing
  // A running fetch alone does not bring up the spinner: while isKnown is true, the section stays
  // on screen during a refetch.
  if (isFetchingBilling && !isKnown) {
    return (
      <ActivityIndicator
        aria-label={localized('spoken.loading')}
        size={loaderSize.medium}
        color={colorTokens.purple600}
      />
    )
  }
  return (
    <PaymentsSection
      title={localized('account_edit.payments.credits.billing_title')}
      description={localized('account_edit.payments.credits.billing_description')}
    >
      {isMissing ? (
        <LoadFailure onRetry={() => void dispatch(fetchBillingRequest())} />
      ) : (
        <TouchableOpacity
          role="button"
          activeOpacity={opacityTokens.active}
          onPress={() => Navigate('BillingFormScreen')}
          style={styles.row}
        >
          <Text style={styles.address}>
            {hasProfile
              ? // A street without a unit ends with a space.
                formattedBillingAddress.join('').replace(' ,', ',')
              : localized('account_edit.payments.credits.billing_add_text')}
          </Text>
          <ForwardArrowIcon width={15} height={15} />
        </TouchableOpacity>
      )}
    </PaymentsSection>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  address: { ...typography.body2, flex: 1 },
})
