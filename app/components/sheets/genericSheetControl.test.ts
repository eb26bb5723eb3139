/*
 * Tests the order in which the control closes, fills and opens the sheet, without rendering
 * anything. A fake sheet takes the control's calls, and the helper records the last content it was
 * told to render. Messages go in through `receive`, and fake timers step through the delay before
 * a replacement.
 */
import type { GenericSheetOptions } from './genericSheet'
import { createGenericSheetControl, defaultOptions, type SheetContent } from './genericSheetControl'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** A sheet that closes at once, or on command when `closesSlowly`. */
function createTestSheet({ closesSlowly = false } = {}) {
  let rendered: SheetContent | null = null
  let isOpen = false
  let finish: (() => void) | undefined
  const control = createGenericSheetControl(
    {
      expand() {
        isOpen = true
      },
      // By default the callback runs inside `close`, so the content is already gone when `receive`
      // returns.
      close(then) {
        const leave = () => {
          isOpen = false
          then?.()
        }
        // A sheet that isn't open leaves at once even when `closesSlowly`, as the real handle does
        // for one that was never shown.
        if (closesSlowly && isOpen) finish = leave
        else leave()
      },
    },
    (content) => {
      rendered = content
    },
  )
  return {
    control,
    open: (component: string, options: GenericSheetOptions = {}) =>
      control.receive({ action: 'open', component, options }),
    close: () => control.receive({ action: 'close' }),
    finishClosing: () => finish?.(),
    content: () => rendered?.component ?? null,
    options: () => rendered?.options,
    isOpen: () => isOpen,
  }
}

it('opens an empty sheet at once and replaces a shown one after 700 ms', () => {
  const sheet = createTestSheet()
  const onDismiss = jest.fn()
  sheet.open('first', { onDismiss })
  expect([sheet.content(), sheet.isOpen()]).toEqual(['first', true])

  // Finds content, so it closes the sheet and leaves the opening to a timer. The app did the
  // closing, hence no `onDismiss`.
  sheet.open('second')
  expect([sheet.content(), sheet.isOpen()]).toEqual([null, false])
  jest.advanceTimersByTime(699)
  expect(sheet.isOpen()).toBe(false)
  jest.advanceTimersByTime(1)
  expect([sheet.content(), sheet.isOpen()]).toEqual(['second', true])
  expect(onDismiss).not.toHaveBeenCalled()
})

it('lets the pending content replace one that was opened after it', () => {
  const sheet = createTestSheet()
  sheet.open('shown')
  sheet.open('waiting')
  // Opening 'waiting' has already set the control's content to null, so 'latest' opens directly.
  // The timer later opens 'waiting' without looking at what is shown by then.
  sheet.open('latest')
  expect(sheet.content()).toBe('latest')
  jest.advanceTimersByTime(700)
  expect(sheet.content()).toBe('waiting')
})

it('opens the pending content even if the sheet was closed meanwhile', () => {
  const sheet = createTestSheet()
  sheet.open('shown')
  sheet.open('waiting')
  // Closing leaves the timers alone; only `cancelPending` clears them.
  sheet.close()
  jest.advanceTimersByTime(700)
  expect([sheet.content(), sheet.isOpen()]).toEqual(['waiting', true])
})

it('opens no pending content over the screen that a link has opened', () => {
  const sheet = createTestSheet()
  sheet.open('shown')
  sheet.open('waiting')
  sheet.control.cancelPending()
  jest.advanceTimersByTime(700)
  expect([sheet.content(), sheet.isOpen()]).toEqual([null, false])
})

it('carries no option over to the next opening', () => {
  const sheet = createTestSheet()
  sheet.open('first', { showCloseButton: true, showHandle: false, title: 'First' })
  sheet.close()
  sheet.open('second', { title: 'Second' })
  // Compares the whole object: `showHandle` is true again because each opening starts from the
  // defaults.
  expect(sheet.options()).toEqual({ ...defaultOptions, title: 'Second' })
})

it('runs onDismiss only when the user closes the sheet', () => {
  const sheet = createTestSheet()
  const onDismiss = jest.fn()
  sheet.open('content', { onDismiss })
  sheet.close()
  expect(onDismiss).not.toHaveBeenCalled()

  sheet.open('content', { onDismiss })
  // No close message came before this report, so the control takes it for the user's doing.
  sheet.control.closed()
  expect(onDismiss).toHaveBeenCalledTimes(1)
  expect(sheet.content()).toBeNull()
})

it('keeps the old content in the sheet until it has closed', () => {
  const sheet = createTestSheet({ closesSlowly: true })
  sheet.open('old')
  sheet.close()
  // The sheet is still leaving, so 'new' is stored but not rendered.
  sheet.open('new')
  expect(sheet.content()).toBe('old')
  // Ignored while the sheet is leaving. The swap happens in the callback given to `close`, which
  // `finishClosing` runs.
  sheet.control.closed()
  sheet.finishClosing()
  expect(sheet.content()).toBe('new')
})
