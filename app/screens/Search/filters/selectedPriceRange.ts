/** The state of the total price section, before it is applied to the search. */
type SelectedPriceRange = {
  /** The top of the slider, which means no maximum. */
  dataRangeMax: number
  selectedPriceRange: { min: number; max: number }
  minPriceInputValue: number
  maxPriceInputValue: number
  userIsUpdatingInputMax: boolean
}

export type PriceRangeAction =
  | { type: 'UPDATE_SLIDER_VALUE'; min: number; max: number }
  | { type: 'UPDATE_MIN_INPUT_VALUE' | 'UPDATE_MAX_INPUT_VALUE'; value: string }
  | { type: 'BLUR_INPUT_MIN' | 'BLUR_INPUT_MAX'; adjustedValue: number }
  | { type: 'UPDATE_ON_DATA_RECEIVED'; max: number }
  | { type: 'UPDATE_ON_ERROR' }

const DEFAULT_MAX = 10000

const createPriceRange = (min: number, max: number, dataRangeMax: number): SelectedPriceRange => ({
  dataRangeMax,
  selectedPriceRange: { min, max },
  minPriceInputValue: min,
  maxPriceInputValue: max,
  userIsUpdatingInputMax: false,
})

export function getInitialPriceRange(prices: number[], low: number | null, high: number | null) {
  const top = prices.length ? Math.max(...prices) : DEFAULT_MAX
  return createPriceRange(low ?? 0, high ?? top, top)
}

/**
 * Parses an amount with the group separators of any locale. NaN if it is invalid, 0 for an empty field.
 * @internal
 */
export const convertFormattedCurrencyStringToNumber = (text: string) =>
  Number(text.replace(/[\s,.+]/g, ''))

export function selectedPriceRangeHistogramReducer(
  state: SelectedPriceRange,
  action: PriceRangeAction,
): SelectedPriceRange {
  const { selectedPriceRange: selected, dataRangeMax } = state
  switch (action.type) {
    case 'UPDATE_SLIDER_VALUE':
      return {
        ...state,
        selectedPriceRange: { min: action.min, max: action.max },
        minPriceInputValue: action.min,
        maxPriceInputValue: action.max,
      }
    case 'UPDATE_MIN_INPUT_VALUE': {
      const value = convertFormattedCurrencyStringToNumber(action.value)
      if (!Number.isFinite(value)) return state
      const min = value < selected.max ? value : selected.min
      return { ...state, minPriceInputValue: value, selectedPriceRange: { ...selected, min } }
    }
    case 'UPDATE_MAX_INPUT_VALUE': {
      const value = convertFormattedCurrencyStringToNumber(action.value)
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
      const min = action.adjustedValue
      return { ...state, minPriceInputValue: min, selectedPriceRange: { ...selected, min } }
    }
    case 'BLUR_INPUT_MAX': {
      const max = action.adjustedValue
      return {
        ...state,
        maxPriceInputValue: max,
        userIsUpdatingInputMax: false,
        selectedPriceRange: { ...selected, max },
      }
    }
    case 'UPDATE_ON_DATA_RECEIVED': {
      // A maximum at the old top means no maximum, so it moves to the new top.
      const isAtTop = selected.max === dataRangeMax && state.maxPriceInputValue === dataRangeMax
      const max = isAtTop ? action.max : selected.max
      return {
        ...state,
        dataRangeMax: action.max,
        selectedPriceRange: { ...selected, max },
        maxPriceInputValue: max,
        userIsUpdatingInputMax: false,
      }
    }
    case 'UPDATE_ON_ERROR': {
      // The limits still apply.
      const top = Math.max(dataRangeMax, DEFAULT_MAX)
      return createPriceRange(selected.min, selected.max === dataRangeMax ? top : selected.max, top)
    }
  }
}

type WithThreshold = SelectedPriceRange & {
  /** The width of one bar in money. */
  thresholdSize: number
}

const clamp = (value: number, top: number) => Math.max(0, Math.min(Math.round(value), top))

/** The minimum to apply on blur. If it is above the maximum, it is set two bars below that. */
export function getUpdatedMinInputValue(state: WithThreshold) {
  const { minPriceInputValue: input, selectedPriceRange, dataRangeMax, thresholdSize } = state
  const { min, max } = selectedPriceRange
  if (input < 0) return 0
  if (input === min) return input
  return input > max ? clamp(max - 2 * thresholdSize, dataRangeMax) : min
}

/** The maximum to apply on blur. If it is below the minimum, it is set two bars above that. */
export function getUpdatedMaxInputValue(state: WithThreshold) {
  const { maxPriceInputValue: input, selectedPriceRange, dataRangeMax, thresholdSize } = state
  const { min, max } = selectedPriceRange
  if (input === max) return input
  if (input > dataRangeMax) return dataRangeMax
  return input < min ? clamp(min + 2 * thresholdSize, dataRangeMax) : max
}
