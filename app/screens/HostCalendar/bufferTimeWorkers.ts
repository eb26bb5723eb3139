import { call, put, select } from 'typed-redux-saga'
import { worker } from 'app/services/state/worker'
import {
  getSpaceBufferTimeFailure,
  getSpaceBufferTimeSuccess,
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
    if (spaceId !== (yield* select(selectChosenSpace))) return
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
    yield* call(hostCalendarApi.saveBufferTimeApi, spaceId, selectedBufferTime)
    // Once the host has left, it would close the next visit.
    const { isSaving } = yield* select(selectBufferTimeEvent)
    if (isSaving) yield* put(saveSpaceBufferTimeSuccess())
  },
  () => saveSpaceBufferTimeFailure(),
)
