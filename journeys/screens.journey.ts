/*
 * Opens the app's screens one after another in a single page, and stops at the first that fails.
 * The test looks up the navigation container inside the page and wraps it in an `OpenApp`, through
 * which openScreens moves about. `settle` leaves its verdict in the shared `fault`, and the
 * console listener fills `errors`; the loop checks both for each screen.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page, Request } from 'playwright-core'
import { texts } from 'app/i18n/texts/en-US'
import { byId, startApp, until, waitUntilStable } from './app'
import { openScreens, type Navigation, type OpenApp } from './headlessPhone/openScreens'

/** React's internal node of a component. */
type Fiber = { memoizedProps?: { value?: Partial<Navigation> } | null; return: Fiber | null }

/** Finds React Navigation's container among the contexts around the page's elements. */
const findNavigation = (page: Page) =>
  page.evaluateHandle(() => {
    for (const element of document.querySelectorAll('#root *')) {
      // React ends this key with random characters, so only its start can be matched.
      const key = Object.keys(element).find((name) => name.startsWith('__reactFiber$'))
      let fiber = key ? (element as unknown as Record<string, Fiber | null>)[key] : null
      // Climbs from the element through its parents to the root, and takes the first context value
      // that has getRootState.
      for (; fiber; fiber = fiber.return) {
        const context = fiber.memoizedProps?.value
        if (context?.getRootState) return context as Navigation
      }
    }
    throw new Error('React Navigation was not found: have the internal names of React changed?')
  })

const failures = [
  texts.components['components.load_failure.message'],
  texts.common['common.exceptions.something_went_wrong_2'],
]

/** These show what is asked for on the screen before them, so here they never get it. */
const unprepared = [
  'GuestCancelBooking',
  'IdeasPhotoSelectionScreen',
  'IdeasPhotoSubmissionScreen',
  'RNWebView',
  'SyncCalScreen',
  'SyncedCalScreen',
]

/** Says what is wrong with the open screen, apart from its header and the tab bar. */
const findFault = (page: Page) =>
  page.evaluate((failures) => {
    // Skips inert parts and what tab lists contain. Of the rest, an element counts only if it
    // reaches below 80 pixels: one from 20 to 64 is left out, one from 60 to 120 is kept.
    const shown = [...document.querySelectorAll('#root :not([inert], [inert] *, [role=tablist] *)')]
      .filter((element) => element.checkVisibility({ visibilityProperty: true }))
      .filter((element) => element.getBoundingClientRect().bottom > 80)
    // Comes first, because a screen that still loads may have no text yet and would pass for an
    // empty one.
    if (shown.some((element) => element.role === 'progressbar')) return 'keeps loading'
    // Takes the text directly inside each element, so that ancestors don't repeat it. A failure is
    // found only if it fills a whole text node.
    const texts = shown.flatMap(({ childNodes }) =>
      [...childNodes]
        .filter((node) => node.nodeType === Node.TEXT_NODE)
        .map((node) => node.nodeValue),
    )
    const failure = failures.find((text) => texts.includes(text))
    if (failure) return `shows "${failure}"`
    const isEmpty =
      !texts.length && !shown.some((one) => one.matches('input, textarea, img, iframe'))
    return isEmpty ? 'stays empty' : ''
  }, failures)

test('every screen opens in a browser, in the build without the mock services', async () => {
  const { server, openPhone } = await startApp('users')
  // A host can open all that guests can, and more.
  const user = 'host-2'
  for (const board of server.state.boards) board.created_by_sso_id = user
  const page = await openPhone({ user, hasMotion: false })
  await byId(page, 'youActivityTxt').waitFor()
  // A handle and not a copy: the container's functions can't leave the page, so later calls run
  // inside it.
  const navigation = await findNavigation(page)

  const errors: string[] = []
  page.on('console', (message) => {
    // The browser logs such a message for a resource that it couldn't load; it isn't an error
    // thrown by the app.
    const isError = message.type() === 'error' && !message.text().startsWith('Failed to load')
    if (isError) errors.push(message.text())
  })
  // The requests under way. Failed ones have to leave the set too, or `settle` would wait for them
  // in vain.
  const requests = new Set<Request>()
  page.on('request', (request) => requests.add(request))
  page.on('requestfinished', (request) => requests.delete(request))
  page.on('requestfailed', (request) => requests.delete(request))

  let fault = ''
  const app: OpenApp = {
    getRootState: () => navigation.evaluate((container) => container.getRootState()),
    dispatch: (action) =>
      navigation.evaluate((container, action) => container.dispatch(action), action),
    press: (testID) => byId(page, testID).last().click(),
    async settle(name) {
      // Stops early on a logged error, which waiting can't undo. If the time runs out, the
      // rejection is dropped and `fault` still holds the last reason, which the loop then reports.
      await until(async () => {
        await waitUntilStable(page)
        fault = requests.size > 0 ? 'waits for the server' : await findFault(page)
        if (unprepared.includes(name)) fault = ''
        return !fault || errors.length > 0
      }).catch(() => {})
    },
  }
  for await (const [name, open] of openScreens(app, { isQuick: true })) {
    // Replaces the verdict of `settle`, which was about another screen than the one asked for.
    if (open !== name) fault = `leads to ${open}`
    // `errors` is never emptied, as its first entry already ends the test.
    assert.deepEqual([fault, ...errors].filter(Boolean), [], `${name} ${fault || 'throws'}`)
  }
})
