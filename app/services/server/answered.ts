import { localized } from 'app/i18n/localized'
import type { Shape } from 'app/services/values/shape'

/** The body of a good answer. One of another form, such as a web page, is a failure like any other. */
export function answered<T>(shape: Shape<T>, answer: unknown): Exclude<T, undefined> {
  const shaped = shape(answer)
  if (shaped === undefined) throw new Error(localized('common.exceptions.something_went_wrong'))
  return shaped as Exclude<T, undefined>
}
