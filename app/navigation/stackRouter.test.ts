/*
 * Runs the overrides of `stackRouter` on top of React Navigation's real `StackRouter`, without
 * rendering anything. Each test spreads the overrides over the original router, passes actions to
 * `getStateForAction` and reads the routes of the state that comes back. The tests carry the state
 * from one call to the next themselves, so the order of the actions matters.
 */
import { CommonActions, StackActions, StackRouter } from '@react-navigation/native'
import { stackRouter } from './stackRouter'

const names = ['Form', 'Picker']
const options = { routeNames: names, routeParamList: {}, routeGetIdList: {} }
/**
 * The key equals the name, so a test can give a screen as the `source` of an action without
 * looking up a generated key.
 */
const routes = names.map((name) => ({ name, key: name }))

test('a screen closes once, however often Back is tapped while it slides out', () => {
  const original = StackRouter({})
  const { getStateForAction } = { ...original, ...stackRouter(original) }
  const open = original.getRehydratedState(
    { routes: [{ name: 'Home' }, ...routes], index: 2 },
    {
      ...options,
      routeNames: ['Home', ...names],
    },
  )
  const press = { ...CommonActions.goBack(), source: 'Picker' }
  const once = getStateForAction(open, press, options) as typeof open
  expect(once.routes.map(({ name }) => name)).toEqual(['Home', 'Form'])
  // No route holds the key `Picker` any more, and as it is also a route name of this stack, it
  // can't come from a nested one. The same state object is returned, hence `toBe`.
  expect(getStateForAction(once, press, options)).toBe(once)

  // The first screen of a nested stack in Picker, which is not in the state yet.
  const inside = { ...press, source: 'Country-1' }
  // `Country-1` starts with none of this stack's route names and Picker has no nested state, so
  // the action goes on to the library, which closes the top screen.
  expect(getStateForAction(open, inside, options)).toEqual(once)
})

test('a preloaded screen opens, also with `pop: true`', () => {
  const original = StackRouter({})
  const { getStateForAction } = { ...original, ...stackRouter(original) }
  const form = original.getInitialState({ ...options, routeNames: ['Form', 'Picker'] })
  const preload = CommonActions.preload('Picker')
  const preloaded = getStateForAction(form, preload, options) as typeof form
  // Picker isn't among the open routes, so the override changes this to `pop: false`, with which
  // the library uses the preloaded route.
  const open = CommonActions.navigate('Picker', undefined, { pop: true })
  const { routes, preloadedRoutes } = getStateForAction(preloaded, open, options) as typeof form
  expect(routes.at(-1)).toEqual(preloaded.preloadedRoutes[0])
  expect(preloadedRoutes).toEqual([])
})

test('each record keeps the screens that it has opened', () => {
  const original = StackRouter({})
  const { getStateForAction } = { ...original, ...stackRouter(original) }
  // Joins the values of the params, so `{ id: 1 }` gives '1'. Only Form gets it below, which makes
  // Tabs and Picker screens without a record.
  const getId = ({ params }: { params?: object }) => Object.values(params ?? {}).join()
  const records = { ...options, routeNames: ['Tabs', ...names], routeGetIdList: { Form: getId } }
  let state = original.getInitialState(records)
  const go = (action: Parameters<typeof getStateForAction>[1]) => {
    state = getStateForAction(state, action, records) as typeof state
    return state.routes.map(({ name, params = {} }) => [name, ...Object.values(params)].join(' '))
  }
  // Drops Tabs from the bottom of the list, so an empty result means that only Tabs is left.
  const open = (name: string, params?: object, pop = true) =>
    go(CommonActions.navigate(name, params, { pop })).slice(1)
  open('Form', { id: 1 })
  open('Picker')
  expect(open('Form', { id: 2 })).toEqual(['Form 1', 'Picker', 'Form 2'])
  expect(open('Picker')).toEqual(['Form 1', 'Picker', 'Form 2', 'Picker'])
  expect(open('Form', { id: 2 })).toEqual(['Form 1', 'Picker', 'Form 2'])
  // Back from the picker leads to the form that has opened it.
  expect(open('Form', { id: 1 })).toEqual(['Form 1', 'Picker', 'Form 2', 'Form 1'])
  // Only Form 1, another record, lies above Form 2, so Form 2 moves to the top instead of opening
  // twice.
  expect(open('Form', { id: 2 })).toEqual(['Form 1', 'Picker', 'Form 1', 'Form 2'])
  expect(go(StackActions.push('Form', { id: 2 })).slice(-2)).toEqual(['Form 2', 'Form 2'])
  expect(open('Tabs')).toEqual([])

  open('Form', { id: 1 })
  open('Picker')
  expect(open('Form', { id: 1 }, false)).toEqual(['Form 1', 'Picker', 'Form 1'])
  // Form 1 is on top already, so nothing would be closed and no third one opens.
  expect(open('Form', { id: 1 }, false)).toEqual(['Form 1', 'Picker', 'Form 1'])
  expect(open('Tabs', undefined, false)).toEqual([])
})
