import { configureStore, createAction } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import createSagaMiddleware from 'redux-saga'
import { call, takeEvery } from 'redux-saga/effects'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { toggle } from 'app/services/state/toggle'
import { changeWorker } from './formWorker'
import { formsSlice } from './formsSlice'
import { useForm } from './useForm'

/** A record with a field of each kind. */
type Space = {
  name: string
  rate: number
  parking: { isThere: boolean; description: string; cars: number }
  ways: string[]
  extras: { _id: string; name: string; price: number }[]
}

const first: Space = {
  name: 'Loft',
  rate: 150,
  parking: { isThere: true, description: 'In the yard', cars: 2 },
  ways: ['Stairs'],
  extras: [{ _id: 'stored', name: 'Piano', price: 10 }],
}
const switches = { description: 'isThere', cars: 'isThere' }

/** The smallest things that somebody can mean, by their names. */
type Parts = Record<string, unknown>

const toParts = ({ parking, ways, extras, ...rest }: Space): Parts => ({
  ...rest,
  ...parking,
  ...Object.fromEntries(ways.map((way) => [way, true])),
  ...Object.fromEntries(extras.map((extra) => [extra.name, extra.price])),
})

/** The same numbers for the same seed, each below `count`. */
function createDice(seed: number) {
  let state = seed
  return (count: number) => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), state | 1)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)
    return ((mixed ^ (mixed >>> 14)) >>> 0) % count
  }
}

type Fate = 'stored' | 'refused' | 'lost'
type Save = { parts: Parts; fate?: Fate }

const send = createAction<Save>('send')

