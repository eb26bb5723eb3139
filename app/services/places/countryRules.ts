import { COUNTRY_US } from 'app/basics/constants'

/** Credits can be spent on American listings only. */
export const allowShowCredits = (country: string | null | undefined, amount: number) =>
  country === COUNTRY_US && amount > 0

export const allowShowReferrals = (country: string | null | undefined) =>
  country?.toUpperCase() === COUNTRY_US
