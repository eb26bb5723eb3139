import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { whileOpen } from 'app/services/state/whileOpen'
import { worker } from 'app/services/state/worker'
import {
  getSpaceBufferTimeFailure,
  getSpaceBufferTimeSuccess,
  resetBufferTime,
  saveSpaceBufferTimeFailure,
  saveSpaceBufferTimeSuccess,
  type getSpaceBufferTime,
} from './hostCalendarEventsSlice'
import { hostCalendarApi } from './hostCalendarRequests'
import { selectBufferTimeEvent, selectChosenSpace } from './hostCalendarSelectors'

export const getSpaceBufferTimeWorker = worker(
  'getSpaceBufferTime',
  function* ({ payload: { spaceId } }: ReturnType<typeof getSpaceBufferTime>) {
    if (!spaceId) throw new Error('No space is chosen')
    const { data } = yield* call(hostCalendarApi.getBufferTimeApi, spaceId)
    yield* put(getSpaceBufferTimeSuccess(data.buffer_time))
  },
  () => getSpaceBufferTimeFailure(),
)

export const saveSpaceBufferTimeWorker = worker(
  'saveSpaceBufferTime',
  function* () {
    const spaceId = yield* select(selectChosenSpace)
    const { selectedBufferTime } = yield* select(selectBufferTimeEvent)
    if (!spaceId || selectedBufferTime === null) throw new Error('No buffer time is chosen')
    yield* whileOpen(resetBufferTime.match, function* (isOpen) {
      try {
        yield* call(hostCalendarApi.saveBufferTimeApi, spaceId, selectedBufferTime)
        if (isOpen()) yield* put(saveSpaceBufferTimeSuccess())
      } catch (error) {
        if (isOpen()) throw error
        reportFailure('saveSpaceBufferTime', error)
        tellFailure()
      }
    })
  },
  () => saveSpaceBufferTimeFailure(),
)
