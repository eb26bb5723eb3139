/*
 * Lists the photo filters as radio rows, with a default row at the end, and applies the one the
 * guest presses. The rows are derived from the store on each render, so a dispatched choice moves
 * the check mark without local state. A press stores the choice, reports it, starts a search and
 * then schedules the way back.
 */
import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { CoverImageToggled } from 'app/analytics/searchEvents'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { localized } from 'app/i18n/localized'
import { NO_IMAGE_FILTER } from 'app/records/search/searchFilter'
import {
  selectImageFilters,
  selectImageFiltersSelected,
  selectSearchId,
} from 'app/records/search/searchSelectors'
import { postFiltersRequest } from 'app/records/search/searchSlice'
import { selectAllFiltersDictionary } from 'app/screens/Search/derivedSearchSelectors'
import { useSearch } from 'app/screens/Search/useSearch'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { PhotoFilterList } from './PhotoFilterList'

const GO_BACK_DELAY = 500

/** Goes back a moment after a choice, so that the guest sees the check mark move. */
function useGoBackAfterChoice() {
  const navigation = useNavigation()
  // A counter and not a flag, so that each choice changes the callback below and restarts the
  // delay. After two presses 300 ms apart, the screen goes back 500 ms after the second.
  const [choices, setChoices] = useState(0)
  // The timer is cleared on blur, because the guest may have gone back already.
  useFocusEffect(
    useCallback(() => {
      // Gaining focus alone must not start the timer before a first choice.
      if (!choices) return
      const timer = setTimeout(navigation.goBack, GO_BACK_DELAY)
      return () => clearTimeout(timer)
    }, [choices, navigation]),
  )
  return () => setChoices((count) => count + 1)
}

/** Chooses what the first photo of every result shows. */
export function ImageToggle() {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const names = useAppSelector(selectImageFilters)
  const selected = useAppSelector(selectImageFiltersSelected)
  const searchId = useAppSelector(selectSearchId)
  const filterMap = useAppSelector(selectAllFiltersDictionary)
  const { performSearch } = useSearch()
  const goBackSoon = useGoBackAfterChoice()
  const defaultTitle = localized('image_toggle_screen.options.labels.default')

  useEffect(() => {
    if (isFocused) void ScreenAnalytics('Image Toggle')
  }, [isFocused])

  const items = [...names, NO_IMAGE_FILTER].map((name) => {
    const option = filterMap[name]
    // A name without a dictionary entry stands for the default. With the names "garden" and "gone"
    // and no filter selected, the rows are Garden, a checked default and another checked default.
    const isChecked = selected === (option ? name : NO_IMAGE_FILTER)
    return {
      title: option ? (option.display_name ?? '') : defaultTitle,
      type: isChecked ? 'checked' : '',
    }
  })

  const choose = (title: string) => {
    // The list hands back just a title, so the name has to be looked up again in the dictionary.
    const option = Object.values(filterMap).find(({ display_name }) => display_name === title)
    // The default title is tested first, so an option with the same title can't replace it. A
    // title that isn't found also ends as NO_IMAGE_FILTER.
    const choice = title === defaultTitle ? NO_IMAGE_FILTER : (option?.name ?? NO_IMAGE_FILTER)
    // Stored before performSearch, which isn't given the choice as an argument.
    dispatch(postFiltersRequest({ imageFilterSelected: choice }))
    CoverImageToggled(searchId, choice)
    performSearch({ resetMap: false })
    goBackSoon()
  }

  return (
    <ScreenContainer edges={['bottom']}>
      <Text style={styles.info}>{localized('image_toggle_screen.labels.choose_space_info')}</Text>
      <Divider style={styles.line} />
      <ScrollView>
        <PhotoFilterList items={items} onIconPress={choose} />
      </ScrollView>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  info: { ...legacyTheme.corvantiaTypography.Regular, margin: 16 },
  line: { marginBottom: 0 },
})
