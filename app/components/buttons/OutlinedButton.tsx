/*
 * Restyles `PrimaryButton` as a white button with a grey border. The caller's `containerStyle`
 * wins over these colours, but `titleStyle` is set after the spread and replaces one passed in.
 */
import { StyleSheet } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { PrimaryButton, type PrimaryButtonProps } from './PrimaryButton'

/** The secondary action below a `PrimaryButton`. */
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
