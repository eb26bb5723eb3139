/*
 * Shows a slider for the lowest and highest hourly price, with a formatted label for each end. The
 * store holds the applied range, and local state covers it only during a drag, so that dragging
 * updates the labels without changing the filter. The filter is dispatched once, when the thumb is
 * released.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { SectionContainer } from 'app/components/layout/SectionContainer'
import { RangeSliderPicker } from 'app/components/sliders/RangeSliderPicker'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { NO_PRICE_LIMIT } from 'app/records/search/searchFilter'
import {
  selectFilterPriceHigh,
  selectFilterPriceLow,
  selectFoundCurrency,
} from 'app/records/search/searchSelectors'
import { getSearchIdle, postFiltersRequest } from 'app/records/search/searchSlice'
import { useAppSelector } from 'app/session/useAppSelector'

const STEP = 50

/** Filters by hourly price. */
export function PriceRange() {
  const dispatch = useDispatch()
  const priceLow = useAppSelector(selectFilterPriceLow)
  const priceHigh = useAppSelector(selectFilterPriceHigh)
  const language = useUserLocale()
  /** The values while a thumb is dragged. */
  const [moving, setMoving] = useState<{ min: number; max: number }>()
  // With 100 and 300 in the store, dragging the lower thumb to 150 shows 150 and 300 in the
  // labels, while the slider's values prop stays at 100 and 300.
  const { min, max } = moving ?? { min: priceLow, max: priceHigh }
  const currency = useAppSelector(selectFoundCurrency)
  const formatPrice = (price: number) => localizedCurrencyNative(price, currency, language, true)

  return (
    <SectionContainer
      title={localized('screens.filter.title.price_range')}
      subtitle={localized('list_item.price_details.hourly.price')}
    >
      <View style={styles.slider}>
        <RangeSliderPicker
          min={0}
          max={NO_PRICE_LIMIT}
          step={STEP}
          values={[priceLow, priceHigh]}
          minLabel={formatPrice(min)}
          maxLabel={formatPrice(max)}
          onValuesChange={(from, to) => setMoving({ min: from, max: to })}
          onValuesChangeFinish={([from, to]) => {
            // From here on the labels read the store again, so the final numbers have to be
            // dispatched in this same handler.
            setMoving(undefined)
            dispatch(getSearchIdle())
            // Both ends are sent even if one thumb moved. An upper thumb at the end sends
            // NO_PRICE_LIMIT itself, unlike PriceRangeHistogram, which sends null.
            dispatch(postFiltersRequest({ priceLow: from, priceHigh: to }))
          }}
          testID={testIDs.screens.filter.priceRangeSliderContainer}
        />
      </View>
    </SectionContainer>
  )
}

const styles = StyleSheet.create({ slider: { marginTop: 12 } })
