import { ScrollView } from 'react-native'
import type { FieldScrollViewProps } from './fieldScrollViewProps'

/** Browsers keep the text that is being edited in view themselves. */
export const FieldScrollView = ({ scrollRef, footer, ...scrollView }: FieldScrollViewProps) => (
  <>
    <ScrollView ref={scrollRef} {...scrollView} />
    {footer}
  </>
)
