/*
 * Derives the lists of amenities for the editor from the catalogue and the host's selection. The
 * catalogue is split by whether the use type of the active listing requires an entry, and the
 * selection by whether the catalogue knows it. Each split is made by a factory that is called once
 * with true and once with false, so the two halves never overlap.
 */
import { createSelector } from '@reduxjs/toolkit'
import type { CheckboxItem } from 'app/components/selection/CheckboxList'
import { LockCheckIcon } from 'app/icons/namedIcons'
import { selectActiveListingType } from 'app/records/listings/listingSelectors'
import type { RootState } from 'app/session/rootState'
import { legacyTheme } from 'app/theme/legacyTheme'
import { requiredFor, type AmenityCatalogEntry } from './amenitiesSlice'
import { getAmenityIcon } from 'app/records/listings/amenityIcons'

export type AmenityOption = CheckboxItem

/** The check box of an amenity. A locked one shows that it cannot be changed. */
export const convertToAmenity = (
  { id, name }: AmenityCatalogEntry,
  isLocked: boolean,
): AmenityOption => ({
  key: id,
  value: id,
  placeholder: name,
  Icon: getAmenityIcon(id),
  ...(isLocked && {
    CheckboxIcon: LockCheckIcon,
    iconColor: legacyTheme.colors.white,
    isLocked,
  }),
})

const selectOffered = (state: RootState) => state.editListing.about.amenities.allAmenities
const selectSelected = (state: RootState) => state.editListing.about.amenities.selectedAmenities

/**
 * The flag both picks the entries and locks them, so required amenities appear as locked check
 * boxes. A use type without requirements yields no required options and leaves the whole catalogue
 * open to choice.
 */
const createOptionsSelector = (areRequired: boolean) =>
  createSelector([selectOffered, selectActiveListingType], (offered, useType) =>
    offered
      .filter(({ id }) => Boolean(requiredFor[useType]?.includes(id)) === areRequired)
      .map((entry) => convertToAmenity(entry, areRequired)),
  )

export const selectRequiredAmenities = createOptionsSelector(true)
/**
 * Despite the name, the required amenities are not in this list.
 */
export const selectAllAmenities = createOptionsSelector(false)

/**
 * The name of a selected amenity is compared with catalogue ids. If 'WiFi' is offered and 'Piano'
 * is not, the first is common and the second custom. While the catalogue is empty, every selected
 * amenity counts as custom.
 */
const createSelectionSelector = (areCommon: boolean) =>
  createSelector([selectOffered, selectSelected], (offered, selected) =>
    selected
      .filter(({ name }) => offered.some(({ id }) => id === name) === areCommon)
      .map(({ _id, name }) => ({ _id, name })),
  )

export const selectSelectedCommonAmenities = createSelectionSelector(true)
/** Those that the host named. */
export const selectSelectedCustomAmenities = createSelectionSelector(false)
