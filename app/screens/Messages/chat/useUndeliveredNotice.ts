import { tellFailure } from 'app/components/toasts/tellFailure'
import { ellipseText } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { useIsSessionOpen } from 'app/screens/Auth/useIsSessionOpen'
import { useIsShown } from 'app/services/state/useIsShown'

const LONGEST = 40

/** Tells of a message that has not gone out, once the conversation that would show it was left. */
export function useUndeliveredNotice() {
  const isSessionOpen = useIsSessionOpen()
  const isShown = useIsShown()

  return (text: string) => {
    if (isShown() || !isSessionOpen()) return
    const notice = localized('screens.message_chat.stream.not_delivered')
    tellFailure([notice, ellipseText(text, LONGEST)].filter(Boolean).join(': '))
  }
}
