/*
 * Checks in two ways that edits reach the server although another device edits the same record and
 * saves fail. `simulate` runs two stores against one in-memory record and keeps a model beside
 * them: edits and saves update the values that the record may hold, and the comparison comes at
 * the end. Saves pause where the other device can act, and the simulation decides when they go on.
 * The table test renders the listing editors against a test server, applies the taps of a case,
 * saves and compares what is stored. Then it opens the editor again and expects no further PUT
 * request.
 */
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
  /**
   * `_id` starts with "new" until the simulated server stores the extra and replaces it, see
   * `giveId`.
   */
  extras: { _id: string; name: string; price: number }[]
  /** Prices for larger groups. Each tier ends where the next one begins. */
  tiers: { min: number; price: number }[]
  /** Not stored at first: the form shows its default. */
  hours?: number
}

/**
 * The start of the server's record and of both devices. `hours` is left out on purpose, so the
 * forms begin with a value that is shown but not stored.
 */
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

/** A record as a flat object. Its parts are the smallest units that are saved separately. */
type Parts = Record<string, unknown>

/**
 * Gives `first` as name, rate, isThere, description, cars, Stairs: true, Piano: 10, from 1: 1,
 * from 11: 11 and from 21: 21. A removed list entry has no key, so it reads as undefined. The ids
 * of extras are left out, because the server replaces them, and two extras with the same name fall
 * together.
 */
const toParts = ({ parking, ways, extras, tiers, ...rest }: Space): Parts => ({
  ...rest,
  ...parking,
  ...Object.fromEntries(ways.map((way) => [way, true])),
  ...Object.fromEntries(extras.map((extra) => [extra.name, extra.price])),
  ...Object.fromEntries(tiers.map(({ min, price }) => [`from ${min}`, price])),
})

/** A seeded random number generator. It returns integers below `count`. */
function createRandom(seed: number) {
  let state = seed
  return (count: number) => {
    // `| 0` keeps the state a 32-bit integer, however often it is increased.
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), state | 1)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)
    // `>>> 0` makes the number unsigned first; otherwise the remainder could be negative and
    // useless as an index. `count` has to be above 0.
    return ((mixed ^ (mixed >>> 14)) >>> 0) % count
  }
}

/**
 * A refused save leaves the server as it was. A lost one is stored, but the device sees an error,
 * just as if it had not been.
 */
type Outcome = 'stored' | 'refused' | 'lost'
/**
 * `parts` is what the model held as unsaved at the tap. The worker fills in `outcome`, so it stays
 * undefined if no request was needed.
 */
type Save = { parts: Parts; notStored?: Space; outcome?: Outcome }

const send = createAction<Save>('send')

/**
 * Model-based test: runs random steps on two devices that edit the same record. If the server ends up with other values
 * than expected, or an error was not shown, it returns all steps and what is wrong.
 */
