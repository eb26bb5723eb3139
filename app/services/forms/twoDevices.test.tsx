import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { configureStore, createAction } from '@reduxjs/toolkit'
import {
  act,
  cleanup,
  fireEvent,
  render,
  renderHook,
  screen,
  waitFor,
} from '@testing-library/react'
import { useState, type ReactNode } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import createSagaMiddleware from 'redux-saga'
import { call, takeEvery } from 'redux-saga/effects'
import { toggle } from 'app/basics/toggle'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { spacesWatchers } from 'app/records/spaces/spacesState'
import { EditListingSettingsMainScreen } from 'app/screens/EditListing/EditListingSettingsMainScreen'
import { EditListingSettingsSecondaryScreen } from 'app/screens/EditListing/EditListingSettingsSecondaryScreen'
import { editListingSagas } from 'app/screens/EditListing/editListingState'
import { isOfSpace, type FieldKey } from 'app/screens/EditListing/fields'
import { getCalendarPricesRequest } from 'app/screens/EditListing/pricing/calendarPricingSlice'
import { startTestServer } from 'app/services/startTestServer'
import { selectCancellationPolicies } from 'app/session/envSelectors'
import { getEnvRequest } from 'app/session/envSlice'
import { envWatchers } from 'app/session/envWorkers'
import { postContextToState } from 'app/session/userSlice'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import type { ListingChanges, SpaceChanges } from 'server/hostChanges'
import { isFullyStored, withDefaults } from './defaults'
import { formsSlice } from './formsSlice'
import { changeWorker } from './formWorker'
import { useForm } from './useForm'

/** A record with a field of each kind. */
type Space = {
  name: string
  rate: number
  parking: { isThere: boolean; description: string; cars: number }
  ways: string[]
  extras: { _id: string; name: string; price: number }[]
  /** What bigger groups pay: each holds until the next one begins. */
  tiers: { min: number; price: number }[]
  /** Nobody has ever stored it. */
  hours?: number
}

const first: Space = {
  name: 'Loft',
  rate: 150,
  parking: { isThere: true, description: 'In the yard', cars: 2 },
  ways: ['Stairs'],
  extras: [{ _id: 'stored', name: 'Piano', price: 10 }],
  tiers: [1, 11, 21].map((min) => ({ min, price: min })),
}
const defaultValue = { hours: 1 } as Space
const enabledBy = { description: 'isThere', cars: 'isThere' }

/** The smallest things that somebody can mean, by their names. */
type Parts = Record<string, unknown>

const toParts = ({ parking, ways, extras, tiers, ...rest }: Space): Parts => ({
  ...rest,
  ...parking,
  ...Object.fromEntries(ways.map((way) => [way, true])),
  ...Object.fromEntries(extras.map((extra) => [extra.name, extra.price])),
  ...Object.fromEntries(tiers.map(({ min, price }) => [`from ${min}`, price])),
})

