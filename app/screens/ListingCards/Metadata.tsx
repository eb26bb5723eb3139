/*
 * Picks a single fact to show under a listing and renders it as one line of text. Badges come
 * first, then instant booking, then the host's response time, and the later ones are not shown
 * when an earlier one applies. Each choice carries its own test ID, so tests can tell which was
 * made.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { selectDisplayBadging } from 'app/records/search/searchedActivity'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { responseTimeText } from './cardData'

const ids = testIDs.components.listingCard

type Props = {
  isInstantBook: boolean
  hostResponsiveness?: ListingCardModel['hostResponsiveness']
  badges: string[]
}

/** One line about the listing: badges for the searched event, instant booking, or the host's response time. */
export function Metadata({ isInstantBook, hostResponsiveness, badges }: Props) {
  const isEventSearch = useAppSelector(selectDisplayBadging)

  // Returns the text paired with its test ID. During an event search, two badges "A" and "B" give
  // "A, B" even if instant booking is on; with no badges the next rule applies.
  const line = () => {
    if (isEventSearch && badges.length) return [badges.join(', '), ids.contextualFiltersLabel]
    if (isInstantBook) {
      return [localized('components.list_item.label.instant_book'), ids.instantBookLabel]
    }
    return [responseTimeText(hostResponsiveness), ids.hostResponsivenessLabel]
  }

  // An empty text, possible when there is no response time to tell, removes the row together with
  // its margin.
  const [text, testID] = line()
  if (!text) return null
  return (
    <View style={styles.row} testID={resolveTestID(ids.listingLowTouchZone)}>
      <Text
        numberOfLines={1}
        style={legacyTheme.corvantiaTypography.Small}
        testID={resolveTestID(testID)}
      >
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', marginTop: 4 } })
