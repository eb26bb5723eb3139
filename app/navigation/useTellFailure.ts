import { useIsFocused } from '@react-navigation/native'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { showDialog } from 'app/platform/views/dialog'

/**
 * Gives what tells of a failure: with a dialog, or with a notice when another screen lies above the one that
 * it belongs to. It ends once the dialog is read.
 */
export function useTellFailure() {
  const isFocused = useIsFocused()
  return async (...dialog: Parameters<typeof showDialog>) => {
    const [title, message] = dialog
    if (isFocused) await showDialog(...dialog)
    else tellFailure(message || title)
  }
}
