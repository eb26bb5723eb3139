import type { Clock } from './clock'
import type { Screen, ScreenSize } from './createScreen'
import type { System } from './startPhone'
import { allIn, isScroller, type View } from './view'

/** The keyboard's height, as a share of the screen's. */
const SHARE = 0.4
/** How much it grows for a bar of suggestions, a row of numbers or the emoji search. */
const GROWTH = 60
/** The length of its animation, in ms. */
const DURATION = 250

type Options = {
  system: System
  size: ScreenSize
  clock: Clock
  screen: Screen
  /** Sends a global event to the app. */
  emit: (name: string, event: object) => void
}

/** The keyboard, with the events of React Native and of react-native-keyboard-controller. */
export function mockKeyboard({ system, size, clock, screen, emit }: Options) {
  const { width, insets } = size
  let height = 0
  let target = -1
  let focused: View | undefined

  function notifyReactNative(before: number) {
    const send = (name: string, place: object) => {
      const endCoordinates = { screenX: 0, width, ...place }
      emit(`keyboard${name}`, { duration: DURATION, easing: 'keyboard', endCoordinates })
    }
    const screenY = size.height - height
    if (system === 'ios') {
      const event = height > 0 ? 'Show' : 'Hide'
      for (const when of ['Will', 'Did']) send(when + event, { screenY, height: height || before })
    } else if (height === 0) {
      // When it closes, Android reports the height without the system bars as `screenY`.
      send('DidHide', { screenY: size.height - insets.top - insets.bottom, height })
    } else {
      // Android's height excludes the navigation bar.
      send('DidShow', { screenY, height: height - insets.bottom })
    }
  }

  /** The package's own events go to the view that it puts around the app. */
  function send(type: string, event: object) {
    const all = [...allIn(screen.getViews())]
    const around = all.find(({ name }) => name === 'KeyboardControllerView')
    if (around) screen.send(around.identity, `top${type}`, event)
  }

  function notifyPackage(before: number) {
    const event = height > 0 ? 'Show' : 'Hide'
    const state = { height, duration: DURATION, timestamp: clock.now, target }
    const move = (name: string, height: number, progress: number) =>
      send(`KeyboardMove${name}`, { height, progress, duration: DURATION, target })
    const progress = height > 0 ? 1 : 0
    const end = () => {
      move('', height, progress)
      move('End', height, progress)
      emit(`KeyboardController::keyboardDid${event}`, state)
    }
    emit(`KeyboardController::keyboardWill${event}`, state)
    move('Start', height, progress)
    // On Android an open keyboard grows without an animation.
    if (system === 'android' && height > 0 && before > 0) return end()
    const half = (before + height) / 2
    clock.start(() => move('', half, half / (height || before)), DURATION / 2)
    clock.start(end, DURATION)
  }

  function moveTo(next: number) {
    if (next === height) return
    const before = height
    height = next
    notifyReactNative(before)
    notifyPackage(before)
  }

  function scrollerAround(view: View): View | undefined {
    const parent = screen.findParent(view)
    return parent && !isScroller(parent) ? scrollerAround(parent) : parent
  }

  function sendFieldLayout() {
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

  function sendSelection({ identity }: View) {
    const end = { x: 0, y: identity.box?.height, position: 0 }
    send('FocusedInputSelectionChanged', { target, selection: { start: end, end } })
  }

  return {
    getHeight: () => height,
    handleCommand(view: View, command: string) {
      if (command === 'focus') {
        focused = view
        sendFieldLayout()
        moveTo(Math.round(size.height * SHARE))
        clock.start(() => sendSelection(view))
      }
      if (command === 'blur') {
        focused = undefined
        moveTo(0)
      }
      if (command === 'synchronizeFocusedInputLayout') {
        sendFieldLayout()
        emit('KeyboardController::layoutDidSynchronize', {})
      }
    },
    /** Closes as it does while the app is in the background: the package gets no event. */
    vanish() {
      const before = height
      height = 0
      notifyReactNative(before)
    },
    grow() {
      sendFieldLayout()
      moveTo(height + GROWTH)
    },
  }
}
