import { reportFailure } from 'app/analytics/reportFailure'
import { classifyError } from './classifyError'
import { stringifyError } from './corvantiaApi'

/** Reports an error with the server's own message, not only with its status. */
export const reportServerFailure = (location: string, error: unknown) =>
  reportFailure(location, classifyError(error) ? new Error(stringifyError(error)) : error)
