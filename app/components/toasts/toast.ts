import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { createSubject } from 'app/basics/createSubject'

export type ToastType = 'success' | 'danger' | 'warning' | 'normal'
export type ToastPlacement = 'bottom' | 'top'

export type ToastOptions = {
  type?: ToastType
  placement?: ToastPlacement
  /** In milliseconds; left out, the host decides. */
  duration?: number
  /** Without one the toast fades in where it stands. */
  animationType?: 'slide-in' | '' | null
  /** Laid over the toast's box. */
  style?: StyleProp<ViewStyle>
}

export type Toast = ToastOptions & { id: number; content: ReactNode }

/** Carries the toasts to their host; nothing takes them all away. */
export const ToastSubject$ = createSubject<Toast | null>()

/**
 * Some toasts no longer hold: the failures once their user tries again, and everything but the
 * failures once the user has signed out.
 */
export const ToastsOverSubject$ = createSubject<'failures' | 'others'>()

let lastId = 0

/** Toasts for the whole app. Until their host is drawn, both calls do nothing. */
export const toast = {
  show(content: ReactNode, options: ToastOptions = {}) {
    lastId += 1
    ToastSubject$.next({ ...options, id: lastId, content })
  },
  hideAll: () => ToastSubject$.next(null),
}
