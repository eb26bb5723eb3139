/*
 * Shows the keyword part of the filters: a field that opens KeywordSearchScreen when pressed, and
 * below it a box for each chosen keyword. Nothing is typed here; both screens meet in the store,
 * where the other one adds the keywords that this one lists.
 */
import { ClosableBoxList } from 'app/components/buttons/ClosableBoxList'
import { ActivityForm } from 'app/components/fields/ActivityForm'
import { SectionContainer } from 'app/components/layout/SectionContainer'
import { Separator } from 'app/components/layout/Separator'
import { localized } from 'app/i18n/localized'
import { SearchIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { selectFilterKeywords } from 'app/records/search/searchSelectors'
import { useFilterChoice } from 'app/screens/Search/useFilterChoice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'

/** The chosen keywords, and a button to choose more. */
export function KeywordSearch() {
  // With no keywords in the store this is an empty list, which also drops the gap above the boxes.
  const chosen = useAppSelector(selectFilterKeywords) ?? []
  // KeywordSearchScreen adds a keyword with this same call; here it is made for one that is
  // already chosen.
  const { updateFilters } = useFilterChoice()
  return (
    <>
      <SectionContainer title={localized('navigation.screen_title.filter_by_keyword')}>
        <ActivityForm
          label={localized('filter.keywords.placeholder')}
          Icon={SearchIcon}
          onPress={() => Navigate('KeywordSearchScreen')}
        />
        {chosen.length > 0 && <Separator size={16} color={colorTokens.baseWhite} />}
        <ClosableBoxList
          items={chosen}
          onPress={({ name, display_name }) => updateFilters('keywords', name, display_name)}
        />
      </SectionContainer>
      <Separator size={10} color={colorTokens.gray200} />
    </>
  )
}
