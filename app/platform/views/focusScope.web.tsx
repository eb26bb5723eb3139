import { useEffect, useRef, type ReactNode } from 'react'
import { View } from 'react-native'
import { userIdleFor } from 'app/platform/device/userIdle'
import { findFocused } from './restoreFocus'

const useElement = () => useRef<View & HTMLElement>(null)

const styles = {
  marker: { display: 'none' },
  frame: { display: 'contents' },
  fill: { flex: 1 },
} as const

/** Restoring the focus of a text field would open a phone's keyboard. */
const canRestoreFocus = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLElement &&
  element.isConnected &&
  !(element.matches('input, textarea') && window.matchMedia?.('(pointer: coarse)').matches)

function focusOn(element: HTMLElement) {
  // A title or a screen becomes focusable, but not a tab stop. A button stays one, and shows its focus ring.
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) {
    element.tabIndex = -1
    element.style.outline = 'none'
  }
  element.focus({ preventScroll: true })
}

const titles = 'h1, h2, h3, [role=heading]'

/** The whole card of a screen, with the header that the navigator renders beside it. */
const cardOf = (marker: HTMLElement) =>
  marker.closest<HTMLElement>('[style*="visibility"]') ?? marker.parentElement!

const appName = document.title

// Older browsers lack `checkVisibility`.
const isVisible = (element: Partial<Element>) =>
  element.checkVisibility?.({ visibilityProperty: true }) ?? true

/** The first visible title that isn't inert. An `h1`, a screen's own title, comes before those of its sections. */
function readTitle(around: ParentNode) {
  const find = (kinds: string) =>
    [...around.querySelectorAll(`:is(${kinds}):not([inert] *)`)].find(isVisible)
  return (find('h1') ?? find(titles))?.textContent
}

/** The screen that has the focus. */
let focusedCard: HTMLElement | undefined

/** Sets the label of the screen and the title of the page to the visible title. */
function updateTitles() {
  // Without a label screen readers would read out everything on the screen.
  if (focusedCard) focusedCard.ariaLabel = readTitle(focusedCard) ?? null
  const title = readTitle(document)
  if (title) document.title = `${title} – ${appName}`
}

// Many titles appear with the server's response. Rows that appear while the user scrolls have none, so this is
// debounced.
let pendingUpdate: Promise<void> | undefined
function scheduleTitles() {
  pendingUpdate ??= userIdleFor(200).then(() => {
    pendingUpdate = undefined
    updateTitles()
  })
}
const titleObserver = new MutationObserver(scheduleTitles)

/**
 * The focus scope of a screen: covered screens are `inert` for the keyboard and screen readers. The screen
 * takes the focus when it opens, and restores it when the user comes back.
 */
export function ScreenFocusScope({
  isFocused,
  children,
}: {
  isFocused: boolean
  children: ReactNode
}) {
  const marker = useElement()
  const lastFocused = useRef<Element>(null)

  useEffect(() => {
    titleObserver.observe(document.body, { childList: true, characterData: true, subtree: true })
    const card = cardOf(marker.current!)
    const remember = ({ target }: FocusEvent) => {
      if (target !== card) lastFocused.current = target as Element
    }
    card.addEventListener('focusin', remember)
    return () => card.removeEventListener('focusin', remember)
  }, [marker])

  useEffect(() => {
    const card = cardOf(marker.current!)
    card.toggleAttribute('inert', !isFocused)
    if (!isFocused) return
    let timer = setTimeout(takeFocus)
    // Retries: the navigator shows a covered screen again only a little later, and a hidden one can't take the
    // focus.
    function takeFocus(attempt = 0) {
      const hasFocus = () => card.contains(document.activeElement)
      if (hasFocus() || document.activeElement?.closest(overlays)) return
      card.role = 'group'
      focusedCard = card
      updateTitles()
      focusOn(canRestoreFocus(lastFocused.current) && attempt < 10 ? lastFocused.current : card)
      if (!hasFocus() && attempt < 20) timer = setTimeout(takeFocus, 50, attempt + 1)
    }
    return () => clearTimeout(timer)
  }, [isFocused, marker])

  return (
    <>
      {/* By this name, public/index.html finds the screen to print. */}
      <View ref={marker} {...{ dataSet: { screen: '' } }} style={styles.marker} />
      {children}
    </>
  )
}

