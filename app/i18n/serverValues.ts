import { CountriesCode, DefaultLocale } from './locale'
import { localizedValue } from './localized'

const SPACE_PATTERN = /\s+/g

/** A search keyword as the server wants it. */
export const formatDashedLowerString = (text: string) =>
  text.replace(SPACE_PATTERN, '-').toLowerCase()

/** Where a sign-up came from. Outside the United States the country stands for the screen's kind. */
export function formatSource(source: string, locale: string) {
  const country = (CountriesCode as Record<string, string | undefined>)[locale]
  if (!country || locale === DefaultLocale) return source
  return source.replace(/listing|landing|recommended|search/g, country)
}

/** Lets the image service cut the picture as its owner chose. */
export const addCropToUrl = (url: string) => url.replace('upload/', 'upload/c_crop,g_custom/')

/** What a profile lacks, such as "First Name", as the account calls it. */
export const nameMissingItem = (item: string) =>
  localizedValue('account_edit_screen.account_detail', item.toLowerCase().replace(' ', '_')) || item

/** Whether the server blocks a booking because the user owes a review. */
export const isReviewTransactProblem = (problem?: string | null) =>
  Boolean(problem?.includes('Reviews'))
