import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { PrimaryButton, type PrimaryButtonProps } from 'app/components/buttons/PrimaryButton'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { colorTokens } from 'app/theme/colorTokens'

type Props = Pick<PrimaryButtonProps, 'disabled' | 'onPress' | 'testID'> & {
  /** Above the button. */
  children: ReactNode
  title: string
  /** The button that sends the inquiry has the brand's colour. */
  isLast?: boolean
}

/** The footer of an inquiry's step, with the button to the next one. */
export const InquiryStepFooter = ({ children, title, isLast = false, ...button }: Props) => (
  <ScreenFooter style={styles.footer}>
    {children}
    <PrimaryButton containerStyle={isLast && styles.last} {...button}>
      {title}
    </PrimaryButton>
  </ScreenFooter>
)

const styles = StyleSheet.create({
  footer: { gap: 12 },
  last: { backgroundColor: colorTokens.purple600 },
})