async function simulate(seed: number, length: number) {
  // The random choices of both devices come from this one generator, so a seed repeats the same
  // run.
  const roll = createRandom(seed)
  const pick = <One,>(list: readonly One[]) => list[roll(list.length)]
  const steps: string[] = []
  // Shared by both devices and the server, so that new names, ids and prices differ wherever they
  // come from.
  let count = 0

  // A copy, because saves change it in place and the next seed starts from `first` again.
  const server = structuredClone(first)
  /** The value of each part that was saved last. Several values if more than one is possible. */
  const expected = new Map(Object.entries(toParts(first)).map(([part, value]) => [part, [value]]))

  function createDevice(name: string) {
    const sagas = createSagaMiddleware()
    const store = configureStore({
      reducer: { forms: formsSlice.reducer },
      middleware: (getDefault) => getDefault({ thunk: false }).concat(sagas),
    })
    // Saves of the same device run in a queue, those of the other one in parallel.
    const key = `editor/${seed}/${name}` as const
    /** The unsaved changes, and the values that were there before. */
    let unsaved: Parts = {}
    let previous: Record<string, unknown[] | undefined> = {}
    // What was sent in saves without a response since the last successful one. The server may hold
    // these values although the device doesn't know it.
    let unknownOutcomes: Parts[] = []
    // In the order of the taps. Removing the first one after each save is right only because the
    // saves of a device end in that order.
    const pendingSaves: Save[] = []
    let failures = 0
    let shownErrors = 0
    /** Lets the pending save take its next step. */
    let resumeSave: ((outcome: Outcome) => void) | undefined
    // One resolver per device is enough, as its saves run one after the other and each waits at
    // one point at a time.
    const untilResumed = () => new Promise<Outcome>((resolve) => (resumeSave = resolve))

    function expectSaved({ parts, notStored }: Save) {
      // Sending an old value counts as a change only if a save with an unknown outcome sent
      // another one. Example: rate 150 becomes 200, the response is lost, and the user goes back
      // to 150. That 150 is in `previous`, but it has to overwrite a possible 200.
      const isChange = ([part, value]: [string, unknown]) =>
        !previous[part]?.includes(value) ||
        unknownOutcomes.some((sent) => part in sent && sent[part] !== value)
      for (const [part, value] of Object.entries(parts)) {
        // For a value that is no change, the form may send it or leave it out, so what was
        // possible before stays possible. With an expected rate of 200 and an unchanged 150, both
        // 200 and 150 pass. A real change leaves only itself.
        const others = isChange([part, value]) ? [] : (expected.get(part) ?? [undefined])
        // The fields of a section that was switched off may have any value.
        if (others.length && part in enabledBy && !expected.has(part)) continue
        expected.set(part, [...others, value])
        // Editing a field of a section also switches the section on.
        if (part in enabledBy && !others.length && !('isThere' in parts))
          expected.set('isThere', [true])
      }
      // Saving a form that shows a default which isn't stored yet stores the default too. This
      // comes after the loop, so that `hours` entered by the user wins over it.
      if (notStored && !expected.has('hours')) expected.set('hours', [defaultValue.hours])
    }
    // The simulated request waits twice: before the server stores anything, and again before the
    // response. Between the two the other device can read, edit and save.
    const work = changeWorker(
      'save',
      () => key,
      function* ({ payload: save }: ReturnType<typeof send>, rebase) {
        // The first wait decides the outcome. The value that ends the second one is ignored,
        // though it appears in the steps.
        save.outcome = yield call(untilResumed)
        if (save.outcome === 'refused') throw Object.assign(new Error(), { status: 400 })
        // There is no wait between this and the change of the server, so the other device can't
        // get in between. It also has to precede the deletion of the section's fields below, or it
        // would put them back.
        expectSaved(save)
        // The change goes on top of what the server holds now, not what it held when the form was
        // opened, so that the other device's saves survive.
        const { extras, ...rest } = rebase(
          withDefaults<Space>(structuredClone(server), defaultValue),
          enabledBy,
        )
        // "new 7" may become "stored 12", while a stored id stays. If an extra is sent again after
        // a lost response and added a second time, the check for duplicate names finds it.
        const giveId = (id: string) => (id.startsWith('new') ? `stored ${++count}` : id)
        Object.assign(server, {
          ...rest,
          extras: extras.map((extra) => ({ ...extra, _id: giveId(extra._id) })),
        })
        // The server clears a section that is switched off. Its fields leave `expected`, so the
        // final comparison skips them until a later save expects them again.
        if (!server.parking.isThere) {
          server.parking = { isThere: false, description: '', cars: 0 }
          for (const part of Object.keys(enabledBy)) expected.delete(part)
        }
        yield call(untilResumed)
        // Thrown only after the record has changed: the device has to treat it as a failure,
        // although the values are stored.
        if (save.outcome === 'lost') throw Object.assign(new Error(), { status: 504 })
      },
    )
    // The saga can start only now, because `configureStore` has to install the middleware first.
    sagas.run(function* () {
      yield takeEvery(send, function* (action) {
        const save = action.payload
        pendingSaves.push(save)
        // Returns after a failed save as well, so the lines below handle every outcome.
        yield* work(action)
        pendingSaves.shift()
        if (!save.outcome) expectSaved(save)
        if (save.outcome === 'lost') unknownOutcomes.push(save.parts)
        // The parts stay in `unsaved`, so the next save sends them again.
        if (save.outcome === 'lost' || save.outcome === 'refused') return void failures++
        unknownOutcomes = []
        // True as well if the save did not contain the switch at all, because undefined differs
        // from both of its positions.
        const isSwitched = 'isThere' in unsaved && unsaved.isThere !== save.parts.isThere
        for (const [part, value] of Object.entries(save.parts)) {
          // The server has confirmed this value, so it alone is the old value for later edits.
          previous[part] = [value]
          // The section was toggled since. The next save sends its fields with the switch again.
          if (isSwitched && part in enabledBy) continue
          // A later save in the queue may still store something else. Example: the user saves 200,
          // saves 201 and goes back to 200. When the first save ends, 200 has to stay unsaved,
          // because 201 is still to come.
          const isLast = pendingSaves.every(
            ({ parts }) => !(part in parts) || parts[part] === value,
          )
          // An edit made while the save was pending differs from the saved value and stays
          // unsaved.
          if (isLast && unsaved[part] === value) delete unsaved[part]
        }
      })
    })

    // The record as this device fetched it last. The render callback reads the variable each time,
    // so a rerender is enough to pass on a new one.
    let stored = first
    const renderForm = () =>
      renderHook(
        () =>
          useForm(key, withDefaults<Space>(stored, defaultValue), {
            enabledBy,
            onSubmitError: () => shownErrors++,
          }),
        {
          wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
        },
      )
    let form: ReturnType<typeof renderForm> | undefined

    // Needs an open form. The model is updated from the difference between the parts, before the
    // form gets the values.
    function change(values: Partial<Space>) {
      const { result } = form!
      const before = toParts(result.current.values)
      const after = toParts({ ...result.current.values, ...values })
      const known = toParts(withDefaults<Space>(stored, defaultValue))
      // The keys of both sides are needed: a removed entry exists only in `before` and is recorded
      // as undefined, an added one only in `after`.
      for (const part of new Set(Object.keys({ ...before, ...after }))) {
        if (before[part] === after[part]) continue
        // The fetched value and the shown one can differ, because the form also shows what it has
        // saved since the fetch. Once a part is unsaved, the shown value is the user's own and no
        // old one.
        previous[part] = [
          ...(previous[part] ?? []),
          known[part],
          ...(part in unsaved ? [] : [before[part]]),
        ]
        unsaved[part] = after[part]
        // A switch is saved together with the fields of its section, even if the user has not edited them.
        if (part === 'isThere')
          for (const other of Object.keys(enabledBy).filter((one) => !(one in unsaved))) {
            // The current value counts as an old one, so sending it along with the switch isn't
            // taken for a change.
            previous[other] = [...(previous[other] ?? []), after[other]]
            unsaved[other] = after[other]
          }
        steps.push(`${name} changes ${part} to ${after[part]}`)
      }
      act(() => result.current.updateValues(values))
    }
    function edit() {
      const { parking, ways, extras, tiers, rate } = form!.result.current.values
      const number = ++count
      // Only the picked function runs. Some do nothing, such as editing the description while
      // parking is switched off. Others can return to the initial value, such as rate 150, which
      // tests an edit that is undone.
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
        () => change({ extras: extras.filter((_extra, index) => index > 0) }),
        () => tiers.length > 1 && change({ tiers: tiers.filter((_tier, index) => index !== 1) }),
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
      async takeStep() {
        if (!form) {
          stored = structuredClone(server)
          // If the store has dropped the form, its unsaved changes are gone and the model forgets
          // them too. If a failed or pending save has kept it, the model goes on with what it has.
          if (!store.getState().forms[key]) [unsaved, previous, unknownOutcomes] = [{}, {}, []]
          steps.push(`${name} opens`)
          form = renderForm()
          return
        }
        // Of nine numbers, 0 to 4 edit, 5 and 6 save, 7 fetches the record again and 8 leaves the
        // form.
        const step = roll(9)
        if (step < 5) edit()
        else if (step < 7) {
          steps.push(`${name} saves`)
          const { values } = form.result.current
          const notStored = isFullyStored(stored, defaultValue) ? undefined : values
          // `unsaved` is copied, because later edits change it while this save is still waiting.
          await act(async () => void store.dispatch(send({ parts: { ...unsaved }, notStored })))
        } else if (step === 7) {
          steps.push(`${name} looks again`)
          stored = structuredClone(server)
          form.rerender()
        } else {
          steps.push(`${name} leaves`)
          // Only the component goes away. The store and its sagas live on, so a save can fail
          // after the user has left, and its error then has to come as a toast.
          form.unmount()
          form = undefined
        }
      },
      async resume(outcome = pick(['stored', 'stored', 'refused', 'lost'] as const)) {
        // False tells the caller that no save is waiting, so the turn can be used for another
        // step.
        if (!resumeSave) return false
        const next = resumeSave
        // Cleared before the save goes on, because the save sets a new resolver when it reaches
        // its next wait.
        resumeSave = undefined
        steps.push(`${name}'s save goes on: ${outcome}`)
        await act(async () => next(outcome))
        return true
      },
      close: () => form?.unmount(),
      onToast: () => void shownErrors++,
      // Below zero if an error was shown more than once. The final check rejects that too, as it
      // accepts only 0.
      countUnshownErrors: () => failures - shownErrors,
    }
  }

  const devices = ['A', 'B'].map(createDevice)
  let acting = devices[0]
  // Toasts are global and don't tell which device they belong to. They count for the acting one,
  // which works because a save goes on only in its own device's turn.
  const unsubscribe = ToastSubject$.subscribe(() => acting.onToast())
  for (let step = 0; step < length; step++) {
    acting = pick(devices)
    // One turn in three lets a pending save go on. The others, and those without a pending save,
    // take a step of the user.
    if (roll(3) || !(await acting.resume())) await acting.takeStep()
  }
  // Ends all saves before the comparison. The loop assigns `acting` itself, so that late toasts
  // still count for the right device. A save that is already marked as lost still ends as lost.
  for (acting of devices) while (await acting.resume('stored'));
  unsubscribe()
  for (const device of devices) device.close()

  const actual = toParts(server)
  const wrong = [...new Set([...expected.keys(), ...Object.keys(actual)])]
    .filter((part) => !(part in enabledBy) || expected.has(part))
    .filter((part) => !(expected.get(part) ?? [undefined]).includes(actual[part]))
    .map((part) => `${part} is ${actual[part]} and not ${expected.get(part)}`)
  // The parts are keyed by name, so a duplicate extra would not show up in the comparison above.
  if (new Set(server.extras.map((extra) => extra.name)).size < server.extras.length)
    wrong.push('an extra is there twice')
  if (devices.some((device) => device.countUnshownErrors())) wrong.push('an error was not shown')
  // Empty on success, so a failing test prints the seed with its steps.
  return wrong.length ? [`Seed ${seed}:`, ...steps, ...wrong].join('\n') : ''
}

