import type { ReactNode } from 'react'
import { toast, type ToastOptions, type ToastPlacement, type ToastType } from './toast'

let areFailuresSilent = false

/** Mutes error toasts while the session is lost: the user is told only that, since other errors follow from it. */
export const muteErrorToasts = (isSessionLost: boolean) => void (areFailuresSilent = isSessionLost)

/** Shows a short message over everything else. Workers may call it too. */
export function NotifyUser(
  content: ReactNode,
  type: ToastType = 'success',
  duration?: number,
  animationType: ToastOptions['animationType'] = 'slide-in',
  placement: ToastPlacement = 'bottom',
  options: ToastOptions = {},
) {
  if (type === 'danger' && areFailuresSilent) return
  toast.show(content, { type, placement, duration, animationType, ...options })
}

/** Closes all toasts. */
export const hideToast = () => toast.hideAll()
