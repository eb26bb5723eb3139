import { RouteStack } from 'app/navigation/RouteStack'
import { editListingStackRoutes } from './editListingRoutes'

/** The host's spaces, and the editors of their listings. */
export const EditListingStack = () => <RouteStack routes={editListingStackRoutes} />
