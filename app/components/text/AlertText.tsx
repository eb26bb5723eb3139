import { Text, type TextProps } from 'react-native'
import { useAnnouncement } from 'app/platform/views/announcement'

/** Text that screen readers announce when it appears, such as an error message. */
export function AlertText(props: TextProps) {
  useAnnouncement(props.children)
  // Without the role, browsers announce only changes, not the initial text.
  return <Text role="alert" aria-live="polite" {...props} />
}
