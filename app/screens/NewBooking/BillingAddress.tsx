/*
 * Reads the billing address and its loading state from the store and shows the address with a
 * change label, a prompt to enter one, or a load error with a retry. A full address stays visible
 * above the error if a load has failed. The component doesn't start the first load itself: it
 * fetches only on a retry. A tap on the box opens the form and passes on the ID of the offered
 * booking.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { TouchableOpacity } from 'app/platform/views/touchable'
import {
  selectBillingAddressData,
  selectHasBillingFailed,
  selectHasFullBillingAddressFlag,
  selectIsFetching,
} from 'app/records/fees/feesSelectors'
import { fetchBillingRequest } from 'app/records/fees/feesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.billingAddress

type Props = {
  containerStyle?: StyleProp<ViewStyle>
  /** The booking that the host's offer is for. The price of an offer may change with the address. */
  offeredBookingId?: string
}

/** Shows the billing address before a payment, and opens its form. */
export function BillingAddress({ containerStyle, offeredBookingId }: Props) {
  const dispatch = useDispatch()
  const hasFailed = useAppSelector(selectHasBillingFailed)
  const isLoading = useAppSelector(selectIsFetching)
  // Given to LoadFailure as its retry. `void` drops what dispatch returns, so the handler itself
  // returns nothing.
  const load = () => void dispatch(fetchBillingRequest())
  // The address text built below is shown only if this flag is set. Otherwise the box shows the
  // prompt, whatever parts the store already holds.
  const isFull = useAppSelector(selectHasFullBillingAddressFlag)
  const { street, unit, city, state, zip, country } = useAppSelector(selectBillingAddressData)
  // Empty parts are dropped before joining, so they leave no double spaces. The comma belongs to
  // the zip and disappears with it: "1 Main St", no unit, "Austin", "TX", "78701" and "US" give "1
  // Main St Austin TX 78701, US".
  const address = [street, unit, city, state, zip && `${zip},`, country].filter(Boolean).join(' ')
  return (
    <ReplayMask style={[styles.block, containerStyle]}>
      <Text role="heading" aria-level={2} style={typography.headline1M}>
        {localized('components.billing_address.title')}
      </Text>
      {/* If loading has failed, the user may have an address, so they aren't asked to enter one. */}
      {(isFull || !hasFailed) && (
        <TouchableOpacity
          role="button"
          activeOpacity={opacityTokens.active}
          onPress={() => Navigate('BillingFormScreen', { offeredBookingId })}
          style={styles.box}
          testID={resolveTestID(ids.button)}
        >
          <Text
            numberOfLines={isFull ? 1 : undefined}
            style={styles.address}
            testID={resolveTestID(ids.buttonLabel)}
          >
            {isFull ? address : localized('components.billing_address.empty.button_label')}
          </Text>
          <View style={styles.end}>
            {isFull && (
              <Text style={typography.body2M}>
                {localized('components.billing_address.change_address')}
              </Text>
            )}
            <ForwardArrowIcon width={7} height={14} testID={resolveTestID(ids.arrowIcon)} />
          </View>
        </TouchableOpacity>
      )}
      {hasFailed && <LoadFailure onRetry={load} isRetrying={isLoading} />}
    </ReplayMask>
  )
}

/**
 * Only the address may shrink, so a long one is cut off on its single line and doesn't push the
 * arrow out of the box. The box has a minimum height, not a fixed one, because the prompt has no
 * line limit and may wrap.
 */
const styles = StyleSheet.create({
  block: { gap: 12 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 53,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded4,
  },
  address: { ...typography.body2, flexShrink: 1 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 12 },
})
