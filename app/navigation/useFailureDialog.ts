import { useIsFocused } from '@react-navigation/native'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { showDialog } from 'app/platform/views/dialog'

/**
 * Gives a dialog that tells of a failure, and ends once it is read. Where another screen lies above the one
 * that it belongs to a toast tells it.
 */
export function useFailureDialog() {
  const isFocused = useIsFocused()
  return async (...dialog: Parameters<typeof showDialog>) => {
    const [title, message] = dialog
    if (isFocused) await showDialog(...dialog)
    else showErrorToast(message || title)
  }
}
