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
  openFormsKept,
  formsSlice,
} from './formsSlice'
import type { FormKey } from './formTitles'
import { formWorker } from './formWorker'
import { showFormErrorToast } from './showFormErrorToast'
import { useForm } from './useForm'
import { useNewKey } from './useNewKey'

const send = createAction<string>('send')

/** A form with one field, whose saves are answered by hand. */
function openApp(key: FormKey = 'nickname/1') {
  const sagas = createSagaMiddleware()
  const store = configureStore({
    reducer: { forms: formsSlice.reducer },
    middleware: (getDefault) => getDefault({ thunk: false }).concat(sagas),
  })
  const saves: { text: string; answer: (error?: Error) => Promise<void> }[] = []
  const save = (text: string) =>
    new Promise<void>((resolve, reject) => {
      const answer = (error?: Error) => act(async () => (error ? reject(error) : resolve()))
      saves.push({ text, answer })
    })
  const work = formWorker(
    'save',
    () => key,
    function* ({ payload }: ReturnType<typeof send>) {
      if (!payload) return 'No name'
      yield call(save, payload)
      if (payload === 'Castle') return 'Too grand'
    },
  )
  sagas.run(function* () {
    yield takeEvery(send, work)
  })

  const told: unknown[] = []
  ToastSubject$.subscribe((toast) => told.push(toast?.content))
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
  const draw = (stored = 'Loft', isKeptUnsaved = false) => (
    <Provider store={store}>
      <Form stored={stored} isKeptUnsaved={isKeptUnsaved} />
    </Provider>
  )
  return { store, saves, told, onSaved, onSubmitError, draw }
}

const field = () => screen.getByRole<HTMLInputElement>('textbox')
const type = (value: string) => fireEvent.change(field(), { target: { value } })
const save = () => fireEvent.click(screen.getByRole('button'))

test('edits during a pending save stay, and keep the form open until they are saved, too', async () => {
  const { saves, onSaved, draw } = openApp()
  render(draw())
  type('Attic')
  save()
  type('Attic 2')
  await saves[0].answer()
  expect([field().value, onSaved.mock.calls.length]).toEqual(['Attic 2', 0])
  save()
  await saves[1].answer()
  // The record has not been read anew yet.
  expect([field().value, onSaved.mock.calls.length]).toEqual(['Attic 2', 1])
  save()
  await saves[2].answer()
  expect(onSaved).toHaveBeenCalledTimes(2)
})

test.each(['stays open', 'is left and opened again'])(
  'a one-shot form that %s during its save closes afterwards, despite later edits',
  async (course) => {
    const { saves, onSaved, draw } = openApp('withdrawal/1')
    const { unmount } = render(draw(''))
    type('It will rain')
    save()
    if (course !== 'stays open') {
      unmount()
      render(draw(''))
    }
    type('It will rain all day')
    await saves[0].answer()
    expect(onSaved).toHaveBeenCalledTimes(1)
  },
)

test('the form shows an error, or a toast does once the user has left; the values are kept', async () => {
  const { store, saves, told, onSubmitError, draw } = openApp()
  const first = render(draw())
  type('Attic')
  save()
  await saves[0].answer(new UserFacingError('Too short'))
  expect([field().value, screen.getByRole('button').textContent, told]).toEqual([
    'Attic',
    'Too short',
    [],
  ])
  expect(onSubmitError.mock.calls).toEqual([['Too short']])
  type('Attic 2')
  expect(screen.getByRole('button').textContent).toBe('')
  type('Attic')

  save()
  first.unmount()
  await saves[1].answer(new Error('Network Error'))
  expect(told).toEqual([expect.stringMatching(/^Space nickname: Something went wrong/)])
  const second = render(draw())
  expect(field().value).toBe('Attic')
  expect(screen.getByRole('button').textContent).toMatch(/^Something went wrong/)
  expect(onSubmitError).toHaveBeenCalledTimes(1)

  type('Castle')
  save()
  second.unmount()
  await saves[2].answer()
  expect(told.at(-1)).toBe('Space nickname: Too grand')
  const third = render(draw())

  // Refused words are given up by leaving without a save.
  third.unmount()
  const fourth = render(draw('Loft', true))
  expect(field().value).toBe('Loft')

  // Unless the form keeps words that nobody has tried to save.
  type('Attic')
  fourth.unmount()
  const fifth = render(draw('Loft', true))
  expect(field().value).toBe('Attic')
  act(() => void store.dispatch(formDiscarded({ key: 'nickname/1' })))
  fifth.unmount()
  const sixth = render(draw('Loft', true))
  expect(field().value).toBe('Loft')

  // What is typed while a save runs is such a word, too.
  type('Attic')
  save()
  type('Attic 2')
  sixth.unmount()
  await saves[3].answer()
  render(draw())
  expect(field().value).toBe('Attic 2')
})

test.each([
  ['signs in again', 'u1', [expect.stringMatching(/^Space nickname: Something went wrong/)]],
  ['turns away', null, [expect.stringMatching(/^Space nickname: Something went wrong/)]],
  ['is followed by another user', 'u2', []],
])(
  'a user who lost the session after leaving a form, and %s, sees its error only then',
  async (_case, ssoid, heard) => {
    const user = { ...convertSession(null), ssoid: 'u1', accessToken: 'token', tokenType: 'bearer' }
    await EncryptedSession.set(user)
    const { saves, told, draw } = openApp()
    const { unmount } = render(draw())
    type('Attic')
    save()
    unmount()
    // By now it is known who has saved.
    await EncryptedSession.get()
    await endSession({ isRefused: true })
    await saves[0].answer(new Error('Network Error'))
    expect(told).toEqual([])
    await (ssoid ? EncryptedSession.set({ ...user, ssoid }) : endSession())
    expect(told).toEqual(heard)
    await endSession()
    expect(told).toEqual(heard)
  },
)

