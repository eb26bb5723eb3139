import { runSaga } from 'redux-saga'
import { toast } from 'app/components/toasts/toast'
import { localized } from 'app/i18n/localized'
import { ReadableError } from 'app/i18n/ReadableError'
import { EncryptedSession, endSession } from 'app/services/session/session'
import { quietWorker, worker } from './worker'

const session = { accessToken: 'a', tokenType: 'Bearer', expiresIn: 60, refreshToken: null }

test('a failure is told once, but for one that was chosen to be quiet or comes with a lost session', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {})
  const put = jest.fn()
  const told = async (create: typeof worker, fail: () => unknown) => {
    show.mockClear()
    await EncryptedSession.set({ ...session, ssoid: 'guest-1' })
    const failing = create(
      'failing',
      function* () {
        yield fail()
      },
      (message) => ({ type: 'failure', message }),
    )
    await runSaga({ dispatch: put }, failing, { type: 'work' }).toPromise()
    return show.mock.calls.map(([text]) => text)
  }
  const refuse = () => Promise.reject(new ReadableError('Too late'))
  const lose = () => endSession().then(refuse)
  expect(await told(worker, refuse)).toEqual(['Too late'])
  expect(await told(worker, () => Promise.reject(new Error('500')))).toEqual([
    localized('common.exceptions.something_went_wrong'),
  ])
  expect(await told(quietWorker, refuse)).toEqual([])
  expect(await told(worker, lose)).toEqual([])
  expect(put).toHaveBeenCalledTimes(4)
})
