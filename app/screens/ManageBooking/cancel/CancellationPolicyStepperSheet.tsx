/*
 * Renders the steps of a booking's cancellation policy from contracts that useManagedBooking reads
 * for the booking id. The space rental contract gives the policy, the start and its time zone,
 * while the master contract gives the refund percentage. Both go into createPolicySteps, whose
 * steps become the Stepper's content. Nothing is requested here, so the contracts have to be
 * loaded elsewhere.
 */
import { StyleSheet, Text, View } from 'react-native'
import { localized } from 'app/i18n/localized'
import { normalizeCancellationPolicy } from 'app/screens/ManageBooking/normalizeCancellationPolicy'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { createPolicySteps } from './createPolicySteps'
import { getRefundPercentage } from './getRefundPercentage'
import { PolicyStep } from './PolicyStep'
import { Stepper } from './Stepper'

/** The deadlines of the cancellation policy with their refunds, and the refund that applies now. */
export function CancellationPolicyStepperSheet({ bookingId }: { bookingId: string }) {
  const { refundMasterContract, refundSpaceRentalContract } = useManagedBooking(bookingId)
  const booking = refundSpaceRentalContract?.meta?.booking
  // The contract may be missing, in which case three undefined values are passed and the policy
  // may be empty too, hence the optional access further down.
  const policy = normalizeCancellationPolicy(
    booking?.cancellation_policy,
    booking?.dts_start,
    booking?.start?.timezone?.id,
  )
  const percentage = getRefundPercentage(refundMasterContract)
  // The steps and the index of the active one come from one call, so they must be passed to the
  // Stepper together. The note below them needs both a half refund in the policy and a current
  // percentage of exactly 50; at 100 it is left out.
  const { steps, activeStep } = createPolicySteps(policy, percentage)
  return (
    <View style={styles.sheet}>
      <Stepper
        activeStep={activeStep}
        steps={steps.map((step) => ({ content: <PolicyStep {...step} /> }))}
      />
      {!!policy?.halfRefund && percentage === 50 && (
        <Text style={styles.note}>{localized('bookings.cancel_booking.excluding_fees')}</Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 24 },
  note: {
    ...legacyTheme.corvantiaTypography.Small,
    marginTop: 24,
    color: colorTokens.gray600,
    textAlign: 'center',
  },
})
