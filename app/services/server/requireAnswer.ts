import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { ReadableError } from 'app/i18n/ReadableError'
import type { TextKey } from 'app/i18n/textKeys'
import { goodBody } from './answered'

/**
 * What `convert` makes of the body of a good answer. Anything else is reported, and fails with a text
 * for the user.
 */
export async function requireAnswer<Result>(
  location: string,
  request: Promise<{ status: number; data: unknown }>,
  convert: (answer: unknown) => Result,
  textKey: TextKey | '' = 'common.exceptions.something_went_wrong',
) {
  try {
    return convert(goodBody(await request))
  } catch (error) {
    reportFailure(location, error, 'Unknown error occurred')
    throw new ReadableError(textKey && localized(textKey), { cause: error })
  }
}
