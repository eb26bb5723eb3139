import { localizedWithArgs } from 'app/i18n/localized'

/** The accessibility label of a rating: "4.9 out of 5, 123 reviews". */
export function getRatingLabel(stars: number, reviews?: number | null) {
  const key = reviews === 1 ? 'rating_one_review' : 'rating'
  return localizedWithArgs(
    `spoken.${reviews ? key : 'stars'}`,
    Number(stars.toFixed(1)),
    reviews ?? '',
  )
}
