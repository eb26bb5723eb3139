import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { requireOkBody } from './parseOrThrow'

/**
 * Returns the converted body of a successful response. Any error is reported, and thrown again with a message for the
 * user.
 */
export async function requireResponse<Result>(
  location: string,
  request: Promise<{ status: number; data: unknown }>,
  convert: (body: unknown) => Result,
  textKey: TextKey | '' = 'common.exceptions.something_went_wrong',
) {
  try {
    return convert(requireOkBody(await request))
  } catch (error) {
    reportFailure(location, error, 'Unknown error occurred')
    throw new UserFacingError(textKey && localized(textKey), { cause: error })
  }
}
