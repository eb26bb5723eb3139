/**
 * A missing or unlisted code gives the dollar sign: "CAD" yields "$".
 */
export const getCurrencySign = (currencyCode?: string) =>
  ({ GBP: '£', EUR: '€' })[currencyCode ?? ''] ?? '$'