test('after saves on two devices the server has the last change of each field, or the form shows an error', async () => {
  for (let seed = 1; seed <= 60; seed++) expect(await simulate(seed, 40)).toBe('')
})

/**
 * The server of the table test. Inside `simulate` the same name means the plain record.
 */
const server = forAllTests(startTestServer)

const edited = { listingId: '20013', spaceId: 'space-20013', groupId: 'saturdays' }
const secondary: string[] = ['faq_production_rules', 'calendar_pricing']

let stop = () => {}
// The wrapper reads `stop` at the end of each test, when it belongs to the store that was opened
// last.
afterEach(() => stop())

/** Opens an editor as the host. Returns a function that taps Save and waits for the outcome. */
async function openEditor(key: FieldKey) {
  await server.signIn('host-2')
  // A test opens the editor twice, so the first store has to be stopped before the second one
  // starts.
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
    // Keeps what the screen passes to `setOptions`, so that its header can be rendered here and
    // its button tapped.
    const [{ headerRight }, setOptions] = useState<{ headerRight?: () => ReactNode }>({})
    // Held in state to stay the same object in each render. A new one each time would make effects
    // that depend on `navigation`, such as the focus listener of `useForm`, run again.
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
    // A case may leave a save pending, so this waits for it before tapping.
    await untilSaved()
    await press('button', 'Save')
    await untilSaved()
  }
}