test.each([
  ['Too grand', 'Billing Address: Too grand'],
  ['Failed to update billing address', 'Failed to update billing address'],
])('the error “%s” shows as “%s” once the user has left the form', (reason, expected) => {
  const tell = jest.fn()
  const stop = ToastSubject$.subscribe((toast) => tell(toast?.content))
  showFormErrorToast('billingAddress/guest', reason)
  stop()
  expect(tell).toHaveBeenCalledWith(expected)
})

test('values that are sent again after others are saved, whatever the outcome of the first try', async () => {
  const { saves, onSaved, draw } = openApp()
  render(draw())
  for (const [i, text] of ['Attic', 'Attic 2', 'Attic'].entries()) {
    expect(onSaved).not.toHaveBeenCalled()
    type(text)
    save()
    await saves[i].answer(i < 2 ? new Error('Network Error') : undefined)
  }
  expect(onSaved).toHaveBeenCalledTimes(1)
})

test('a validation error that needs no server shows at each try', async () => {
  const { onSubmitError, draw } = openApp()
  render(draw(''))
  for (const _ of [1, 2]) {
    save()
    await act(async () => {})
  }
  expect(onSubmitError.mock.calls).toEqual([['No name'], ['No name']])
})

test('a form that was open above the same one leaves it as it was', async () => {
  const { saves, onSaved, draw } = openApp()
  render(draw())
  type('Attic')
  render(draw()).unmount()
  expect(field().value).toBe('Attic')
  save()
  await saves[0].answer()
  expect(onSaved).toHaveBeenCalledTimes(1)
})

test('saves run in a queue, each with its outcome, and a late one closes no later visit', async () => {
  const { store, saves, told, onSaved, draw } = openApp()
  const first = render(draw())
  type('Attic')
  const isBusy = () => screen.getByRole('button').getAttribute('aria-busy')
  save()
  expect(isBusy()).toBe('true')
  first.unmount()
  render(draw())
  expect(isBusy()).toBe('false')
  type('Cellar')
  save()
  expect(saves).toHaveLength(1)
  await saves[0].answer(new Error('No attic'))
  expect(told).toHaveLength(1)
  await waitFor(() => expect(saves).toHaveLength(2))
  expect([saves[1].text, field().value, screen.getByRole('button').textContent]).toEqual([
    'Cellar',
    'Cellar',
    '',
  ])
  expect(onSaved).not.toHaveBeenCalled()
  await saves[1].answer()
  expect(onSaved).toHaveBeenCalledTimes(1)
  expect(store.getState().forms['nickname/1']?.values).toEqual({})
})

test('a refetched record changes only the fields that the user has not changed', () => {
  const { draw } = openApp()
  const { rerender } = render(draw())
  rerender(draw('Roof'))
  expect(field().value).toBe('Roof')
  type('Attic')
  rerender(draw('Cellar'))
  expect(field().value).toBe('Attic')
})

test('new records whose save failed after the user had left come back, one at each opening', () => {
  const { store } = openApp()
  let now = 1
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now++)
  const open = (record: string, isKeptUnsaved = false) =>
    renderHook(() => useForm(useNewKey('nickname', record), { name: '' }, { isKeptUnsaved }), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    })
  const write = (record: string, name: string) => {
    const { result, unmount } = open(record)
    act(() => result.current.updateValues({ name }))
    const key = Object.keys(store.getState().forms).at(-1) as `nickname/${string}`
    const sent = { id: name, values: { name }, initialValues: {} }
    act(() => void store.dispatch(formSubmitted({ key, sent })))
    unmount()
    const refused = formSaveFailed({ key, message: 'Taken', visit: '', sent })
    return () => act(() => void store.dispatch(refused))
  }
  const refusals = [write('a', 'Attic'), write('a', 'Bar'), write('b', 'Cellar')]
  // What is still on its way leaves a new form empty.
  expect(open('a').result.current.values.name).toBe('')
  refusals.forEach((refuse) => refuse())
  const shown = ['a', 'a', 'a'].map((record) => open(record).result.current.values.name)
  expect(shown).toEqual(['Attic', 'Bar', ''])

  // A form that a link has closed comes back as well.
  const closed = open('c')
  act(() => closed.result.current.updateValues({ name: 'Den' }))
  act(() => void store.dispatch(openFormsKept()))
  closed.unmount()
  expect(['c', 'c'].map((record) => open(record).result.current.values.name)).toEqual(['Den', ''])

  // A form whose words are kept without a save comes back, too.
  const left = open('e', true)
  act(() => left.result.current.updateValues({ name: 'Forge' }))
  left.unmount()
  expect(['e', 'e'].map((record) => open(record).result.current.values.name)).toEqual(['Forge', ''])

  // A record can have several kinds of them.
  write('d/rate', 'Eden')()
  const ofKinds = ['d/fee', 'd/rate'].map((kind) => open(kind).result.current.values.name)
  expect(ofKinds).toEqual(['', 'Eden'])
  clock.mockRestore()
})
