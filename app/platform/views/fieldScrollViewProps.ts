import type { ReactNode, Ref } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

export type FieldScrollViewProps = ScrollViewProps & {
  scrollRef?: Ref<ScrollView>
  /** Rendered below the scrolling content. */
  footer?: ReactNode
}
