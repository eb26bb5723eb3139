/*
 * Renders one row of the search results: a listing, the education banner or the suggestion card.
 * The banner and the suggestion are marker objects among the hits, recognised by identity, so they
 * must reach this component uncopied. The first row is wrapped in an animated view that takes the
 * style passed down from the sheet, while later listings carry the row's margin themselves.
 */
import { memo, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import { originTypes } from 'app/analytics/analyticsSlice'
import { OffscreenContext } from 'app/components/layout/Deferred'
import type { SearchHit } from 'app/records/search/searchSlice'
import { SearchListingCard } from 'app/screens/ListingCards/SearchListingCard'
import { selectFilterAttendees, toListingCard } from 'app/screens/Search/derivedSearchSelectors'
import { useFilterCarousel } from 'app/screens/Search/useFilterCarousel'
import { useAppSelector } from 'app/session/useAppSelector'
import { EducationBanner } from './EducationBanner'
import { fullServiceOption, openFullServiceEducation } from './fullService'
import { SuggestiveSearchCard } from './SuggestiveSearchCard'
import { banner, suggestive } from './useAugmentedListingData'
import { useOpenListing } from './useOpenListing'

/** The number of rows in view when a response arrives. The list renders later rows offscreen. */
const FIRST_ROWS = 3

type ListingProps = { hit: SearchHit; index: number; style?: ViewStyle }

/**
 * `style` is left out for the first row, whose wrapper already has the margin.
 */
function Listing({ hit, index, style }: ListingProps) {
  // Memoised: the search worker has usually converted it already.
  const item = toListingCard(hit)
  const attendees = useAppSelector(selectFilterAttendees)
  const openListing = useOpenListing()
  // Fixed at mount: a row that later moves to another index keeps its value. Indexes 0 to 2 fade
  // in, and index 3 onwards counts as offscreen.
  const [fadesIn] = useState(index < FIRST_ROWS)
  return (
    <OffscreenContext value={!fadesIn}>
      <SearchListingCard
        item={item}
        attendees={attendees}
        origin={originTypes.SearchScreen}
        fadesIn={fadesIn}
        onPress={() => openListing(item)}
        containerStyle={style}
      />
    </OffscreenContext>
  )
}

function Suggestion() {
  const { toggleCarouselSelection } = useFilterCarousel()
  return (
    <SuggestiveSearchCard
      onPressButton={() => toggleCarouselSelection('features', fullServiceOption)}
      onPressLink={() => openFullServiceEducation()}
    />
  )
}

type Props = {
  item: SearchHit
  index: number
  firstListingStyle: AnimatedStyle<ViewStyle>
}

/** A row of the results. Memoised: the list re-renders for each row that it adds, the other rows don't. */
export const SearchListItem = memo(function SearchListItem({
  item,
  index,
  firstListingStyle,
}: Props) {
  // Checked before the index, so a suggestion in first place doesn't get the animated style.
  if (item === suggestive) {
    return (
      <View style={styles.row}>
        <Suggestion />
      </View>
    )
  }
  // The banner is looked for at index 0 only. Further down, it would be treated as a listing.
  if (index > 0) return <Listing hit={item} index={index} style={styles.row} />
  return (
    <Animated.View style={[styles.row, firstListingStyle]}>
      {item === banner ? <EducationBanner /> : <Listing hit={item} index={index} />}
    </Animated.View>
  )
})

const styles = StyleSheet.create({ row: { marginHorizontal: 16 } })
