import type { GenericSheetOptions } from './genericSheet'
import { createGenericSheetControl, defaultOptions, type SheetContent } from './genericSheetControl'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** A sheet that closes at once, or on command when `closesSlowly`. */
function createStage({ closesSlowly = false } = {}) {
  let rendered: SheetContent | null = null
  let isOpen = false
  let finish: (() => void) | undefined
  const control = createGenericSheetControl(
    {
      expand() {
        isOpen = true
      },
      close(then) {
        const leave = () => {
          isOpen = false
          then?.()
        }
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
  const stage = createStage()
  const onDismiss = jest.fn()
  stage.open('first', { onDismiss })
  expect([stage.content(), stage.isOpen()]).toEqual(['first', true])

  stage.open('second')
  expect([stage.content(), stage.isOpen()]).toEqual([null, false])
  jest.advanceTimersByTime(699)
  expect(stage.isOpen()).toBe(false)
  jest.advanceTimersByTime(1)
  expect([stage.content(), stage.isOpen()]).toEqual(['second', true])
  expect(onDismiss).not.toHaveBeenCalled()
})

it('lets the pending content replace one that was opened after it', () => {
  const stage = createStage()
  stage.open('shown')
  stage.open('waiting')
  stage.open('latest')
  expect(stage.content()).toBe('latest')
  jest.advanceTimersByTime(700)
  expect(stage.content()).toBe('waiting')
})

it('opens the pending content even if the sheet was closed meanwhile', () => {
  const stage = createStage()
  stage.open('shown')
  stage.open('waiting')
  stage.close()
  jest.advanceTimersByTime(700)
  expect([stage.content(), stage.isOpen()]).toEqual(['waiting', true])
})

it('opens no pending content over the screen that a link has opened', () => {
  const stage = createStage()
  stage.open('shown')
  stage.open('waiting')
  stage.control.cancelPending()
  jest.advanceTimersByTime(700)
  expect([stage.content(), stage.isOpen()]).toEqual([null, false])
})

it('carries no option over to the next opening', () => {
  const stage = createStage()
  stage.open('first', { showCloseButton: true, showHandle: false, title: 'First' })
  stage.close()
  stage.open('second', { title: 'Second' })
  expect(stage.options()).toEqual({ ...defaultOptions, title: 'Second' })
})

it('runs onDismiss only when the user closes the sheet', () => {
  const stage = createStage()
  const onDismiss = jest.fn()
  stage.open('content', { onDismiss })
  stage.close()
  expect(onDismiss).not.toHaveBeenCalled()

  stage.open('content', { onDismiss })
  stage.control.closed()
  expect(onDismiss).toHaveBeenCalledTimes(1)
  expect(stage.content()).toBeNull()
})

it('keeps the old content in the sheet until it has closed', () => {
  const stage = createStage({ closesSlowly: true })
  stage.open('old')
  stage.close()
  stage.open('new')
  expect(stage.content()).toBe('old')
  stage.control.closed()
  stage.finishClosing()
  expect(stage.content()).toBe('new')
})
