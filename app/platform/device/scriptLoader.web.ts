// Sets its own loader, which is replaced here.
import 'expo'
import { withTimeout } from './withTimeout'

/** For how long a caller waits, in milliseconds. */
const TIMEOUT = 15_000

type Script = {
  /** Resolves once its modules are there. */
  loaded: Promise<void>
  /** A caller has given up. An answer that still comes is used by the next one. */
  isLate: boolean
}

/** By path: the scripts that were loaded, or are loading. */
const scripts = new Map<string, Script>()

/** On a slow connection, a script may take as long as the slowest one before it, and more. */
function chooseTimeout() {
  const durations = performance
    .getEntriesByType('resource')
    .filter(({ name }) => name.endsWith('.js'))
    .map(({ duration }) => duration)
  return Math.max(TIMEOUT, 3 * Math.max(0, ...durations))
}

function runScript(path: string, crossOrigin: string | null = null) {
  return new Promise<void>((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), { src: path, crossOrigin })
    let isBroken = false
    // Some web servers answer with index.html if a file is missing: a syntax error, after which `onload` is called.
    const noteError = ({ filename }: ErrorEvent) => {
      isBroken ||= filename === script.src
    }
    window.addEventListener('error', noteError)
    const end = ({ type }: Event) => {
      window.removeEventListener('error', noteError)
      script.remove()
      if (type === 'load' && !isBroken) resolve()
      else reject(new Error(`${path} could not be loaded`))
    }
    script.addEventListener('load', end)
    script.addEventListener('error', end)
    document.head.append(script)
  })
}

/**
 * Asks the server, whatever the browser has cached: it keeps a failed answer as long as a good one. The new answer
 * replaces that.
 */
async function refetch(path: string) {
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), chooseTimeout())
  try {
    const response = await fetch(path, { cache: 'reload', signal: controller.signal })
    await response.arrayBuffer()
    if (!response.ok) throw new Error(`${path} could not be loaded: ${response.status}`)
  } finally {
    clearTimeout(timer)
  }
  // With another mode than before: otherwise the browser would wait for an earlier request of the same script.
  await runScript(path, 'anonymous')
}

/** Loads a script for an `import(…)`. After a rejection, the next call asks the server again. */
async function loadScript(path: string) {
  let script = scripts.get(path)
  if (!script) {
    script = { loaded: runScript(path).catch(() => refetch(path)), isLate: false }
  } else if (script.isLate) {
    script = { loaded: Promise.any([script.loaded, refetch(path)]), isLate: false }
  }
  const current = script
  scripts.set(path, current)
  current.loaded.catch(() => scripts.get(path) === current && scripts.delete(path))
  const timer = setTimeout(() => (current.isLate = true), TIMEOUT)
  await withTimeout(current.loaded, chooseTimeout()).finally(() => clearTimeout(timer))
}

// In development, Expo's own loader also shows the errors of the bundler.
if (!__DEV__) Object.assign(globalThis, { __loadBundleAsync: loadScript })
