import { ClosableBoxList } from 'app/components/buttons/ClosableBoxList'
import { ActivityForm } from 'app/components/fields/ActivityForm'
import { SectionContainer } from 'app/components/layout/SectionContainer'
import { Separator } from 'app/components/layout/Separator'
import { localized } from 'app/i18n/localized'
import { SearchIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { useFilterValues } from 'app/screens/Search/useFilterValues'
import { colorTokens } from 'app/theme/colorTokens'

/** The chosen keywords, and the way to choose more. */
export function KeywordSearch() {
  const { selectedKeywordsList, updateFilters } = useFilterValues()
  return (
    <>
      <SectionContainer title={localized('navigation.screen_title.filter_by_keyword')}>
        <ActivityForm
          label={localized('filter.keywords.placeholder')}
          Icon={SearchIcon}
          onPress={() => Navigate('KeywordSearchScreen')}
        />
        {selectedKeywordsList.length > 0 && <Separator size={16} color={colorTokens.baseWhite} />}
        <ClosableBoxList
          items={selectedKeywordsList}
          onPress={({ name, display_name }) => updateFilters('keywords', name, display_name)}
        />
      </SectionContainer>
      <Separator size={10} color={colorTokens.gray200} />
    </>
  )
}
