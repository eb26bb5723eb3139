import type { PropsWithChildren } from 'react'
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Checkbox, type CheckboxProps } from './Checkbox'

type Props = PropsWithChildren<
  Omit<CheckboxProps, 'placeholder'> & {
    /** Carries the whole text for screen readers, which know the box alone. */
    'aria-label': string
    style?: StyleProp<ViewStyle>
  }
>

/** A check box with its words beside it. They can be pressed like the box, but for links among them. */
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
  // In the middle of the first line.
  box: { minHeight: 24, justifyContent: 'center' },
})
