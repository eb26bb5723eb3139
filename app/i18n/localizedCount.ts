import { convertLocaleCodeToShort } from './locale'
import { getDeviceLocale, localized, localizedWithArgs } from './localized'
import type { CountedKey } from './textKeys'

/** French counts nothing like one. The phones' engine knows no plural rules of its own. */
export const isOne = (count: number) =>
  count === 1 || (count === 0 && convertLocaleCodeToShort(getDeviceLocale()) === 'fr')

/** A whole sentence about a number, "{0}", in its form for one or for many. */
export const localizedCount = (key: CountedKey, count: number, ...values: string[]) =>
  localizedWithArgs(`${key}.${isOne(count) ? 'one' : 'many'}`, count, ...values)

/** "1 hour", "2.5 hours". */
export const formatHours = (hours: number) =>
  hours === 1 ? localized('common.labels.hr') : localizedWithArgs('common.labels.hrs', hours)
