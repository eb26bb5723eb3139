import { formatActivity } from './formatActivity'
import { getDeviceLocale, localizedWithArgs } from './localized'
import { StringVariant } from './specialCharacters'

/** For strangers the server returns only the initial of the last name. */
const isInitial = (name: string) => name.length === 1 && name !== name.toLowerCase()

/** "Emil O.", with a non-breaking space, so that the initial never starts a new line. */
export const shortenName = (firstName = '', lastName = '') =>
  lastName ? `${firstName}\u00a0${lastName[0]}.` : firstName

export const joinNames = (firstName = '', lastName = '') =>
  isInitial(lastName) ? shortenName(firstName, lastName) : `${firstName} ${lastName}`

/** "Weekend: $150"; French has a space before the colon. If one part is empty, returns the other one. */
export const joinWithColon = (first = '', second = '') =>
  first && second ? localizedWithArgs('common.labels.of_form', first, second) : first || second

export const capitalizeFirstLetterText = <T extends string | null | undefined>(text: T) =>
  (text && text[0].toUpperCase() + text.slice(1)) as T

/** Accented letters and apostrophes belong to a word. */
export const capitalizeWords = (text: string) =>
  text.replace(/[^\s/().,&+-]+/g, (word) => capitalizeFirstLetterText(word))

export const ellipseText = <T extends string | null | undefined>(text: T, limit = 15) =>
  (text && text.length > limit ? `${text.slice(0, limit)}...` : text) as T

/** Adds an asterisk to the title of a required field. The non-breaking space keeps it on the same line. */
export const getRequiredFieldLabel = (title?: string | null) =>
  title ? `${title}\u00a0${StringVariant.Star}` : ''

/** A label in the middle of a sentence. German nouns keep their capital. */
export const lowerCaseInSentence = (label: string) =>
  getDeviceLocale() === 'de-DE' ? label : label.toLowerCase()

/** Only the first letter is in upper case. German labels keep their capitals, because of the nouns. */
export const convertToSentenceCase = <T extends string | null | undefined>(text: T) =>
  (text && text[0].toUpperCase() + lowerCaseInSentence(text.slice(1))) as T

/** English has an activity in the middle of the sentence; the other languages put it after a colon. */
export const activityInSentence = (label: string) =>
  getDeviceLocale().startsWith('en') ? label.toLowerCase() : capitalizeFirstLetterText(label)

/** English capitalizes every word of a label, the other languages the first one. */
export const capitalizeLabel = (label: string) =>
  getDeviceLocale().startsWith('en') ? capitalizeWords(label) : capitalizeFirstLetterText(label)

/** Some hosts write their city in capitals. */
const cityName = (city = '') =>
  city === city.toUpperCase() ? formatActivity(city) : capitalizeFirstLetterText(city)

/** "San Francisco, CA", or the part that is known. */
export const placeText = (city?: string | null, state?: string | null) =>
  [cityName(city ?? ''), state].filter(Boolean).join(', ')

/** Truncates a text to `length` characters, including the "..." at its end. */
export const truncateText = (text: string, length: number) =>
  text.length > length ? `${text.slice(0, length - 3)}...` : text
