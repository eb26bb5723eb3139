/*
 * Loads and saves the buffer time of a space, moving the minutes between the calendar API and the
 * store. Loading puts the server's value into the store. Saving writes to the server first and
 * updates the store only if a form visit is recorded for that space.
 */
import { call, put, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { selectForm } from 'app/services/forms/formsSlice'
import { changeWorker } from 'app/services/forms/formWorker'
import { sendOnce } from 'app/services/server/sendOnce'
import { quietWorker } from 'app/services/state/worker'
import {
  getSpaceBufferTimeFailure,
  getSpaceBufferTimeSuccess,
  type getSpaceBufferTime,
  type saveSpaceBufferTime,
} from './hostCalendarEventsSlice'
import { hostCalendarApi } from './hostCalendarRequests'
import { selectChosenSpace } from './hostCalendarSelectors'
import { getSpacesRequest } from './hostCalendarSlice'
import { getSpacesWorker } from './hostCalendarWorkers'

export const getSpaceBufferTimeWorker = quietWorker(
  'getSpaceBufferTime',
  function* ({ payload: { spaceId } }: ReturnType<typeof getSpaceBufferTime>) {
    if (!spaceId) {
      // The calendar has failed to load the spaces. Once one is chosen, the screen requests its buffer time.
      yield* call(getSpacesWorker, getSpacesRequest())
      // With a space chosen, this run ends without a success action, because the value comes from
      // the next request.
      if (yield* select(selectChosenSpace)) return
      throw new Error('No space is chosen')
    }
    const { data } = yield* call(hostCalendarApi.getBufferTimeApi, spaceId)
    yield* put(getSpaceBufferTimeSuccess(data.buffer_time))
  },
  () => getSpaceBufferTimeFailure(),
)

export const saveSpaceBufferTimeWorker = changeWorker(
  'saveSpaceBufferTime',
  ({ payload }: ReturnType<typeof saveSpaceBufferTime>) => `bufferTime/${payload.spaceId}`,
  function* ({ payload: { spaceId, minutes } }) {
    // The second callback tells whether the server already holds the new value: after a save of 30
    // it is true only if a fresh read gives the number 30.
    yield* call(() =>
      sendOnce(
        () => hostCalendarApi.saveBufferTimeApi(spaceId, minutes),
        async () => (await hostCalendarApi.getBufferTimeApi(spaceId)).data.buffer_time === minutes,
      ),
    )
    // If the host has opened the screen again in the meantime, it still shows the previous value.
    const { visit } = yield* select(selectForm, `bufferTime/${spaceId}`)
    if (visit) yield* put(getSpaceBufferTimeSuccess(minutes))
  },
  () => localized('host_calendar.buffer_time.error_message'),
)
