import { COUNTRY_US } from 'app/basics/constants'
import { envSelector } from 'app/session/envSelectors'
import type { RootState } from 'app/session/rootState'

/** Each is also the name of the field in which a space keeps its size in that unit. */
export type AreaUnit = 'sqft' | 'sqm'

/** The unit in which the country of a space measures. */
export const selectAreaUnits = (state: RootState, country?: string): AreaUnit =>
  envSelector(state).countries?.[country || COUNTRY_US]?.units_of_measurement?.area ?? 'sqft'
