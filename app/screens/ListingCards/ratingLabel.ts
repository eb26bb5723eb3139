/** "4.9 (123)", with a point in every language; nothing without stars or reviews. */
export const ratingLabel = (stars?: number | null, reviews?: number | null) =>
  stars && reviews ? `${stars.toFixed(1)} (${reviews})` : ''
