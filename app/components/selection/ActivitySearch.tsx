/*
 * Stacks a text field on top of the activity list and leaves all state to the parent. Typing
 * doesn't filter here: the list shows exactly the `activities` it is given, so the parent has to
 * narrow them when the field's text changes.
 */
import { StyleSheet, View } from 'react-native'
import { Input, type InputProps } from 'app/components/fields/Input'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { SearchIcon } from 'app/icons/namedIcons'
import { ActivitySelector, type ActivitySelectorProps } from './ActivitySelector'

/**
 * Whatever isn't one of the three list props goes to the field. It is spread last there, so a
 * caller can replace the icon or turn autocorrection on.
 */
type Props = InputProps & Pick<ActivitySelectorProps, 'activities' | 'selectedValue' | 'onSelect'>

/** A screen with a search field and the matching activities. */
export const ActivitySearch = ({ activities, selectedValue, onSelect, ...field }: Props) => (
  <ScreenContainer edges={['bottom']}>
    <View style={styles.field}>
      <Input LeftIcon={SearchIcon} autoCorrect={false} selectTextOnFocus {...field} />
    </View>
    <ActivitySelector
      activities={activities}
      selectedValue={selectedValue}
      onSelect={onSelect}
      contentContainerStyle={styles.list}
    />
  </ScreenContainer>
)

/**
 * The list has no top padding because the field's own 16 already makes the gap.
 */
const styles = StyleSheet.create({
  field: { padding: 16 },
  list: { paddingHorizontal: 16, paddingBottom: 16 },
})
