import type { ReactNode } from 'react'
import type { ViewProps } from 'react-native'
import { FieldScrollView } from 'app/platform/views/fieldScrollView'
import type { FieldScrollViewProps } from 'app/platform/views/fieldScrollViewProps'
import { KeyboardAvoidingContainer } from './KeyboardAvoidingContainer'

type KeyboardAvoidingScrollViewProps = Omit<FieldScrollViewProps, 'footer'> & {
  containerProps?: ViewProps
  /** Stands above the scrolling content. */
  renderHeader?: () => ReactNode
  /** Stands below the scrolling content. */
  renderFooter?: () => ReactNode
}

/** Scrolls a form, and keeps the field that is being edited above the keyboard. */
export const KeyboardAvoidingScrollView = ({
  containerProps,
  renderHeader,
  renderFooter,
  ...scrollView
}: KeyboardAvoidingScrollViewProps) => (
  <KeyboardAvoidingContainer {...containerProps}>
    {renderHeader?.()}
    <FieldScrollView bounces={false} {...scrollView} footer={renderFooter?.()} />
  </KeyboardAvoidingContainer>
)