/** Throws the same numbers for the same seed, each below `count`. */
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
type Save = { parts: Parts; notStored?: Space; fate?: Fate }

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
    // A device's saves wait for one another, and not for those of another device.
    const key = `editor/${seed}/${name}` as const
    /** What the host has changed and the server doesn't have yet, and what stood there before. */
    let typed: Parts = {}
    let previous: Record<string, unknown[] | undefined> = {}
    let unsure: Parts[] = []
    /** The saves that were pressed and have not ended. */
    const waiting: Save[] = []
    let failures = 0
    let told = 0
    /** Lets the save under way take its next step. */
    let goOn: ((fate: Fate) => void) | undefined
    const untilNext = () => new Promise<Fate>((resolve) => (goOn = resolve))

    function mean({ parts, notStored }: Save) {
      const isMeant = ([part, value]: [string, unknown]) =>
        !previous[part]?.includes(value) ||
        unsure.some((sent) => part in sent && sent[part] !== value)
      for (const [part, value] of Object.entries(parts)) {
        const others = isMeant([part, value]) ? [] : (meant.get(part) ?? [undefined])
        // Of a thing that was switched off anything may be left.
        if (others.length && part in enabledBy && !meant.has(part)) continue
        meant.set(part, [...others, value])
        // Who writes about a thing says that it is there.
        if (part in enabledBy && !others.length && !('isThere' in parts))
          meant.set('isThere', [true])
      }
      if (notStored && !meant.has('hours')) meant.set('hours', [defaultValue.hours])
    }
    const work = changeWorker(
      'save',
      () => key,
      function* ({ payload: save }: ReturnType<typeof send>, rebase) {
        save.fate = yield call(untilNext)
        if (save.fate === 'refused') throw Object.assign(new Error(), { status: 400 })
        mean(save)
        const { extras, ...rest } = rebase(
          withDefaults<Space>(structuredClone(server), defaultValue),
          enabledBy,
        )
        const giveId = (id: string) => (id.startsWith('new') ? `stored ${++count}` : id)
        Object.assign(server, {
          ...rest,
          extras: extras.map((extra) => ({ ...extra, _id: giveId(extra._id) })),
        })
        if (!server.parking.isThere) {
          server.parking = { isThere: false, description: '', cars: 0 }
          for (const part of Object.keys(enabledBy)) meant.delete(part)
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
        const isSwitched = 'isThere' in typed && typed.isThere !== save.parts.isThere
        for (const [part, value] of Object.entries(save.parts)) {
          previous[part] = [value]
          // What hangs on the switch goes along with it once more.
          if (isSwitched && part in enabledBy) continue
          const isLast = waiting.every(({ parts }) => !(part in parts) || parts[part] === value)
          if (isLast && typed[part] === value) delete typed[part]
        }
      })
    })

    let stored = first
    const drawForm = () =>
      renderHook(
        () =>
          useForm(key, withDefaults<Space>(stored, defaultValue), {
            enabledBy,
            onSubmitError: () => told++,
          }),
        {
          wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
        },
      )
    let form: ReturnType<typeof drawForm> | undefined

    function change(values: Partial<Space>) {
      const { result } = form!
      const before = toParts(result.current.values)
      const after = toParts({ ...result.current.values, ...values })
      const known = toParts(withDefaults<Space>(stored, defaultValue))
      for (const part of new Set(Object.keys({ ...before, ...after }))) {
        if (before[part] === after[part]) continue
        previous[part] = [
          ...(previous[part] ?? []),
          known[part],
          ...(part in typed ? [] : [before[part]]),
        ]
        typed[part] = after[part]
        // What is shown beside a switch goes with it, though nobody has meant it just now.
        if (part === 'isThere')
          for (const other of Object.keys(enabledBy).filter((one) => !(one in typed))) {
            previous[other] = [...(previous[other] ?? []), after[other]]
            typed[other] = after[other]
          }
        steps.push(`${name} changes ${part} to ${after[part]}`)
      }
      act(() => result.current.updateValues(values))
    }
    function type() {
      const { parking, ways, extras, tiers, rate } = form!.result.current.values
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
        () => tiers.length > 1 && change({ tiers: tiers.filter((_tier, place) => place !== 1) }),
        () =>
          tiers.length > 1 &&
          change({
            tiers: tiers.map((tier) => (tier.min > 20 ? { ...tier, price: number } : tier)),
          }),
        () => change({ hours: pick([1, 2, 3]) }),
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
          if (!store.getState().forms[key]) [typed, previous, unsure] = [{}, {}, []]
          steps.push(`${name} opens`)
          form = drawForm()
          return
        }
        const step = roll(9)
        if (step < 5) type()
        else if (step < 7) {
          steps.push(`${name} saves`)
          const { values } = form.result.current
          const notStored = isFullyStored(stored, defaultValue) ? undefined : values
          await act(async () => void store.dispatch(send({ parts: { ...typed }, notStored })))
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
    .filter((part) => !(part in enabledBy) || meant.has(part))
    .filter((part) => !(meant.get(part) ?? [undefined]).includes(stands[part]))
    .map((part) => `${part} is ${stands[part]} and not ${meant.get(part)}`)
  if (new Set(server.extras.map((extra) => extra.name)).size < server.extras.length)
    wrong.push('an extra is there twice')
  if (devices.some((device) => device.getUntold())) wrong.push('a failure was not told')
  return wrong.length ? [`Seed ${seed}:`, ...steps, ...wrong].join('\n') : ''
}

