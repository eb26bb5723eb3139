/*
 * Lets the guest set a total price range with a slider under a histogram or with two number
 * fields. One reducer holds the thumbs, the texts of the fields and the top of the range, so both
 * ways of input stay in step. The store provides the prices and receives the filter, but only when
 * a drag ends or a field loses focus; the steps in between stay local. If the prices fail to load,
 * the histogram and slider collapse and the fields remain.
 */
import { useEffect, useImperativeHandle, useReducer, useState, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import { useDispatch } from 'react-redux'
import { FilterInput } from 'app/components/fields/FilterInput'
import {
  SECTION_CONTAINER_HORIZONTAL_PADDING,
  SectionContainer,
} from 'app/components/layout/SectionContainer'
import { MARKER_RADIUS, RangeSlider } from 'app/components/sliders/RangeSlider'
import { HintText } from 'app/components/text/HintText'
import { localizedCurrencySymbol, localizedNumberRounded } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import {
  selectListingsPricesState,
  selectTotalPriceHigh,
  selectTotalPriceLow,
} from 'app/records/search/searchSelectors'
import { getSearchIdle, postFiltersRequest } from 'app/records/search/searchSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { windowWidth } from 'app/theme/window'
import { Histogram } from './Histogram'
import { getBinThresholdSize, HISTOGRAM_HEIGHT } from './histogramBins'
import {
  getInitialPriceRange,
  getUpdatedMaxInputValue,
  getUpdatedMinInputValue,
  selectedPriceRangeHistogramReducer,
} from './selectedPriceRange'

export type PriceRangeHistogramHandle = {
  /** Resets the thumbs and the fields to the whole range. */
  clearFilters: () => void
}

/**
 * A number, because withTiming can't animate towards an automatic height. If the bars, the slider
 * or their margins change in height, this has to change with them.
 */
const ANIMATED_VIEW_DEFAULT_HEIGHT = HISTOGRAM_HEIGHT + 51
/**
 * The margin for half a marker and the section's padding, each counted on both sides.
 */
const SIDES = 2 * (MARKER_RADIUS + SECTION_CONTAINER_HORIZONTAL_PADDING)
const FADE = { duration: 300, easing: Easing.out(Easing.ease) }
const RESIZE = { duration: 700, easing: Easing.out(Easing.ease) }

/** If the prices fail to load, the part that needs them fades out and then collapses. */
function useCollapseAnimation(isShown: boolean) {
  // Both values start at their target, so nothing moves on the first render.
  const opacity = useSharedValue(isShown ? 1 : 0)
  const height = useSharedValue(isShown ? ANIMATED_VIEW_DEFAULT_HEIGHT : 0)
  useEffect(() => {
    opacity.set(withTiming(isShown ? 1 : 0, FADE))
    const room = withTiming(isShown ? ANIMATED_VIEW_DEFAULT_HEIGHT : 0, RESIZE)
    // The height waits for the fade: it starts to change after 300 ms and arrives after 1000 ms.
    // Without the delay the bars would be squeezed while still visible.
    height.set(withDelay(FADE.duration, room))
  }, [isShown, opacity, height])
  return useAnimatedStyle(() => ({ opacity: opacity.get(), height: height.get() }))
}

/** Filters by total price, with a histogram of the prices of all matching spaces. */
export function PriceRangeHistogram({ ref }: { ref?: Ref<PriceRangeHistogramHandle> }) {
  const dispatch = useDispatch()
  const language = useUserLocale()
  const { listingsPrices, currencyCode, isLoading, error } =
    useAppSelector(selectListingsPricesState)
  const low = useAppSelector(selectTotalPriceLow)
  const high = useAppSelector(selectTotalPriceHigh)
  // The initializer runs on mount only. Later changes of the stored limits don't reach the
  // reducer, which is why a parent needs the clearFilters handle.
  const [state, send] = useReducer(selectedPriceRangeHistogramReducer, null, () =>
    getInitialPriceRange(listingsPrices, low, high),
  )
  // An estimate for the first render; onLayout replaces it with the measured width.
  const [width, setWidth] = useState(windowWidth - SIDES)
  const collapseStyle = useCollapseAnimation(!error)
  const { dataRangeMax, selectedPriceRange } = state
  const { min, max } = selectedPriceRange

  // Without a dependency list the handle is rebuilt on each render, so clearFilters uses the
  // current dataRangeMax. It changes only the local state and dispatches no filter.
  useImperativeHandle(ref, () => ({
    clearFilters: () => send({ type: 'UPDATE_SLIDER_VALUE', min: 0, max: dataRangeMax }),
  }))

  useEffect(() => {
    // Math.max of an empty list is -Infinity, which must not become the top of the range.
    if (!listingsPrices.length) return
    // Rounded up, so that the highest price still lies within the range: 1234.5 gives 1235.
    send({ type: 'UPDATE_ON_DATA_RECEIVED', max: Math.ceil(Math.max(...listingsPrices)) })
  }, [listingsPrices])

  useEffect(() => {
    if (error) send({ type: 'UPDATE_ON_ERROR' })
  }, [error])

  // A thumb at the edge sends null instead of a number, so the filter isn't tied to the highest
  // price of the present results. With dataRangeMax at 1000, 200 to 1000 sends 200 and null, and 0
  // to 1000 sends null twice.
  const searchWithPriceRange = (from: number, to: number) => {
    dispatch(getSearchIdle())
    dispatch(
      postFiltersRequest({
        totalPriceLow: from > 0 ? from : null,
        totalPriceHigh: to < dataRangeMax ? to : null,
      }),
    )
  }

  // The width of one bar in money: 100 if the highest price is 3600, and 0 without prices.
  const thresholdSize = getBinThresholdSize(listingsPrices)
  const handleMinBlur = () => {
    // Computed here and not read back from the reducer, since the state after send is visible only
    // in the next render. The field and the search thus get the same number.
    const adjustedValue = getUpdatedMinInputValue({ ...state, thresholdSize })
    send({ type: 'BLUR_INPUT_MIN', adjustedValue })
    searchWithPriceRange(adjustedValue, max)
  }
  const handleMaxBlur = () => {
    const adjustedValue = getUpdatedMaxInputValue({ ...state, thresholdSize })
    send({ type: 'BLUR_INPUT_MAX', adjustedValue })
    // The other end comes from the selected range and not from the text of the other field.
    searchWithPriceRange(min, adjustedValue)
  }

  const formatNumber = (value: number) => localizedNumberRounded(value, language)
  // The plus sign shows that the range is open at the top. It is left out while the guest edits
  // the field, so it doesn't get into the typed text.
  const isOpenEnd = state.maxPriceInputValue === dataRangeMax && !state.userIsUpdatingInputMax
  const symbol = localizedCurrencySymbol(currencyCode, language)
  // A currency shown with several characters needs more room in front of the number.
  const inputWidth = symbol.length > 1 ? styles.wideInput : styles.input
  // Shared by both fields. The const assertion keeps the keyboard and return key names as literal
  // types, which a plain object would widen to string.
  const field = {
    editable: !isLoading,
    prefixText: symbol,
    keyboardType: 'number-pad',
    returnKeyType: 'done',
    selectTextOnFocus: true,
  } as const

  return (
    <SectionContainer
      title={localized('screens.filter.title.price_range')}
      subtitle={localized('screens.filter.price_range.total_subtitle')}
    >
      <Animated.View style={[collapseStyle, !!error && styles.gone]}>
        <View
          style={styles.prices}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        >
          <Histogram
            data={listingsPrices}
            containerWidth={width}
            priceMin={min}
            priceMax={max}
            isLoading={isLoading}
            isDefaultData={isLoading && !listingsPrices.length}
          />
          <View style={styles.slider}>
            <RangeSlider
              min={0}
              max={dataRangeMax}
              values={[min, max]}
              valueTexts={[`${symbol}${formatNumber(min)}`, `${symbol}${formatNumber(max)}`]}
              length={width}
              disabled={isLoading || !!error}
              onValuesChange={([from, to]) =>
                send({ type: 'UPDATE_SLIDER_VALUE', min: from, max: to })
              }
              onValuesChangeFinish={([from, to]) => searchWithPriceRange(from, to)}
              trackStyle={styles.track}
              selectedStyle={styles.selected}
              markerStyle={styles.marker}
            />
          </View>
        </View>
      </Animated.View>
      <View style={styles.inputs}>
        <View style={inputWidth}>
          <FilterInput
            {...field}
            label={localized('screens.filter.price_range.min_input_label')}
            value={formatNumber(state.minPriceInputValue)}
            onChangeText={(value) => send({ type: 'UPDATE_MIN_INPUT_VALUE', value })}
            onBlur={handleMinBlur}
          />
        </View>
        <View style={inputWidth}>
          <FilterInput
            {...field}
            label={localized('screens.filter.price_range.max_input_label')}
            value={formatNumber(state.maxPriceInputValue) + (isOpenEnd ? '+' : '')}
            onChangeText={(value) => send({ type: 'UPDATE_MAX_INPUT_VALUE', value })}
            onBlur={handleMaxBlur}
          />
        </View>
      </View>
      <HintText style={styles.hint}>{localized('screens.filter.price_range.hint')}</HintText>
    </SectionContainer>
  )
}

/**
 * The collapsed part stays mounted, so "gone" is needed to stop the invisible slider from taking
 * touches. The side margin of one marker radius leaves room for a marker centred on either end of
 * the track.
 */
const styles = StyleSheet.create({
  gone: { pointerEvents: 'none' },
  prices: { marginTop: 24, marginHorizontal: MARKER_RADIUS },
  // The track runs along the bottom of the bars.
  slider: { marginTop: -23 },
  track: { height: 2, backgroundColor: colorTokens.gray400 },
  selected: { backgroundColor: colorTokens.purple600 },
  marker: {
    ...shadowStyles.shadowXs,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    backgroundColor: colorTokens.baseWhite,
  },
  inputs: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 16 },
  input: { width: 104 },
  wideInput: { width: 122 },
  hint: { marginTop: 16 },
})
