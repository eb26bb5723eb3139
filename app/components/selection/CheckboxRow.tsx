import type { PropsWithChildren } from 'react'
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Checkbox, type CheckboxProps } from './Checkbox'

type Props = PropsWithChildren<
  Omit<CheckboxProps, 'placeholder'> & {
    /** The whole text, for screen readers, which only focus the box. */
    'aria-label': string
    style?: StyleProp<ViewStyle>
  }
>

/** A checkbox with its text beside it. A tap on the text toggles the box, except on links in it. */
export const CheckboxRow = ({ children, style, ...box }: Props) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    onPress={() => box.onToggle(box.value, box.name, '')}
    style={[styles.row, style]}
  >
    <View style={styles.box}>
      <Checkbox {...box} />
    </View>
    {children}
  </Pressable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  // Centred on the first line of the text.
  box: { minHeight: 24, justifyContent: 'center' },
})
