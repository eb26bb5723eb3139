import { useDispatch } from 'react-redux'
import { useTapSource } from 'app/analytics/useTapSource'
import { postFiltersRequest } from 'app/records/search/searchSlice'
import { filterSections } from 'app/screens/Search/filterSections'
import { useFilterChoice } from 'app/screens/Search/useFilterChoice'
import { useSearch } from 'app/screens/Search/useSearch'
import { ReferrerSourceMapping, type HomePageSection } from './homePageSections'
import { useUserType } from './useUserType'

/** Opens the search results for an activity and a space type, from a section of the home screen. */
export function useSpaceTypeSearch(section: HomePageSection) {
  const dispatch = useDispatch()
  const setTapSource = useTapSource()
  const userType = useUserType()
  const { toggleSelection } = useFilterChoice()
  const { navigateToSearchScreen } = useSearch()

  return (keyword: string, spaceType: string) => {
    setTapSource(ReferrerSourceMapping[section] ?? '', {
      space_type: spaceType,
      user_type: userType,
    })
    // Clears the space types first: otherwise a second tap would deselect the type.
    dispatch(postFiltersRequest({ keyword, spaceTypes: [] }))
    toggleSelection(filterSections.SpaceType, spaceType)
    navigateToSearchScreen()
  }
}