test('what two devices save is the last change of each field, or the form shows an error', async () => {
  for (let seed = 1; seed <= 60; seed++) expect(await play(seed, 40)).toBe('')
})

const server = forAllTests(startTestServer)

const edited = { listingId: '20013', spaceId: 'space-20013', groupId: 'saturdays' }
const secondary: string[] = ['faq_production_rules', 'calendar_pricing']

let stop = () => {}
afterEach(() => stop())

/** Opens an editor of a host, and gives the press on Save, which ends with the outcome. */
async function openEditor(key: FieldKey) {
  await server.signIn('host-2')
  stop()
  const store = startTestStore([...editListingSagas, ...spacesWatchers, ...envWatchers], {}, true)
  stop = store.stop
  store.dispatch(postContextToState({ credentials: { ssoId: 'host-2' } }))
  store.dispatch(getEnvRequest())
  store.dispatch(getCalendarPricesRequest(edited.listingId))
  await waitFor(() => expect(selectCancellationPolicies(store.getState())).not.toEqual([]))
  const isSecondary = secondary.includes(key)
  const Editor = isSecondary ? EditListingSettingsSecondaryScreen : EditListingSettingsMainScreen
  const params = { ...edited, subsectionVariant: key }
  function Screen() {
    const [{ headerRight }, setOptions] = useState<{ headerRight?: () => ReactNode }>({})
    const [navigation] = useState({
      goBack: () => {},
      isFocused: () => true,
      addListener: () => () => {},
      setOptions,
    })
    return (
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={{ key: '1', name: 'Editor', params }}>
          {headerRight?.()}
          <Editor />
        </NavigationRouteContext>
      </NavigationContext>
    )
  }
  render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <Screen />
      </SafeAreaInsetsContext>
    </Provider>,
  )
  await screen.findByText('Save')
  const isSubmitting = () =>
    Object.values(store.getState().forms).some((form) => form?.pendingSaves)
  const untilSaved = () => waitFor(() => expect(isSubmitting()).toBe(false))
  return async () => {
    await untilSaved()
    await press('button', 'Save')
    await untilSaved()
  }
}

const press = (role: string, name?: string) =>
  act(async () => {
    fireEvent.click(screen.getByRole(role, { name }))
    // A switch moves before its owner hears of it.
    await new Promise((resolve) => setTimeout(resolve, 0))
  })
const write = (name: string, value: string) =>
  act(
    async () => void fireEvent.change(screen.getByRole('textbox', { name }), { target: { value } }),
  )

type Press = Awaited<ReturnType<typeof openEditor>>

/** The server stores it, and nobody hears of that. */
async function lose(save: Press) {
  server.control.dropResponses('PUT /v1/', 9)
  await save()
  server.control.reset()
}

const never = undefined as never
const tiersOf = (...tiers: [min: number, max: number, value: number][]) => ({
  number_guests: tiers.at(-1)?.[1],
  attendee_pricing: {
    apply_as: 'HOURLY_RATE_ADDITION',
    obj_state: 'ACTIVATED' as const,
    tiers: tiers.map(([min, max, value]) => ({ min, max, value })),
  },
})
const three = tiersOf([1, 10, 0], [11, 20, 25], [21, 50, 50])
const parking = {
  is_available: true,
  types: ['05_valet', '03_free_street'],
  description: 'In the yard, behind the high gate, left.',
}
const rate = {
  group_id: edited.groupId,
  listingId: edited.listingId,
  name: 'Saturdays',
  dows: [6],
  hourly_rate: 200,
  all_day: true,
}
const at = (h: number) => ({ time: { h, m: 0 } })

type Held = ListingChanges & SpaceChanges & { rates?: object[] }
type Use = (save: Press) => Promise<unknown>

