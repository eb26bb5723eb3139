/*
 * Lets the guest type text and pick a keyword from the matching rows. The typed text is the only
 * local state; the candidates and the chosen keywords come from the store, and filterData combines
 * the three on each render. A press adds the keyword to the filter, tracks it and returns to the
 * previous screen, so one visit adds at most one keyword.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { TrackKeywordSearch } from 'app/analytics/searchEvents'
import { Input } from 'app/components/fields/Input'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { SectionContainer } from 'app/components/layout/SectionContainer'
import { lowerCaseInSentence } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { SearchIcon } from 'app/icons/namedIcons'
import type { FilterChoice } from 'app/records/search/searchFilter'
import { selectFilterKeywords } from 'app/records/search/searchSelectors'
import { selectAllKeywords } from 'app/screens/Search/derivedSearchSelectors'
import { useFilterChoice } from 'app/screens/Search/useFilterChoice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { filterData, hasExactMatch } from './keywordRows'
import { KeywordSearchItem } from './KeywordSearchItem'

/** Selects a keyword for the filter. Text that matches no known keyword can be used as entered. */
export function KeywordSearchScreen() {
  const navigation = useNavigation()
  const candidates = useAppSelector(selectAllKeywords)
  const ssoId = useAppSelector(ssoIdSelector)
  const chosen = useAppSelector(selectFilterKeywords) ?? []
  const { updateFilters } = useFilterChoice()
  const [query, setQuery] = useState('')
  // Derived and not kept in state, so the rows can't lag behind the text or the store. filterData
  // gets the text as typed, while each row below gets it trimmed and in lower case, as
  // KeywordSearchItem expects.
  const rows = filterData(candidates, query, chosen)

  const choose = ({ name, display_name }: FilterChoice) => {
    // KeywordSearch makes the same call when a chosen keyword is pressed, so a keyword that is
    // already in the filter must not reach it from here. Tracking and going back happen in both
    // cases.
    if (!hasExactMatch(chosen, name)) updateFilters('keywords', name, display_name)
    TrackKeywordSearch(name, ssoId ?? '')
    navigation.goBack()
  }

  return (
    <ScreenContainer edges={['bottom']}>
      <SectionContainer containerStyle={styles.section}>
        <Input
          autoFocus
          value={query}
          onChange={setQuery}
          placeholder={localized('filter.keywords.placeholder')}
          LeftIcon={SearchIcon}
          aria-label={localized('navigation.screen_title.filter_by_keyword')}
        />
        <FlatList
          data={rows}
          keyExtractor={({ name }) => name}
          renderItem={({ item }) => (
            <KeywordSearchItem
              item={lowerCaseInSentence(item.display_name)}
              input={query.trim().toLowerCase()}
              onPress={() => choose(item)}
            />
          )}
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          // Otherwise the first tap would only close the keyboard.
          keyboardShouldPersistTaps="handled"
          style={styles.list}
        />
      </SectionContainer>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  section: { flex: 1, paddingBottom: 0 },
  list: { marginTop: 8 },
})