/** Plays so many random steps of two devices, and tells what then holds something that nobody meant. */
async function play(seed: number, length: number) {
  const roll = createDice(seed)
  const pick = <One,>(list: readonly One[]) => list[roll(list.length)]
  const steps: string[] = []
  let count = 0

  const server = structuredClone(first)
  /** What was meant last by somebody, and stored. It is several things where nobody can tell. */
  const meant = new Map(Object.entries(toParts(first)).map(([part, value]) => [part, [value]]))

  function createDevice(name: string) {
    const sagas = createSagaMiddleware()
    const store = configureStore({
      reducer: { forms: formsSlice.reducer },
      middleware: (getDefault) => getDefault({ thunk: false }).concat(sagas),
    })
    // Its saves wait for one another, and not for those of another device.
    const key = `editor/${seed}/${name}` as const
    /** What the host has changed and the server doesn't have yet, and what stood there before. */
    let typed: Parts = {}
    let former: Record<string, unknown[] | undefined> = {}
    let unsure: Parts[] = []
    /** The saves that were pressed and have not ended. */
    const waiting: Save[] = []
    let failures = 0
    let told = 0
    /** Lets the save under way take its next step. */
    let goOn: ((fate: Fate) => void) | undefined
    const untilNext = () => new Promise<Fate>((resolve) => (goOn = resolve))

    function mean({ parts }: Save) {
      const isMeant = ([part, value]: [string, unknown]) =>
        !former[part]?.includes(value) ||
        unsure.some((sent) => part in sent && sent[part] !== value)
      for (const [part, value] of Object.entries(parts)) {
        const others = isMeant([part, value]) ? [] : (meant.get(part) ?? [undefined])
        // Of a thing that was switched off anything may be left.
        if (others.length && part in switches && !meant.has(part)) continue
        meant.set(part, [...others, value])
        // Who writes about a thing says that it is there.
        if (part in switches && !others.length && !('isThere' in parts))
          meant.set('isThere', [true])
      }
    }
    const work = changeWorker(
      'save',
      () => key,
      function* ({ payload: save }: ReturnType<typeof send>, onto) {
        save.fate = yield call(untilNext)
        if (save.fate === 'refused') throw Object.assign(new Error(), { status: 400 })
        mean(save)
        const { extras, ...rest } = onto(structuredClone(server), switches)
        const giveId = (id: string) => (id.startsWith('new') ? `stored ${++count}` : id)
        Object.assign(server, {
          ...rest,
          extras: extras.map((extra) => ({ ...extra, _id: giveId(extra._id) })),
        })
        if (!server.parking.isThere) {
          server.parking = { isThere: false, description: '', cars: 0 }
          for (const part of Object.keys(switches)) meant.delete(part)
        }
        yield call(untilNext)
        if (save.fate === 'lost') throw Object.assign(new Error(), { status: 504 })
      },
    )
    sagas.run(function* () {
      yield takeEvery(send, function* (action) {
        const save = action.payload
        waiting.push(save)
        yield* work(action)
        waiting.shift()
        if (!save.fate) mean(save)
        if (save.fate === 'lost') unsure.push(save.parts)
        if (save.fate === 'lost' || save.fate === 'refused') return void failures++
        unsure = []
        for (const [part, value] of Object.entries(save.parts)) {
          former[part] = [value]
          const isLast = waiting.every(({ parts }) => !(part in parts) || parts[part] === value)
          if (isLast && typed[part] === value) delete typed[part]
        }
      })
    })

    let stored = first
    const drawForm = () =>
      renderHook(() => useForm(key, stored, { switches, tellRefusal: () => told++ }), {
        wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
      })
    let form: ReturnType<typeof drawForm> | undefined

    function change(words: Partial<Space>) {
      const { result } = form!
      const before = toParts(result.current.words)
      const after = toParts({ ...result.current.words, ...words })
      const known = toParts(stored)
      for (const part of new Set(Object.keys({ ...before, ...after }))) {
        if (before[part] === after[part]) continue
        former[part] = [
          ...(former[part] ?? []),
          known[part],
          ...(part in typed ? [] : [before[part]]),
        ]
        typed[part] = after[part]
        // What is shown beside a switch goes with it, though nobody has meant it just now.
        if (part === 'isThere')
          for (const other of Object.keys(switches).filter((one) => !(one in typed))) {
            former[other] = [...(former[other] ?? []), after[other]]
            typed[other] = after[other]
          }
        steps.push(`${name} changes ${part} to ${after[part]}`)
      }
      act(() => result.current.type(words))
    }
    function type() {
      const { parking, ways, extras, rate } = form!.result.current.words
      const number = ++count
      return pick([
        () => change({ name: pick(['Loft', `Loft ${number}`]) }),
        () => change({ rate: pick([150, 200, rate + 1]) }),
        () => change({ parking: { ...parking, isThere: !parking.isThere } }),
        () => parking.isThere && change({ parking: { ...parking, description: `Yard ${number}` } }),
        () => parking.isThere && change({ parking: { ...parking, cars: number } }),
        () => change({ ways: toggle(ways, pick(['Stairs', 'Elevator', 'Ramp'])) }),
        () => {
          const extra = { _id: `new ${number}`, name: `Extra ${number}`, price: number }
          change({ extras: [...extras, extra] })
        },
        () => change({ extras: extras.filter((_extra, place) => place > 0) }),
        () =>
          change({
            extras: extras.map((one) => (one.name === 'Piano' ? { ...one, price: number } : one)),
          }),
      ])()
    }
    return {
      async act() {
        if (!form) {
          stored = structuredClone(server)
          if (!store.getState().forms[key]) [typed, former, unsure] = [{}, {}, []]
          steps.push(`${name} opens`)
          form = drawForm()
          return
        }
        const step = roll(9)
        if (step < 5) type()
        else if (step < 7) {
          steps.push(`${name} saves`)
          await act(async () => void store.dispatch(send({ parts: { ...typed } })))
        } else if (step === 7) {
          steps.push(`${name} looks again`)
          stored = structuredClone(server)
          form.rerender()
        } else {
          steps.push(`${name} leaves`)
          form.unmount()
          form = undefined
        }
      },
      async answer(fate = pick(['stored', 'stored', 'refused', 'lost'] as const)) {
        if (!goOn) return false
        const next = goOn
        goOn = undefined
        steps.push(`${name}'s save goes on: ${fate}`)
        await act(async () => next(fate))
        return true
      },
      close: () => form?.unmount(),
      hear: () => void told++,
      getUntold: () => failures - told,
    }
  }

  const devices = ['A', 'B'].map(createDevice)
  let acting = devices[0]
  const stopHearing = ToastSubject$.subscribe(() => acting.hear())
  for (let step = 0; step < length; step++) {
    acting = pick(devices)
    if (roll(3) || !(await acting.answer())) await acting.act()
  }
  for (acting of devices) while (await acting.answer('stored'));
  stopHearing()
  for (const device of devices) device.close()

  const stands = toParts(server)
  const wrong = [...new Set([...meant.keys(), ...Object.keys(stands)])]
    .filter((part) => !(part in switches) || meant.has(part))
    .filter((part) => !(meant.get(part) ?? [undefined]).includes(stands[part]))
    .map((part) => `${part} is ${stands[part]} and not ${meant.get(part)}`)
  if (new Set(server.extras.map((extra) => extra.name)).size < server.extras.length)
    wrong.push('an extra is there twice')
  if (devices.some((device) => device.getUntold())) wrong.push('a failure was not told')
  return wrong.length ? [`Seed ${seed}:`, ...steps, ...wrong].join('\n') : ''
}

test('what two devices save together is what was meant last, or its form tells of a failure', async () => {
  for (let seed = 1; seed <= 60; seed++) expect(await play(seed, 40)).toBe('')
})
