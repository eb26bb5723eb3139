import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { drawNavigator } from 'app/store/drawNavigator'
import { CurrentRoute, Navigate } from 'app/navigation/navigationService'
import { postContextToState } from 'app/screens/Account/userSlice'
import { sagaReady, setSession } from 'app/screens/Auth/authSlice'
import { startTestServer } from 'app/services/startTestServer'
import { changeListing, getAllBoardsRequest } from './allBoardsSlice'
import {
  changeBoardActivity,
  changeBoardDescription,
  changeBoardLocation,
  prefillBoardForm,
  submitCreateBoardRequest,
  submitEditBoardRequest,
} from './boardFormSlice'
import { boardsWatchers } from './boardsState'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.close())

async function drawForGuest() {
  const store = await drawNavigator({ watchers: boardsWatchers })
  const session = await server.signIn('guest-1')
  const credentials = { ssoId: 'guest-1', accessToken: session.accessToken, refreshToken: '' }
  await act(async () => {
    store.dispatch(setSession(session))
    store.dispatch(postContextToState({ credentials } as never))
    store.dispatch(sagaReady())
    store.dispatch(getAllBoardsRequest())
  })
  await waitFor(() => expect(store.getState().boards.allBoards.boards).not.toHaveLength(0))
  return store
}

const go = (...route: Parameters<typeof Navigate>) => act(async () => Navigate(...route))
const isDisabled = (button: HTMLElement) => button.getAttribute('aria-disabled') === 'true'

test('a listing gets a new board, whose name must be free', async () => {
  const { dispatch, getState } = await drawForGuest()
  const [saved] = server.state.attachments
  const listing = { id: saved.value, imageId: null, name: 'Loft' }
  await act(async () => void dispatch(changeListing({ listing, origin: null })))
  await go('CreateBoardScreen')
  await act(async () => {
    dispatch(changeBoardActivity('Dinner'))
    dispatch(changeBoardLocation('Oakland, CA'))
  })
  const type = (value: string) =>
    fireEvent.change(screen.getByLabelText('Board name*'), { target: { value } })
  const create = screen.getByRole('button', { name: 'Create' })

  type(' Spring lookbook ')
  expect(screen.getByText(/tap to save this space to .Spring lookbook/)).toBeTruthy()
  expect(isDisabled(create)).toBe(true)
  type('spring lookbook')
  expect(isDisabled(create)).toBe(false)
  fireEvent.click(create)
  await waitFor(() => expect(CurrentRoute()).not.toBe('CreateBoardScreen'))
  expect(screen.getByTestId('toastCnt').textContent).toContain('Saved to spring lookbook')

  const { boards, allFavBoards } = getState().boards.allBoards
  expect(boards[0]).toMatchObject({ name: 'spring lookbook', location: 'Oakland, CA' })
  expect(allFavBoards.at(-1)).toMatchObject({ listingId: saved.value, boardId: boards[0].id })
  expect(getState().boards.boardForm.name.value).toBe('')

  await go('BoardScreen', { externalId: boards[0].externalId })
  await waitFor(() => expect(screen.getByText('Find more dinner spaces')).toBeTruthy())
})

test('a name that only the server knows is refused, and the form stays', async () => {
  const { dispatch, getState } = await drawForGuest()
  const listing = { id: '1', imageId: null, name: 'Loft' }
  await act(async () => void dispatch(changeListing({ listing, origin: null })))
  await go('CreateBoardScreen')
  fireEvent.change(screen.getByLabelText('Board name*'), { target: { value: 'Rooftop birthday' } })
  await act(async () => void dispatch(submitCreateBoardRequest()))
  await waitFor(() =>
    expect(getState().boards.boardForm.message).toContain('You have a board with this name'),
  )
  expect(CurrentRoute()).toBe('CreateBoardScreen')
})

test('saving twice in a row closes the form, not the board below it', async () => {
  const { dispatch, getState } = await drawForGuest()
  const externalId = 'board-1-shared'
  await go('BoardScreen', { externalId })
  await waitFor(() => expect(getState().boards.board.isLoading).toBe(false))
  await go('EditBoardScreen')
  await act(async () => {
    dispatch(prefillBoardForm())
    dispatch(changeBoardDescription('Under the stars'))
  })
  await act(async () => {
    dispatch(submitEditBoardRequest())
    dispatch(submitEditBoardRequest())
  })
  await waitFor(() => expect(CurrentRoute()).toBe('BoardScreen'))
  expect(screen.getByText('Under the stars')).toBeTruthy()
  expect(server.state.boards.find((board) => board.external_id === externalId)).toMatchObject({
    name: 'Rooftop birthday',
    description: 'Under the stars',
  })
})

test('a change that fails leaves the form open, with what was typed', async () => {
  const { dispatch, getState } = await drawForGuest()
  await go('BoardScreen', { externalId: 'board-1-shared' })
  await waitFor(() => expect(getState().boards.board.isLoading).toBe(false))
  await go('EditBoardScreen')
  server.control.failNext('/v1/projects', 404)
  await act(async () => {
    dispatch(prefillBoardForm())
    dispatch(changeBoardDescription('Never saved'))
    dispatch(submitEditBoardRequest())
  })
  await waitFor(() => expect(getState().boards.boardForm.message).not.toBe(''))
  expect(CurrentRoute()).toBe('EditBoardScreen')
  expect(getState().boards.boardForm.description.value).toBe('Never saved')
})
