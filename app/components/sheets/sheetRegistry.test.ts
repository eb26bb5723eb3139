/*
 * Checks which of several sheets with one name gets a call, and what a call does when the name has
 * no sheet. Every test builds its own registry, registers objects made of mocks, and then reads
 * from the mocks which of them was reached.
 */
import { BottomSheetNames } from './bottomSheetNames'
import { createSheetRegistry } from './sheetRegistry'

const name = BottomSheetNames.SelectBookingTime

/**
 * The registry tells sheets apart by object identity, so each call has to return a new object.
 */
const createSheet = () => ({
  expand: jest.fn(),
  collapse: jest.fn(),
  snapToIndex: jest.fn(),
  close: jest.fn((then?: () => void) => then?.()),
})

it('moves the sheet that registered last', () => {
  const registry = createSheetRegistry()
  const [older, newer] = [createSheet(), createSheet()]
  registry.register(name, older)
  registry.register(name, newer)

  registry.openBottomSheet(name)
  expect([older.expand, newer.expand].map((expand) => expand.mock.calls.length)).toEqual([0, 1])

  // The screen of the older sheet has come back into view.
  registry.register(name, older)
  registry.snapToIndexBottomSheet(name, 1)
  expect(older.snapToIndex).toHaveBeenCalledWith(1)
  expect(newer.snapToIndex).not.toHaveBeenCalled()
})

it('keeps a name registered when another sheet of that name unregisters', () => {
  const registry = createSheetRegistry()
  const [older, newer] = [createSheet(), createSheet()]
  registry.register(name, older)
  registry.register(name, newer)

  registry.unregister(name, older)
  registry.openBottomSheet(name)
  expect(newer.expand).toHaveBeenCalledTimes(1)

  // The list goes from `newer` to `newer, older` and back, so the name falls back to `newer`.
  registry.register(name, older)
  registry.unregister(name, older)
  registry.collapseBottomSheet(name)
  expect(newer.collapse).toHaveBeenCalledTimes(1)
})

it('ignores a name without a sheet, but runs the callback', () => {
  const registry = createSheetRegistry()
  const sheet = createSheet()
  registry.register(name, sheet)
  registry.unregister(name, sheet)
  const next = jest.fn()

  // Closing has no sheet to wait for, so `next` runs at once.
  registry.openBottomSheet(name)
  registry.closeBottomSheet(name, next)

  expect(sheet.expand).not.toHaveBeenCalled()
  expect(next).toHaveBeenCalledTimes(1)
})
