import type { ViewProps } from 'react-native'
import { LabelledImage } from 'app/components/text/LabelledImage'
import { localized } from 'app/i18n/localized'

/** Labels the icon of instant booking for screen readers. */
export const InstantBookSign = (props: ViewProps) => (
  <LabelledImage text={localized('components.list_item.label.instant_book')} {...props} />
)