test.each<[what: string, FieldKey, before: Held, after: Held, Use?]>([
  [
    'nothing of the rules',
    'faq_production_rules',
    { production_details: {} },
    { production_details: { nudity_allowed: false } },
  ],
  ['no hours', 'minimum_Hours', { minimum_duration: never }, { minimum_duration: 1 }],
  [
    'hours that another device stores meanwhile',
    'minimum_Hours',
    { minimum_duration: never },
    { minimum_duration: 3 },
    async () => server.state.listingChanges.set(edited.listingId, { minimum_duration: 3 }),
  ],
  ['no limit', 'maximum_guests', { number_guests: never }, { number_guests: 1 }],
  [
    'no way to book',
    'instant_book',
    { is_instant_book_enabled: never },
    { is_instant_book_enabled: false },
  ],
  [
    'no policy',
    'cancellation_policy',
    { cancellation_policy: never },
    { cancellation_policy: { id: 'very_flexible' } },
  ],
  ['no parking', 'parking', { parking_info: never }, { parking_info: { is_available: false } }],
  [
    'no devices',
    'security_devices',
    { surveillance_info: never },
    { surveillance_info: { has_surveillance: false } },
  ],
  [
    'tiers below the limit',
    'attendee_pricing',
    { ...tiersOf([1, 95, 0], [96, 190, 10]), number_guests: 300 },
    tiersOf([1, 95, 0], [96, 300, 10]),
  ],
  [
    'tiers without a limit',
    'attendee_pricing',
    { ...tiersOf([1, 95, 0], [96, 190, 10]), number_guests: never },
    tiersOf([1, 95, 0], [96, 190, 10]),
  ],
  [
    'a limit that is raised above the tiers',
    'maximum_guests',
    tiersOf([1, 95, 0], [96, 190, 10]),
    tiersOf([1, 95, 0], [96, 300, 10]),
    () => write('Maximum guests', '300'),
  ],
  [
    'a tier that is removed twice',
    'attendee_pricing',
    three,
    tiersOf([1, 20, 0], [21, 50, 50]),
    async (save) => {
      await press('button', 'Remove 11 – 20')
      await lose(save)
    },
  ],
  [
    'a price that changes while a tier goes',
    'attendee_pricing',
    three,
    tiersOf([1, 20, 0], [21, 50, 60]),
    async () => {
      await press('button', 'Remove 11 – 20')
      const answer = server.control.holdResponses('PUT /v1/')
      await press('button', 'Save')
      await write('Extra charge, 21 – 50', '60')
      answer()
    },
  ],
  [
    'parking that goes and comes',
    'parking',
    { parking_info: parking },
    { parking_info: { ...parking, types: [...parking.types, '06_nearby_lot'] } },
    async (save) => {
      await press('switch')
      await lose(save)
      await press('switch')
      await press('checkbox', 'Nearby parking lot')
    },
  ],
  [
    'other hours of another device',
    'calendar_pricing',
    {},
    { rates: [{ ...rate, all_day: false, start: at(9), end: at(17) }] },
    async () => {
      await press('radio', 'Custom time')
      Object.assign(server.state.calendarRates[0], { all_day: false, start: at(17), end: at(0) })
    },
  ],
])(
  'after Save the server has stored what the editor shows: %s',
  async (...[_what, key, before, after, use]) => {
    const { spaceChanges, listingChanges } = server.state
    const [id, kept] = isOfSpace(key)
      ? [edited.spaceId, spaceChanges]
      : [edited.listingId, listingChanges]
    kept.set(id, before)
    server.state.calendarRates = [{ ...rate }]
    const save = await openEditor(key)
    await use?.(save)
    await save()
    expect({ ...kept.get(id), rates: server.state.calendarRates }).toMatchObject(after)
    // Nothing is left to store.
    cleanup()
    server.control.reset()
    const saveAgain = await openEditor(key)
    await saveAgain()
    expect(server.control.requests.filter(({ method }) => method === 'PUT')).toEqual([])
  },
)
