import assert from 'node:assert/strict'
import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs'
import { createServer as createHttpServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import path from 'node:path'
import { after, afterEach } from 'node:test'
import { createGzip } from 'node:zlib'
import { chromium, type Browser, type Locator, type Page } from 'playwright-core'
import { chooseBrowser } from '../scripts/chromium.mjs'
import { createServer } from '../server/createServer'
import { requireBundle } from './requireBundle'

/** Both bundles are minified: `web` has the development settings with the mock services, `users` those for users. */
type Build = 'web' | 'users'

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.woff2': 'font/woff2',
  // Earlier builds, which a benchmark may compare, have such fonts.
  '.ttf': 'font/ttf',
}

/** The headers that a web server has to send for this path, according to the rules of a `_headers` file. */
function headersFor(pathname: string, rules: string) {
  const headers = new Map<string, string>()
  let isMatch = false
  for (const line of rules.split('\n')) {
    const [, name, value] = line.match(/^  ([\w-]+): (.+)$/) ?? []
    if (line.startsWith('/')) isMatch = RegExp(`^${line.replace('*', '.*')}$`).test(pathname)
    else if (name && isMatch) headers.set(name, value)
  }
  return headers
}

/**
 * Serves a production bundle. A URL that is not a file gets index.html: it is a link into the app. Journeys do without
 * compression, which would take longer than it saves.
 */
async function serveBundle(bundle: string, isCompressed: boolean) {
  // Without https and wss: the local server has no certificate.
  const rules = readFileSync(path.join(bundle, '_headers'), 'utf8').replace(
    /(https|wss):/g,
    (scheme) => scheme.replace('s:', ':'),
  )
  const site = createHttpServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost')
    const file = path.join(bundle, pathname)
    const isFile = file.startsWith(bundle) && path.extname(file) in types && existsSync(file)
    const name = isFile ? file : path.join(bundle, 'index.html')
    const type = types[path.extname(name)]
    const etag = `"${statSync(name).mtimeMs}"`
    response.setHeader('cache-control', 'no-cache')
    response.setHeader('etag', etag)
    response.setHeader('content-type', type)
    response.setHeaders(headersFor(pathname, rules))
    if (request.headers['if-none-match'] === etag) {
      response.writeHead(304).end()
    } else if (isCompressed && /text|json|ttf/.test(type)) {
      response.setHeader('content-encoding', 'gzip')
      createReadStream(name).pipe(createGzip()).pipe(response)
    } else {
      createReadStream(name).pipe(response)
    }
  })
  await new Promise<void>((resolve) => site.listen(0, resolve))
  return site
}

const defaultViewport = { width: 390, height: 844 }

/** Shorter outside CI, so that a developer who runs a single journey sees a failure soon. */
const TIMEOUT = process.env.CI ? 120_000 : 30_000

/** The loader stays for at least three seconds, even when the app is ready. Most journeys skip it. */
function skipLoaderDelay() {
  const { setTimeout } = window
  let isSkipped = false
  window.setTimeout = ((run: () => void, ms = 0, ...rest: unknown[]) => {
    // The loader's timeout is shorter when the first responses came at once. Only that timeout is skipped:
    // a later toast has one of the same length.
    const isLoader =
      !isSkipped &&
      ms > 1000 &&
      ms <= 3000 &&
      !!document.querySelector('[data-testid=appLoaderAnimation]')
    isSkipped ||= isLoader
    return setTimeout(run, isLoader ? 0 : ms, ...rest)
  }) as typeof setTimeout
}

/**
 * After ten seconds the loader gives way to whatever is there, and a slow machine may need longer to start. This stops
 * the clock until the loader is gone.
 */
export async function removeLoaderLimit(page: Page) {
  await page.addInitScript(() => {
    const { setTimeout } = window
    const now = performance.now.bind(performance)
    const [start] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
    performance.now = () => (document.getElementById('loader') ? start.domInteractive : now())
    window.setTimeout = ((run: () => void, ms = 0, ...rest: unknown[]) =>
      ms > 5000 && document.getElementById('loader')
        ? 0
        : setTimeout(run, ms, ...rest)) as typeof setTimeout
  })
}

