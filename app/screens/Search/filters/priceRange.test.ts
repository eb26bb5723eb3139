/*
 * Checks the price filter from the histogram to the limits that are applied. The first tests cover
 * how prices are spread over bars and how bars are coloured. The others replay actions through the
 * reducer from one shared start state, then ask what a typed bound becomes when its field loses
 * focus.
 */
import { localizedNumberRounded } from 'app/i18n/currency'
import { colorTokens } from 'app/theme/colorTokens'
import {
  getBarHeight,
  getFillColorForPositionInRange,
  getHistogramBins,
  HISTOGRAM_NUM_BARS,
} from './histogramBins'
import {
  convertFormattedCurrencyStringToNumber,
  getInitialPriceRange,
  getUpdatedMaxInputValue,
  getUpdatedMinInputValue,
  selectedPriceRangeHistogramReducer as reduce,
  type PriceRangeAction,
} from './selectedPriceRange'

const heights = (prices: number[]) => {
  const bins = getHistogramBins(prices)
  return bins.map((bin) => getBarHeight(bins, bin, false))
}
/**
 * Lower edges of bars that are 10 wide. With 360 as the highest price, the last bar holds both 350
 * and 360, so it gets the full height of 80 and bars with one price get 40.
 */
const tens = Array.from({ length: HISTOGRAM_NUM_BARS }, (_, index) => index * 10)

test('a price on an edge counts in the bar above it, the highest one in the last bar', () => {
  expect(heights([...tens.slice(0, 35), 360])).toEqual(Array(36).fill(80))
  expect(heights([...tens.slice(1), 360])).toEqual([0, ...Array(34).fill(40), 80])
  expect(getHistogramBins([-5, 36]).flatMap(({ prices }) => prices)).toEqual([36])
  expect([getHistogramBins([]), getHistogramBins([0])]).toEqual([[], []])
})

test('a bar’s colour shows whether its prices are in the range, partly or not at all', () => {
  // The range is 105 to 200. The bar from 100 to 110 is cut by the minimum, the one from 190 to
  // 200 still counts as inside, and the one that starts at 200 is outside.
  const [below, cut, inside, top, above] = [90, 100, 110, 190, 200].map((x0) =>
    getFillColorForPositionInRange({ prices: [], x0, x1: x0 + 10 }, 105, 200),
  )
  const { gray300, purple400, purple600 } = colorTokens
  expect([below, cut, inside, top, above]).toEqual([
    gray300,
    purple400,
    purple600,
    purple600,
    gray300,
  ])
})

test.each(['en-US', 'fr-FR', 'de-DE', 'es-ES'])(
  '%s amounts are parsed as they are formatted',
  (locale) => {
    for (const amount of [0, 999, 12500, 1234567]) {
      const written = `${localizedNumberRounded(amount, locale)}+`
      expect(convertFormattedCurrencyStringToNumber(written)).toBe(amount)
    }
  },
)

const start = getInitialPriceRange([50, 1000], 100, 300)
const after = (...actions: PriceRangeAction[]) => actions.reduce(reduce, start)

// Typing '400' leaves the applied minimum at 100, as it isn't below the maximum of 300. On blur it
// becomes 300 - 2 * 28 = 244. '12x' doesn't parse, so the state stays as it was.
test.each([
  ['150', 150],
  ['', 0],
  ['-5', 0],
  ['12x', 100],
  ['400', 244],
  ['300', 100],
])('a minimum of "%s" becomes %i on blur', (value, expected) => {
  const state = after({ type: 'UPDATE_MIN_INPUT_VALUE', value })
  expect(getUpdatedMinInputValue({ ...state, thresholdSize: 28 })).toBe(expected)
})

test.each([
  ['250', 250],
  ['5000', 1000],
  ['', 156],
  ['100', 300],
])('a maximum of "%s" becomes %i on blur', (value, expected) => {
  const state = after({ type: 'UPDATE_MAX_INPUT_VALUE', value })
  expect(getUpdatedMaxInputValue({ ...state, thresholdSize: 28 })).toBe(expected)
})

// Two bars of 600 overshoot both ends: 300 - 1200 is raised to 0, and 100 + 1200 is cut to 1000.
test('a corrected bound stays within the range of prices', () => {
  const wide = { thresholdSize: 600 }
  const min = after({ type: 'UPDATE_MIN_INPUT_VALUE', value: '400' })
  const max = after({ type: 'UPDATE_MAX_INPUT_VALUE', value: '50' })
  expect(getUpdatedMinInputValue({ ...min, ...wide })).toBe(0)
  expect(getUpdatedMaxInputValue({ ...max, ...wide })).toBe(1000)
})

test('new prices move a maximum that stood at the top, and no other', () => {
  const prices: PriceRangeAction = { type: 'UPDATE_ON_DATA_RECEIVED', max: 500 }
  expect(after(prices)).toMatchObject({ dataRangeMax: 500, selectedPriceRange: { max: 300 } })
  const open = after({ type: 'UPDATE_SLIDER_VALUE', min: 0, max: 1000 }, prices)
  expect(open).toMatchObject({ selectedPriceRange: { max: 500 }, maxPriceInputValue: 500 })
})

test('without prices the limits stay, below a default top', () => {
  const failure: PriceRangeAction = { type: 'UPDATE_ON_ERROR' }
  const limited = { selectedPriceRange: { min: 100, max: 300 }, maxPriceInputValue: 300 }
  expect(after(failure)).toMatchObject({ ...limited, dataRangeMax: 10000 })
  const open = after({ type: 'UPDATE_SLIDER_VALUE', min: 0, max: 1000 }, failure)
  expect(open).toMatchObject({ selectedPriceRange: { max: 10000 }, maxPriceInputValue: 10000 })
})
