import { StyleSheet } from 'react-native'
import { PrimaryButton, type PrimaryButtonProps } from './PrimaryButton'
import { colorTokens } from 'app/theme/colorTokens'

/** The second choice below a `PrimaryButton`. */
export const OutlinedButton = ({ containerStyle, ...button }: PrimaryButtonProps) => (
  <PrimaryButton
    {...button}
    containerStyle={[styles.container, containerStyle]}
    titleStyle={styles.title}
  />
)

const styles = StyleSheet.create({
  container: {
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    backgroundColor: colorTokens.baseWhite,
  },
  title: { color: colorTokens.gray900 },
})
