/*
 * Mounts the navigator for a guest with one board in the store, raises toasts from outside React
 * and checks their text and where the button leads. The listing message looks the board up by id,
 * so the board is dispatched first.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { CurrentRoute } from 'app/navigation/navigationService'
import { getAllBoardsSuccess, removeListings } from 'app/records/boards/allBoardsSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { showDeletedBoardSuccessToast, showListingInBoardsSuccessToast } from './boardToasts'

const board = { id: 'b1', name: 'Rooftops', externalId: 'x1' }

async function renderWithBoard() {
  const store = await renderNavigator({ user: 'guest' })
  act(() => void store.dispatch(getAllBoardsSuccess([board] as never)))
  return store
}

/**
 * textContent joins the parts without a separator, so the button label directly follows the board
 * name, as in 'RooftopsView'.
 */
const text = () => screen.getByTestId('toastCnt').textContent

test.each([
  ['saved', false, '\u00A0Saved to RooftopsView'],
  ['saved', true, '\u00A0Saved to multiple boardsView'],
  ['removed', false, '\u00A0Removed from RooftopsUndo'],
  ['removed', true, '\u00A0Removed from multiple boardsUndo'],
  ['savedAndRemoved', true, '\u00A0Changes savedUndo'],
] as const)('%s, several boards: %s', async (actionType, multiple, expected) => {
  const store = await renderWithBoard()
  const removal = { id: 'a1', boardId: 'b1', listingId: 'loft', removed: true }
  act(() => {
    store.dispatch(removeListings([removal]))
    showListingInBoardsSuccessToast({
      actionType,
      multiple,
      boardId: 'b1',
      listingImageId: 'loft',
      saved: { listingId: 'loft', changes: [removal] },
    })
  })
  expect(text()).toBe(expected)
})

// Without an actionType the message counts as 'saved', so its button is View. The id 'gone'
// matches no board and leads to the list.
test.each([
  ['the board', 'b1', 'BoardScreen'],
  ['all boards if that one was deleted', 'gone', 'BoardsScreen'],
])('View opens %s', async (_case, boardId, route) => {
  await renderWithBoard()
  act(() => showListingInBoardsSuccessToast({ multiple: false, boardId, listingImageId: 'loft' }))
  // Awaiting the async act flushes the updates that the press sets off before the route is read.
  await act(async () => void fireEvent.click(screen.getByTestId('toastBtn')))
  expect(CurrentRoute()).toBe(route)
})

test('a deleted board is named', async () => {
  await renderWithBoard()
  act(() => showDeletedBoardSuccessToast('Rooftops'))
  expect(text()).toBe('Rooftops\u00A0board deleted')
})
