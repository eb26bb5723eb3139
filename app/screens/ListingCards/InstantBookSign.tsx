import type { ViewProps } from 'react-native'
import { LabelledImage } from 'app/components/text/LabelledImage'
import { localized } from 'app/i18n/localized'

/** Wraps the instant booking icon, its child, and gives it an accessibility label. */
export const InstantBookSign = (props: ViewProps) => (
  <LabelledImage text={localized('components.list_item.label.instant_book')} {...props} />
)
