import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { ellipseText, joinWithColon } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { useIsSessionOpen } from 'app/screens/Auth/useIsSessionOpen'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'

const MAX_LENGTH = 40

const formatNotice = (text: string) =>
  joinWithColon(
    localized('screens.message_chat.stream.not_delivered'),
    ellipseText(text, MAX_LENGTH),
  )

/**
 * Returns a function that shows a toast for a message that could not be sent, if the user has left the conversation
 * that would show it. If files have failed to upload, the toast names them, also in the open conversation.
 */
export function useUndeliveredNotice() {
  const isSessionOpen = useIsSessionOpen()
  const isStillFocused = useIsStillFocused()

  return (text: string, files: string[] = []) => {
    if (!isSessionOpen()) return
    if (files.length > 0) {
      // At the bottom it would cover the files, even if the user has left and come back.
      NotifyUser(formatNotice(files.join(', ')), 'danger', undefined, 'slide-in', 'top')
    } else if (!isStillFocused()) showErrorToast(formatNotice(text))
  }
}
