/*
 * Shows the activities on offer as cells to tap, either in one scrolling row or in a grid. The
 * session's settings and the full set of default activities together give the list, and a tap
 * passes the activity's title to the caller. The layout flag decides on the scroll direction,
 * dragging by mouse, and the size of the cells.
 */
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { SquareCell } from 'app/components/SquareCell'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { capitalizeFirstLetterText } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { ThreeDotsIcon } from 'app/icons/namedIcons'
import { onDrag } from 'app/platform/views/keyboardDismissal'
import { enableMouseDrag, type HorizontalList } from 'app/platform/views/mouseDrag'
import { selectEnvSearchActivities } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { FOCUS_RING } from 'app/theme/focusRing'
import { windowWidth } from 'app/theme/window'
import { DefaultActivity, getDefaultActivities } from './picker/defaultActivities'

const NUM_COLUMNS = 3
const SPACING = 12

/**
 * For a window 390 wide, a cell is 350 / 3 - 6, or about 110.7. Three cells and two gaps of 12
 * then take 356, so the container must leave at least the window's width less 34, or the third
 * cell wraps.
 */
const calculatePhotoCellWidth = () => (windowWidth - 40) / NUM_COLUMNS - 6

/**
 * Defined outside the component to keep its identity. React calls a ref callback again whenever it
 * is a new function, which an inline one would be on each render.
 */
const attachMouseDrag = (row: HorizontalList) => enableMouseDrag(row, [])

type Props = {
  /**
   * Applied after the grid's own padding, so it wins where both set the same property.
   */
  contentContainerStyle?: StyleProp<ViewStyle>
  /** One row, in place of a grid of three columns. */
  horizontal?: boolean
  /** Receives the activity's name. */
  onSelect: (title: string) => void
  /** Adds a cell that leads to all activities. */
  onMorePress?: () => void
}

export function DefaultActivitySelector({
  contentContainerStyle,
  horizontal = false,
  onSelect,
  onMorePress,
}: Props) {
  const offered = useAppSelector(selectEnvSearchActivities)
  // Titles serve as keys for the cells, so they have to be unique in this list.
  const activities = getDefaultActivities(offered, Object.values(DefaultActivity))

  return (
    <ScrollView
      ref={horizontal ? attachMouseDrag : undefined}
      horizontal={horizontal}
      keyboardDismissMode={onDrag}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      style={!horizontal && styles.gridList}
      contentContainerStyle={[!horizontal && styles.gridContent, contentContainerStyle]}
    >
      <View style={[styles.cells, !horizontal && styles.grid]}>
        {activities.map(({ title, testID, Icon }) => (
          <SquareCell
            key={title}
            Icon={Icon}
            title={title}
            testID={resolveTestID(testID)}
            onPress={() => onSelect(title)}
            heightVariant={horizontal ? 'regular' : 'large'}
            containerStyle={!horizontal && { width: calculatePhotoCellWidth() }}
          />
        ))}
        {onMorePress && (
          <SquareCell
            Icon={ThreeDotsIcon}
            title={capitalizeFirstLetterText(localized('landing.landing_header.more'))}
            testID={resolveTestID(testIDs.screens.landing.moreButton)}
            onPress={onMorePress}
          />
        )}
      </View>
    </ScrollView>
  )
}

/**
 * In the grid, the negative margin and the equal padding cancel out. The cells stay where they
 * were, but a focus ring at the edge has room inside the scroll view, which would otherwise cut it
 * off.
 */
const styles = StyleSheet.create({
  cells: { flexDirection: 'row', gap: SPACING },
  grid: { flexWrap: 'wrap' },
  gridList: { margin: -FOCUS_RING },
  gridContent: { padding: FOCUS_RING },
})
