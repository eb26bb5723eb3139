/*
 * Runs failing workers by `runSaga` without a store, and collects the texts of their toasts. A
 * mock takes the place of `dispatch` and counts the failure actions.
 */
import { runSaga } from 'redux-saga'
import { toast } from 'app/components/toasts/toast'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { quietWorker, worker } from './worker'

test('an error shows one toast, and that of a quiet worker shows none', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {})
  const put = jest.fn()
  const getToasts = async (create: typeof worker, fail: () => unknown) => {
    // Only the toasts are cleared between runs; the calls of `put` add up for the last check.
    show.mockClear()
    const failing = create(
      'failing',
      function* () {
        // Yielding a rejected promise makes the saga throw here, inside the worker's `try`.
        yield fail()
      },
      (message) => ({ type: 'failure', message }),
    )
    await runSaga({ dispatch: put }, failing, { type: 'work' }).toPromise()
    return show.mock.calls.map(([text]) => text)
  }
  const reject = () => Promise.reject(new UserFacingError('Too late'))
  expect(await getToasts(worker, reject)).toEqual(['Too late'])
  // The text of an ordinary error is replaced by a general message.
  expect(await getToasts(worker, () => Promise.reject(new Error('500')))).toEqual([
    localized('common.exceptions.something_went_wrong'),
  ])
  expect(await getToasts(quietWorker, reject)).toEqual([])
  // Each of the three runs puts its failure action, the quiet one too.
  expect(put).toHaveBeenCalledTimes(3)
})
