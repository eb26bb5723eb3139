/*
 * Connects the explanation of total prices to the manager that tracks which tips were shown. The
 * caller decides when to run the returned function.
 */
import { StyleSheet } from 'react-native'
import { useShouldSeeTotalPrice } from 'app/analytics/useExperimentValues'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { nuxKey } from 'app/components/tips/nuxKey'
import { useNuxManager } from 'app/components/tips/useNuxManager'
import { TotalPriceEduNux } from './TotalPriceEduNux'

/** Returns a function that explains total prices, once per device. Only the sheet's button closes it. */
export function useTotalPriceEducationNux() {
  const shouldSeeTotalPrice = useShouldSeeTotalPrice()
  const { consumeNuxIfAvailable } = useNuxManager()
  // With the usual ways of closing turned off, the content has to close the sheet itself, or the
  // guest would be stuck in it.
  const show = () =>
    openGenericSheet(<TotalPriceEduNux />, {
      showCloseButton: false,
      roundedTopCorners: true,
      containerStyle: styles.sheet,
      showHandle: false,
      enablePanDownToClose: false,
      backdropPressBehavior: 'none',
    })
  // While total prices are switched off the tip isn't consumed, so it remains available for later.
  return () => {
    if (shouldSeeTotalPrice) consumeNuxIfAvailable(nuxKey.TotalPriceEducation, show, false)
  }
}

const styles = StyleSheet.create({ sheet: { paddingHorizontal: 24 } })
