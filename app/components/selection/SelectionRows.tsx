import {
  FlatList,
  StyleSheet,
  type FlatListProps,
  type StyleProp,
  type TextStyle,
} from 'react-native'
import { onDrag } from 'app/platform/views/keyboardDismissal'
import { FOCUS_RING } from 'app/theme/focusRing'
import { SelectionItem, type SelectionRecord } from './SelectionItem'

/** A row to select. The titles have to be unique: they are the keys of the rows. */
export type SelectionRow = { title: string; placeId?: string | null; city?: string | null }

export type SelectionRowsProps = Pick<
  FlatListProps<SelectionRow>,
  'contentContainerStyle' | 'onScroll' | 'testID'
> & {
  rows: SelectionRow[]
  onSelect: (record: SelectionRecord) => void
  /** The title of the row with the check mark, case-insensitive. */
  selectedValue?: string
  labelStyle?: StyleProp<TextStyle>
}

/** Rows below a text field. A tap on one works while the keyboard is open. */
export const SelectionRows = ({
  rows,
  onSelect,
  selectedValue = '',
  labelStyle,
  contentContainerStyle,
  ...list
}: SelectionRowsProps) => (
  <FlatList
    data={rows}
    keyExtractor={({ title }) => title}
    renderItem={({ item: { title, placeId, city } }) => (
      <SelectionItem
        title={title}
        placeId={placeId}
        city={city}
        onSelect={onSelect}
        showCheckmark={title.toLowerCase() === selectedValue.toLowerCase()}
        labelStyle={labelStyle}
      />
    )}
    keyboardDismissMode={onDrag}
    keyboardShouldPersistTaps="handled"
    scrollEventThrottle={16}
    showsVerticalScrollIndicator={false}
    style={styles.list}
    contentContainerStyle={[styles.content, contentContainerStyle]}
    {...list}
  />
)

const styles = StyleSheet.create({
  list: { margin: -FOCUS_RING },
  content: { paddingVertical: FOCUS_RING },
})
