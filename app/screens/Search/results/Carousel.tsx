/*
 * Shows a horizontal row that begins with the date and filters buttons and continues with the
 * suggested filters. The filters come from `useFilterCarousel`, which also does the toggling.
 * While a search loads, the active filters remain and ghost chips take the place of the others.
 * The opening buttons are the list's header, so they scroll away with the chips.
 */
import { useRef } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { TrackFiltersOpened } from 'app/analytics/searchEvents'
import { PillHeaderButton } from 'app/components/buttons/PillHeaderButton'
import { Separator } from 'app/components/layout/Separator'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { selectIsSearchLoading } from 'app/records/search/searchSelectors'
import type { FilterOption } from 'app/records/search/searchSlice'
import { FULL_SERVICE, selectActiveFiltersNumber } from 'app/screens/Search/derivedSearchSelectors'
import { useFilterCarousel } from 'app/screens/Search/useFilterCarousel'
import { useAppSelector } from 'app/session/useAppSelector'
import { useAvailabilityButton } from './useAvailabilityButton'
import { useOpenFilters } from './useOpenFilters'

const ids = testIDs.screens.search

/**
 * The list key is made of name, `highlighted` and `isGhost`, so a chip that is toggled gets a new
 * key and is mounted afresh.
 */
type Chip = FilterOption & { isGhost?: boolean }

/** Skeleton chips while a search loads. Their texts are invisible, and only set their widths. */
const ghostIcons: Chip[] = [
  { name: 'ghost_1', display_name: 'Short 1', isGhost: true },
  { name: 'ghost_2', display_name: 'Longer 2', isGhost: true },
  { name: 'ghost_3', display_name: 'Short 3', isGhost: true },
  { name: 'ghost_4', display_name: 'Ghost 4', isGhost: true },
]

/**
 * The list puts this between chips only, not after the header, which is why `styles.fixed` has a
 * right margin of the same 12.
 */
const Gap = () => <Separator direction={Separator.DIRECTION_ROW} size={12} />

/**
 * Defined outside `Carousel` so that its identity is stable; a component created on each render
 * would be remounted each time.
 */
function FixedPills() {
  const availability = useAvailabilityButton(true)
  const openFilters = useOpenFilters()
  // One number drives both the highlight and the count on the button, so 0 means a plain pill.
  const count = useAppSelector(selectActiveFiltersNumber)
  return (
    <View style={styles.fixed}>
      <PillHeaderButton
        {...availability}
        iconName="ChevronDown20"
        ellipsizeMode="tail"
        containerStyle={styles.date}
        testID={resolveTestID(ids.dateAndTimeButton)}
      />
      <PillHeaderButton
        title={localized('search_screen.results.labels.filters')}
        highlighted={count > 0}
        iconName="ChevronDown20"
        notifications={count}
        onPress={() => {
          TrackFiltersOpened()
          openFilters()
        }}
        testID={resolveTestID(ids.filtersButton)}
      />
    </View>
  )
}

/** The suggested filters, each toggled with one tap. */
export function Carousel() {
  // Needed to scroll the list from `toggle`.
  const list = useRef<FlatList<Chip>>(null)
  const isLoading = useAppSelector(selectIsSearchLoading)
  const { suggestedFilters, toggleCarouselSelection } = useFilterCarousel()
  // With five suggestions, two of them active, loading shows the two followed by the four ghosts.
  // Active filters therefore stay visible and can still be removed.
  const chips: Chip[] = isLoading
    ? [...suggestedFilters.filter(({ highlighted }) => highlighted), ...ghostIcons]
    : suggestedFilters

  // A filter without a section is toggled under ''.
  const toggle = ({ section = '', name, display_name }: Chip) => {
    // Passes on only the two names, without display fields such as `highlighted`.
    toggleCarouselSelection(section, { name, display_name })
    // Returns to the beginning of the row, where the header buttons are.
    list.current?.scrollToOffset({ offset: 0, animated: true })
  }

  return (
    <FlatList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={chips}
      keyExtractor={({ name, highlighted = false, isGhost = false }) =>
        `${name}-${highlighted}-${isGhost}`
      }
      renderItem={({ item }) => (
        <PillHeaderButton
          title={item.display_name}
          highlighted={item.highlighted}
          isGhost={item.isGhost}
          iconName={item.highlighted ? 'Close20' : undefined}
          badge={
            item.name === FULL_SERVICE && !item.highlighted
              ? localized('search_screen.results.labels.filter_new_badge')
              : undefined
          }
          onPress={() => toggle(item)}
          testID={resolveTestID(ids.contextualFiltersPillButton)}
        />
      )}
      ListHeaderComponent={FixedPills}
      ItemSeparatorComponent={Gap}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
}

/**
 * `flexGrow: 0` keeps the horizontal list from taking up the free height of its parent. The date
 * pill is capped at 208, and a longer title ends in an ellipsis.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  // Room for the badges on the chips' corners, which the list would clip.
  content: { paddingTop: 12, paddingHorizontal: 12 },
  fixed: { flexDirection: 'row', gap: 12, marginRight: 12 },
  date: { maxWidth: 208 },
})
