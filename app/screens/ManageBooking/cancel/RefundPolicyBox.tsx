import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LinkedText } from 'app/components/text/LinkedText'
import { localized } from 'app/i18n/localized'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { useLinking } from 'app/services/links/useLinking'
import { selectCancellationPolicies } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { getRefundPolicyText } from './getRefundPolicyText'

/** The policy that applied to a cancelled booking. */
export function RefundPolicyBox({ bookingId, isHost }: { bookingId: string; isHost: boolean }) {
  const managed = useManagedBooking(bookingId)
  const { contracts } = managed.contractSnapshot
  const id = findContract(contracts, ContractTypes.SpaceRental)?.meta?.booking?.cancellation_policy
    ?.id
  // The contract names it in English only.
  const policyName =
    useAppSelector(selectCancellationPolicies).find((policy) => policy.id === id)?.name ??
    managed.cancellationPolicyName
  const policyText = getRefundPolicyText(managed, isHost)
  const { openCancellationAndRefundPolicy } = useLinking()
  return (
    <View style={styles.box}>
      {!!policyName && (
        <Text role="heading" aria-level={2} style={styles.name}>
          {policyName}
        </Text>
      )}
      <LinkedText
        parts={[
          policyText && `${policyText} `,
          {
            text: localized('bookings.cancel_booking.learn_more'),
            open: openCancellationAndRefundPolicy,
            testID: resolveTestID(
              testIDs.screens.manageBooking.components.refundPolicyBox.linkButton,
            ),
          },
        ]}
        style={legacyTheme.corvantiaTypography.Regular}
      />
    </View>
  )
}

const { corvantiaHeadlines } = legacyTheme

const styles = StyleSheet.create({
  box: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded6,
  },
  name: corvantiaHeadlines.H5,
})
