/*
 * Draws the horizontal row of filters above the photo list. The first item is a round button that
 * opens the full filter sheet and carries the number of selected filters; the pills after it
 * toggle single filters. It keeps no state: highlights and count come in as props, and taps go
 * back to the caller by id.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native'
import { PillHeaderButton } from 'app/components/buttons/PillHeaderButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { FilterIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { IdeasTagFilter } from 'app/screens/IdeasPages/ideasRecords'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

type Props = {
  filters: IdeasTagFilter[]
  /**
   * Can't be counted from the highlighted pills, because a filter chosen in the sheet may not be
   * among the ones shown here.
   */
  numFiltersSelected: number
  /**
   * Called for highlighted and plain pills alike; the caller decides whether the tap selects or
   * clears.
   */
  onPress: (id: string) => void
}

/** A button that opens all filters, and a pill for each of the top ones. */
export const FilterPills = ({ filters, numFiltersSelected, onPress }: Props) => (
  <FlatList
    horizontal
    data={filters}
    keyExtractor={({ id }) => id}
    showsHorizontalScrollIndicator={false}
    style={styles.list}
    contentContainerStyle={styles.content}
    ListHeaderComponent={<FilterButton count={numFiltersSelected} />}
    renderItem={({ item: { id, title, highlighted } }) => (
      <PillHeaderButton
        title={title}
        highlighted={highlighted}
        iconName={highlighted ? 'Close20' : undefined}
        onPress={() => onPress(id)}
        containerStyle={styles.pill}
        testID={resolveTestID(testIDs.screens.ugc.ideasActivityList.tagFilters)}
      />
    )}
  />
)

/**
 * At a count of 0 there is no badge and the label is the bare title; at 3 the label ends in 3, so
 * a screen reader gets what the badge shows. From 10 on, the side padding drops from 5 to 3 to
 * make up for the second digit. The hitSlop widens the touch area from 40 to 48.
 */
const FilterButton = ({ count }: { count: number }) => (
  <TouchableOpacity
    role="button"
    aria-label={`${localized('navigation.screen_title.filters')}${count ? ` ${count}` : ''}`}
    activeOpacity={opacityTokens.active}
    hitSlop={4}
    onPress={() => Navigate('IdeasFilterSheet')}
    style={styles.button}
  >
    <FilterIcon width={20} height={20} />
    {count > 0 && (
      <View style={[styles.badge, { paddingHorizontal: count > 9 ? 3 : 5 }]}>
        <Text style={styles.count}>{count}</Text>
      </View>
    )}
  </TouchableOpacity>
)

/**
 * The list must not grow, or it would take height from the photos below. The top padding of 4
 * leaves room for the badge, which sticks out by 4. The content's 12 and an item's margin of 4 add
 * up to an inset of 16.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  content: { alignItems: 'center', paddingHorizontal: 12, paddingTop: 4, paddingBottom: 12 },
  pill: { marginHorizontal: 4 },
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 4,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.roundedCircular,
  },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    borderWidth: 1,
    borderColor: colorTokens.baseWhite,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.purple600,
  },
  count: { ...typography.caption1, color: colorTokens.baseWhite },
})
