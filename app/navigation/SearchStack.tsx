/*
 * Renders the search route table as a stack with focus tracking.
 */
import { RouteStack } from './RouteStack'
import { searchStackRoutes } from './searchStackRoutes'

export const SearchStack = () => <RouteStack routes={searchStackRoutes} />
