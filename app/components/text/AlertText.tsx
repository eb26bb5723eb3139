import { Text, type TextProps } from 'react-native'
import { useAnnouncement } from 'app/platform/views/announcement'

/** A text that is read out once it appears, as what went wrong is. */
export function AlertText(props: TextProps) {
  useAnnouncement(props.children)
  // Without the role browsers read only what changes, and not what is wrong at first.
  return <Text role="alert" aria-live="polite" {...props} />
}
