import assert from 'node:assert/strict'
import { execFileSync } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { test } from 'node:test'
import { texts as german } from 'app/i18n/texts/de-DE'
import { texts as american } from 'app/i18n/texts/en-US'
import { createServer } from 'server/createServer'
import { createMessage } from 'server/seed/bookings'
import type { ScreenSize } from './createScreen'
import { findFaults } from './findFaults'
import { onPhone, openScreens, press } from './openScreens'
import { chatSample, screenSamples } from './screenSamples'
import { findBundle, startPhone, type Phone, type System } from './startPhone'
import { tryField } from './tryField'
import { goBack, trySheet } from './trySheet'
import { allIn, idOf, isScroller, isText, readText, type View } from './view'

const inset = (top: number, bottom: number) => ({ insets: { top, bottom, left: 0, right: 0 } })

type Model = { size: ScreenSize; locale: string; fontScale?: number }

/** For each system a small phone in German, which has long words, and one of average size. */
const models: Record<System, Model[]> = {
  android: [
    // With the three-button navigation bar, and the larger font size that many people set.
    { size: { width: 360, height: 640, ...inset(24, 48) }, locale: 'de-DE', fontScale: 1.3 },
    { size: { width: 390, height: 844, ...inset(24, 24) }, locale: 'en-US' },
  ],
  ios: [
    { size: { width: 360, height: 640, ...inset(20, 0) }, locale: 'de-DE' },
    { size: { width: 390, height: 844, ...inset(47, 34) }, locale: 'en-US' },
  ],
}

/** A guest and a host who share a booking in every state. */
const users = { guest: 'guest-4', host: 'host-2' }

const loadFailures = [american, german].map(
  ({ components }) => components['components.load_failure.message'],
)
const notLoaded = `shows "${loadFailures[0]}": are its parameters in screenSamples.ts right?`

/** Reported faults that are intended. */
const exceptions: [screen: string, fault: RegExp, reason: string][] = [
  ['SearchScreen', /^"Current Search/, 'The list of results covers the map with its buttons.'],
  [
    'SearchScreen',
    /^"(\d+ photo shoot spaces|Fotoshooting: \d+)/,
    'The count waits behind the header for the map.',
  ],
  ['CheckoutScreen', /is cut to/, 'The rules fade out until more of them is asked for.'],
  ['NotificationSettings', /^accountActivitySwtch/, 'A press asks before it is switched off.'],
  ['AddDescriptionScreen', /^With thirty lines/, 'A description has at most 130 characters.'],
  ['TypeLocationScreen', /^\w+Tab .*keyboard/, 'iPhones cover the tabs while somebody types.'],
  ['CustomOfferAddons', /^shows/, 'Only the host of a space is sent all its add-ons.'],
  ['CustomOfferCheckout', /^shows/, 'Only the host of a booking gets the price of an offer.'],
  ['GuestCancelBooking', /^shows/, 'Its refund is asked for on the screen before it.'],
]

/** The buttons that open a sheet, by screen. One of these sheets lies inside its screen, the others above all. */
const sheetOpeners: Record<string, string[]> = {
  BoardScreen: ['commentListingBtn', 'threeDotsBtn'],
  HostCalendarScreen: ['headerMenuBtn'],
  HostCancelBooking: ['cancelBookingBtn'],
}

const textsOf = ({ screen }: Phone) => [...allIn(screen.getViews())].filter(isText).map(readText)

async function openScreen(phone: Phone, name: string) {
  const { dispatch, settle } = onPhone(phone)
  await dispatch({ type: 'NAVIGATE', payload: { name, params: screenSamples[name] } })
  await settle(name)
}

/** Checks the open screen, and again with the keyboard open for its last field. */
async function checkScreen(phone: Phone, name: string) {
  const faults = phone.takeErrors().map((error) => error.split('\n')[0])
  if (textsOf(phone).some((text) => loadFailures.includes(text))) {
    faults.push(notLoaded)
  }
  faults.push(...findFaults(phone))
  faults.push(...(await tryField(phone)).filter((fault) => !faults.includes(fault)))
  return faults.filter(
    (fault) => !exceptions.some(([screen, pattern]) => screen === name && pattern.test(fault)),
  )
}

type Options = Model & { system: System; userId?: string; shortLink?: string }

/** Runs a check on a new phone with its own server, signed in as `userId` if there is one. */
async function withPhone(options: Options, check: (phone: Phone) => Promise<string[]>) {
  const server = await createServer()
  const chat = server.state.bookings.find(({ id }) => id === chatSample.bookingId)!
  for (const text of chatSample.texts) {
    chat.messages.push(createMessage(chat.guestId, chat.listing.ownerId, text))
  }
  // The build for users, which Android has here, shows the card field only with a key.
  if (options.system === 'android') {
    const stripe = { stripe_public_key: 'key' }
    server.control.rewrite('/v1/env/ios$', (body) => ({ ...(body as object), stripe }))
  }
  const secrets: Record<string, string> = {}
  const { userId, locale } = options
  if (userId) {
    const session = server.signIn(userId)
    const expiry = new Date(Date.now() + session.expires_in * 1000)
    secrets.corvantiaSession = JSON.stringify(session)
    secrets.corvantiaAccessTokenExpiration = JSON.stringify(expiry)
    const profile = server.state.profiles.get(userId)
    if (profile) profile.preferred_locale = locale
    for (const board of server.state.boards) board.created_by_sso_id = userId
  }
  let phone: Phone | undefined
  try {
    phone = await startPhone({ ...options, serverUrl: server.url, secrets })
    await phone.clock.advance(5000)
    assert.deepEqual(phone.takeErrors(), [])
    assert.deepEqual(await check(phone), [])
  } finally {
    phone?.stop()
    await server.close()
  }
}

const compilers: Partial<Record<string, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
}

