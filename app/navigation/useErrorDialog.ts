import { useIsFocused } from '@react-navigation/native'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { showDialog } from 'app/platform/views/dialog'

/**
 * Returns a function that shows an error dialog, and resolves when the user closes it. If another screen covers this
 * one, the error is shown as a toast.
 */
export function useErrorDialog() {
  const isFocused = useIsFocused()
  return async (...dialog: Parameters<typeof showDialog>) => {
    const [title, message] = dialog
    if (isFocused) await showDialog(...dialog)
    else showErrorToast(message || title)
  }
}
