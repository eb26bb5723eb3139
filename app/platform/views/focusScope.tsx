import { useEffect, useRef, type ReactNode } from 'react'
import {
  AccessibilityInfo,
  Platform,
  StyleSheet,
  TextInput,
  View,
  type HostInstance,
  type ViewProps,
} from 'react-native'
import { captureError } from 'app/platform/reports/crashReporter'

export const SheetContentMarker = () => null

type RenderedProps = ViewProps & { 'aria-level'?: number; onClick?: unknown }
type Fiber = { type: unknown; stateNode: { canonical: { currentProps: RenderedProps } } }

/** React's internal node of an element. */
const fiberOf = (element: HostInstance) =>
  (element as unknown as { __internalInstanceHandle: Fiber }).__internalInstanceHandle

/**
 * The props with which React has rendered an element, from React Native's internals. The navigator hides covered
 * screens by the same props as `hideOthers`, and they have to stay hidden.
 */
const propsOf = (element: HostInstance) => fiberOf(element).stateNode.canonical.currentProps

const childrenOf = (element: HostInstance) => [...element.children] as HostInstance[]

/** Ends at React's topmost element. Around that is React Native's document element, which React doesn't know. */
function parentOf(element?: HostInstance) {
  const parent = element?.parentElement as HostInstance | undefined
  return parent === element?.ownerDocument?.documentElement ? undefined : parent
}

let hasReported = false
/**
 * For functions that read React's internals. If these change with an update, a screen reader stays where it is, the app
 * goes on, and the error is reported once.
 */
const catchErrors =
  <Values extends unknown[]>(run: (...values: Values) => void) =>
  (...values: Values) => {
    try {
      run(...values)
    } catch (error) {
      if (hasReported) return
      hasReported = true
      captureError(error)
      // As React does with the errors that it catches. The journeys fail on it.
      console.error(error)
    }
  }

