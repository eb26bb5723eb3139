import { StyleSheet, View } from 'react-native'
import { PhotoFilterItem } from './PhotoFilterItem'

type Props = {
  items: { title: string; type?: string }[]
  /** Receives the title of the row. */
  onIconPress: (title: string) => void
}

export const PhotoFilterList = ({ items, onIconPress }: Props) => (
  <View role="radiogroup" style={styles.list}>
    {items.map(({ title, type }, index) => (
      // Two features may have the same title.
      <PhotoFilterItem key={`${title} ${index}`} type={type} onPress={onIconPress}>
        {title}
      </PhotoFilterItem>
    ))}
  </View>
)

const styles = StyleSheet.create({
  list: { paddingVertical: 24, paddingHorizontal: 16, gap: 16 },
})
