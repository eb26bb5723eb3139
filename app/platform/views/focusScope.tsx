import { useEffect, useRef, type ReactNode } from 'react'
import {
  AccessibilityInfo,
  StyleSheet,
  View,
  type HostInstance,
  type ViewProps,
} from 'react-native'

/** Phones keep screen readers to the open screen by themselves. */
export const ScreenFocusScope = ({ children }: { isFocused: boolean; children: ReactNode }) =>
  children

type Drawn = { stateNode: { canonical: { currentProps: ViewProps } } }

/**
 * What React has drawn there. React Native keeps it to itself, but the navigator hides covered screens
 * by the same means as `hideOthers`, and they have to stay hidden.
 */
const propsOf = (element: HostInstance) =>
  (element as unknown as { __internalInstanceHandle: Drawn }).__internalInstanceHandle.stateNode
    .canonical.currentProps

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
let closedOff = new Set<HostInstance>()

/**
 * Leaves a screen reader only the latest sheet and the toasts: everything beside the sheet and beside
 * what holds it is closed off. Others keep it as it is: what is closed off moves into a native view of
 * its own, and a field in there would lose the focus.
 */
function hideOthers() {
  const others = new Set<HostInstance>()
  let inner = isReaderOn ? sheets.at(-1) : undefined
  for (let outer = parentOf(inner); outer; inner = outer, outer = parentOf(outer)) {
    for (const other of childrenOf(outer)) {
      if (other !== inner && other.id !== 'toasts') others.add(other)
    }
  }
  for (const element of closedOff) {
    if (others.has(element) || !element.isConnected) continue
    const { accessibilityElementsHidden = false, importantForAccessibility = 'auto' } =
      propsOf(element)
    element.setNativeProps({ accessibilityElementsHidden, importantForAccessibility })
  }
  for (const element of others) if (!closedOff.has(element)) element.setNativeProps(hidden)
  closedOff = others
}

function followReader(isOn: boolean) {
  isReaderOn = isOn
  hideOthers()
}
void AccessibilityInfo.isScreenReaderEnabled().then(followReader)
AccessibilityInfo.addEventListener('screenReaderChanged', followReader)

function leadTo(sheet: HostInstance) {
  if (isReaderOn) AccessibilityInfo.sendAccessibilityEvent(findTitle(sheet) ?? sheet, 'focus')
}

type SheetProps = {
  isOpen: boolean
  /** Closes or lowers the sheet, where the user may do so. */
  leave?: () => void
  children: ReactNode
}

/** A sheet has risen by then, and what it holds can be found. */
const RISE_MS = 500

/** Leads a screen reader to an open sheet and keeps it there; VoiceOver's own gesture leads out again. */
export function SheetFocusScope({ isOpen, leave, children }: SheetProps) {
  const frame = useRef<View>(null)
  useEffect(() => {
    const sheet = frame.current
    if (!isOpen || !sheet) return
    sheets = [...sheets, sheet]
    hideOthers()
    const timer = setTimeout(leadTo, RISE_MS, sheet)
    return () => {
      clearTimeout(timer)
      sheets = sheets.filter((other) => other !== sheet)
      hideOthers()
    }
  }, [isOpen])
  return (
    <View
      ref={frame}
      // Without a view of its own from the start the sheet would move to another one as it opens.
      collapsable={false}
      // An iPhone then passes over what comes beside it later, too.
      accessibilityViewIsModal={isOpen}
      // An open one only: elsewhere the gesture goes back.
      onAccessibilityEscape={isOpen ? leave : undefined}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  )
}

type CoveredProps = { isCovered: boolean; isLoose?: boolean; children: ReactNode }

/**
 * Fills its place with what a panel may cover or that may leave the window, and is then out of
 * reach. What is loose has a place of its own.
 */
export const InertWhenCovered = ({ isCovered, isLoose = false, children }: CoveredProps) => (
  <View
    aria-hidden={isCovered}
    // A map would move to another view each time, and flicker.
    collapsable={false}
    pointerEvents="box-none"
    style={isLoose ? StyleSheet.absoluteFill : styles.fill}
  >
    {children}
  </View>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