const hidden = {
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const

/** The first title inside. */
function findTitle(element: HostInstance): HostInstance | undefined {
  if (propsOf(element).role === 'heading') return element
  for (const child of childrenOf(element)) {
    const title = findTitle(child)
    if (title) return title
  }
}

let isReaderOn = false
/** Open sheets, the latest last. */
let sheets: HostInstance[] = []
let hiddenElements = new Set<HostInstance>()

/**
 * A focus trap for screen readers: hides all but the latest sheet and the toasts, that is the siblings of the
 * sheet and of its ancestors. Only while a screen reader is on: a hidden element moves into a native view of
 * its own, and a field in it would lose the focus.
 */
const hideOthers = catchErrors(() => {
  const others = new Set<HostInstance>()
  let inner = isReaderOn ? sheets.at(-1) : undefined
  for (let outer = parentOf(inner); outer; inner = outer, outer = parentOf(outer)) {
    for (const other of childrenOf(outer)) {
      // Not `other.id`: that works without React's internals, but what is hidden then couldn't be shown again.
      if (other !== inner && propsOf(other).nativeID !== 'toasts') others.add(other)
    }
  }
  for (const element of hiddenElements) {
    if (others.has(element) || !element.isConnected) continue
    const { accessibilityElementsHidden = false, importantForAccessibility = 'auto' } =
      propsOf(element)
    element.setNativeProps({ accessibilityElementsHidden, importantForAccessibility })
  }
  for (const element of others) if (!hiddenElements.has(element)) element.setNativeProps(hidden)
  hiddenElements = others
})

function handleReaderChange(isOn: boolean) {
  isReaderOn = isOn
  hideOthers()
}
void AccessibilityInfo.isScreenReaderEnabled().then(handleReaderChange)
AccessibilityInfo.addEventListener('screenReaderChanged', handleReaderChange)

const moveReaderTo = catchErrors((sheet: HostInstance) => {
  if (isReaderOn) AccessibilityInfo.sendAccessibilityEvent(findTitle(sheet) ?? sheet, 'focus')
})

/** Closes the keyboard if its field is inside the sheet, or if it is outside. */
function closeKeyboard(sheet: HostInstance, where: 'inside' | 'outside') {
  const field = TextInput.State.currentlyFocusedInput()
  if (field && sheet.contains(field) === (where === 'inside')) field.blur()
}

type SheetProps = {
  isOpen: boolean
  /** The sheet is out of sight. VoiceOver would still find it there, below the screen. */
  isClosed?: boolean
  /** Closes or lowers the sheet, where the user may do so. */
  dismiss?: () => void
  children: ReactNode
}

/** By then a sheet has opened, and screen readers can find its content. */
const RISE_MS = 500

/**
 * The focus scope of a sheet: moves a screen reader into the open sheet and keeps it there. The keyboard of the screen
 * below would cover the sheet, so it closes; that of the sheet's own fields closes with the sheet. VoiceOver's escape
 * gesture closes the sheet.
 */
export function SheetFocusScope({ isOpen, isClosed, dismiss, children }: SheetProps) {
  const frame = useRef<View>(null)
  useEffect(() => {
    const sheet = frame.current
    if (!isOpen || !sheet) return
    closeKeyboard(sheet, 'outside')
    sheets = [...sheets, sheet]
    hideOthers()
    const timer = setTimeout(moveReaderTo, RISE_MS, sheet)
    return () => {
      clearTimeout(timer)
      closeKeyboard(sheet, 'inside')
      sheets = sheets.filter((other) => other !== sheet)
      hideOthers()
    }
  }, [isOpen])
  return (
    <View
      ref={frame}
      // Prevents view flattening: otherwise the sheet would move to another native view as it opens.
      collapsable={false}
      // On iOS this also hides what is added beside the sheet later.
      accessibilityViewIsModal={isOpen}
      accessibilityElementsHidden={isClosed}
      // Only while the sheet is open: elsewhere the gesture goes back.
      onAccessibilityEscape={isOpen ? dismiss : undefined}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  )
}

/** All screens, with their headers and the tabs. */
let screens: HostInstance | null = null
/** The button that was pressed last, outside of sheets. */
let pressed: HostInstance | undefined
/** The buttons by which the user has left the screens that are covered now, the latest last. */
let openers: HostInstance[] = []
let screenTimer: ReturnType<typeof setTimeout> | undefined

/** The element and all inside, except what is hidden from screen readers, such as covered screens. */
function* listAccessible(element: HostInstance): Generator<HostInstance> {
  if (propsOf(element).accessibilityElementsHidden) return
  yield element
  for (const child of childrenOf(element)) yield* listAccessible(child)
}

/** Screen readers read a button as a whole, with the texts in it. TalkBack does so even if it isn't `accessible`. */
function findButtonAround(element?: HostInstance): HostInstance | undefined {
  if (!element) return undefined
  const { accessible, focusable } = propsOf(element)
  const isButton = accessible || (Platform.OS === 'android' && focusable)
  return isButton ? element : findButtonAround(parentOf(element))
}

/** An `h1`, once its text has loaded. Its sections and closed sheets have titles of lower levels. */
function isScreenTitle(element: HostInstance) {
  const { role, 'aria-level': level, children } = propsOf(element)
  return role === 'heading' && level === 1 && !!String(children ?? '').trim()
}

/**
 * Moves a screen reader to the title of the open screen, or back to the button by which the user has left it. Waits two
 * seconds for a title that comes with the server's response, or for a sheet that is closing.
 */
const moveReaderToScreen = catchErrors((attempt: number = 0) => {
  if (!isReaderOn || !screens) return
  const retry = () => {
    if (attempt < 4) screenTimer = setTimeout(moveReaderToScreen, RISE_MS, attempt + 1)
  }
  if (sheets.length > 0) return retry()
  const elements = [...listAccessible(screens)]
  // First, because a pressed tab is still there: the reader stays on it, so that the next one is near.
  if (pressed) openers.push(pressed)
  pressed = undefined
  const opener = openers.findLast((button) => elements.includes(button))
  openers = openers.filter((button) => button.isConnected && !elements.includes(button))
  // Some screens open with the keyboard, which has moved the reader to its field.
  if (TextInput.State.currentlyFocusedInput()) return
  const title = elements.find(isScreenTitle)
  const target =
    opener ??
    findButtonAround(parentOf(title)) ??
    title ??
    (attempt === 0 && elements.find((element) => propsOf(element).accessible))
  if (target) AccessibilityInfo.sendAccessibilityEvent(target, 'focus')
  if (!opener && !title) retry()
})

type ScreenProps = { isFocused: boolean; children: ReactNode }

/**
 * Phones limit screen readers to the open screen automatically, but leave them where the pressed button was, in the
 * middle of the new screen. This moves them to its title, and when the user comes back, to that button.
 */
export function ScreenFocusScope({ isFocused, children }: ScreenProps) {
  useEffect(() => {
    if (!isFocused) return
    clearTimeout(screenTimer)
    screenTimer = setTimeout(moveReaderToScreen, RISE_MS)
  }, [isFocused])
  return children
}

const rememberPress = catchErrors(({ target }: { target: unknown }) => {
  if (!isReaderOn || sheets.length > 0) return
  let element = target as HostInstance | undefined
  while (element && !propsOf(element).onClick) element = parentOf(element)
  // A link in a text has no native view.
  while (element && fiberOf(element).type === 'RCTVirtualText') element = parentOf(element)
  pressed = element
})

type NavigatorProps = { goBack: () => void; children: ReactNode }

/** Around all screens. VoiceOver's escape gesture goes back there, unless a sheet is open that has to stay. */
export const NavigatorFocusScope = ({ goBack, children }: NavigatorProps) => (
  <View
    ref={(frame) => {
      screens = frame
    }}
    // Prevents view flattening, which would drop the gesture.
    collapsable={false}
    onAccessibilityEscape={() => sheets.length > 0 || goBack()}
    // TalkBack clicks, VoiceOver touches.
    {...{ onClickCapture: rememberPress }}
    onTouchEndCapture={rememberPress}
    style={styles.fill}
  >
    {children}
  </View>
)

type CoveredProps = { isCovered: boolean; isOverlay?: boolean; children: ReactNode }

/**
 * Makes its children inert while a panel covers them or they are outside of the window. It fills its parent,
 * unless `isOverlay`: then the children have a position of their own.
 */
export const InertWhenCovered = ({ isCovered, isOverlay = false, children }: CoveredProps) => (
  <View
    aria-hidden={isCovered}
    // Prevents view flattening: a map would move to another native view each time, and flicker.
    collapsable={false}
    pointerEvents="box-none"
    style={isOverlay ? StyleSheet.absoluteFill : styles.fill}
  >
    {children}
  </View>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
