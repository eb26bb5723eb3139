/*
 * Checks the decisions behind the sheet's buttons and prices as tables. Each row names only the
 * fields that differ from a base object, followed by the expected result. Rows that change several
 * fields at once fix the order of the checks. The functions are pure, so no store or rendering is
 * needed.
 */
import {
  getDatedPricingSteps,
  getNextStep,
  getPriceVariant,
  getStartStep,
} from './bookingSheetSteps'

/**
 * Shared by the first two tables. Unchanged, it leads to the add-ons, as their `{}` rows show.
 */
const booking = { hasDays: true, isAuthorized: true, hasOptionalAddOns: true }

// The second row fails two conditions at once and still expects `chooseDay`: the missing day is
// checked before the sign-in.
test.each([
  [{ hasDays: false }, 'chooseDay'],
  [{ hasDays: false, isAuthorized: false }, 'chooseDay'],
  [{ isAuthorized: false }, 'raiseSheet'],
  [{}, 'AddOnsScreen'],
  [{ hasOptionalAddOns: false }, 'BookingDetailsScreen'],
])('the button of the collapsed sheet, with %j', (change, step) => {
  expect(getStartStep({ ...booking, ...change })).toBe(step)
})

// Signing in comes before the profile problem, as the second row shows. With `addOnsTotal: 0` the
// add-ons are skipped although `hasOptionalAddOns` is still true.
test.each([
  [{ hasDays: false, isAuthorized: false }, 'chooseDay'],
  [{ isAuthorized: false, hasTransactProblem: true }, 'SignUpScreen'],
  [{ hasTransactProblem: true }, 'showTransactProblem'],
  [{}, 'AddOnsScreen'],
  [{ addOnsTotal: 0 }, 'BookingDetailsScreen'],
  [{ hasOptionalAddOns: false }, 'BookingDetailsScreen'],
])('the button of the expanded sheet, with %j', (change, step) => {
  const options = { ...booking, hasTransactProblem: false, addOnsTotal: 2 }
  expect(getNextStep({ ...options, ...change })).toBe(step)
})

// An estimate or a quote alone stays `hourly`; a second flag has to ask for the total.
test.each([
  [{}, 'hourly'],
  [{ isLoading: true }, 'loading'],
  [{ hasPrices: false }, 'none'],
  [{ hasEstimate: true }, 'hourly'],
  [{ hasEstimate: true, isFullService: true }, 'total'],
  [{ hasEstimate: true, shouldSeeTotalPrice: true }, 'total'],
  [{ isQuoted: true }, 'hourly'],
  [{ isQuoted: true, shouldSeeTotalPrice: true }, 'total'],
])('the kind of price that is shown, with %j', (change, variant) => {
  const price = {
    isLoading: false,
    isQuoted: false,
    isFullService: false,
    shouldSeeTotalPrice: false,
    hasEstimate: false,
    hasPrices: true,
  }
  expect(getPriceVariant({ ...price, ...change })).toBe(variant)
})

// The two booleans at the end are the expected prefill and fetch, in that order. The first text
// only labels the case.
test.each([
  ['a fresh page', {}, true, false],
  ['a guest who sees hourly prices', { userShouldSeeTotalPrice: false }, false, false],
  ['a search without a date', { hasPrefilledDate: false }, false, false],
  ['food and drink included', { isFullService: true }, false, false],
  ['an estimate in place', { hasEstimate: true }, false, false],
  ['a pending price', { isLoading: true }, false, false],
  ['a chosen day', { hasDays: true }, false, true],
  ['a known price', { hasDays: true, quoteTotal: 90 }, false, true],
])('after a dated search, %s', (_case, change, shouldSetDay, shouldGetPrice) => {
  const search = {
    userShouldSeeTotalPrice: true,
    isFullService: false,
    hasEstimate: false,
    isLoading: false,
    quoteTotal: 0,
    hasPrefilledDate: true,
    hasDays: false,
  }
  // `Object.values` follows the order in which the function writes its properties, so swapping
  // them there would break these expectations.
  expect(Object.values(getDatedPricingSteps({ ...search, ...change }))).toEqual([
    shouldSetDay,
    shouldGetPrice,
  ])
})
