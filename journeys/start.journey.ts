/*
 * Checks the start of the app: which screen comes first, what is requested and downloaded, and how
 * much code runs before it can be used. Many tests change the browser before the app's own scripts
 * run, through a prepare function that adds init scripts, or hold the server's answers so that a
 * moment in the middle of the start can be inspected. Timing is thus settled by what has or hasn't
 * been released, not by the speed of the machine. The last test needs no browser and compares the
 * built bundle with the names it refers to.
 */
import assert from 'node:assert/strict'
import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { countWork, takeWork } from '../scripts/measuring/countWork'
import { waitUntilStable, byId, checkScreen, removeLoaderLimit, startApp, until } from './app'
import { requireBundle } from './requireBundle'

/** Saves which tab is selected at the moment when the loader is removed. */
async function watchFirstTab(page: Page) {
  await removeLoaderLimit(page)
  await page.addInitScript(() => {
    // The script runs before the loader exists, so its absence alone means nothing yet. Only the
    // change from present to absent counts as the end of loading.
    let wasLoading = false
    const observer = new MutationObserver(() => {
      const isLoading = document.getElementById('loader') !== null
      if (wasLoading && !isLoading) {
        // The result goes into an attribute of the html element, where the test can wait for it.
        // With no tab selected it becomes the text "undefined", so the wait still ends and the
        // comparison fails.
        const tab = document.querySelector<HTMLElement>('[role=tab][aria-selected=true]')
        document.documentElement.dataset.firstTab = tab?.dataset.testid
        observer.disconnect()
      }
      wasLoading = isLoading
    })
    // Observes the document itself, because at this time there may be no body to attach to.
    observer.observe(document, { childList: true, subtree: true })
  })
}

test('a link takes a host to the calendar; with a revoked session the app starts signed out', async () => {
  const { openPhone, server } = await startApp()
  const host = await openPhone({ user: 'host-1', link: 'calendar', prepare: watchFirstTab })
  // The home screen, with the tabs of a guest, must not show before it.
  await host.locator('[data-first-tab]').waitFor()
  assert.equal(await host.locator('html').getAttribute('data-first-tab'), 'calendarTab')
  await host.locator('[data-testid=calendarTab][aria-selected=true]').waitFor()
  // The labels can include a number. The first run of digits is removed before comparing, so
  // "Inbox2" counts as "Inbox".
  const tabs = await host.getByRole('tablist').getByRole('tab').allTextContents()
  assert.deepEqual(
    tabs.map((label) => label.replace(/\d+/, '')),
    ['Search', 'Calendar', 'Inbox', 'Bookings', 'Account'],
  )

  await checkScreen(host)
  // The start-up, the environment and the renewed session all need them, but each is requested only once.
  const profile = '/v1/profiles/host-1'
  for (const endpoint of [profile, `${profile}/credit`, '/v2/payments/users/me/cards']) {
    const count = () => server.control.requests.filter(({ path }) => path === endpoint).length
    // Waits for the first request before counting, so that a late one isn't taken for a missing
    // one. The path becomes the message of a failure, to tell which of the three it was.
    await until(() => count() > 0)
    assert.equal(count(), 1, endpoint)
  }

  // Set before the phone opens, as the session is renewed during the start. The guest has a user
  // and still has to see the offer to sign up.
  server.control.rejectRefresh = true
  const guest = await openPhone({ user: 'guest-1' })
  await byId(guest, 'continueAsGuestBtn').click()
  await byId(guest, 'bookingTab').click()
  await guest.getByText('Sign up', { exact: true }).last().waitFor()
})

/** The browser's location prompt stays open until the page gets this event. */
const ANSWER = 'answer'

async function holdPermissionPrompt(page: Page) {
  await page.addInitScript((event) => {
    // The app is told that the user hasn't decided yet, whatever the real permission is. The
    // position is then requested, but the real call runs only after the event.
    Permissions.prototype.query = async () => ({ state: 'prompt' }) as PermissionStatus
    const getPosition = Geolocation.prototype.getCurrentPosition
    // A plain function and not an arrow function, since the native method has to be applied to the
    // Geolocation object it was called on.
    Geolocation.prototype.getCurrentPosition = function (...args) {
      addEventListener(event, () => getPosition.apply(this, args))
    }
    // Disables the app's own timeout, too.
    const { setTimeout } = window
    // Delays up to 5000 ms run as usual; one of 5001 ms is dropped and returns 0 in place of a
    // timer id.
    window.setTimeout = ((run: () => void, ms = 0) =>
      ms > 5000 ? 0 : setTimeout(run, ms)) as typeof setTimeout
  }, ANSWER)
}

