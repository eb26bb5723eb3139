import type { Clock } from './clock'
import type { Screen, ScreenSize } from './createScreen'
import type { System } from './startPhone'
import { allIn, isScroller, type View } from './view'

/** The keyboard's share of the screen. */
const SHARE = 0.4
/** By which it grows for a bar of suggestions, a row of numbers or a search for emojis. */
const BAR = 60
/** How long it slides. */
const DURATION = 250

type Options = {
  system: System
  size: ScreenSize
  clock: Clock
  screen: Screen
  /** Hands an event that belongs to no view to the app. */
  tell: (name: string, event: object) => void
}

/** The keyboard, and what React Native and the package that follows it at each frame tell of it. */
export function mockKeyboard({ system, size, clock, screen, tell }: Options) {
  const { width, insets } = size
  let height = 0
  let target = -1
  let focused: View | undefined

  function tellReactNative(before: number) {
    const send = (name: string, place: object) => {
      const endCoordinates = { screenX: 0, width, ...place }
      tell(`keyboard${name}`, { duration: DURATION, easing: 'keyboard', endCoordinates })
    }
    const screenY = size.height - height
    if (system === 'ios') {
      const event = height > 0 ? 'Show' : 'Hide'
      for (const when of ['Will', 'Did']) send(when + event, { screenY, height: height || before })
    } else if (height === 0) {
      // Android gives the height of what its bars leave for the place of the edge.
      send('DidHide', { screenY: size.height - insets.top - insets.bottom, height })
    } else {
      // Android leaves out what its bar covers.
      send('DidShow', { screenY, height: height - insets.bottom })
    }
  }

  /** The package has a view of its own around the app, which has these events. */
  function send(type: string, event: object) {
    const all = [...allIn(screen.getViews())]
    const around = all.find(({ name }) => name === 'KeyboardControllerView')
    if (around) screen.send(around.identity, `top${type}`, event)
  }

  function tellPackage(before: number) {
    const event = height > 0 ? 'Show' : 'Hide'
    const state = { height, duration: DURATION, timestamp: clock.now, target }
    const move = (name: string, height: number, progress: number) =>
      send(`KeyboardMove${name}`, { height, progress, duration: DURATION, target })
    const progress = height > 0 ? 1 : 0
    const end = () => {
      move('', height, progress)
      move('End', height, progress)
      tell(`KeyboardController::keyboardDid${event}`, state)
    }
    tell(`KeyboardController::keyboardWill${event}`, state)
    move('Start', height, progress)
    // Android's grows at once.
    if (system === 'android' && height > 0 && before > 0) return end()
    const half = (before + height) / 2
    clock.start(() => move('', half, half / (height || before)), DURATION / 2)
    clock.start(end, DURATION)
  }

  function moveTo(next: number) {
    if (next === height) return
    const before = height
    height = next
    tellReactNative(before)
    tellPackage(before)
  }

  function scrollerAround(view: View): View | undefined {
    const parent = screen.findParent(view)
    return parent && !isScroller(parent) ? scrollerAround(parent) : parent
  }

  function tellPlace() {
    if (!focused) return
    const { width, height, x, y, pageX, pageY } = screen.measure(focused)
    const scroller = scrollerAround(focused)
    const content = scroller?.children.at(-1)?.identity.box
    target = focused.identity.tag
    send('FocusedInputLayoutChanged', {
      target,
      parentScrollViewTarget: scroller?.identity.tag ?? -1,
      layout: {
        ...{ width, height, x, y, absoluteX: pageX, absoluteY: pageY },
        contentX: pageX - (content?.x ?? 0),
        contentY: pageY - (content?.y ?? 0),
      },
    })
  }

  function tellCursor({ identity }: View) {
    const end = { x: 0, y: identity.box?.height, position: 0 }
    send('FocusedInputSelectionChanged', { target, selection: { start: end, end } })
  }

  return {
    /** How much of the screen it takes. */
    getHeight: () => height,
    take(view: View, command: string) {
      if (command === 'focus') {
        focused = view
        tellPlace()
        moveTo(Math.round(size.height * SHARE))
        clock.start(() => tellCursor(view))
      }
      if (command === 'blur') {
        focused = undefined
        moveTo(0)
      }
      if (command === 'synchronizeFocusedInputLayout') {
        tellPlace()
        tell('KeyboardController::layoutDidSynchronize', {})
      }
    },
    /** Goes as it does while the app is left: the package hears nothing of it. */
    vanish() {
      const before = height
      height = 0
      tellReactNative(before)
    },
    grow() {
      tellPlace()
      moveTo(height + BAR)
    },
  }
}
