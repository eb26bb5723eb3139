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

/** A text field would bring up a phone's keyboard. */
const canTakeBack = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLElement &&
  element.isConnected &&
  !(element.matches('input, textarea') && window.matchMedia?.('(pointer: coarse)').matches)

function focusOn(element: HTMLElement) {
  // A title or a screen is no stop of the keyboard; a button stays one, and shows its focus.
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) {
    element.tabIndex = -1
    element.style.outline = 'none'
  }
  element.focus({ preventScroll: true })
}

const titles = 'h1, h2, h3, [role=heading]'

/** The whole card of a screen, with the header that the navigator draws beside it. */
const cardOf = (marker: HTMLElement) =>
  marker.closest<HTMLElement>('[style*="visibility"]') ?? marker.parentElement!

const appName = document.title

// Older browsers can't tell.
const isVisible = (element: Partial<Element>) =>
  element.checkVisibility?.({ visibilityProperty: true }) ?? true

/** The first title in reach, but a screen's own before those of its parts. */
function readTitle(around: ParentNode) {
  const find = (kinds: string) =>
    [...around.querySelectorAll(`:is(${kinds}):not([inert] *)`)].find(isVisible)
  return (find('h1') ?? find(titles))?.textContent
}

/** The screen that has taken the focus. */
let focusedCard: HTMLElement | undefined

/** Names the screen and the page as the title reads. */
function nameScreen() {
  // Screen readers would read out all that is on a screen without a name.
  if (focusedCard) focusedCard.ariaLabel = readTitle(focusedCard) ?? null
  const title = readTitle(document)
  if (title) document.title = `${title} – ${appName}`
}

// Many titles come with the answer of the server. Rows that come while somebody scrolls bring none.
let naming: Promise<void> | undefined
function nameSoon() {
  naming ??= userIdleFor(200).then(() => {
    naming = undefined
    nameScreen()
  })
}
const titleObserver = new MutationObserver(nameSoon)

/**
 * Gives the keyboard and screen readers the open screen alone. It takes the focus when it opens,
 * and at the return the element that had it.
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
    // The screens around and inside this one come into reach in the same moment, but a screen that was
    // covered and what it holds a little later.
    function takeFocus(attempt = 0) {
      const hasFocus = () => card.contains(document.activeElement)
      if (hasFocus() || document.activeElement?.closest(overlays)) return
      card.role = 'group'
      focusedCard = card
      nameScreen()
      focusOn(canTakeBack(lastFocused.current) && attempt < 10 ? lastFocused.current : card)
      if (!hasFocus() && attempt < 20) timer = setTimeout(takeFocus, 50, attempt + 1)
    }
    return () => clearTimeout(timer)
  }, [isFocused, marker])

  return (
    <>
      <View ref={marker} style={styles.marker} />
      {children}
    </>
  )
}

/** Open sheets, the latest last. */
let sheets: HTMLElement[] = []
let closedOff: Element[] = []

/** What stands over the screens on its own: toasts, and dialogs beside the app. */
const overlays = '#toasts, [aria-modal="true"]'

/** Leaves only the latest sheet in reach: everything beside it and beside what holds it is closed off. */
function hideOthers() {
  for (const element of closedOff) element.removeAttribute('inert')
  closedOff = []
  // What is still closed off now is a covered screen, whose sheets count for nothing.
  let inner: Element | undefined = sheets.findLast((sheet) => !sheet.closest('[inert]'))
  for (; inner && inner.id !== 'root' && inner.parentElement; inner = inner.parentElement) {
    for (const other of inner.parentElement.children) {
      if (other === inner || other.matches(overlays) || other.hasAttribute('inert')) continue
      other.setAttribute('inert', '')
      closedOff.push(other)
    }
  }
  // A sheet that closes stays in the page, and so changes none of its titles.
  nameSoon()
}

type SheetProps = { isOpen: boolean; leave?: () => void; children: ReactNode }

/** An open sheet takes the focus, and gives it back when it closes. */
export function SheetFocusScope({ isOpen, children }: SheetProps) {
  const frame = useElement()

  // public/index.html keeps what is marked so from scrolling.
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
      if (hasFocus && canTakeBack(previous)) previous.focus({ preventScroll: true })
    }
  }, [isOpen, frame])

  return (
    <View ref={frame} style={styles.frame}>
      {children}
    </View>
  )
}

type CoveredProps = { isCovered: boolean; isLoose?: boolean; children: ReactNode }

/**
 * Fills its place with what a panel may cover or that may leave the window, and is then out of
 * reach. What is loose has a place of its own.
 */
export function InertWhenCovered({ isCovered, isLoose = false, children }: CoveredProps) {
  const frame = useElement()
  useEffect(() => {
    const element = frame.current!
    const hadFocus = isCovered && element.contains(document.activeElement)
    element.toggleAttribute('inert', isCovered)
    if (!hadFocus) return
    // What had the focus goes out of reach: it stays on the screen. A browser lays the page out before it
    // moves the focus, and the panel has just set off.
    const timer = setTimeout(() => {
      const { activeElement, body } = document
      if (activeElement === body || element.contains(activeElement)) focusOn(cardOf(element))
    }, 50)
    return () => clearTimeout(timer)
  }, [isCovered, frame])
  return (
    <View ref={frame} style={isLoose ? styles.frame : styles.fill}>
      {children}
    </View>
  )
}