test('no screen waits for the location prompt, and the location updates once it is answered', async () => {
  const { openPhone } = await startApp()
  const open = (user: string, link: string) =>
    openPhone({ user, link, seesLoader: true, prepare: holdPermissionPrompt })
  // The prompt is held in all three, and only the first page ever gets an answer. The other two
  // must reach their screens without one.
  const [page, space, inbox] = await Promise.all([
    open('', ''),
    open('', 'pages/listings/10062'),
    open('guest-1', 'inbox'),
  ])
  await byId(space, 'listingTitleLbl').waitFor()
  await inbox.locator('[data-testid=inboxTab][aria-selected=true]').waitFor()

  await byId(page, 'continueAsGuestBtn').click()
  const title = byId(page, 'whatAreYouPlanningLbl')
  // Los Angeles is shown while no position is known. Waiting for it first proves that the later
  // change to San Francisco comes from the answer.
  await title.getByText('Los Angeles').waitFor()
  await page.evaluate((event) => dispatchEvent(new Event(event)), ANSWER)
  await title.getByText('San Francisco').waitFor()
})

test('a user whose browser blocks all storage can sign in', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({
    prepare: async (page) => {
      await page.addInitScript(() => {
        // The getter throws as soon as the property is read, so even looking up
        // window.localStorage fails, before a method such as getItem could be called.
        const blocked = {
          get() {
            throw new DOMException('Access is denied', 'SecurityError')
          },
        }
        Object.defineProperty(window, 'sessionStorage', blocked)
        Object.defineProperty(window, 'localStorage', blocked)
        LockManager.prototype.request = () => Promise.reject(new DOMException('', 'SecurityError'))
      })
    },
  })
  await byId(page, 'logInBtn').click()
  await byId(page, 'logInEmailAddressTxt').fill('maya@example.com')
  await byId(page, 'logInPasswordTxt').fill('password1')
  await byId(page, 'logInLogInBtn').click()
  // With storage and locks refused, the session can't be read back from there. The board still has
  // to load on another tab of the app.
  await byId(page, 'boardsTab').click()
  await page.getByText('Spring lookbook').locator('visible=true').first().waitFor()
})

test('a survey is offered once, on its screen', async () => {
  const { openPhone } = await startApp()
  const survey = { statsig_id: 's1', location: 'LandingScreen', title: 'Two questions' }
  // The survey and its gate are both passed in the link, and they belong together through the id:
  // s1 in the list, gate_s1 in the parameters.
  const surveys = encodeURIComponent(JSON.stringify([{ ...survey, typeform_id: 'f1' }]))
  const link = `?flag_surveys=${surveys}&gate_s1=1`
  const page = await openPhone({ user: 'guest-1', link, seesLoader: true })
  await page.getByText('Take Survey').click()
  await page.frameLocator('iframe').getByText('Send').waitFor()
  // A new screen ignores clicks for a moment. Playwright notices that on the iframe, but not on a button in it.
  await page.locator('iframe').click({ trial: true })
  await page.frameLocator('iframe').getByText('Send').click()
  await page.locator('iframe').waitFor({ state: 'detached' })

  // Installed after the survey has been answered and before the reload, so that the second start
  // runs on a clock that can be moved forward.
  await page.clock.install()
  await page.reload()
  await byId(page, 'appLoaderAnimation').waitFor()
  await byId(page, 'appLoaderAnimation').waitFor({ state: 'detached' })
  // A second offer would come a moment later.
  await page.clock.runFor(1000)
  await waitUntilStable(page)
  assert.equal(await page.getByText('Two questions').count(), 0)
})

test('the start evaluates only the modules of the first screen', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone()
  // Coverage starts before the reload in order to record the start from its first script. Without
  // the option, a navigation would discard what has been collected.
  await page.coverage.startJSCoverage({ resetOnNavigation: false })
  await page.reload()
  await byId(page, 'continueAsGuestBtn').waitFor()
  const files = await page.coverage.stopJSCoverage()
  // Without this line, Chromium compiles each function when it is first called.
  const isHinted = ({ source = '' }) => /^\/\/# allFunctionsCalledOnLoad\n.*\n__d\(/.test(source)
  // At least one script must begin with the hint, followed by one more line and then the first
  // module. This keeps the check on the build apart from the count below.
  assert.ok(files.some(isHinted))
  // The first range of a function covers it as a whole. If the source just before it ends in
  // "__d(", the function is the body of a module, and a count above 0 means that it was evaluated.
  // Of 1000 modules, at most 699 may be.
  const modules = files.flatMap(({ source = '', functions }) =>
    functions
      .map(({ ranges: [whole] }) => whole)
      .filter(({ startOffset }) => source.slice(0, startOffset).endsWith('__d(')),
  )
  const evaluated = modules.filter(({ count }) => count > 0)
  assert.ok(
    evaluated.length > 0 && evaluated.length < modules.length * 0.7,
    `${evaluated.length} of ${modules.length}`,
  )
})

