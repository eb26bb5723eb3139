/**
 * A build may lack the native part of a service; its package then throws as soon as it is read.
 * Such a service is left out, and the app runs on without it. Packages have to be read while their
 * module loads: later the bundler itself catches what they throw, and reports it as a crash.
 */
export function optional<T>(load: () => T): T | undefined {
  try {
    return load()
  } catch (error) {
    console.info('Left out of this build:', error instanceof Error ? error.message : error)
    return undefined
  }
}
