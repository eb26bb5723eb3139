import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Spinner } from 'app/components/buttons/Spinner'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import { useMoney } from 'app/i18n/useMoney'
import { Navigate } from 'app/navigation/navigationService'
import { useErrorDialog } from 'app/navigation/useErrorDialog'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useAnnouncement } from 'app/platform/views/announcement'
import { CardChoice } from 'app/screens/ManageBooking/CardChoice'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import {
  resetSchedulePaymentUpdate,
  updateScheduledPayment,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { usePaymentHistory } from 'app/screens/ManageBooking/usePaymentHistory'
import { useDispatchOnUnmount } from 'app/services/state/useDispatchOnUnmount'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const text = textsUnder('manage_booking.update_payment')

/** Lets the guest change the card for the second payment of a booking. */
export function UpdatePayment() {
  const dispatch = useDispatch()
  const { bookingId } = useRoute<RouteProp<ManageBookingParams, 'UpdatePayment'>>().params
  const { upcomingHistory, load } = usePaymentHistory(bookingId)
  const [scheduled] = upcomingHistory
  const money = useMoney(scheduled?.currency)
  const {
    updatedSchedPaymentPending: isPending,
    updatedSchedPayment: isSaved,
    updatedSchedPaymentFailed: hasFailed,
  } = useManagedBooking(bookingId)

  useRunWhileFocused(() => {
    if (!isSaved) return
    dispatch(resetSchedulePaymentUpdate({ bookingId }))
    Navigate('ManageBooking', { bookingId })
  }, [isSaved])
  useAnnouncement(isPending && text('saving_payment'))
  const showErrorDialog = useErrorDialog()
  const onFailure = useEffectEvent(() => {
    // There may be nothing left to pay.
    load()
    void showErrorDialog('', localized('common.exceptions.something_went_wrong'), [
      { text: localized('common.actions.alerts.ok'), style: 'cancel' },
    ])
  })
  useEffect(() => {
    if (hasFailed) onFailure()
  }, [hasFailed])
  useDispatchOnUnmount(resetSchedulePaymentUpdate({ bookingId }))

  return (
    <>
      <CardChoice
        bookingId={bookingId}
        pageTitle={text('page_title')}
        // The payment may have been made meanwhile.
        subtitle={
          scheduled &&
          localizedWithArgs(
            'manage_booking.update_payment.page_subtitle',
            money(scheduled.amount),
            scheduled.date,
          )
        }
        showCredits={false}
        buttonTitle={text('save_button')}
        onPress={() => dispatch(updateScheduledPayment({ bookingId }))}
        isLoading={isPending}
        testID={testIDs.screens.manageBooking.updatePaymentMethod.savePaymentMethodButton}
      />
      {isPending && (
        <View role="status" style={styles.cover}>
          <Spinner color={colorTokens.baseWhite} />
          <Text style={styles.saving}>{text('saving_payment')}</Text>
        </View>
      )}
    </>
  )
}

const { corvantiaHeadlines } = legacyTheme

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: colorTokens.baseBlackAt60,
  },
  saving: {
    ...corvantiaHeadlines.H5,
    color: colorTokens.baseWhite,
    maxWidth: '80%',
    textAlign: 'center',
  },
})
