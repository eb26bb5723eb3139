type Booking = {
  /** The guest has chosen a day. */
  hasDays: boolean
  isAuthorized: boolean
  /** Some add-ons can be left out, so that there is something to choose. */
  hasOptionalAddOns?: boolean
}

/** Where the button of the low sheet leads. */
export function getStartStep({ hasDays, isAuthorized, hasOptionalAddOns }: Booking) {
  if (!hasDays) return 'chooseDay'
  // A stranger first sees what the days cost.
  if (!isAuthorized) return 'raiseSheet'
  return hasOptionalAddOns ? 'AddOnsScreen' : 'BookingDetailsScreen'
}

type RaisedBooking = Booking & {
  billingCountry?: string
  billingState?: string
  /** The profile or a review stands in the way. */
  hasTransactProblem: boolean
  addOnsTotal?: number
}

/** Where the button below the price leads. */
export function getNextStep({
  hasDays,
  isAuthorized,
  hasOptionalAddOns,
  ...booking
}: RaisedBooking) {
  if (booking.billingCountry === 'CA' && !booking.billingState) return 'askForProvince'
  if (!hasDays) return 'chooseDay'
  if (!isAuthorized) return 'SignUpScreen'
  if (booking.hasTransactProblem) return 'showTransactProblem'
  return hasOptionalAddOns && booking.addOnsTotal ? 'AddOnsScreen' : 'BookingDetailsScreen'
}

type Price = {
  isLoading: boolean
  /** The price of the chosen days is known or on its way. */
  isQuoted: boolean
  isFullService: boolean
  shouldSeeTotalPrice: boolean
  hasEstimate: boolean
  hasPrices: boolean
}

/** Which price the sheet shows: of a whole booking, or of an hour. */
export function getPriceForm({ isLoading, isQuoted, shouldSeeTotalPrice, ...price }: Price) {
  if (isLoading) return 'loading'
  const showsTotal = price.isFullService || shouldSeeTotalPrice
  if ((showsTotal && price.hasEstimate) || (shouldSeeTotalPrice && isQuoted)) return 'total'
  return price.hasPrices ? 'hourly' : 'none'
}

type DatedSearch = {
  userShouldSeeTotalPrice: boolean
  isFullService: boolean
  hasEstimate: boolean
  isLoading: boolean
  quoteTotal: number
  hasPrefilledDate: boolean
  hasDays: boolean
}

/** What a day that was searched for still needs until its price is shown. */
export function getDatedPricingSteps({ hasDays, ...search }: DatedSearch) {
  const isPricedByDay =
    search.userShouldSeeTotalPrice && !search.isFullService && !search.hasEstimate
  return {
    // A day that the guest has chosen since is not replaced, even if its price can't be told.
    shouldSetDateAndTimeToGetTotalPricingForPrefilledDate:
      isPricedByDay &&
      search.hasPrefilledDate &&
      !search.isLoading &&
      search.quoteTotal === 0 &&
      !hasDays,
    shouldGetPricingForDate: isPricedByDay && hasDays,
  }
}
