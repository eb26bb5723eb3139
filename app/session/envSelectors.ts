import { createSelector } from '@reduxjs/toolkit'
import { findByName } from 'app/basics/findByName'
import { capitalizeFirstLetterText } from 'app/i18n/labels'
import { findClosestLocations } from './closestLocations'
import type { BookingActivity, Metro, SearchKeyword } from './envConfig'
import type { RootState } from './rootState'
import { selectUserLatitude, selectUserLongitude } from './userSelectors'

export const envSelector = (state: RootState) => state.env.env
/** The environment has not loaded since the start, and its last request has failed. */
export const selectHasEnvFailed = ({ env }: RootState) =>
  env.message !== '' && Object.keys(env.env).length === 0
export const envActiveLocalesSelector = (state: RootState) => state.env.activeLocales
const selectFeatureFlags = (state: RootState) => state.env.featureFlags
export const selectIsEditSpaceEnabled = (state: RootState) =>
  Boolean(selectFeatureFlags(state).is_edit_space_enabled)
export const selectIsAwardsProgramEnabled = (state: RootState) =>
  Boolean(selectFeatureFlags(state).is_awards_program_enabled)
/** The search activities and the other lists in the user's language are loading. */
export const selectAreSettingsLoading = ({ env }: RootState) =>
  env.isLoading || env.isLoadingUserEnvSettings
export const selectEnvSearchActivities = (state: RootState) => state.env.searchActivities
export const selectEnvBookingActivities = (state: RootState) => state.env.bookingActivities
export const selectCancellationPolicies = (state: RootState) => state.env.cancellationPolicies
export const selectBookingDetailsUri = (state: RootState) =>
  envSelector(state).uris?.booking_details_uri
/** Undefined before the first environment response. */
export const selectDefaultLocations = (state: RootState) => envSelector(state).metros
export const selectStripePublicKeys = (state: RootState) => envSelector(state).stripe
export const selectEnvStreamEnabledFlag = (state: RootState) => envSelector(state).stream_enabled
export const selectEnvStreamKey = (state: RootState) => envSelector(state).stream_key
export const selectEnvCountriesConfig = (state: RootState) => envSelector(state).countries
export const selectEnvAddonCategories = createSelector(
  [
    (state: RootState) => state.env.addonCategories,
    (state: RootState) => state.env.addonSubCategories,
  ],
  (categories, subCategories) => ({ categories, subCategories }),
)

export const selectHaveAddonCategoriesFailed = (state: RootState) => state.env.addonError !== null

/**
 * Returns a function that translates the category or subcategory of an add-on, which comes with the add-on in
 * English.
 */
export const selectAddonCategoryTranslator = createSelector(
  [selectEnvAddonCategories],
  ({ categories, subCategories }) => {
    const known = [...categories, ...Object.values(subCategories).flat()]
    const names = new Map(known.map(({ id, name }) => [id, name]))
    return (id?: string | null, english?: string | null) => names.get(id ?? '') || (english ?? '')
  },
)

/** Creates a selector for the search keyword with this text or id. */
export const selectEnteredActivityByKeyword = (keyword: string) =>
  createSelector([selectEnvSearchActivities], (activities) =>
    activities.length
      ? activities.find(({ dropdown, id }) => dropdown === keyword || id === keyword)
      : null,
  )

const idOf = (activity: string) => activity.toLowerCase().replace(/\W+/g, '-')

/**
 * Returns a function that translates an activity. Bookings and boards store the name under which it was picked. An
 * English name matches an id; any other text, such as the user's own, stays unchanged.
 */
export const selectActivityTranslator = createSelector(
  [selectEnvSearchActivities],
  (activities) => {
    const names = new Map(activities.map(({ id, dropdown }) => [idOf(id), dropdown]))
    return (activity?: string | null) => {
      const id = idOf(activity ?? '')
      const name = names.get(id)
      return name && idOf(name) !== id ? capitalizeFirstLetterText(name) : (activity ?? '')
    }
  },
)

const titles = (activities: (BookingActivity | SearchKeyword)[]) =>
  [...new Set(activities.map(({ dropdown }) => dropdown))].map((title) => ({ title }))

/** Creates a selector for the suggestions while the user types an activity. */
export const createFilteredActivitiesSelector = (
  listSelector: (state: RootState) => (BookingActivity | SearchKeyword)[],
) =>
  createSelector(
    [
      listSelector,
      (_state: RootState, query: string) => query,
      (_state: RootState, _query: string, current?: string) => current,
    ],
    (activities, query, current) =>
      // The field already contains this text: it was picked from the suggestions.
      !query || current === query
        ? []
        : titles(findByName(activities, query, ({ dropdown }) => dropdown)),
  )

export const selectBookingFilteredActivities = createFilteredActivitiesSelector(
  selectEnvBookingActivities,
)
export const selectAllBookingActivitiesList = createSelector([selectEnvBookingActivities], titles)
export const selectAllSearchActivitiesList = createSelector([selectEnvSearchActivities], titles)

const noMetros: Metro[] = []

/** The metros, nearest to the user first when the position is known. */
export const selectSortedDefaultLocations = createSelector(
  [selectDefaultLocations, selectUserLatitude, selectUserLongitude],
  (metros = noMetros, latitude, longitude) =>
    latitude && longitude ? findClosestLocations(metros, latitude, longitude) : metros,
)

/** San Francisco is the fallback for an unknown position. */
export const selectClosestLocationToCurrent = createSelector(
  [selectDefaultLocations, selectUserLatitude, selectUserLongitude],
  (metros = noMetros, latitude, longitude) =>
    findClosestLocations(metros, latitude ?? 37.77, longitude ?? -122.43).at(0),
)
