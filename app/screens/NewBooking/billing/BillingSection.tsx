/*
 * Lets a guest pick the billing country, and for Canada a province, while booking a listing. It
 * requests the address, the tax record and the user's own spaces, then starts processBilling,
 * whose worker sets a default or saves the choice. Picks are made on a separate screen, whose
 * result is written to the store under the listing's ID. The changed store values then start the
 * worker again, so no handler here saves anything itself.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { COUNTRY_CA } from 'app/basics/constants'
import { localized } from 'app/i18n/localized'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import {
  processBilling,
  updateBillingUserUpdated,
  updateSelectedBillingCountry,
  updateSelectedBillingState,
} from 'app/records/bookingInProgress/billingSlice'
import {
  selectSelectedBillingCountry,
  selectSelectedBillingState,
} from 'app/records/bookingInProgress/newBookingSelectors'
import {
  selectBillingAddressFetchStatus,
  selectVatAddressFetchStatus,
} from 'app/records/fees/feesSelectors'
import { fetchBillingRequest, fetchVatRequest } from 'app/records/fees/feesSlice'
import { billingResult } from 'app/screens/NewBooking/billingResult'
import {
  getSpaceCountryStatusRequest,
  selectSpaceCountryStatus,
} from 'app/screens/NewBooking/spaceCountrySlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/** The billing country and province, which may change the processing fee. A choice is saved at once. */
export function BillingSection({ listingId }: { listingId: string }) {
  const dispatch = useDispatch()
  const ssoId = useAppSelector(ssoIdSelector)
  const isBillingFetched = useAppSelector(selectBillingAddressFetchStatus)
  const isVatFetched = useAppSelector(selectVatAddressFetchStatus)
  // Not used in the output. As a dependency of the second effect, it starts the worker again when
  // the user's spaces arrive, since they can decide the default country.
  const ownSpaces = useAppSelector(selectSpaceCountryStatus)
  const country = useAppSelector((state) => selectSelectedBillingCountry(state, listingId))
  const state = useAppSelector((state) => selectSelectedBillingState(state, listingId))
  const isFetched = isBillingFetched && isVatFetched
  const isFocused = useIsFocused()
  const expectResult = billingResult.useResultListener()

  // The requests wait for the user's ID, because the workers put it into the request paths.
  useEffect(() => {
    if (!ssoId) return
    dispatch(fetchBillingRequest())
    dispatch(fetchVatRequest())
    dispatch(getSpaceCountryStatusRequest())
  }, [dispatch, ssoId])
  // Both records must be fetched first, or the worker could take an address that is still loading
  // for a missing one. The effect depends on the country and province because the worker saves a
  // default only on the run after the one that sets it.
  useEffect(() => {
    if (isFocused && isFetched) dispatch(processBilling({ listingId }))
  }, [isFocused, isFetched, ownSpaces, country, state, dispatch, listingId])

  function pickCountry() {
    // The returned askedBy travels through the route params, and SelectBilling hands it back with
    // the chosen row, which ties the result to this callback.
    const askedBy = expectResult((chosen) => {
      dispatch(updateSelectedBillingCountry({ listingId, country: chosen }))
      // A province belongs to its country, so a new country clears it. After a change to Canada,
      // the worker therefore saves nothing until a province is picked.
      dispatch(updateSelectedBillingState({ listingId, state: null }))
      dispatch(updateBillingUserUpdated({ listingId }))
    })
    Navigate('SelectBillingScreen', {
      askedBy,
      selectionType: 'country',
      selectedBillingCountry: country,
    })
  }
  function pickState() {
    const askedBy = expectResult((chosen) => {
      dispatch(updateSelectedBillingState({ listingId, state: chosen }))
      dispatch(updateBillingUserUpdated({ listingId }))
    })
    // The country goes along with the province because its zones are the rows that SelectBilling
    // lists.
    Navigate('SelectBillingScreen', {
      askedBy,
      selectionType: 'state',
      selectedBillingCountry: country,
      selectedBillingState: state,
    })
  }

  // This return must stay below the hooks, since returning before some of them would change the
  // hook order between renders.
  if (!isFetched) return null
  const countryTitle = localized('screens.checkout.title.billing.country')
  return (
    <View style={styles.section}>
      <Row
        title={countryTitle}
        value={country?.name}
        placeholder={countryTitle}
        onPress={pickCountry}
      />
      {country?.code === COUNTRY_CA && (
        <Row
          title={localized('screens.checkout.title.billing_province')}
          value={state?.name}
          placeholder={localized('screens.checkout.label.add_billing_province')}
          onPress={pickState}
        />
      )}
    </View>
  )
}

type RowProps = { title: string; value?: string; placeholder: string; onPress: () => void }

/**
 * Without a value, the box shows the grey placeholder, and trim removes the space left after the
 * title in the spoken label.
 */
const Row = ({ title, value, placeholder, onPress }: RowProps) => (
  <View style={styles.row}>
    <Text style={typography.body2M}>{title}</Text>
    <TouchableOpacity
      role="button"
      aria-label={`${title} ${value ?? ''}`.trim()}
      activeOpacity={opacityTokens.active}
      onPress={onPress}
      style={styles.box}
    >
      <Text numberOfLines={1} style={[styles.value, !value && styles.placeholder]}>
        {value || placeholder}
      </Text>
      <ForwardArrowIcon />
    </TouchableOpacity>
  </View>
)

const styles = StyleSheet.create({
  section: { gap: 24 },
  row: { gap: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded4,
  },
  value: { ...typography.body2, flex: 1 },
  placeholder: { color: colorTokens.gray600 },
})
