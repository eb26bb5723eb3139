import { formatPlainNumber } from 'app/i18n/localized'

/** "4.9 (123)"; nothing without stars or reviews. */
export const ratingLabel = (stars?: number | null, reviews?: number | null) =>
  stars && reviews ? `${formatPlainNumber(stars.toFixed(1))} (${reviews})` : ''
