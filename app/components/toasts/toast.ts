import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { createSubject } from 'app/basics/createSubject'

export type ToastType = 'success' | 'danger' | 'warning' | 'normal'
export type ToastPlacement = 'bottom' | 'top'

export type ToastOptions = {
  type?: ToastType
  placement?: ToastPlacement
  /** In milliseconds. `ToastBox` has the default. */
  duration?: number
  /** Without it the toast fades in without moving. */
  animationType?: 'slide-in' | '' | null
  /** Overrides the style of the toast's box. */
  style?: StyleProp<ViewStyle>
}

export type Toast = ToastOptions & { id: number; content: ReactNode }

/** Sends toasts to `ToastHost`. Null closes all of them. */
export const ToastSubject$ = createSubject<Toast | null>()

/** Closes outdated toasts: the errors when the user tries again, and all others when the user has signed out. */
export const CloseToastsSubject$ = createSubject<'failures' | 'others'>()

let lastId = 0

/** Toasts for the whole app. Until `ToastHost` is mounted, both calls do nothing. */
export const toast = {
  show(content: ReactNode, options: ToastOptions = {}) {
    lastId += 1
    ToastSubject$.next({ ...options, id: lastId, content })
  },
  hideAll: () => ToastSubject$.next(null),
}
