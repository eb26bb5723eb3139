/*
 * Tests when the handle passes a move on, holds it back or repeats it. The fake sheet only logs
 * the moves that reach it, and the tests themselves make the reports that a rendered sheet would
 * make, such as `ready`, `shown` and `closed`. The order of these calls is what each test is
 * about.
 */
import { createSheetHandle } from './sheetHandle'

function createRenderedSheet() {
  const moves: string[] = []
  const sheet = {
    expand: () => void moves.push('expand'),
    close: () => void moves.push('close'),
    collapse: () => void moves.push('collapse'),
    snapToIndex: (index: number) => void moves.push(`snap to ${index}`),
  }
  const handle = createSheetHandle()
  handle.attach(sheet)
  return { handle, moves }
}

it('opens once the sheet has been measured', () => {
  const { handle, moves } = createRenderedSheet()
  handle.expand()
  expect(moves).toEqual([])
  handle.ready()
  expect(moves).toEqual(['expand'])
})

it('drops a pending move when the sheet is closed before it was measured', () => {
  const { handle, moves } = createRenderedSheet()
  const next = jest.fn()
  handle.expand()
  // The expand never reached the sheet, so it counts as closed: the callback runs at once and the
  // waiting move is dropped.
  handle.close(next)
  handle.ready()
  expect(moves).toEqual([])
  expect(next).toHaveBeenCalledTimes(1)
})

it('runs the callback and the next move only when the sheet has closed', () => {
  const { handle, moves } = createRenderedSheet()
  const next = jest.fn()
  handle.ready()
  handle.expand()
  handle.shown()
  handle.close(next)
  // Held back while the sheet is closing. `closed` runs the callbacks first and then this move.
  handle.snapToIndex(0)
  expect(moves).toEqual(['expand', 'close'])
  expect(next).not.toHaveBeenCalled()

  handle.closed()
  expect(next).toHaveBeenCalledTimes(1)
  expect(moves).toEqual(['expand', 'close', 'snap to 0'])
})

it('closes only once it has appeared, and then opens again', () => {
  const { handle, moves } = createRenderedSheet()
  const next = jest.fn()
  handle.ready()
  handle.expand()
  handle.close(next)
  handle.expand()
  expect(moves).toEqual(['expand'])
  handle.shown()
  // A second report must not send a second close.
  handle.shown()
  expect(moves).toEqual(['expand', 'close'])
  expect(next).not.toHaveBeenCalled()

  handle.closed()
  expect(next).toHaveBeenCalledTimes(1)
  expect(moves).toEqual(['expand', 'close', 'expand'])
})

it('moves again if the snap point has moved meanwhile, unless it is closing', () => {
  const { handle, moves } = createRenderedSheet()
  handle.ready()
  handle.expand()
  handle.shown()
  handle.snapPointMoved()
  handle.close()
  // Repeating the last move here would queue an expand, and the sheet would reopen after closing.
  handle.snapPointMoved()
  expect(moves).toEqual(['expand', 'expand', 'close'])
})

it('closes even if the user has held the closing sheet, or another screen has covered it', () => {
  const { handle, moves } = createRenderedSheet()
  handle.ready()
  handle.expand()
  handle.shown()
  // Settling does nothing unless a close is under way.
  handle.rested()
  handle.close()
  handle.rested()
  expect(moves).toEqual(['expand', 'close', 'close'])
  handle.hidden()
  // The close stays due until `closed` is reported, so it is sent a third time once the sheet is
  // measured again.
  handle.ready()
  expect(moves).toEqual(['expand', 'close', 'close', 'close'])
})
