/** What the section of total prices shows before it is applied to the search. */
type SelectedPriceRange = {
  /** The top of the slider, which stands for no maximum. */
  dataRangeMax: number
  selectedPriceRange: { min: number; max: number }
  minPriceInputValue: number
  maxPriceInputValue: number
  userIsUpdatingInputMax: boolean
}

export type PriceRangeMessage =
  | { type: 'UPDATE_SLIDER_VALUE'; min: number; max: number }
  | { type: 'UPDATE_MIN_INPUT_VALUE' | 'UPDATE_MAX_INPUT_VALUE'; value: string }
  | { type: 'BLUR_INPUT_MIN' | 'BLUR_INPUT_MAX'; adjustedValue: number }
  | { type: 'UPDATE_ON_DATA_RECEIVED'; max: number }
  | { type: 'UPDATE_ON_ERROR' }

const DEFAULT_MAX = 10000

const show = (min: number, max: number, dataRangeMax: number): SelectedPriceRange => ({
  dataRangeMax,
  selectedPriceRange: { min, max },
  minPriceInputValue: min,
  maxPriceInputValue: max,
  userIsUpdatingInputMax: false,
})

export function getInitialPriceRange(prices: number[], low: number | null, high: number | null) {
  const top = prices.length ? Math.max(...prices) : DEFAULT_MAX
  return show(low ?? 0, high ?? top, top)
}

/**
 * Reads an amount however the locale groups it; NaN when it is none. An empty field is 0.
 * @internal
 */
export const convertFormattedCurrencyStringToNumber = (text: string) =>
  Number(text.replace(/[\s,.+]/g, ''))

export function selectedPriceRangeHistogramReducer(
  state: SelectedPriceRange,
  message: PriceRangeMessage,
): SelectedPriceRange {
  const { selectedPriceRange: selected, dataRangeMax } = state
  switch (message.type) {
    case 'UPDATE_SLIDER_VALUE':
      return {
        ...state,
        selectedPriceRange: { min: message.min, max: message.max },
        minPriceInputValue: message.min,
        maxPriceInputValue: message.max,
      }
    case 'UPDATE_MIN_INPUT_VALUE': {
      const value = convertFormattedCurrencyStringToNumber(message.value)
      if (!Number.isFinite(value)) return state
      const min = value < selected.max ? value : selected.min
      return { ...state, minPriceInputValue: value, selectedPriceRange: { ...selected, min } }
    }
    case 'UPDATE_MAX_INPUT_VALUE': {
      const value = convertFormattedCurrencyStringToNumber(message.value)
      if (!Number.isFinite(value)) return state
      const max = selected.min < value && value <= dataRangeMax ? value : selected.max
      return {
        ...state,
        maxPriceInputValue: value,
        userIsUpdatingInputMax: true,
        selectedPriceRange: { ...selected, max },
      }
    }
    case 'BLUR_INPUT_MIN': {
      const min = message.adjustedValue
      return { ...state, minPriceInputValue: min, selectedPriceRange: { ...selected, min } }
    }
    case 'BLUR_INPUT_MAX': {
      const max = message.adjustedValue
      return {
        ...state,
        maxPriceInputValue: max,
        userIsUpdatingInputMax: false,
        selectedPriceRange: { ...selected, max },
      }
    }
    case 'UPDATE_ON_DATA_RECEIVED': {
      // A maximum at the old top means no maximum, and goes on meaning it.
      const isAtTop = selected.max === dataRangeMax && state.maxPriceInputValue === dataRangeMax
      const max = isAtTop ? message.max : selected.max
      return {
        ...state,
        dataRangeMax: message.max,
        selectedPriceRange: { ...selected, max },
        maxPriceInputValue: max,
        userIsUpdatingInputMax: false,
      }
    }
    case 'UPDATE_ON_ERROR': {
      // The limits are still in force.
      const top = Math.max(dataRangeMax, DEFAULT_MAX)
      return show(selected.min, selected.max === dataRangeMax ? top : selected.max, top)
    }
  }
}

type WithThreshold = SelectedPriceRange & {
  /** The width of one bar in money. */
  thresholdSize: number
}

const within = (value: number, top: number) => Math.max(0, Math.min(Math.round(value), top))

/** The minimum that counts when its field is left. One above the maximum goes two bars below it. */
export function getUpdatedMinInputValue(state: WithThreshold) {
  const { minPriceInputValue: typed, selectedPriceRange, dataRangeMax, thresholdSize } = state
  const { min, max } = selectedPriceRange
  if (typed < 0) return 0
  if (typed === min) return typed
  return typed > max ? within(max - 2 * thresholdSize, dataRangeMax) : min
}

/** The maximum that counts when its field is left. One below the minimum goes two bars above it. */
export function getUpdatedMaxInputValue(state: WithThreshold) {
  const { maxPriceInputValue: typed, selectedPriceRange, dataRangeMax, thresholdSize } = state
  const { min, max } = selectedPriceRange
  if (typed === max) return typed
  if (typed > dataRangeMax) return dataRangeMax
  return typed < min ? within(min + 2 * thresholdSize, dataRangeMax) : max
}
