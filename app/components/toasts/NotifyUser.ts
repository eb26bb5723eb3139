import type { ReactNode } from 'react'
import { toast, type ToastOptions, type ToastPlacement, type ToastType } from './toast'

let areErrorsMuted = false

/** Mutes error toasts while the session is lost: a dialog says so, and all other errors follow from that. */
export const muteErrorToasts = (isSessionLost: boolean) => void (areErrorsMuted = isSessionLost)

/** Shows a short message over everything else. Workers may call it too. */
export function NotifyUser(
  content: ReactNode,
  type: ToastType = 'success',
  duration?: number,
  animationType: ToastOptions['animationType'] = 'slide-in',
  placement: ToastPlacement = 'bottom',
  options: ToastOptions = {},
) {
  if (type === 'danger' && areErrorsMuted) return
  toast.show(content, { type, placement, duration, animationType, ...options })
}

/** Closes all toasts. */
export const hideToast = () => toast.hideAll()
