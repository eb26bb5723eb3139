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
  /** How much larger than usual its user has them. */
  letters?: number
  /** Of the marketplace server. */
  serverUrl: string
  /** What the phone has stored in its safe place. */
  secrets?: Record<string, string>
}

/** What the phones' engine lacks of node's. */
const missing = ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat']

/** The production bundle in the form that is not compiled for the phones' engine yet. */
export function findBundle(system: System) {
  const folder = path.join(requireBundle(system), '_expo/static/js', system)
  return path.join(folder, readdirSync(folder).find((name) => name.endsWith('.js')) ?? '')
}

/**
 * Plays a phone on which the production bundle runs: its engine's world, the native half of React
 * Native and of the packages, the screen and the time.
 */
export async function startPhone({
  system,
  size: screenSize,
  locale,
  letters = 1,
  serverUrl,
  secrets = {},
}: Options) {
  const size = { ...screenSize }
  const world = vm.createContext({ TextEncoder, TextDecoder, atob, btoa })
  const run = (code: string, filename: string) => vm.runInContext(code, world, { filename })
  run(missing.map((name) => `delete Intl.${name}`).join('\n'), 'engine')
  const parse = run('JSON.parse', 'engine')
  /** Copies a value into the app's world. */
  const toApp = (value: object) => parse(JSON.stringify(value))

  const clock = new Clock()
  const texts = await createTextMeasure(letters)
  const errors: string[] = []
  const sockets: WebSocket[] = []

  const local = (url: string) => url.replace(/^(http|ws):\/\/[\w.]+:4010\//, serverUrl)

  async function request(url: string, options: RequestInit) {
    const answer = await fetch(local(url), options)
    const { status } = answer
    const headers = Object.fromEntries(answer.headers)
    return toApp({ status, headers, text: await answer.text() })
  }

  function connect(url: string, tell: (event: string, details: object) => void) {
    const socket = new WebSocket(local(url).replace('http', 'ws'))
    sockets.push(socket)
    socket.on('open', () => tell('Open', { protocol: '' }))
    socket.on('message', (data) => tell('Message', { type: 'text', data: String(data) }))
    socket.on('close', (code) => tell('Closed', { code, reason: '' }))
    void clock.await(new Promise((resolve) => socket.once('message', resolve)))
    return socket
  }

  const screen = await createScreen({
    ...{ size, clock, texts, toApp },
    onCommand: (view, name) => keyboard.take(view, name),
    tellUiThread: (tag, name, event) => uiThread.tell(tag, name, event),
  })
  const phone = {
    ...{ system, size, locale, letters, clock, texts, screen, connect },
    secrets: new Map(Object.entries(secrets)),
    request: (url: string, options: RequestInit) => clock.await(request(url, options)),
    report: (error: string) => void errors.push(error),
  }
  const [native, , uiThread] = ['nativeModules.js', 'expoModules.js', 'uiThread.js'].map((file) => {
    const code = readFileSync(path.join(__dirname, file), 'utf8')
    return run(`(function (module) {${code}\nreturn module.exports })({})`, file)(phone)
  })
  const keyboard = mockKeyboard({
    ...{ system, size, clock, screen },
    tell: (name, event) => native.tell(name, toApp(event)),
  })
  run(readFileSync(findBundle(system), 'utf8'), 'bundle.js')
  try {
    native.start()
  } catch (error) {
    // A module that has failed is the reason why there is nothing to start.
    throw errors.length > 0 ? new Error(errors[0]) : error
  }

  return {
    ...{ system, size, letters, clock, texts, screen, keyboard, toApp },
    /** Only Android has a button for it. */
    pressBack: () => native.tell('hardwareBackPress'),
    /** The system gives the app another height, as where it splits the screen. */
    resize(height: number) {
      size.height = height
      screen.resize()
      native.tellSize()
    },
    /** What the app has reported since the last time. */
    takeErrors: () => errors.splice(0),
    stop: () => sockets.forEach((socket) => socket.terminate()),
  }
}

export type Phone = Awaited<ReturnType<typeof startPhone>>
