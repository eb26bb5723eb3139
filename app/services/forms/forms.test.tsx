/*
 * Checks how unsaved form values survive saves, failures, unmounting and reopening, mostly by
 * typing and clicking in a rendered one-field form. A click dispatches `send`, the saga built by
 * `formWorker` calls a fake server, and the test decides when and how it answers through
 * `saves[i].respond`. The order of unmount, reopening and answer is what tells many cases apart,
 * because the store outlives the mounted form.
 */
import { configureStore, createAction } from '@reduxjs/toolkit'
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import createSagaMiddleware from 'redux-saga'
import { call, takeEvery } from 'redux-saga/effects'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { convertSession, EncryptedSession, endSession } from 'app/services/session/session'
import {
  formDiscarded,
  formSaveFailed,
  formSubmitted,
  openFormsInterrupted,
  formsSlice,
} from './formsSlice'
import type { FormKey } from './formTitles'
import { formWorker } from './formWorker'
import { showFormErrorToast } from './showFormErrorToast'
import { useForm } from './useForm'
import { useNewKey } from './useNewKey'

const send = createAction<string>('send')

/** A form with one field. The test responds to its saves. */
function openApp(key: FormKey = 'nickname/1') {
  const sagas = createSagaMiddleware()
  const store = configureStore({
    reducer: { forms: formsSlice.reducer },
    middleware: (getDefault) => getDefault({ thunk: false }).concat(sagas),
  })
  // Requests in the order in which they reached the fake server. A save refused beforehand adds
  // none, so an index counts requests, not clicks.
  const saves: { text: string; respond: (error?: Error) => Promise<void> }[] = []
  const save = (text: string) =>
    new Promise<void>((resolve, reject) => {
      const respond = (error?: Error) => act(async () => (error ? reject(error) : resolve()))
      saves.push({ text, respond })
    })
  const work = formWorker(
    'save',
    () => key,
    function* ({ payload }: ReturnType<typeof send>) {
      // A returned string is the error message of the save. This one comes before the request,
      // while `Castle` is refused after the server has answered.
      if (!payload) return 'No name'
      yield call(save, payload)
      if (payload === 'Castle') return 'Too grand'
    },
  )
  sagas.run(function* () {
    // `takeEvery` starts a worker for each `send` without waiting, so the queue that a later test
    // expects has to come from `formWorker`.
    yield takeEvery(send, work)
  })

  const toasts: unknown[] = []
  ToastSubject$.subscribe((toast) => toasts.push(toast?.content))
  const onSaved = jest.fn()
  const onSubmitError = jest.fn()
  function Form({ stored, isKeptUnsaved }: { stored: string; isKeptUnsaved?: boolean }) {
    const options = { onSaved, onSubmitError, isKeptUnsaved }
    const { values, updateValues, isSubmitting, submitError } = useForm(
      key,
      { name: stored },
      options,
    )
    return (
      <>
        <input
          value={values.name}
          onChange={({ target }) => updateValues({ name: target.value })}
        />
        <button aria-busy={isSubmitting} onClick={() => store.dispatch(send(values.name))}>
          {submitError}
        </button>
      </>
    )
  }
  const createForm = (stored = 'Loft', isKeptUnsaved = false) => (
    <Provider store={store}>
      <Form stored={stored} isKeptUnsaved={isKeptUnsaved} />
    </Provider>
  )
  return { store, saves, toasts, onSaved, onSubmitError, createForm }
}

/**
 * Looked up anew at each call, since a reopened form has new elements. `getByRole` throws on two
 * matches, so just one form may be mounted when these helpers run.
 */
const field = () => screen.getByRole<HTMLInputElement>('textbox')
const type = (value: string) => fireEvent.change(field(), { target: { value } })
const save = () => fireEvent.click(screen.getByRole('button'))

test('edits during a pending save stay, and keep the form open until they are saved, too', async () => {
  const { saves, onSaved, createForm } = openApp()
  render(createForm())
  type('Attic')
  save()
  type('Attic 2')
  // `formSaved` moves the base from Loft to Attic. Attic 2 still differs from it, so a value is
  // left and the form is not done yet.
  await saves[0].respond()
  expect([field().value, onSaved.mock.calls.length]).toEqual(['Attic 2', 0])
  save()
  await saves[1].respond()
  // The record has not been refetched yet.
  expect([field().value, onSaved.mock.calls.length]).toEqual(['Attic 2', 1])
  // Nothing is left to save now, but such a save still ends as saved, so `onSaved` runs again.
  save()
  await saves[2].respond()
  expect(onSaved).toHaveBeenCalledTimes(2)
})

test.each(['stays open', 'is closed and opened again'])(
  'a one-shot form that %s during its save closes afterwards, despite later edits',
  async (course) => {
    // For a one-shot key `formSaved` drops later edits, too, and reports to the visit that is open
    // now instead of the one that sent the values. So both courses end alike.
    const { saves, onSaved, createForm } = openApp('withdrawal/1')
    const { unmount } = render(createForm(''))
    type('It will rain')
    save()
    if (course !== 'stays open') {
      unmount()
      render(createForm(''))
    }
    type('It will rain all day')
    await saves[0].respond()
    expect(onSaved).toHaveBeenCalledTimes(1)
  },
)

