import { StringVariant } from './specialCharacters'

/** "4242 12/2026", or the label alone when the card's expiry isn't known. */
export const formatCreditCard = (
  label: string,
  month: number | string = '',
  year: number | string = '',
) => (month && year ? `${label} ${month}${StringVariant.Slash}${year}` : label)

type Card = { exp_month: number | string; exp_year: number | string }

const expiry = ({ exp_month, exp_year }: Card) => Number(exp_year) * 12 + Number(exp_month)

/** The card that expires last, or the first of several. */
export const getLastExpirationDateCard = <T extends Card>(cards: T[]): T | undefined =>
  cards.reduce<T | undefined>(
    (last, card) => (last && expiry(card) <= expiry(last) ? last : card),
    undefined,
  )
