/*
 * Checks which errors reach the crash reporter, and that one error reported from two places
 * arrives there once.
 */
import { UserFacingError } from 'app/i18n/UserFacingError'
import { clearReports, reports } from 'app/platform/reports/reports'
import { reportFailure } from './reportFailure'

// Each row needs an error object of its own, because those already captured are remembered by
// identity.
test.each([
  [new TypeError('refetch is not a function'), 1],
  [new RangeError('Invalid time value'), 1],
  [new TypeError('Failed to fetch'), 0],
  [new Error('Request failed with status code 500'), 0],
  [new UserFacingError('Too late'), 0],
  ['timeout', 0],
])('%s leads to %i crash reports, though two callers report it', (error, count) => {
  clearReports()
  reportFailure('request', error)
  reportFailure('worker', error)
  expect(reports.errors).toHaveLength(count)
})