/**
 * Without a name the role has to be unique on the screen, because `getByRole` throws if it finds
 * several elements.
 */
const press = (role: string, name?: string | RegExp) =>
  act(async () => {
    fireEvent.click(screen.getByRole(role, { name }))
    // The switch calls its handler in a `setTimeout`.
    await new Promise((resolve) => setTimeout(resolve, 0))
  })
const write = (name: string, value: string) =>
  act(
    async () => void fireEvent.change(screen.getByRole('textbox', { name }), { target: { value } }),
  )

type TapSave = Awaited<ReturnType<typeof openEditor>>

/** The server stores the values, but the app gets no response. */
async function saveWithLostResponse(save: TapSave) {
  server.control.dropResponses('PUT /v1/', 9)
  await save()
  server.control.reset()
}

/**
 * Typed as `never` so that it fits any field of a case. It stands for a value that the server
 * doesn't hold.
 */
const missing = undefined as never
/**
 * The end of the last tier is also the guest limit: the tiers 1 to 10, 11 to 20 and 21 to 50 give
 * 50.
 */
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

type StoredChanges = ListingChanges & SpaceChanges & { rates?: object[] }
type Use = (save: TapSave) => Promise<unknown>

// Cases without a `Use` save an untouched editor: the default it shows has to be stored as well.
test.each<[what: string, FieldKey, before: StoredChanges, after: StoredChanges, Use?]>([
  [
    'nothing of the rules',
    'faq_production_rules',
    { production_details: {} },
    { production_details: { nudity_allowed: false } },
  ],
  ['no hours', 'minimum_Hours', { minimum_duration: missing }, { minimum_duration: 1 }],
  [
    'hours that another device stores meanwhile',
    'minimum_Hours',
    { minimum_duration: missing },
    { minimum_duration: 3 },
    async () => server.state.listingChanges.set(edited.listingId, { minimum_duration: 3 }),
  ],
  ['no limit', 'maximum_guests', { number_guests: missing }, { number_guests: 1 }],
  [
    'no way to book',
    'instant_book',
    { is_instant_book_enabled: missing },
    { is_instant_book_enabled: false },
  ],
  [
    'instant booking that is switched on',
    'instant_book',
    { is_instant_book_enabled: false },
    { is_instant_book_enabled: true },
    () => press('radio', /^Instant book on/),
  ],
  [
    'no policy',
    'cancellation_policy',
    { cancellation_policy: missing },
    { cancellation_policy: { id: 'very_flexible' } },
  ],
  ['no parking', 'parking', { parking_info: missing }, { parking_info: { is_available: false } }],
  [
    'no devices',
    'security_devices',
    { surveillance_info: missing },
    { surveillance_info: { has_surveillance: false } },
  ],
  [
    'a camera that is described',
    'security_devices',
    { surveillance_info: { has_surveillance: false } },
    { surveillance_info: { has_surveillance: true, description: 'At the front door' } },
    async () => {
      await press('switch')
      await write('Describe your devices', 'At the front door')
    },
  ],
  [
    'a tier without a price, which is none',
    'attendee_pricing',
    tiersOf([1, 40, 0]),
    { attendee_pricing: { ...tiersOf([1, 40, 0]).attendee_pricing, obj_state: 'DEACTIVATED' } },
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
    { ...tiersOf([1, 95, 0], [96, 190, 10]), number_guests: missing },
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
      // The test saves once more afterwards and so repeats the removal. Only 11 to 20 may be gone:
      // 1 to 20 and 21 to 50 have to remain.
      await saveWithLostResponse(save)
    },
  ],
  [
    'a price that changes while the removal of a tier is saved',
    'attendee_pricing',
    three,
    tiersOf([1, 20, 0], [21, 50, 60]),
    async () => {
      await press('button', 'Remove 11 – 20')
      // Held before the tap on Save, so that the new price is entered while the removal is still
      // on its way.
      const release = server.control.holdRequests('PUT /v1/')
      await press('button', 'Save')
      await write('Extra charge, 21 – 50', '60')
      release()
    },
  ],
  [
    'parking that is switched off and on again',
    'parking',
    { parking_info: parking },
    { parking_info: { ...parking, types: [...parking.types, '06_nearby_lot'] } },
    async (save) => {
      await press('switch')
      // The user switches parking on again without knowing whether the server has already stored
      // it as off. The old types and description have to come back all the same.
      await saveWithLostResponse(save)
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
      // Changes the server after the editor has loaded, to 17 until 0. The editor still shows 9
      // until 17, and that has to be stored.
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
    // Copied for each test, because a case changes the rate in place.
    server.state.calendarRates = [{ ...rate }]
    const save = await openEditor(key)
    await use?.(save)
    await save()
    // Fields that a case doesn't name are ignored, but a list has to match in length, so a
    // leftover tier fails.
    expect({ ...kept.get(id), rates: server.state.calendarRates }).toMatchObject(after)
    // Saving again sends nothing.
    cleanup()
    server.control.reset()
    // Has a new store, so what it shows comes from the server and not from the form state of the
    // first editor.
    const saveAgain = await openEditor(key)
    await saveAgain()
    expect(server.control.requests.filter(({ method }) => method === 'PUT')).toEqual([])
  },
)