test('the form shows an error, or a toast does once the user has left; the values are kept', async () => {
  const { store, saves, toasts, onSubmitError, createForm } = openApp()
  const first = render(createForm())
  type('Attic')
  save()
  await saves[0].respond(new UserFacingError('Too short'))
  expect([field().value, screen.getByRole('button').textContent, toasts]).toEqual([
    'Attic',
    'Too short',
    [],
  ])
  expect(onSubmitError.mock.calls).toEqual([['Too short']])
  type('Attic 2')
  expect(screen.getByRole('button').textContent).toBe('')
  type('Attic')

  save()
  // The pending save keeps the entry in the store across this unmount. Once it has failed, its
  // error does so, and the next visit finds both the values and the message.
  first.unmount()
  await saves[1].respond(new Error('Network Error'))
  expect(toasts).toEqual([expect.stringMatching(/^Space nickname: Something went wrong/)])
  const second = render(createForm())
  expect(field().value).toBe('Attic')
  expect(screen.getByRole('button').textContent).toMatch(/^Something went wrong/)
  // Opening clears the outcome but not the error text, so the old failure is displayed without
  // being reported a second time.
  expect(onSubmitError).toHaveBeenCalledTimes(1)

  type('Castle')
  save()
  second.unmount()
  await saves[2].respond()
  expect(toasts.at(-1)).toBe('Space nickname: Too grand')
  const third = render(createForm())

  // Leaving the form without another save discards the rejected values.
  third.unmount()
  const fourth = render(createForm('Loft', true))
  expect(field().value).toBe('Loft')

  // With `isKeptUnsaved`, a form keeps values that the user has not tried to save.
  type('Attic')
  fourth.unmount()
  const fifth = render(createForm('Loft', true))
  expect(field().value).toBe('Attic')
  // The form is mounted, so this empties the entry instead of deleting it. The unmount that
  // follows deletes it, because `isKeptUnsaved` keeps no entry without values.
  act(() => void store.dispatch(formDiscarded({ key: 'nickname/1' })))
  fifth.unmount()
  const sixth = render(createForm('Loft', true))
  expect(field().value).toBe('Loft')

  // Edits during a pending save are kept, too.
  type('Attic')
  save()
  type('Attic 2')
  sixth.unmount()
  await saves[3].respond()
  render(createForm())
  expect(field().value).toBe('Attic 2')
})

test.each([
  [
    'the user signs in again',
    'u1',
    [expect.stringMatching(/^Space nickname: Something went wrong/)],
  ],
  [
    'the user leaves without signing in',
    null,
    [expect.stringMatching(/^Space nickname: Something went wrong/)],
  ],
  ['another user signs in, who does not see it', 'u2', []],
])(
  'if the session ends during a save of a closed form, the error waits until %s',
  async (_case, ssoid, expected) => {
    const user = { ...convertSession(null), ssoid: 'u1', accessToken: 'token', tokenType: 'bearer' }
    await EncryptedSession.set(user)
    const { saves, toasts, createForm } = openApp()
    const { unmount } = render(createForm())
    type('Attic')
    save()
    unmount()
    // Waits until the save has read the id of its user.
    await EncryptedSession.get()
    await endSession({ isRevoked: true })
    await saves[0].respond(new Error('Network Error'))
    expect(toasts).toEqual([])
    // With `null` the session is ended once more, now without `isRevoked`, and that brings out the
    // waiting error.
    await (ssoid ? EncryptedSession.set({ ...user, ssoid }) : endSession())
    expect(toasts).toEqual(expected)
    await endSession()
    expect(toasts).toEqual(expected)
  },
)

test.each([
  ['Too grand', 'Billing Address: Too grand'],
  ['Failed to update billing address', 'Failed to update billing address'],
])('the error “%s” shows as “%s” once the user has left the form', (reason, expected) => {
  const onToast = jest.fn()
  const stop = ToastSubject$.subscribe((toast) => onToast(toast?.content))
  showFormErrorToast('billingAddress/guest', reason)
  // The listener is gone right after the call, so the test passes only if the toast is emitted
  // synchronously.
  stop()
  expect(onToast).toHaveBeenCalledWith(expected)
})

test('after two saves with an unknown outcome, the first values can be saved again', async () => {
  const { saves, onSaved, createForm } = openApp()
  render(createForm())
  for (const [i, text] of ['Attic', 'Attic 2', 'Attic'].entries()) {
    expect(onSaved).not.toHaveBeenCalled()
    type(text)
    save()
    // The first two saves leave open whether the server holds Loft, Attic or Attic 2 when Attic is
    // sent again. All three count as bases, so the third save is still merged as a change.
    await saves[i].respond(i < 2 ? new Error('Network Error') : undefined)
  }
  expect(onSaved).toHaveBeenCalledTimes(1)
})