/** Toasts close after some seconds, and then nothing can be undone. A slow machine needs longer to press on them. */
export async function keepToasts(page: Page) {
  await page.addInitScript(() => {
    const { setTimeout } = window
    window.setTimeout = ((run: () => void, ms = 0, ...rest: unknown[]) => {
      const isToast = ms >= 3000 && ms <= 5000 && !document.getElementById('loader')
      return setTimeout(run, isToast ? 20 * ms : ms, ...rest)
    }) as typeof setTimeout
  })
}

/**
 * The app updates the browser's history a moment after a screen opens or closes. Going back before that could
 * merge the two steps, and close nothing.
 */
async function waitForHistory(page: Page) {
  const seen = await page.evaluateHandle(() => ({ place: 0, frames: 0 }))
  await page.waitForFunction((seen) => {
    const place: number = history.state?.place ?? 0
    seen.frames = place === seen.place ? seen.frames + 1 : 0
    seen.place = place
    return seen.frames === 10
  }, seen)
}

/**
 * Before it presses something that a closing screen still covers, Playwright tries to scroll it into view. That would
 * move the whole app, which no finger can, and the press would miss.
 */
function keepAppInPlace() {
  const styles = new CSSStyleSheet()
  styles.replaceSync('#root { overflow: clip }')
  document.adoptedStyleSheets.push(styles)
}

/** Safari 16, the oldest one that the app supports, lacks what Chromium has here. */
function removeNewFunctions() {
  delete (AbortSignal as Partial<typeof AbortSignal>).any
}

/** The app gives up a request after half a minute, and a slow machine may need longer until it releases a held one. */
function removeRequestTimeouts() {
  Object.defineProperty(XMLHttpRequest.prototype, 'timeout', { set() {} })
}

/** A page lives for seconds here: optimising its code would take longer than it saves. */
const withoutJit = '--js-flags=--no-opt --no-maglev --no-sparkplug'

/** Opens a Chromium of phone size, the production bundle and a marketplace server of their own. */
export async function openApp(
  build: Build = 'web',
  { folder = requireBundle(build), hasJit = false, isCompressed = false } = {},
) {
  const site = await serveBundle(folder, isCompressed)
  const server = await createServer()
  const sitePort = (site.address() as AddressInfo).port
  const serverPort = new URL(server.url).port
  async function stopServers() {
    await server.close()
    site.close()
  }
  const launch = chromium.launch({
    ...chooseBrowser(),
    args: [
      // The bundle sends its requests to the server's default port.
      `--host-resolver-rules=MAP localhost:4010 localhost:${serverPort}`,
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      ...(hasJit ? [] : [withoutJit]),
    ],
  })
  const browser = await launch.catch(async (error) => {
    // Otherwise they would keep the test's process running.
    await stopServers()
    throw error
  })
  async function close() {
    await browser.close()
    await stopServers()
  }

  const errors: Error[] = []
  /** Throws if a page had uncaught errors or unhandled rejections since the last call. No journey expects any. */
  function throwPageErrors() {
    const messages = errors.splice(0).join('\n')
    assert.ok(!messages, `Uncaught in the page:\n${messages}`)
  }

  /** A new browser context in San Francisco, with empty storage but for the session of a `user`. */
  async function openPhone({
    link = '',
    locale = 'en-US',
    user = '',
    viewport = defaultViewport,
    /** False sets `prefers-reduced-motion`. */
    hasMotion = true,
    /** True keeps the loader, for tests of the start. */
    seesLoader = false,
    /** Is called with the page before the app loads. */
    prepare = async (_page: Page) => {},
  } = {}) {
    const context = await browser.newContext({
      viewport,
      hasTouch: true,
      locale,
      timezoneId: 'America/Los_Angeles',
      geolocation: { latitude: 37.7793, longitude: -122.4193 },
      permissions: ['geolocation'],
      reducedMotion: hasMotion ? 'no-preference' : 'reduce',
    })
    context.setDefaultTimeout(TIMEOUT)
    // In all tabs, also those that a journey opens itself.
    context.on('weberror', (event) => {
      // At once, too: it may be why the journey fails later.
      console.error('In the page:', event.error())
      errors.push(event.error())
    })
    await context.addInitScript(keepAppInPlace)
    await context.addInitScript(removeNewFunctions)
    await context.addInitScript(removeRequestTimeouts)
    if (!seesLoader) await context.addInitScript(skipLoaderDelay)
    const page = await context.newPage()
    const goBack = page.goBack.bind(page)
    page.goBack = async (options) => {
      await waitForHistory(page)
      return goBack(options)
    }
    if (user) {
      const { access_token, refresh_token, token_type, expires_in, SSOid } = server.signIn(user)
      const session = {
        accessToken: access_token,
        refreshToken: refresh_token,
        tokenType: token_type,
        expiresIn: expires_in,
        ssoid: SSOid,
      }
      await page.addInitScript(
        (text) => sessionStorage.setItem('corvantiaSession', text),
        JSON.stringify(session),
      )
    }
    await prepare(page)
    await page.goto(`http://localhost:${sitePort}/${link}`)
    return page
  }
  const address = `http://localhost:${sitePort}/`
  return { browser, server, openPhone, throwPageErrors, close, address }
}

