/*
 * Derives what the filter controls show from the tag filters and locations in the store, and
 * answers each tap by dispatching a complete new list of tag filters. A chosen location is an
 * entry of that same list, told apart from tags by its `location` field. The hook keeps no state
 * of its own, so a change becomes visible once the store has it.
 */
import { useDispatch } from 'react-redux'
import { localized } from 'app/i18n/localized'
import { createLocationFilter } from 'app/screens/IdeasPages/ideasFilters'
import {
  IdeasFilterType,
  IdeasSortTypes,
  type IdeasMetro,
  type IdeasTagFilter,
} from 'app/screens/IdeasPages/ideasRecords'
import { selectLocationFilters, selectTagFilters } from 'app/screens/IdeasPages/ideasSelectors'
import { setIdeasSortType, setTagFilters } from 'app/screens/IdeasPages/ideasSlice'
import { useAppSelector } from 'app/session/useAppSelector'

const MAX_TOP_FILTERS = 10

const tagSections = {
  Activity: IdeasFilterType.Activity,
  Color: IdeasFilterType.Color,
  Style: IdeasFilterType.Style,
  Feature: IdeasFilterType.Feature,
  'Space Type': IdeasFilterType.SpaceType,
}

/** A section of the filter sheet: the locations, or the tags of one kind. */
type FilterSection = { id: string; name: string; options: (IdeasTagFilter | IdeasMetro)[] }

/** The filters of the open activity, and what a tap on one of them changes. */
export function useIdeasFilterActivity() {
  const dispatch = useDispatch()
  const tagFilters = useAppSelector(selectTagFilters)
  const locationFilters = useAppSelector(selectLocationFilters)

  const chosen = tagFilters.filter(({ highlighted }) => highlighted)
  // Chosen filters come first, and each group keeps its stored order: with B and D chosen, A B C D
  // becomes B D A C.
  const filters = [...chosen, ...tagFilters.filter(({ highlighted }) => !highlighted)]
  // Up to 10 filters are shown in full. From 11 on, those neither highlighted nor marked `top` are
  // left out, so the result can be shorter or longer than 10.
  const topFilters =
    filters.length <= MAX_TOP_FILTERS
      ? filters
      : filters.filter(({ highlighted, top }) => highlighted || top)

  // A section takes its name from the first filter of its type. Without such a filter it stays in
  // the list with an empty name and no options.
  const filterSheetSections: FilterSection[] = [
    {
      id: 'Location',
      name: localized('screens.listing.location.title'),
      options: locationFilters,
    },
    ...Object.entries(tagSections).map(([id, type]) => ({
      id,
      name: filters.find(({ typeId }) => typeId === type)?.typeTitle ?? '',
      options: tagFilters.filter(({ typeId }) => typeId === type),
    })),
  ]

  const isLocationChosen = (metro: IdeasMetro) =>
    chosen.some(({ location }) => location?.id === metro.id)

  /** At most one location is selected. It comes before the tags. */
  const onPressLocation = (metro: IdeasMetro) =>
    void dispatch(
      setTagFilters([
        { ...createLocationFilter(metro), highlighted: !isLocationChosen(metro) },
        ...filters.filter(({ location }) => !location),
      ]),
    )

  const onPressFilterTag = (tagId: string) => {
    const toggled = tagFilters.map((filter) => ({
      ...filter,
      highlighted: filter.id === tagId ? !filter.highlighted : !!filter.highlighted,
    }))
    // A location that was just deselected leaves the list. Tags stay in it unhighlighted, so that
    // they can be chosen again.
    dispatch(setTagFilters(toggled.filter(({ location, highlighted }) => !location || highlighted)))
  }

  const onPressClearAll = () => {
    // Written in the order of `filters`, so those that were chosen stay in front after clearing.
    dispatch(setTagFilters(filters.map((filter) => ({ ...filter, highlighted: false }))))
    dispatch(setIdeasSortType(IdeasSortTypes.Recommended))
  }

  return {
    topFilters,
    numFiltersSelected: chosen.length,
    filterSheetSections,
    locationFilters,
    isLocationChosen,
    onPressLocation,
    onPressFilterTag,
    onPressClearAll,
  }
}
