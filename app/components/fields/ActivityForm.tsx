import type { ComponentType } from 'react'
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { Input } from './Input'

type Props = {
  value?: string
  /** Shown while there is no value. */
  label?: string
  title?: string
  Icon?: ComponentType<{ color?: string }>
  RightIcon?: ComponentType<{ color?: string }>
  testID?: string
  /** The value's test identifier. */
  fieldTestID?: string
  inputContainerStyle?: StyleProp<ViewStyle>
  onPress?: () => void
}

/** A button that looks like a text field, for a value that is selected elsewhere. */
export const ActivityForm = ({
  value = '',
  label = '',
  title = '',
  Icon,
  RightIcon,
  testID,
  fieldTestID,
  inputContainerStyle,
  onPress,
}: Props) => (
  <View style={styles.row}>
    <View pointerEvents="none" aria-hidden>
      <Input
        editable={false}
        value={value}
        placeholder={label}
        title={title}
        LeftIcon={Icon}
        RightIcon={RightIcon}
        testID={fieldTestID}
        tabIndex={-1}
        textInputContainerStyle={[styles.field, inputContainerStyle]}
      />
    </View>
    <Pressable
      role="button"
      aria-label={[title, value || label].filter(Boolean).join(' ')}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
    />
  </View>
)

const styles = StyleSheet.create({
  row: { minHeight: 48 },
  pressed: { backgroundColor: colorTokens.baseWhite, opacity: 1 - opacityTokens.active },
  field: { backgroundColor: colorTokens.baseWhite },
})
