import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native'
import { CURRENT_METRO } from 'app/basics/constants'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { DoneCheckMarkIcon } from 'app/icons/namedIcons'
import { pressedState } from 'app/platform/views/pressedState'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { FOCUS_RING } from 'app/theme/focusRing'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

/** What a row passes to `onSelect`. An activity has only a title. */
export type SelectionRecord = { title: string; placeId: string | null; city: string | null }

type Props = Pick<SelectionRecord, 'title'> & {
  placeId?: string | null
  city?: string | null
  onSelect: (record: SelectionRecord) => void
  showCheckmark?: boolean
  labelStyle?: StyleProp<TextStyle>
}

/** A row of the lists in which an activity or a place is picked. */
export const SelectionItem = ({
  title,
  placeId = null,
  city = null,
  onSelect,
  showCheckmark = false,
  labelStyle,
}: Props) => (
  <TouchableOpacity
    role="button"
    {...pressedState(showCheckmark)}
    activeOpacity={opacityTokens.active}
    onPress={() => onSelect({ title, placeId, city })}
    style={styles.row}
  >
    <Text
      numberOfLines={2}
      style={[styles.title, title === CURRENT_METRO && styles.highlighted, labelStyle]}
      testID={resolveTestID(testIDs.components.selectionItem)}
    >
      {title === CURRENT_METRO ? localized('screens.add_location.current_metro') : title}
    </Text>
    {showCheckmark && <DoneCheckMarkIcon width={20} height={20} />}
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    // Compensates the negative margin of the list. The padding that a screen sets around its rows is added to it.
    marginHorizontal: FOCUS_RING,
    paddingVertical: 12,
  },
  title: { ...typography.body2, flexShrink: 1 },
  highlighted: { color: colorTokens.purple600 },
})
