import { convertLocaleCodeToShort } from './locale'
import { getDeviceLocale, localizedWithArgs } from './localized'
import type { CountedKey } from './textKeys'

/**
 * Whether a count is singular; in French everything below 2 is. The JavaScript engine on phones has no
 * `Intl.PluralRules`.
 */
export const isSingular = (count: number) =>
  count === 1 || (count < 2 && convertLocaleCodeToShort(getDeviceLocale()) === 'fr')

/** A text with a count as "{0}", in its singular or plural form. */
export const localizedCount = (key: CountedKey, count: number, ...values: string[]) =>
  localizedWithArgs(`${key}.${isSingular(count) ? 'one' : 'many'}`, count, ...values)

/** "1 hour", "2.5 hours". */
export const formatHours = (hours: number) =>
  localizedWithArgs(isSingular(hours) ? 'common.labels.hr' : 'common.labels.hrs', hours)
