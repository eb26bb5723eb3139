import { CountriesCode, DefaultLocale } from './locale'
import { localizedValue } from './localized'

const SPACE_PATTERN = /\s+/g

/** Converts a search keyword to the server's format. */
export const formatDashedLowerString = (text: string) =>
  text.replace(SPACE_PATTERN, '-').toLowerCase()

/** The source of a sign-up. Outside the United States, "landing_page" becomes "uk_page", for example. */
export function formatSource(source: string, locale: string) {
  const country = (CountriesCode as Record<string, string | undefined>)[locale]
  if (!country || locale === DefaultLocale) return source
  return source.replace(/listing|landing|recommended|search/g, country)
}

/** Makes the image service (Cloudinary) crop the picture as its owner has chosen. */
export const addCropToUrl = (url: string) => url.replace('upload/', 'upload/c_crop,g_custom/')

/** The label on the account screen for a missing field of the profile, such as "First Name". */
export const nameMissingItem = (item: string) =>
  localizedValue('account_edit_screen.account_detail', item.toLowerCase().replace(' ', '_')) || item

/** Whether the server blocks a booking because the user owes a review. */
export const isReviewTransactProblem = (problem?: string | null) =>
  Boolean(problem?.includes('Reviews'))
