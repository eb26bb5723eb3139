import { useEffect, useRef, type ReactNode } from 'react'
import {
  AccessibilityInfo,
  StyleSheet,
  TextInput,
  View,
  type HostInstance,
  type ViewProps,
} from 'react-native'

/** Phones limit screen readers to the open screen automatically. */
export const ScreenFocusScope = ({ children }: { isFocused: boolean; children: ReactNode }) =>
  children

export const SheetContentMarker = () => null

type RenderedElement = { stateNode: { canonical: { currentProps: ViewProps } } }

/**
 * The props with which React has rendered an element, from React Native's internals. The navigator hides covered
 * screens by the same props as `hideOthers`, and they have to stay hidden.
 */
const propsOf = (element: HostInstance) =>
  (element as unknown as { __internalInstanceHandle: RenderedElement }).__internalInstanceHandle
    .stateNode.canonical.currentProps

const childrenOf = (element: HostInstance) => [...element.children] as HostInstance[]

const parentOf = (element?: HostInstance) => element?.parentElement as HostInstance | undefined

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
function hideOthers() {
  const others = new Set<HostInstance>()
  let inner = isReaderOn ? sheets.at(-1) : undefined
  for (let outer = parentOf(inner); outer; inner = outer, outer = parentOf(outer)) {
    for (const other of childrenOf(outer)) {
      if (other !== inner && other.id !== 'toasts') others.add(other)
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
}

function handleReaderChange(isOn: boolean) {
  isReaderOn = isOn
  hideOthers()
}
void AccessibilityInfo.isScreenReaderEnabled().then(handleReaderChange)
AccessibilityInfo.addEventListener('screenReaderChanged', handleReaderChange)

function moveReaderTo(sheet: HostInstance) {
  if (isReaderOn) AccessibilityInfo.sendAccessibilityEvent(findTitle(sheet) ?? sheet, 'focus')
}

/** Closes the keyboard if its field is inside the sheet, or if it is outside. */
function closeKeyboard(sheet: HostInstance, where: 'inside' | 'outside') {
  const field = TextInput.State.currentlyFocusedInput()
  if (field && sheet.contains(field) === (where === 'inside')) field.blur()
}

type SheetProps = {
  isOpen: boolean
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
export function SheetFocusScope({ isOpen, dismiss, children }: SheetProps) {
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
      // Only while the sheet is open: elsewhere the gesture goes back.
      onAccessibilityEscape={isOpen ? dismiss : undefined}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  )
}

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
