import { Fragment, useRef } from 'react'
import { View, type ScrollView } from 'react-native'
import { useDispatch } from 'react-redux'
import { useContextualFiltersExperiment } from 'app/analytics/useExperimentValues'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { Separator } from 'app/components/layout/Separator'
import { selectAllStyleFilters } from 'app/records/search/searchSelectors'
import { resetSearchFilters } from 'app/records/search/searchSlice'
import {
  ContextualFiltersExperimentSectionList,
  FilterSectionList,
} from 'app/screens/Search/filterSections'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { FilterFooter } from './FilterFooter'
import { FilterSectionView } from './FilterSectionView'
import { KeywordSearch } from './KeywordSearch'
import type { PriceRangeHistogramHandle } from './PriceRangeHistogram'
import { useSearchOfFilter } from './useSearchOfFilter'

/** The sections in their order. Without styles there is no section for them. */
function useSections() {
  const { displayCarousel } = useContextualFiltersExperiment()
  const hasStyles = Boolean(useAppSelector(selectAllStyleFilters)?.length)
  const sections = displayCarousel ? ContextualFiltersExperimentSectionList : FilterSectionList
  return sections.filter(({ component }) => component !== 'styles' || hasStyles)
}

/** Apart, as it is drawn with each choice. */
function SearchOfFilter() {
  useSearchOfFilter()
  return null
}

/** Refines the search. What is chosen counts at once; the button only leads back to the results. */
export function FilterScreen() {
  const dispatch = useDispatch()
  const sections = useSections()
  const histogram = useRef<PriceRangeHistogramHandle>(null)
  const scroll = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const places = useRef<Record<string, View | null>>({})

  /** A long list that closes would leave the guest far below its section. */
  const followSection = (section: string, allShown: boolean) => {
    if (allShown || !content.current) return
    places.current[section]?.measureLayout(content.current, (_x, y) =>
      scroll.current?.scrollTo({ y, animated: false }),
    )
  }

  const clearAll = () => {
    histogram.current?.clearFilters()
    dispatch(resetSearchFilters())
  }

  return (
    <ScreenContainer edges={['bottom']}>
      <SearchOfFilter />
      <KeyboardAvoidingScrollView
        scrollRef={scroll}
        keyboardShouldPersistTaps="handled"
        renderFooter={() => <FilterFooter onClear={clearAll} />}
      >
        <View ref={content}>
          <KeywordSearch />
          {sections.map(({ component }, index) => (
            <Fragment key={component}>
              {index > 0 && <Separator size={10} color={colorTokens.gray200} />}
              <View
                ref={(view) => {
                  places.current[component] = view
                }}
              >
                <FilterSectionView
                  section={component}
                  histogramRef={histogram}
                  onToggle={(allShown) => followSection(component, allShown)}
                />
              </View>
            </Fragment>
          ))}
        </View>
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}
