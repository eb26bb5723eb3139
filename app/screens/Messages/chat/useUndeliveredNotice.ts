import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { ellipseText, joinWithColon } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { useIsSessionOpen } from 'app/screens/Auth/useIsSessionOpen'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'

const LONGEST = 40

const write = (text: string) =>
  joinWithColon(localized('screens.message_chat.stream.not_delivered'), ellipseText(text, LONGEST))

/**
 * Tells of a message that has not gone out, once the conversation that would show it was left. Files that have
 * held it up are named there, too.
 */
export function useUndeliveredNotice() {
  const isSessionOpen = useIsSessionOpen()
  const isShown = useIsStillFocused()

  return (text: string, files: string[] = []) => {
    if (!isSessionOpen()) return
    if (files.length > 0) {
      // At the foot it would cover the files, also for whoever has come back to them.
      NotifyUser(write(files.join(', ')), 'danger', undefined, 'slide-in', 'top')
    } else if (!isShown()) showErrorToast(write(text))
  }
}