/**
 * Runs the production bundle on a headless phone and checks every screen that guests and hosts can open:
 * everything has to be readable and tappable, and lists and maps have to fill their space.
 */
export function testScreens(system: System) {
  test(`Hermes can compile the bundle for ${system}`, () => {
    const folder = path.dirname(require.resolve('hermes-compiler/package.json'))
    const compiler = path.join(folder, 'hermesc', compilers[process.platform] ?? '')
    // Not to /dev/null: the compiler replaces its output file, and as root it would replace the device.
    const output = mkdtempSync(path.join(tmpdir(), 'bundle-'))
    const out = ['-out', path.join(output, 'app.hbc')]
    try {
      execFileSync(compiler, ['-w', '-O0', '-emit-binary', ...out, findBundle(system)])
    } finally {
      rmSync(output, { recursive: true })
    }
  })

  test(`the app starts on a new phone with ${system}`, () =>
    withPhone({ system, ...models[system][0] }, async (phone) => {
      const faults = await checkScreen(phone, 'FirstLaunchScreen')
      await press(phone, 'continueAsGuestBtn')
      faults.push(...(await checkScreen(phone, 'LandingScreen')))
      await press(phone, 'youActivityTxt')
      return [...faults, ...(await checkScreen(phone, 'TypeLocationScreen'))]
    }))

  test(`a short link opens its space with ${system}, and on Android not again at the next start`, () => {
    const linkTo = (space: number) => `https://www.corvantia.com/pages/listings/${space}`
    const options = { system, ...models[system][1], userId: users.guest, shortLink: linkTo(10062) }
    return withPhone(options, async (phone) => {
      const isMissing = (text: string) => !textsOf(phone).includes(text)
      const faults = ['Rooftop Terrace with Bay Views in the Sunset'].filter(isMissing)
      // iOS never keeps the process.
      if (system === 'ios') return faults
      await phone.startAgain()
      faults.push(...['What are you planning in Los Angeles?'].filter(isMissing))
      await phone.startAgain(linkTo(10061))
      return [...faults, ...['Corner Loft with Concrete Floors'].filter(isMissing)]
    })
  })

  test(`a new screen takes a screen reader to its title on ${system}, and Back to the button that has opened it`, () =>
    withPhone({ system, ...models[system][1], userId: users.guest }, async (phone) => {
      const { screen, clock } = phone
      async function click(isButton: (view: View) => boolean) {
        const { identity } = [...allIn(screen.getViews())].find(isButton)!
        screen.send(identity, 'topClick')
        await clock.advance(3000)
        return identity
      }
      const tab = await click((view) => idOf(view) === 'accountTab')
      assert.equal(screen.getReaderFocus(), tab, 'it stays on a tab')
      const row = await click((view) => !!view.props.accessible && readText(view) === 'Help')
      const title = screen.getReaderFocus()!.view!
      assert.deepEqual([title.props.role, readText(title)], ['heading', 'Help'])
      await goBack(phone)
      assert.equal(screen.getReaderFocus(), row)
      return []
    }))

  test(`a screen reader's focus fails without React's private fields on ${system}, but the app goes on`, () =>
    withPhone({ system, ...models[system][1], userId: users.guest }, async (phone) => {
      await openScreen(phone, 'BoardScreen')
      const views = [...allIn(phone.screen.getViews())]
      for (const { identity } of views) {
        delete identity.fiber.stateNode?.canonical?.publicInstance?.__internalInstanceHandle
      }
      phone.screen.send(views.find(isText)!.identity, 'topClick')
      const faults = await trySheet(phone, 'threeDotsBtn')
      await goBack(phone)
      assert.equal(phone.takeErrors().length, 1, 'it is reported once')
      // The screen below can't be hidden then. But nothing may stay hidden.
      return faults.filter((fault) => !fault.includes('leaves in reach'))
    }))

  test(`the keyboard fits into a low window on ${system}, and closes when the app goes to the background`, () =>
    withPhone({ system, ...models[system][1] }, async (phone) => {
      await press(phone, 'Log in')
      phone.resize(600)
      await phone.clock.advance(1000)
      return tryField(phone, { goesToBackground: true })
    }))

  test(`a sheet that is higher than the screen scrolls on ${system}, and opens at its top again`, () =>
    withPhone({ system, ...models[system][1], userId: users.guest }, async (phone) => {
      await openScreen(phone, 'BoardScreen')
      phone.resize(300)
      await press(phone, 'threeDotsBtn')
      const faults = findFaults(phone)
      const scroller = [...allIn(phone.screen.getViews())].findLast(isScroller)!
      phone.screen.command(scroller, 'scrollToEnd')
      assert.notEqual(scroller.identity.scroll.y, 0)
      await goBack(phone)
      await press(phone, 'threeDotsBtn')
      assert.equal(scroller.identity.scroll.y, 0)
      return faults
    }))

  test(`a refused form says why on ${system}, once`, () =>
    withPhone({ system, ...models[system][1], userId: users.host }, async (phone) => {
      await openScreen(phone, 'HostCancelBooking')
      const reason = american.bookings['bookings.cancel_booking.reason_for_guest_error']
      await press(phone, 'cancelBookingBtn')
      assert.deepEqual(phone.takeAnnouncements(), [reason])
      return []
    }))

  for (const model of models[system]) {
    for (const [who, userId] of Object.entries(users)) {
      const { width, height } = model.size
      const where = `${system} at ${width} x ${height}`
      test(`a ${who} can use every screen on ${where}`, () =>
        withPhone({ system, ...model, userId }, async (phone) => {
          const faults: string[] = []
          for await (const [name, open] of openScreens(onPhone(phone))) {
            const found = await checkScreen(phone, name)
            for (const opener of sheetOpeners[name] ?? []) {
              found.push(...(await trySheet(phone, opener)))
            }
            // A signed-in user is redirected from there.
            if (open !== name && name !== 'FirstLaunchScreen') found.push(`leads to ${open}`)
            faults.push(...found.map((fault) => `${where}, ${who}, ${name}: ${fault}`))
          }
          return faults
        }))
    }
  }
}
