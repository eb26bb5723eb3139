import {
  CommonActions,
  type NavigationState,
  type PartialState,
  type Route,
} from '@react-navigation/native'
import { TabRoutes } from './navigationService'

export type PlainRoute = Omit<Route<string>, 'key'> & { state?: PartialState<NavigationState> }

/** Resets the app to these screens in the Search tab, the last one on top, and to others above the tabs. */
export const resetSearchTab = (screens: PlainRoute[], aboveTabs: PlainRoute[] = []) => {
  const search = { name: TabRoutes.Search, state: { routes: screens } }
  return CommonActions.reset({
    routes: [{ name: 'TabStack', state: { routes: [search] } }, ...aboveTabs],
  })
}