type NavigatorProps = { goBack: () => void; children: ReactNode }

/** Browsers have no gesture for screen readers that goes back. */
export const NavigatorFocusScope = ({ children }: NavigatorProps) => children

/** Open sheets, the latest last. */
let sheets: HTMLElement[] = []
let inertElements: Element[] = []

/** Overlays outside of the screens: toasts, and dialogs beside the app. */
const overlays = '#toasts, [aria-modal="true"]'

/**
 * A focus trap: makes all but the latest sheet `inert`, that is the siblings of the sheet and of its
 * ancestors.
 */
function hideOthers() {
  for (const element of inertElements) element.removeAttribute('inert')
  inertElements = []
  // What is still inert now is a covered screen, whose sheets don't count.
  let inner: Element | undefined = sheets.findLast((sheet) => !sheet.closest('[inert]'))
  for (; inner && inner.id !== 'root' && inner.parentElement; inner = inner.parentElement) {
    for (const other of inner.parentElement.children) {
      if (other === inner || other.matches(overlays) || other.hasAttribute('inert')) continue
      other.setAttribute('inert', '')
      inertElements.push(other)
    }
  }
  // A closed sheet stays in the DOM, so the observer notices no change of the titles.
  scheduleTitles()
}

/** Rendered beside the content of a sheet, so that public/index.html can print all of it. */
export const SheetContentMarker = () => (
  <View {...{ dataSet: { sheetContent: '' } }} style={styles.marker} />
)

type SheetProps = {
  isOpen: boolean
  isClosed?: boolean
  dismiss?: () => void
  children: ReactNode
}

/** The focus scope of a sheet, which takes the focus when it opens, and restores it when it closes. */
export function SheetFocusScope({ isOpen, children }: SheetProps) {
  const frame = useElement()

  // public/index.html prevents scrolling in elements with this attribute.
  useEffect(() => {
    frame.current!.setAttribute('data-sheet', '')
  }, [frame])

  useEffect(() => {
    if (!isOpen) return
    const sheet = frame.current!
    const previous = findFocused()
    sheets = [...sheets, sheet]
    hideOthers()
    const first = sheet.querySelector<HTMLElement>(titles) ?? sheet.querySelector('button')
    if (first && !sheet.contains(previous)) focusOn(first)
    return () => {
      sheets = sheets.filter((other) => other !== sheet)
      hideOthers()
      const hasFocus =
        sheet.contains(document.activeElement) || document.activeElement === document.body
      if (hasFocus && canRestoreFocus(previous)) previous.focus({ preventScroll: true })
    }
  }, [isOpen, frame])

  return (
    <View ref={frame} style={styles.frame}>
      {children}
    </View>
  )
}

type CoveredProps = { isCovered: boolean; isOverlay?: boolean; children: ReactNode }

/**
 * Makes its children `inert` while a panel covers them or they are outside of the window. It fills its
 * parent, unless `isOverlay`: then the children have a position of their own.
 */
export function InertWhenCovered({ isCovered, isOverlay = false, children }: CoveredProps) {
  const frame = useElement()
  useEffect(() => {
    const element = frame.current!
    const hadFocus = isCovered && element.contains(document.activeElement)
    element.toggleAttribute('inert', isCovered)
    if (!hadFocus) return
    // The focused element becomes inert, so the screen gets the focus. Deferred: a browser calculates the
    // layout before it moves the focus, and the panel's animation has just started.
    const timer = setTimeout(() => {
      const { activeElement, body } = document
      if (activeElement === body || element.contains(activeElement)) focusOn(cardOf(element))
    }, 50)
    return () => clearTimeout(timer)
  }, [isCovered, frame])
  return (
    <View ref={frame} style={isOverlay ? styles.frame : styles.fill}>
      {children}
    </View>
  )
}
