import { convertLocaleCodeToShort } from './locale'
import { getDeviceLocale, localized, localizedWithArgs } from './localized'
import type { CountedKey } from './textKeys'

/** Whether a count is singular; in French 0 is, too. The JavaScript engine on phones has no `Intl.PluralRules`. */
export const isSingular = (count: number) =>
  count === 1 || (count === 0 && convertLocaleCodeToShort(getDeviceLocale()) === 'fr')

/** A text with a count as "{0}", in its singular or plural form. */
export const localizedCount = (key: CountedKey, count: number, ...values: string[]) =>
  localizedWithArgs(`${key}.${isSingular(count) ? 'one' : 'many'}`, count, ...values)

/** "1 hour", "2.5 hours". */
export const formatHours = (hours: number) =>
  hours === 1 ? localized('common.labels.hr') : localizedWithArgs('common.labels.hrs', hours)
