/*
 * Records errors, breadcrumbs, tags and the user in the shared `reports` object. Once started, it
 * also routes uncaught errors and unhandled rejections through `captureError`, which stores the
 * raw error and hands a simplified event to the `beforeSend` callback.
 */
import { View, type ViewProps } from 'react-native'
import type { Breadcrumb, CrashEvent, CrashReporterOptions, CrashUser } from './crashReport'
import { addReport, reports } from './reports'

/**
 * Until `startCrashReporter` replaces this, captured errors are stored but reach no callback.
 */
let report: CrashReporterOptions['beforeSend'] = () => {}
let isStarted = false

const crashEvent = (error: unknown): CrashEvent => ({
  level: 'error',
  exception: {
    values: [
      error instanceof Error
        ? { type: error.name, value: error.message }
        : { type: 'Error', value: String(error) },
    ],
  },
})

export function startCrashReporter({ beforeSend }: CrashReporterOptions) {
  report = beforeSend
  // A repeated call only swaps the callback: adding the listeners again would report each uncaught
  // error twice.
  if (isStarted) return
  isStarted = true
  // An error event may lack the error object, and then its message is reported.
  window.addEventListener('error', ({ error, message }) => captureError(error ?? message))
  window.addEventListener('unhandledrejection', ({ reason }) => captureError(reason))
}

export const addBreadcrumb = (breadcrumb: Breadcrumb) => addReport(reports.breadcrumbs, breadcrumb)

export function setCrashTag(name: string, value: string) {
  reports.tags[name] = value
}

export function setCrashUser(user: CrashUser) {
  reports.crashUser = user
}

export function forgetCrashUser() {
  reports.crashUser = null
  reports.breadcrumbs.length = 0
}

export function captureError(error: unknown) {
  addReport(reports.errors, error)
  report(crashEvent(error))
}

/** Browsers record no session replays. The attribute shows what phones would mask. */
const mark = { dataSet: { replayMask: 'on' } }

export const ReplayMask = (props: ViewProps) => <View {...mark} {...props} />
