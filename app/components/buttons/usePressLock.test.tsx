/*
 * Checks that five buttons ignore presses while the work of an earlier press is pending, and that
 * presses which start no work all get through. Each test runs once per button. The requests stay
 * open until a test settles them, so the number of requests shows how many presses were let
 * through.
 */
import { createAction } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { createStore, applyMiddleware } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { call, takeEvery } from 'typed-redux-saga'
import { worker } from 'app/services/state/worker'
import { Button } from './Button'
import { LinkButton } from './LinkButton'
import { PrimaryButton } from './PrimaryButton'
import { SaveAddButton } from './SaveAddButton'
import { SubmitButton } from './SubmitButton'

const send = createAction('send')

/**
 * Each entry must show the text "Send", by which `press` finds the button.
 */
const buttons = {
  Button: (onPress: () => unknown) => <Button text="Send" onPress={onPress} />,
  PrimaryButton: (onPress: () => unknown) => <PrimaryButton onPress={onPress}>Send</PrimaryButton>,
  SubmitButton: (onPress: () => unknown) => <SubmitButton title="Send" onPress={onPress} />,
  SaveAddButton: (onPress: () => unknown) => (
    <SaveAddButton isAddLabel addLabel="Send" onPress={onPress} />
  ),
  LinkButton: (onPress: () => unknown) => <LinkButton onPress={onPress}>Send</LinkButton>,
}

/** Requests that stay pending until the test resolves or rejects them. */
function openRequests() {
  const open: { resolve: () => void; reject: (error: Error) => void }[] = []
  const request = () =>
    new Promise<void>((resolve, reject) => {
      // A promise runs its executor at once, so a request is counted as soon as it is made and the
      // length can be checked right after a press.
      open.push({ resolve, reject })
    })
  return { open, request }
}

function press(times: number) {
  // The clicks run synchronously in one go, so no promise can settle between them.
  for (let count = 0; count < times; count++) fireEvent.click(screen.getByText('Send'))
}

describe.each(Object.entries(buttons))('%s', (_, createButton) => {
  test('submits once until the worker that the action started has finished', async () => {
    const { open, request } = openRequests()
    const sagas = createSagaMiddleware()
    const store = createStore(() => null, applyMiddleware(sagas))
    // The saga can run only after the middleware has been applied to a store; before that, `run`
    // throws.
    sagas.run(function* () {
      // `takeEvery` reacts to each action, so it isn't what keeps three presses down to one
      // request.
      yield* takeEvery(
        send,
        worker('send', function* () {
          yield* call(request)
        }),
      )
    })
    render(createButton(() => store.dispatch(send())))

    press(3)
    expect(open).toHaveLength(1)
    // The async `act` lets the saga finish before the next presses. Three presses then open the
    // second request, and after its rejection one more opens the third: a failure must unlock the
    // button too.
    await act(async () => open[0].resolve())
    press(3)
    expect(open).toHaveLength(2)
    await act(async () => open[1].reject(new Error('The answer was lost')))
    press(1)
    expect(open).toHaveLength(3)
  })

  test('submits once until the promise settles', async () => {
    const { open, request } = openRequests()
    // The `catch` turns the rejection into a fulfilled promise, so the button sees work that has
    // ended and the test gets no unhandled rejection.
    render(createButton(() => request().catch(() => {})))
    press(3)
    expect(open).toHaveLength(1)
    await act(async () => open[0].reject(new Error('The answer was lost')))
    press(1)
    expect(open).toHaveLength(2)
  })

  test('handles every quick press that submits nothing', () => {
    const count = jest.fn()
    render(createButton(count))
    press(5)
    expect(count).toHaveBeenCalledTimes(5)
  })
})
