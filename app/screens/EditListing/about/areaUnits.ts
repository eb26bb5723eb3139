import { COUNTRY_US } from 'app/basics/constants'
import { envSelector } from 'app/session/envSelectors'
import type { RootState } from 'app/session/rootState'

/** Also the names of the space's fields with its size in each unit. */
export type AreaUnit = 'sqft' | 'sqm'

/** The unit for areas in the country of a space. */
export const selectAreaUnits = (state: RootState, country?: string): AreaUnit =>
  envSelector(state).countries?.[country || COUNTRY_US]?.units_of_measurement?.area ?? 'sqft'