test('the script of the other screens downloads during the start, and once', async () => {
  const { openPhone, server } = await startApp()
  // The held answers keep the start from finishing. The loader must still be there when the
  // download is found, which shows that the download didn't wait for the first screen.
  const release = server.control.holdRequests('/')
  const page = await openPhone({ seesLoader: true, prepare: removeLoaderLimit })
  const findDownloads = () =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.includes('deferredScreens'))
      .map((entry) => (entry as PerformanceResourceTiming).initiatorType)
  await until(async () => (await page.evaluate(findDownloads)).length > 0)
  await byId(page, 'appLoaderAnimation').waitFor()
  release()
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'listingCardBg').first().click()
  await byId(page, 'listingTitleLbl').waitFor()
  // A single entry, begun by a link element: the script must have been preloaded, and opening the
  // listing must not have fetched it again.
  assert.deepEqual(await page.evaluate(findDownloads), ['link'])
})

test('the texts of a language download once, and before the script of the other screens', async () => {
  const { openPhone } = await startApp()
  // Both the full locale and the bare language have to lead to the same file, the one for de-DE.
  for (const locale of ['de-DE', 'de']) {
    const page = await openPhone({ locale })
    // The result is undefined, and the wait goes on, until the screens' script has an entry. Then
    // it is a list with one value for each download of the texts. An empty list also ends the wait
    // and fails the comparison, as does [true, true].
    const comesFirst = await page.waitForFunction(() => {
      const entries = performance.getEntriesByType('resource') as PerformanceResourceTiming[]
      const screens = entries.find(({ name }) => name.includes('deferredScreens'))
      const texts = entries.filter(({ name }) => name.includes('/de-DE-'))
      return screens && texts.map(({ responseEnd }) => responseEnd <= screens.startTime)
    })
    assert.deepEqual(await comesFirst.jsonValue(), [true])
  }
})

test('the navigator’s modules are evaluated while the first screen’s requests are in flight', async () => {
  const { openPhone, server } = await startApp()
  const last = '/v1/search/filters/list'
  const release = server.control.holdRequests(last)
  const page = await openPhone({
    user: 'guest-1',
    // The empty route handler neither answers nor continues the request, so the script stays
    // pending and its modules aren't evaluated during the test.
    async prepare(page) {
      await countWork(page)
      // These load a moment after the first screen, and would be counted, too.
      await page.route(/deferredScreens/, () => {})
    },
  })
  // The request has arrived but its answer is held, so the first reading covers the work done up
  // to here and the second the work after the release. With 400 modules before, at most 99 may
  // follow.
  await until(() => server.control.received(last).length > 0)
  const before = (await takeWork(page)).modules
  release()
  await byId(page, 'inputCnt').waitFor()
  const after = (await takeWork(page)).modules
  assert.ok(after > 0 && after < before / 4, `${before} modules before, ${after} after`)
})

test('every file beside the page is named by it or by its headers, and none is missing', () => {
  const bundle = requireBundle('web')
  // Returns the first group of each match, which is the first segment of a path: "/assets/app.js"
  // gives "assets". That suits the comparison, as the directory is listed without its subfolders.
  const findNames = (file: string, names: RegExp) =>
    [...readFileSync(path.join(bundle, file), 'utf8').matchAll(names)].map(([, name]) => name)
  const named = new Set([
    ...findNames('index.html', /(?:href|src)="\/([^/"]+)/g),
    ...findNames('_headers', /^\/([^/*]+)/gm),
    ...['index.html', '_headers', 'metadata.json'],
  ])
  // macOS adds this one to each folder that its user opens.
  const files = readdirSync(bundle).filter((name) => name !== '.DS_Store')
  // Equality works in both directions: a file that nothing names fails, and so does a name without
  // a file. The set has already merged names that occur in both sources.
  assert.deepEqual(files.sort(), [...named].sort())
})
