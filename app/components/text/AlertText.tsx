import { Text, type TextProps } from 'react-native'
import { useSubject } from 'app/basics/useSubject'
import { liveRegion, useAnnouncement } from 'app/platform/views/announcement'
import { PressEndSubject$ } from 'app/services/state/pressWork'

/** Text that screen readers announce when it appears, such as an error message. */
export function AlertText(props: TextProps) {
  const repeat = useAnnouncement(props.children)
  // A form that is refused again says why again.
  useSubject(PressEndSubject$, repeat)
  // Without the role, browsers announce only changes, not the initial text.
  return <Text role="alert" {...liveRegion} {...props} />
}
