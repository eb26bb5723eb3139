import { CommonActions, StackRouter } from '@react-navigation/native'
import { ignoreSecondBack } from './ignoreSecondBack'

const names = ['Form', 'Picker']
const options = { routeNames: names, routeParamList: {}, routeGetIdList: {} }
const routes = names.map((name) => ({ name, key: name }))

test('a screen closes once, however often it is pressed while it leaves', () => {
  const original = StackRouter({})
  const { getStateForAction } = { ...original, ...ignoreSecondBack(original) }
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
  expect(getStateForAction(once, press, options)).toBe(once)
})
