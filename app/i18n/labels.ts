import { formatActivity } from './formatActivity'
import { getDeviceLocale, localizedWithArgs } from './localized'
import { StringVariant } from './specialCharacters'

/** Of strangers the server tells the last name's first letter alone. */
const isInitial = (name: string) => name.length === 1 && name !== name.toLowerCase()

/** "Emil O." The initial never stands in a line alone. */
export const shortenName = (firstName = '', lastName = '') =>
  lastName ? `${firstName}\u00a0${lastName[0]}.` : firstName

export const joinNames = (firstName = '', lastName = '') =>
  isInitial(lastName) ? shortenName(firstName, lastName) : `${firstName} ${lastName}`

/** "Weekend: $150", where French sets a blank before the colon; one part alone stands by itself. */
export const joinWithColon = (first = '', second = '') =>
  first && second ? localizedWithArgs('common.labels.of_form', first, second) : first || second

export const capitalizeFirstLetterText = <T extends string | null | undefined>(text: T) =>
  (text && text[0].toUpperCase() + text.slice(1)) as T

/** Accented letters and apostrophes belong to a word. */
export const capitalizeWords = (text: string) =>
  text.replace(/[^\s/().,&+-]+/g, (word) => capitalizeFirstLetterText(word))

export const ellipseText = <T extends string | null | undefined>(text: T, limit = 15) =>
  (text && text.length > limit ? `${text.slice(0, limit)}...` : text) as T

/** Marks the title of a field that has to be filled in. The mark never stands in a line alone. */
export const getRequiredFieldLabel = (title?: string | null) =>
  title ? `${title}\u00a0${StringVariant.Star}` : ''

/** A label in the middle of a sentence. German nouns keep their capital. */
export const lowerCaseInSentence = (label: string) =>
  getDeviceLocale() === 'de-DE' ? label : label.toLowerCase()

/** Only the first letter in upper case, but for German nouns. */
export const convertToSentenceCase = <T extends string | null | undefined>(text: T) =>
  (text && text[0].toUpperCase() + lowerCaseInSentence(text.slice(1))) as T

/** English weaves an activity into the sentence; the other languages set it apart with a colon. */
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

/** At most so many characters, the last three of a longer text being full stops. */
export const truncateText = (text: string, length: number) =>
  text.length > length ? `${text.slice(0, length - 3)}...` : text
