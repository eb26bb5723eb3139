/** Sorted last, in this order. */
const lastLanguages = ['en-AU', 'en-CA', 'en-GB', 'en-US', 'fr-FR']

/** The languages to choose from, as the language screen lists them. */
export const sortLanguageOptions = (codes: string[] = []) =>
  [...codes].sort((a, b) => lastLanguages.indexOf(a) - lastLanguages.indexOf(b))

/** Splits a title such as "English United Kingdom" into the language and the country. */
export function separateLanguageTitle(title: string) {
  const [primaryTitle, ...country] = title.split(' ')
  return { primaryTitle, secondaryTitle: country.join(' ') }
}
