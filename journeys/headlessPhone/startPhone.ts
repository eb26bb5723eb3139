import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import vm from 'node:vm'
import { WebSocket } from 'ws'
import { requireBundle } from '../requireBundle'
import { Clock } from './clock'
import { createScreen, type ScreenSize } from './createScreen'
import { createTextMeasure } from './measureText'
import { mockKeyboard } from './mockKeyboard'

export type System = 'android' | 'ios'

type Options = {
  system: System
  size: ScreenSize
  /** The phone's language and country. */
  locale: string
  /** The font size that the user has set in the system, as a factor. */
  fontScale?: number
  /** The URL of the marketplace server. */
  serverUrl: string
  /** The values in the phone's secure store. */
  secrets?: Record<string, string>
  /** The URL behind the short link that opens the app. Without one the build lacks the service. */
  shortLink?: string
}

/** The parts of `Intl` that node has and Hermes lacks. */
const missingFromIntl = [
  'DateTimeFormat.prototype.formatRange',
  'DateTimeFormat.prototype.formatRangeToParts',
  'DisplayNames',
  'ListFormat',
  'Locale',
  'NumberFormat.prototype.formatRange',
  'NumberFormat.prototype.formatRangeToParts',
  'PluralRules',
  'RelativeTimeFormat',
  'Segmenter',
]

/** The production bundle as JavaScript, not as Hermes bytecode. */
export function findBundle(system: System) {
  const folder = path.join(requireBundle(system), '_expo/static/js', system)
  return path.join(folder, readdirSync(folder).find((name) => name.endsWith('.js')) ?? '')
}

/**
 * Starts a headless phone that runs the production bundle in node, without the parts of `Intl` that Hermes lacks. It
 * mocks the native modules of React Native and the packages, the screen and the timers.
 */
export async function startPhone({
  system,
  size: screenSize,
  locale,
  fontScale = 1,
  serverUrl,
  secrets = {},
  shortLink,
}: Options) {
  const size = { ...screenSize }
  const context = vm.createContext({ TextEncoder, TextDecoder, atob, btoa })
  const run = (code: string, filename: string) => vm.runInContext(code, context, { filename })
  run(missingFromIntl.map((name) => `delete Intl.${name}`).join('\n'), 'engine')
  const parse = run('JSON.parse', 'engine')
  /** Copies a value into the app's JavaScript context. */
  const toApp = (value: object) => parse(JSON.stringify(value))

  const clock = new Clock()
  const texts = await createTextMeasure(fontScale)
  const errors: string[] = []
  const announcements: string[] = []
  const sockets: WebSocket[] = []

  const local = (url: string) => url.replace(/^(http|ws):\/\/[\w.]+:4010\//, serverUrl)

  async function request(url: string, options: RequestInit) {
    const response = await fetch(local(url), options)
    const { status } = response
    const headers = Object.fromEntries(response.headers)
    return toApp({ status, headers, text: await response.text() })
  }

  function connect(url: string, emit: (event: string, details: object) => void) {
    const socket = new WebSocket(local(url).replace('http', 'ws'))
    sockets.push(socket)
    socket.on('open', () => emit('Open', { protocol: '' }))
    socket.on('message', (data) => emit('Message', { type: 'text', data: String(data) }))
    socket.on('close', (code) => emit('Closed', { code, reason: '' }))
    void clock.await(new Promise((resolve) => socket.once('message', resolve)))
    return socket
  }

  const screen = await createScreen({
    ...{ size, clock, texts, toApp },
    onCommand: (view, name) => keyboard.handleCommand(view, name),
    sendToUiThread: (tag, name, event) => uiThread.emit(tag, name, event),
  })
  const load = (file: string) => {
    const code = readFileSync(path.join(__dirname, file), 'utf8')
    return run(`(function (module) {${code}\nreturn module.exports })({})`, file)
  }
  const phone = {
    /** The link that the system passes to the app. */
    link: null as string | null,
    mockShortLinks: shortLink && load('mockShortLinks.js'),
    ...{ system, size, locale, fontScale, clock, texts, screen, connect },
    secrets: new Map(Object.entries(secrets)),
    request: (url: string, options: RequestInit) => clock.await(request(url, options)),
    report: (error: string) => void errors.push(error),
    announce: (text: string) => void announcements.push(text),
  }
  const [native, , uiThread] = ['nativeModules.js', 'expoModules.js', 'uiThread.js'].map((file) =>
    load(file)(phone),
  )
  const keyboard = mockKeyboard({
    ...{ system, size, clock, screen },
    emit: (name, event) => native.emit(name, toApp(event)),
  })
  /** Opens the app by a short link, or by its icon. The service answers before the app listens. */
  function open(url?: string) {
    phone.link = url ? 'https://corvantia.app.link/short' : null
    native.resolveShortLink(toApp(url ? { $canonical_url: url } : {}))
  }
  if (shortLink) open(shortLink)
  run(readFileSync(findBundle(system), 'utf8'), 'bundle.js')
  try {
    native.start()
  } catch (error) {
    // If a module has thrown, that error is the cause.
    throw errors.length > 0 ? new Error(errors[0]) : error
  }

  return {
    ...{ system, size, fontScale, clock, texts, screen, keyboard, toApp },
    /** Android: closes the app, and opens it again in the same process. */
    async startAgain(url?: string) {
      native.close()
      native.emit('appStateDidChange', toApp({ app_state: 'active' }))
      open(url)
      await clock.advance(100)
      native.start()
      await clock.advance(5000)
    },
    /** Only Android has a back button. */
    pressBack: () => native.emit('hardwareBackPress'),
    /** Changes the height of the app's window, as a split screen does. */
    resize(height: number) {
      size.height = height
      screen.resize()
      native.emitSize()
    },
    /** Returns the errors that the app has reported since the last call. */
    takeErrors: () => errors.splice(0),
    /** Returns what the screen reader has announced since the last call. */
    takeAnnouncements: () => announcements.splice(0),
    stop: () => sockets.forEach((socket) => socket.terminate()),
  }
}

export type Phone = Awaited<ReturnType<typeof startPhone>>
