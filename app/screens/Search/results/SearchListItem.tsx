import { StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import { originTypes } from 'app/analytics/analyticsSlice'
import { SearchListingCard } from 'app/screens/ListingCards/SearchListingCard'
import { selectFilterAttendees } from 'app/screens/Search/derivedSearchSelectors'
import { useFilterCarousel } from 'app/screens/Search/useFilterCarousel'
import type { ListingCardModel } from 'app/services/convertListingItemProps'
import { useAppSelector } from 'app/store/useAppSelector'
import { EducationBanner } from './EducationBanner'
import { fullServiceOption, openFullServiceEducation } from './fullService'
import { SuggestiveSearchCard } from './SuggestiveSearchCard'
import type { SearchRow } from './useAugmentedListingData'
import { useOpenListing } from './useOpenListing'

function Listing({ item }: { item: ListingCardModel }) {
  const attendees = useAppSelector(selectFilterAttendees)
  const openListing = useOpenListing()
  return (
    <SearchListingCard
      item={item}
      attendees={attendees}
      origin={originTypes.SearchScreen}
      onPress={() => openListing(item)}
    />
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
  item: SearchRow
  index: number
  firstListingStyle: AnimatedStyle<ViewStyle>
}

function content(item: SearchRow) {
  if (item.type === 'listing') return <Listing item={item} />
  return item.type === 'banner' ? <EducationBanner /> : <Suggestion />
}

/** A row of the results. */
export function SearchListItem({ item, index, firstListingStyle }: Props) {
  if (index > 0) return <View style={styles.row}>{content(item)}</View>
  return <Animated.View style={[styles.row, firstListingStyle]}>{content(item)}</Animated.View>
}

const styles = StyleSheet.create({ row: { marginHorizontal: 16 } })
