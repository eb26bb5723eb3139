/*
 * Runs the Save button against a real store whose saves end only when the test says so. Edits and
 * put actions go through the store to the worker, and each started save leaves its resolver in
 * `finishSaves`. So the length of that list counts the saves, and calling an entry ends that one.
 * The steps build on each other, since form and button keep their state from one to the next.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { call, takeEvery } from 'redux-saga/effects'
import { formEdited, selectForm } from 'app/services/forms/formsSlice'
import { formWorker } from 'app/services/forms/formWorker'
import { startTestStore } from 'app/store/startTestStore'
import { EventFAQSaveButton } from './EventFAQSaveButton'
import { getAnswersKey, putEventFaqRequest } from './eventFaqSlice'

test('Save also sends the text that waits for an earlier save, and closes unless the host goes on typing', async () => {
  const spaceTopic = { spaceId: 'space-1', topic: 'event_faq_furniture' } as const
  // Gives `eventAnswers/space-1/furniture`, as the prefix `event_faq_` is cut off.
  const key = getAnswersKey(spaceTopic)
  const finishSaves: ((refusal?: string) => void)[] = []
  /** A save ends without a refusal, or with its text. */
  const save = () => new Promise<string | void>((resolve) => finishSaves.push(resolve))
  const work = formWorker(
    'putEventFaqRequest',
    () => key,
    function* (): Generator<unknown, string | void, string | void> {
      return yield call(save)
    },
  )
  const store = startTestStore([takeEvery(putEventFaqRequest, work)])
  const { dispatch } = store
  const type = (rules: string) =>
    void dispatch(formEdited({ key, values: { other_event_rules: rules } }))
  const goBack = jest.fn()
  // The button returns the result of `addListener` as its effect's cleanup, so the fake has to
  // return a function.
  const navigation = { goBack, isFocused: () => true, addListener: () => () => {} }
  const params = { spaceId: spaceTopic.spaceId, subsectionVariant: spaceTopic.topic }
  render(
    <Provider store={store}>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={{ key: '1', name: 'Editor', params }}>
          <EventFAQSaveButton />
        </NavigationRouteContext>
      </NavigationContext>
    </Provider>,
  )

  act(() => {
    dispatch(formEdited({ key, values: { chairs: { quantity: 4 } } }))
    dispatch(putEventFaqRequest(spaceTopic))
    // The field keeps the focus, so this isn't saved on blur.
    type('No candles')
  })
  // The first save is still running, so the tap only records the values. The text goes out in a
  // second save, once the first has ended.
  fireEvent.click(screen.getByRole('button'))
  await act(async () => finishSaves[0]())
  await waitFor(() => expect(finishSaves).toHaveLength(2))
  expect(goBack).not.toHaveBeenCalled()

  // The values now differ from those at the tap, so the end of the second save neither sends the
  // rest nor closes the editor.
  act(() => type('No candles, no'))
  await act(async () => finishSaves[1]())
  // Waiting for the count to drop to 0 makes sure that the two negative checks below run after the
  // save has ended.
  await waitFor(() => expect(selectForm(store.getState(), key).pendingSaves).toBe(0))
  expect(finishSaves).toHaveLength(2)
  expect(goBack).not.toHaveBeenCalled()

  act(() => type('No candles, no confetti'))
  fireEvent.click(screen.getByRole('button'))
  await waitFor(() => expect(finishSaves).toHaveLength(3))
  await act(async () => finishSaves[2]('Too long'))
  // After a refusal, the editor stays open while a switch saves by itself.
  act(() => void dispatch(putEventFaqRequest(spaceTopic)))
  await waitFor(() => expect(finishSaves).toHaveLength(4))
  // This save succeeds, but the refusal has cleared the values recorded at the tap, so there is
  // nothing left to close for.
  await act(async () => finishSaves[3]())
  expect(selectForm(store.getState(), key).pendingSaves).toBe(0)
  expect(goBack).not.toHaveBeenCalled()

  act(() => type('No candles, please'))
  fireEvent.click(screen.getByRole('button'))
  await waitFor(() => expect(finishSaves).toHaveLength(5))
  await act(async () => finishSaves[4]())
  await waitFor(() => expect(goBack).toHaveBeenCalled())
})
