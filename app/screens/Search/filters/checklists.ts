/*
 * Maps each checkbox section to its title, its selectors and its test ID, so that code can treat
 * the sections alike. The two selectors of an entry must belong to the field named by its key:
 * dropMissingChoices compares their results by name and toggles what is missing under that key. A
 * selector from another section would make it drop valid choices.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import {
  selectAllAmenityFilters,
  selectAllIndoorFilters,
  selectAllOutdoorFilters,
  selectAllSpaceTypeFilters,
  selectAllStyleFilters,
  selectFilterFeatures,
  selectFilterIndoors,
  selectFilterOutdoors,
  selectFilterSpaceTypes,
  selectFilterStyles,
} from 'app/records/search/searchSelectors'

const ids = testIDs.screens.filter

/** The filter sections with checkboxes, keyed by the filter field that holds their choices. */
export const checklists = {
  spaceTypes: {
    title: 'filter.title.space_type',
    selectOptions: selectAllSpaceTypeFilters,
    selectChosen: selectFilterSpaceTypes,
    collapsedLength: 8,
    testID: ids.spaceTypeContainer,
  },
  features: {
    title: 'filter.title.amenities',
    selectOptions: selectAllAmenityFilters,
    selectChosen: selectFilterFeatures,
    collapsedLength: 6,
    testID: ids.amenitiesContainer,
  },
  indoors: {
    title: 'filter.title.interior_spaces',
    selectOptions: selectAllIndoorFilters,
    selectChosen: selectFilterIndoors,
    collapsedLength: 6,
    testID: ids.interiorSpacesContainer,
  },
  outdoors: {
    title: 'filter.title.outdoor_spaces',
    selectOptions: selectAllOutdoorFilters,
    selectChosen: selectFilterOutdoors,
    collapsedLength: 6,
    testID: ids.outdoorSpacesContainer,
  },
  styles: {
    title: 'filter.title.style',
    selectOptions: selectAllStyleFilters,
    selectChosen: selectFilterStyles,
    collapsedLength: 6,
    testID: ids.stylesContainer,
  },
} as const

/**
 * Derived from the table, so a new entry extends the type, and dropMissingChoices covers it
 * without a change.
 */
export type ChecklistSection = keyof typeof checklists
