import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { selectPrepaidMenuAddons } from 'app/screens/CustomOffer/customOfferSelectors'
import { updatePrepaidMenuAddOnCost } from 'app/screens/CustomOffer/customOfferSlice'
import { NumberInput } from 'app/components/inputs/NumberInput'
import { useAppSelector } from 'app/session/useAppSelector'
import { isOfferAmount } from './amounts'

/** What the guests have to spend on food and drinks. */
export function PrepaidMenuItemsCosts() {
  const dispatch = useDispatch()
  const items = useAppSelector(selectPrepaidMenuAddons)
  const minimum = localized('manage_booking.custom_offer.booking.min_spend_amount')
  return items.map(({ id = '', name = '', customPrice }) => (
    <NumberInput
      key={id}
      title={`${minimum}: ${name}`}
      LeftIcon="$"
      value={customPrice}
      isAllowed={isOfferAmount}
      onChange={(price) => dispatch(updatePrepaidMenuAddOnCost({ id, customPrice: Number(price) }))}
      containerStyle={styles.field}
      testID={resolveTestID(testIDs.components.spaceRentalCosts.prepaidMenuTotalInput)}
    />
  ))
}

const styles = StyleSheet.create({ field: { marginVertical: 4 } })
