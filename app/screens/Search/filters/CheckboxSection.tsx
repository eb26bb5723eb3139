import { StyleSheet, View } from 'react-native'
import { ShowAllButton } from 'app/components/buttons/ShowAllButton'
import { SectionContainer } from 'app/components/layout/SectionContainer'
import { CheckboxList, type CheckboxListProps } from 'app/components/selection/CheckboxList'

type Option = { name: string; display_name: string }

type Props = {
  title: string
  list: Option[]
  /** The names of the chosen options. */
  selectedList: string[]
  onSelect: CheckboxListProps['onToggle']
  allShown: boolean
  /** Called with true to show the whole list. */
  onToggle: (allShown: boolean) => void
  /** How many options show at first. */
  collapsedLength?: number
  testID?: string
}

const convertToCheckboxItems = (options: Option[]) =>
  options.map(({ name, display_name }) => ({ key: name, value: name, placeholder: display_name }))

/** A list of checkboxes, collapsed to the first few until the guest shows all. */
export function CheckboxSection({
  title,
  list,
  selectedList,
  onSelect,
  allShown,
  onToggle,
  collapsedLength = 6,
  testID,
}: Props) {
  return (
    <SectionContainer title={title} testID={testID}>
      <CheckboxList
        items={convertToCheckboxItems(allShown ? list : list.slice(0, collapsedLength))}
        values={selectedList}
        onToggle={onSelect}
      />
      {list.length > collapsedLength && (
        <View style={styles.showAll}>
          <ShowAllButton small allShown={allShown} onShowPress={() => onToggle(!allShown)} />
        </View>
      )}
    </SectionContainer>
  )
}

const styles = StyleSheet.create({ showAll: { marginTop: 16, alignItems: 'flex-start' } })
