type Booking = {
  /** The guest has chosen a day. */
  hasDays: boolean
  isAuthorized: boolean
  /** Some add-ons are optional, so that there is something to choose. */
  hasOptionalAddOns?: boolean
}

/** What the button of the collapsed sheet does. */
export function getStartStep({ hasDays, isAuthorized, hasOptionalAddOns }: Booking) {
  if (!hasDays) return 'chooseDay'
  // A user who isn't signed in first sees the price of the days.
  if (!isAuthorized) return 'raiseSheet'
  return hasOptionalAddOns ? 'AddOnsScreen' : 'BookingDetailsScreen'
}

type NextStepOptions = Booking & {
  /** An incomplete profile or a pending review prevents booking. */
  hasTransactProblem: boolean
  addOnsTotal?: number
}

/** What the button of the expanded sheet does. */
export function getNextStep({
  hasDays,
  isAuthorized,
  hasOptionalAddOns,
  ...booking
}: NextStepOptions) {
  if (!hasDays) return 'chooseDay'
  if (!isAuthorized) return 'SignUpScreen'
  if (booking.hasTransactProblem) return 'showTransactProblem'
  return hasOptionalAddOns && booking.addOnsTotal ? 'AddOnsScreen' : 'BookingDetailsScreen'
}

type Price = {
  isLoading: boolean
  /** The price of the selected days has loaded or is pending. */
  isQuoted: boolean
  isFullService: boolean
  shouldSeeTotalPrice: boolean
  hasEstimate: boolean
  hasPrices: boolean
}

/** Which price the sheet shows: of a whole booking, or of an hour. */
export function getPriceVariant({ isLoading, isQuoted, shouldSeeTotalPrice, ...price }: Price) {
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

/** The steps that are left before the price of a searched day can be shown. */
export function getDatedPricingSteps({ hasDays, ...search }: DatedSearch) {
  const isPricedByDay =
    search.userShouldSeeTotalPrice && !search.isFullService && !search.hasEstimate
  return {
    // Doesn't replace a day that the guest has selected since, even if it has no price.
    shouldSetDateAndTimeToGetTotalPricingForPrefilledDate:
      isPricedByDay &&
      search.hasPrefilledDate &&
      !search.isLoading &&
      search.quoteTotal === 0 &&
      !hasDays,
    shouldGetPricingForDate: isPricedByDay && hasDays,
  }
}
