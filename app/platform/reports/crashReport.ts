export type Breadcrumb = {
  message: string
  type: string
  level: 'info' | 'warning' | 'error'
  category: string
  data?: Record<string, unknown>
}

export type CrashUser = { anonymousId: string; ssoId: string; isHost?: boolean }

/** The parts of a crash event that the app reads. */
export type CrashEvent = {
  event_id?: string
  message?: string
  level?: string
  exception?: {
    values?: {
      type?: string
      value?: string
      stacktrace?: { frames?: { filename?: string; function?: string; lineno?: number }[] }
    }[]
  }
}

export type CrashReporterOptions = {
  dsn: string
  enableAutoPerformanceTracing: boolean
  /** In seconds. */
  appHangTimeoutInterval: number
  maxBreadcrumbs: number
  /** Whether sessions can be recorded at all. */
  isReplayOn: boolean
  replaysSessionSampleRate: number
  replaysOnErrorSampleRate: number
  /** Called with every event just before it is sent. The result is ignored. */
  beforeSend: (event: CrashEvent) => void
}