/** Saves a screenshot of each page, to show why a test failed. */
async function saveScreenshots(browser: Browser, name: string) {
  const pages = browser.contexts().flatMap((context) => context.pages())
  for (const [i, page] of pages.entries()) {
    const file = path.join('.cache', 'journeys', `${name.replace(/\W+/g, '-')}-${i + 1}.png`)
    await page.screenshot({ path: file, timeout: 10_000 }).catch(() => null)
    console.error(`${page.url()} showed ${file}`)
  }
}

/** Opens the app for a test, or for all tests of a file, and closes it after them. */
export async function startApp(build?: Build) {
  const app = await openApp(build)
  const saveOnFailure = async (context: unknown) => {
    // `name` is missing when the hook runs for the whole file.
    const { name, passed } = (context ?? {}) as { name?: string; passed?: boolean }
    if (name && passed === false) await saveScreenshots(app.browser, name)
  }
  afterEach(async (context) => {
    await saveOnFailure(context)
    app.throwPageErrors()
  })
  after(async (context) => {
    await saveOnFailure(context)
    await app.close()
    app.throwPageErrors()
  })
  return app
}

/** The element with this test ID. */
export const byId = (page: Page | Locator, id: string) => page.getByTestId(id)

/** Opens a link in the running app, as a notification on a phone does. */
export const followLink = (page: Page, link: string) =>
  page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('corvantia-link', { detail })),
    new URL(`/${link}`, page.url()).href,
  )

/**
 * Polls until the condition holds, for what no element shows, such as the server's state. A `step` that leads to it is
 * repeated meanwhile.
 */
export async function until(
  condition: () => boolean | Promise<boolean>,
  step: () => Promise<unknown> = () => new Promise((resolve) => setTimeout(resolve, 50)),
) {
  const deadline = Date.now() + TIMEOUT
  while (!(await condition())) {
    assert.ok(Date.now() < deadline, `Timed out waiting for: ${condition}`)
    await step()
  }
}

/** Leaves one screen after the other until the condition holds. */
export const goBackUntil = (page: Page, condition: () => Promise<boolean>) =>
  until(condition, async () => {
    await page.goBack()
    await waitUntilStable(page)
  })

/** Waits until this element is in view and has stopped moving, or until the whole screen has. */
export async function waitUntilStable(page: Page, element?: Locator) {
  const watched = await element?.elementHandle()
  const seen = await page.evaluateHandle(() => ({ places: '', frames: 0 }))
  await page.waitForFunction(
    ({ watched, seen }) => {
      const elements = watched ? [watched] : [...document.querySelectorAll('[data-testid]')]
      const boxes = elements.map((one) => one.getBoundingClientRect())
      const places = JSON.stringify(boxes)
      const isInView = !watched || (boxes[0].top >= 0 && boxes[0].bottom <= innerHeight)
      seen.frames = isInView && places === seen.places ? seen.frames + 1 : 0
      seen.places = places
      return seen.frames === 10
    },
    { watched, seen },
  )
}

const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8')

type AxeResult = { violations: { id: string; nodes: { html: string }[] }[] }

/** Checks the accessibility of this screen with axe-core. */
export async function checkScreen(page: Page) {
  await page.evaluate(axe)
  let faults: string[] = []
  const isGood = async () => {
    // While a screen slides in, the one below it is not hidden yet.
    await waitUntilStable(page)
    // Otherwise axe also lists every check that passed, in a megabyte.
    const run = "axe.run({ resultTypes: ['violations'] })"
    const { violations } = await page.evaluate<AxeResult>(run)
    faults = violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))
    return faults.length === 0
  }
  // Some parts render later, such as the rows that make a list focusable.
  await until(isGood).catch(() => assert.deepEqual(faults, []))
}
