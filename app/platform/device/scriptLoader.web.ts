// Sets Expo's own loader, which is replaced below.
import 'expo'
import { reloadIfOutdated } from 'app/platform/links/newVersion.web'
import { withTimeout } from './withTimeout'

/**
 * How long an `import(…)` waits for its script, in milliseconds. On a slow connection, the start has taken long, too:
 * its scripts are about as large.
 */
const TIMEOUT = Math.max(15_000, 2 * performance.now())

type Script = {
  /** Resolves when its modules are there. */
  loaded: Promise<void>
  /** An `import(…)` was rejected, perhaps only because this takes too long. The next one asks the server again. */
  hasFailed: boolean
}

/** The scripts that are loading or have loaded, by path. */
const scripts = new Map<string, Script>()

function runScript(path: string, crossOrigin: string | null = null) {
  return new Promise<void>((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), { src: path, crossOrigin })
    let isBroken = false
    // Some web servers answer with index.html if a file is missing. That counts as loaded, with a syntax error.
    const noteSyntaxError = ({ filename }: ErrorEvent) => {
      isBroken ||= filename === script.src
    }
    const end = ({ type }: Event) => {
      window.removeEventListener('error', noteSyntaxError)
      script.remove()
      if (type === 'load' && !isBroken) resolve()
      else reject(new Error(`Could not load ${path}`))
    }
    window.addEventListener('error', noteSyntaxError)
    script.addEventListener('load', end)
    script.addEventListener('error', end)
    document.head.append(script)
  })
}

/** Fetches a script past the HTTP cache, which may have kept an error for a year, and replaces what that contains. */
async function refetchScript(path: string) {
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), TIMEOUT)
  const response = await fetch(path, { cache: 'reload', signal: controller.signal })
  await response.arrayBuffer()
  clearTimeout(timer)
  // As another kind of request: otherwise the browser would reuse the earlier one, even if that is still pending.
  await runScript(path, 'anonymous')
}

async function loadScript(path: string) {
  const earlier = scripts.get(path)
  let script = earlier
  if (!script || script.hasFailed) {
    const loaded = earlier
      ? Promise.any([earlier.loaded, refetchScript(path)])
      : runScript(path).catch(() => refetchScript(path))
    script = { loaded, hasFailed: false }
    scripts.set(path, script)
  }
  try {
    await withTimeout(script.loaded, TIMEOUT)
  } catch (error) {
    script.hasFailed = true
    if (earlier) await reloadIfOutdated()
    // A map or a flag that takes long appears whenever it comes.
    if (/browserMap|FlagDrawing/.test(path)) return script.loaded
    throw error
  }
}

// In development, Expo's own loader also shows the errors of the bundler.
if (!__DEV__) Object.assign(globalThis, { __loadBundleAsync: loadScript })
