/**
 * A build may lack the native module of a service, and its package then throws when it loads. This returns
 * undefined instead, and the app runs without the service. Load packages at the top level of a module: later
 * the bundler itself catches the error, and reports it as a crash.
 */
export function optional<T>(load: () => T): T | undefined {
  try {
    return load()
  } catch (error) {
    console.info('Left out of this build:', error instanceof Error ? error.message : error)
    return undefined
  }
}
