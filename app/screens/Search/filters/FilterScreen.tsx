/*
 * Lays out the filter screen: keywords on top, then the sections that useSections picks, then the
 * footer. Sections write choices to the store, and LiveSearch, mounted beside them, is what keeps
 * the search in step. The screen itself holds only refs, through which clearAll reaches the
 * histogram and scrollToSection finds a section's position.
 */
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
import { useLiveSearch } from './useLiveSearch'

/** The sections in their order. Without styles there is no section for them. */
function useSections() {
  const { displayCarousel } = useContextualFiltersExperiment()
  const hasStyles = Boolean(useAppSelector(selectAllStyleFilters)?.length)
  // The experiment's list differs in order and content: attendees come after the amenities, and
  // there is no cleaning section.
  const sections = displayCarousel ? ContextualFiltersExperimentSectionList : FilterSectionList
  return sections.filter(({ component }) => component !== 'styles' || hasStyles)
}

/** A separate component, because it re-renders with each choice. */
function LiveSearch() {
  useLiveSearch()
  return null
}

/** Refines the search. Each choice applies immediately; the button only goes back to the results. */
export function FilterScreen() {
  const dispatch = useDispatch()
  const sections = useSections()
  const histogram = useRef<PriceRangeHistogramHandle>(null)
  const scroll = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const sectionViews = useRef<Record<string, View | null>>({})

  /** Collapsing a long list would otherwise leave the guest far below its section. */
  const scrollToSection = (section: string, allShown: boolean) => {
    // Expanding leaves the top of the section where it is, so only a collapse scrolls. The
    // position is measured against the content rather than the window because scrollTo takes an
    // offset in the content: a section that starts at 900 is scrolled to y 900, wherever the guest
    // is.
    if (allShown || !content.current) return
    sectionViews.current[section]?.measureLayout(content.current, (_x, y) =>
      scroll.current?.scrollTo({ y, animated: false }),
    )
  }

  const clearAll = () => {
    // The histogram is cleared through its handle in addition to the reset of the store. When the
    // plain price range is shown instead, the ref is null and this call is skipped.
    histogram.current?.clearFilters()
    dispatch(resetSearchFilters())
  }

  return (
    <ScreenContainer edges={['bottom']}>
      <LiveSearch />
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
                  // React passes null when the view unmounts, so a section that disappears leaves
                  // null here, which scrollToSection skips.
                  sectionViews.current[component] = view
                }}
              >
                <FilterSectionView
                  section={component}
                  histogramRef={histogram}
                  onToggle={(allShown) => scrollToSection(component, allShown)}
                />
              </View>
            </Fragment>
          ))}
        </View>
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}
