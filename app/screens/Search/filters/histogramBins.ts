/*
 * Sorts prices into equal bins from 0 to the highest price and works out the size and colour of
 * their bars. The functions keep no state, and the bins pass from one to the next.
 */
import { colorTokens } from 'app/theme/colorTokens'

/** @internal */
export const HISTOGRAM_NUM_BARS = 36
export const HISTOGRAM_HEIGHT = 80
export const HISTOGRAM_GAP_WIDTH = 2
const PLACEHOLDER_HEIGHT = 4

/** The prices from `x0` up to `x1`. A placeholder has neither edge. */
type HistogramBin = { prices: number[]; x0?: number; x1?: number }

/**
 * Starting at 0 gives an empty list a highest price of 0.
 */
const highestOf = (prices: number[]) => prices.reduce((high, price) => Math.max(high, price), 0)

export const getBinThresholdSize = (prices: number[]) => highestOf(prices) / HISTOGRAM_NUM_BARS

/**
 * Creates new arrays on each call, because getHistogramBins pushes into them.
 */
const emptyBins = () => Array.from({ length: HISTOGRAM_NUM_BARS }, () => ({ prices: [] }))

export const getEmptyStateLoadingBins = (): HistogramBin[] => emptyBins()

/** No bins without a price above 0, since there is no range to divide. */
export function getHistogramBins(prices: number[]): HistogramBin[] {
  const highest = highestOf(prices)
  if (!highest) return []
  const bins: Required<HistogramBin>[] = emptyBins().map((bin, index) => ({
    ...bin,
    x0: (index * highest) / HISTOGRAM_NUM_BARS,
    x1: ((index + 1) * highest) / HISTOGRAM_NUM_BARS,
  }))
  // With a highest price of 720 a bin spans 20: 50 goes to index 2, and 720 would give 36 but is
  // held at 35.
  for (const price of prices.filter((one) => Number.isFinite(one) && one >= 0)) {
    // The highest price belongs to the last bin.
    const index = Math.min(
      Math.floor((price * HISTOGRAM_NUM_BARS) / highest),
      HISTOGRAM_NUM_BARS - 1,
    )
    bins[index].prices.push(price)
  }
  return bins
}

/**
 * 36 bars have 35 gaps, so a width of 358 leaves 288, or 8 per bar.
 */
export const getBarWidth = (containerWidth: number) =>
  (containerWidth - (HISTOGRAM_NUM_BARS - 1) * HISTOGRAM_GAP_WIDTH) / HISTOGRAM_NUM_BARS

export function getBarHeight(bins: HistogramBin[], bin: HistogramBin, isDefaultData: boolean) {
  // Placeholders hold no prices, so the division below would be 0 by 0.
  if (isDefaultData) return PLACEHOLDER_HEIGHT
  const fullest = Math.max(...bins.map(({ prices }) => prices.length))
  return (HISTOGRAM_HEIGHT * bin.prices.length) / fullest
}

export function getFillColorForPositionInRange({ x0, x1 }: HistogramBin, min: number, max: number) {
  if (x0 === undefined || x1 === undefined || x1 <= min || x0 >= max) return colorTokens.gray300
  // For a range of 50 to 100, the bin 60 to 80 is fully inside, 40 to 60 gets the lighter colour,
  // and 100 to 120 is already gray.
  if (x0 >= min && x1 <= max) return colorTokens.purple600
  return colorTokens.purple400
}
