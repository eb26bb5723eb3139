// Characters of the icon font.
const FULL_STAR = '*'
const HALF_STAR = 'h'
const EMPTY_STAR = ')'

const STAR_COUNT = 5

/** The stars of a rating, rounded up to a half. A listing without a rating has none. */
export function getRatingStars(rating?: number | null) {
  if (!rating) return []
  const hasHalf = Math.ceil(rating * 2) % 2 === 1
  return Array.from({ length: STAR_COUNT }, (_, index) => {
    if (hasHalf && index === Math.trunc(rating)) return HALF_STAR
    return index < rating ? FULL_STAR : EMPTY_STAR
  })
}