test('a validation error that needs no server shows at each try', async () => {
  const { onSubmitError, createForm } = openApp()
  render(createForm(''))
  for (const _ of [1, 2]) {
    save()
    // No request is made, so there is no `respond` to await. The empty async `act` lets the worker
    // end first.
    await act(async () => {})
  }
  expect(onSubmitError.mock.calls).toEqual([['No name'], ['No name']])
})

test('closing a form does not reset the same form in the screen below', async () => {
  const { saves, onSaved, createForm } = openApp()
  render(createForm())
  type('Attic')
  // The second form puts the first one's visit on `visitsBelow`. Its unmount makes that visit the
  // current one again and leaves the values untouched.
  render(createForm()).unmount()
  expect(field().value).toBe('Attic')
  save()
  await saves[0].respond()
  expect(onSaved).toHaveBeenCalledTimes(1)
})

test('saves run in a queue, each with its outcome, and one of an earlier visit does not close the form', async () => {
  const { store, saves, toasts, onSaved, createForm } = openApp()
  const first = render(createForm())
  type('Attic')
  const isBusy = () => screen.getByRole('button').getAttribute('aria-busy')
  save()
  expect(isBusy()).toBe('true')
  first.unmount()
  render(createForm())
  expect(isBusy()).toBe('false')
  type('Cellar')
  save()
  expect(saves).toHaveLength(1)
  // The save that fails belongs to the earlier visit, so `formSaveFailed` leaves the values and
  // the error of the open form alone, and a toast reports it.
  await saves[0].respond(new Error('No attic'))
  expect(toasts).toHaveLength(1)
  await waitFor(() => expect(saves).toHaveLength(2))
  expect([saves[1].text, field().value, screen.getByRole('button').textContent]).toEqual([
    'Cellar',
    'Cellar',
    '',
  ])
  expect(onSaved).not.toHaveBeenCalled()
  await saves[1].respond()
  expect(onSaved).toHaveBeenCalledTimes(1)
  expect(store.getState().forms['nickname/1']?.values).toEqual({})
})

test('a refetched record changes only the fields that the user has not changed', () => {
  const { createForm } = openApp()
  const { rerender } = render(createForm())
  rerender(createForm('Roof'))
  expect(field().value).toBe('Roof')
  type('Attic')
  // The record and the user have both moved away from Roof. In such a conflict the user's value
  // wins.
  rerender(createForm('Cellar'))
  expect(field().value).toBe('Attic')
})

test('new records whose save failed after the user had left come back, one at each opening', () => {
  const { store } = openApp()
  let now = 1
  // Gives each reading of the clock its own number. With the real clock, forms opened within one
  // millisecond could read the same time.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now++)
  const open = (record: string, isKeptUnsaved = false) =>
    renderHook(() => useForm(useNewKey('nickname', record), { name: '' }, { isKeptUnsaved }), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    })
  const write = (record: string, name: string) => {
    const { result, unmount } = open(record)
    act(() => result.current.updateValues({ name }))
    // String keys like these keep their insertion order, so the last one belongs to the form just
    // opened.
    const key = Object.keys(store.getState().forms).at(-1) as `nickname/${string}`
    const sent = { id: name, values: { name }, initialValues: {} }
    act(() => void store.dispatch(formSubmitted({ key, sent })))
    unmount()
    // The message must not be empty: the error is what keeps the entry of an unmounted form once
    // its save has ended.
    const failure = formSaveFailed({ key, message: 'Taken', visit: '', sent })
    return () => act(() => void store.dispatch(failure))
  }
  const failures = [write('a', 'Attic'), write('a', 'Bar'), write('b', 'Cellar')]
  // While the saves are pending, a new form is empty.
  expect(open('a').result.current.values.name).toBe('')
  failures.forEach((fail) => fail())
  // These forms stay mounted, and `selectKeptForm` passes over a form that has a visit. So the
  // second opening gets Bar, and the third finds nothing, since Cellar belongs to record b.
  const shown = ['a', 'a', 'a'].map((record) => open(record).result.current.values.name)
  expect(shown).toEqual(['Attic', 'Bar', ''])

  // A form that a link has closed comes back as well.
  const closed = open('c')
  act(() => closed.result.current.updateValues({ name: 'Den' }))
  // Without this mark the unmount below would delete Den, as no save is pending and none has
  // failed.
  act(() => void store.dispatch(openFormsInterrupted()))
  closed.unmount()
  expect(['c', 'c'].map((record) => open(record).result.current.values.name)).toEqual(['Den', ''])

  // A form with `isKeptUnsaved` comes back, too.
  const left = open('e', true)
  act(() => left.result.current.updateValues({ name: 'Forge' }))
  left.unmount()
  expect(['e', 'e'].map((record) => open(record).result.current.values.name)).toEqual(['Forge', ''])

  // A record can have several kinds of new forms.
  write('d/rate', 'Eden')()
  // The kind is part of the record here: the prefix `nickname/d/fee/` does not match a key that
  // begins with `nickname/d/rate/`.
  const ofKinds = ['d/fee', 'd/rate'].map((kind) => open(kind).result.current.values.name)
  expect(ofKinds).toEqual(['', 'Eden'])
  clock.mockRestore()
})
