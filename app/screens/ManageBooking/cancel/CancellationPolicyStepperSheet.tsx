import { StyleSheet, Text, View } from 'react-native'
import { localized } from 'app/i18n/localized'
import {
  selectRefundMasterContract,
  selectRefundSpaceRentalContract,
} from 'app/screens/ManageBooking/manageBookingSelectors'
import { normalizeCancellationPolicy } from 'app/screens/ManageBooking/normalizeCancellationPolicy'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { createPolicySteps } from './createPolicySteps'
import { getRefundPercentage } from './getRefundPercentage'
import { PolicyStep } from './PolicyStep'
import { Stepper } from './Stepper'

/** Until when the open booking can be cancelled for which refund, and where that stands today. */
export function CancellationPolicyStepperSheet() {
  const master = useAppSelector(selectRefundMasterContract)
  const booking = useAppSelector(selectRefundSpaceRentalContract)?.meta?.booking
  const policy = normalizeCancellationPolicy(
    booking?.cancellation_policy,
    booking?.dts_start,
    booking?.start?.timezone?.id,
  )
  const percentage = getRefundPercentage(master)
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
    color: legacyTheme.colors.gray600,
    textAlign: 'center',
  },
})
