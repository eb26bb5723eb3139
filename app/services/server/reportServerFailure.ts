import { reportFailure } from 'app/analytics/reportFailure'
import { stringifyError } from './corvantiaApi'

/** Reports what the server said of a refusal, and not only that there was one. */
export const reportServerFailure = (location: string, error: unknown) =>
  reportFailure(location, new Error(stringifyError(error)))
