import { act, fireEvent, screen, waitFor, within } from '@testing-library/react'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import {
  changeListing,
  getAllBoardsRequest,
  getListingBoardsRequest,
  submitListingInBoardsRequest,
  toggleSelectedBoard,
} from 'app/records/boards/allBoardsSlice'
import { submitEditBoardRequest } from 'app/records/boards/boardFormActions'
import {
  deleteBoardSuccess,
  duplicateBoardRequest,
  getBoardRequest,
} from 'app/records/boards/boardSlice'
import {
  selectAllFavBoards,
  selectBoard,
  selectBoardsActiveListingId,
  selectIsBoardLoading,
  selectIsListingFavorited,
  selectPendingRemovals,
} from 'app/records/boards/boardsSelectors'
import { submitCommentListingRequest } from 'app/records/boards/listingCommentsSlice'
import { submitLikeListingRequest } from 'app/records/boards/reactionsSlice'
import { sagaReady, setSession } from 'app/screens/Auth/authSlice'
import { formEdited } from 'app/services/forms/formsSlice'
import { startTestServer } from 'app/services/startTestServer'
import { getEnvUserSettingsSuccess } from 'app/session/envSlice'
import { postContextToState } from 'app/session/userSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { forAllTests } from 'server/forAllTests'
import { keywordsFor } from 'server/seed/activities'
import { attach } from 'server/seed/boards'
import { listings } from 'server/seed/listings'
import { boardsWatchers } from './boardsState'
import { submitInviteRequest } from './submitInviteRequest'

const server = forAllTests(startTestServer)

const shared = { externalId: 'board-1-shared' }

/** Hidden tabs, and a board below, may say the same. */
const onBoard = () => within(screen.getAllByTestId('boardContentCnt').at(-1)!)
const failEvery = (path: string) => server.control.failNext(path, 400, 100)

async function signIn(store: Awaited<ReturnType<typeof renderNavigator>>, ssoId: string) {
  const session = await server.signIn(ssoId)
  const credentials = { ssoId, accessToken: session.accessToken }
  await act(async () => {
    store.dispatch(setSession(session))
    store.dispatch(postContextToState({ credentials } as never))
    store.dispatch(sagaReady())
  })
}

async function drawSignedIn() {
  const store = await renderNavigator({ watchers: boardsWatchers })
  await signIn(store, 'guest-1')
  return store
}

async function drawForGuest() {
  const store = await drawSignedIn()
  await act(async () => void store.dispatch(getAllBoardsRequest()))
  await waitFor(() => expect(store.getState().boards.allBoards.boards).not.toHaveLength(0))
  return store
}

/** Ticks boards, or takes the ticks away, as the sheet does, and leaves it. */
async function saveListing(
  store: Awaited<ReturnType<typeof drawForGuest>>,
  id: string,
  boardIds: string[],
) {
  const listing = { id, imageId: 'loft', name: 'Loft' }
  await act(async () => {
    store.dispatch(changeListing({ listing, origin: null }))
    for (const boardId of boardIds) store.dispatch(toggleSelectedBoard(boardId))
    store.dispatch(submitListingInBoardsRequest())
  })
}

const savedOn = (listingId: string) =>
  server.state.attachments.filter(({ value }) => value === listingId).map((one) => one.project_id)

/** Nothing can be undone any more by then. */
function leaveApp() {
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden')
  fireEvent(document, new Event('visibilitychange'))
  visibility.mockRestore()
}

const go = (...route: Parameters<typeof Navigate>) => act(async () => Navigate(...route))
const writeDescription = (description: string, externalId = 'board-1-shared') =>
  formEdited({ key: `board/${externalId}`, values: { description } })
const form = 'newBoard//1'
const describeEvent = () =>
  formEdited({ key: form, values: { activity: 'Dinner', location: 'Oakland, CA' } })
const nameField = () => screen.getByLabelText<HTMLInputElement>('Board name*')
const typeName = (value: string) => fireEvent.change(nameField(), { target: { value } })
/** The button of a form's header. */
const press = async (name: 'Create' | 'Save') => {
  const button = screen.getByRole('button', { name })
  await waitFor(() => expect(isDisabled(button)).toBe(false))
  await act(async () => void fireEvent.click(button))
}
const isDisabled = (button: HTMLElement) => button.getAttribute('aria-disabled') === 'true'

test('a listing gets a new board, whose name must be free', async () => {
  const { dispatch, getState } = await drawForGuest()
  const [saved] = server.state.attachments
  const listing = { id: saved.value, imageId: null, name: 'Loft' }
  await act(async () => void dispatch(changeListing({ listing, origin: null })))
  await go('CreateBoardScreen', { listingId: listing.id, form })
  // The heart of another space is pressed, on a page that a link opens above the form.
  const other = { ...listing, id: '10062' }
  await act(async () => void dispatch(changeListing({ listing: other, origin: null })))
  await act(async () => void dispatch(describeEvent()))
  const create = screen.getByRole('button', { name: 'Create' })

  typeName(' Spring lookbook ')
  expect(screen.getByText(/tap to save this space to .Spring lookbook/)).toBeTruthy()
  expect(isDisabled(create)).toBe(true)
  typeName('spring lookbook')
  await press('Create')
  await waitFor(() => expect(CurrentRoute()).not.toBe('CreateBoardScreen'))
  // Nor does the form speak of the new board while it slides away.
  expect(screen.queryByText(/tap to save this space/)).toBeNull()
  await waitFor(() => expect(screen.getByText('Saved to spring lookbook')).toBeTruthy())

  const { boards, allFavBoards } = getState().boards.allBoards
  expect(boards[0]).toMatchObject({ name: 'spring lookbook', location: 'Oakland, CA' })
  expect(allFavBoards).toContainEqual(
    expect.objectContaining({ listingId: saved.value, boardId: boards[0].id }),
  )

  await go('BoardScreen', { externalId: boards[0].externalId ?? '' })
  await waitFor(() => expect(screen.getByText('Find more dinner spaces')).toBeTruthy())
})

test('a heart goes on after the sign-up, whatever screen it was pressed on', async () => {
  const store = await renderNavigator({ watchers: boardsWatchers })
  await go('TypeLocationScreen')
  const listing = { id: '10062', imageId: null, name: 'Loft' }
  await act(async () => void store.dispatch(changeListing({ listing, origin: null })))
  expect(CurrentRoute()).toBe('SignUpScreen')
  await signIn(store, 'guest-3')
  await act(async () => GoBack())
  await waitFor(() => expect(CurrentRoute()).toBe('CreateBoardScreen'))
})

test('a board searches for its activity in the language of the app', async () => {
  const { dispatch, getState } = await drawForGuest()
  const searchActivities = keywordsFor('de-DE')
  await act(async () => void dispatch(getEnvUserSettingsSuccess({ searchActivities })))
  await go('BoardScreen', { externalId: 'board-1-shared' })
  fireEvent.click(await screen.findByTestId('findMoreSpacesBtn'))
  expect(getState().search.filter.keyword).toBe('Geburtstagsfeier')
  await waitFor(() => expect(CurrentRoute()).toBe('SearchScreen'))
  await act(async () => GoBack())
  expect(CurrentRoute()).toBe('BoardScreen')
})

test('a name that only the server knows is refused, and the form stays', async () => {
  const { dispatch } = await drawForGuest()
  const listing = { id: '1', imageId: null, name: 'Loft' }
  await act(async () => void dispatch(changeListing({ listing, origin: null })))
  await go('CreateBoardScreen', { listingId: listing.id, form })
  const known = server.state.boards[0]
  server.state.boards.push({ ...known, _id: 'board-9', name: 'Reunion' })
  await act(async () => void dispatch(describeEvent()))
  typeName('Reunion')
  await press('Create')
  await screen.findByText(/^You have a board with this name/)
  expect([CurrentRoute(), nameField().value]).toEqual(['CreateBoardScreen', 'Reunion'])
  server.state.boards.pop()
})

test('a board of which only the answer was lost has been made', async () => {
  const { dispatch } = await drawForGuest()
  const listing = { id: '1', imageId: null, name: 'Loft' }
  await act(async () => void dispatch(changeListing({ listing, origin: null })))
  await go('CreateBoardScreen', { listingId: listing.id, form })
  await act(async () => void dispatch(describeEvent()))
  typeName('Sunday lunch')
  let isLost = false
  server.control.rewrite('POST /v1/projects/attachments', (body) => {
    if (isLost) return body
    isLost = true
    throw new Error('Lost')
  })
  await press('Create')
  await screen.findByText('Saved to Sunday lunch')
})

test('saving twice in a row closes the form, not the board below it', async () => {
  const { dispatch, getState } = await drawForGuest()
  const externalId = 'board-1-shared'
  await go('BoardScreen', { externalId })
  await waitFor(() => expect(selectIsBoardLoading(getState(), 'board-1-shared')).toBe(false))
  await go('EditBoardScreen', { externalId: 'board-1-shared' })
  await act(async () => void dispatch(writeDescription('Under the stars')))
  await press('Save')
  await press('Save')
  await waitFor(() => expect(CurrentRoute()).toBe('BoardScreen'))
  expect(screen.getByText('Under the stars')).toBeTruthy()
  expect(server.state.boards.find((board) => board.external_id === externalId)).toMatchObject({
    name: 'Rooftop birthday',
    description: 'Under the stars',
  })
})

test('a board that a link opens above the form changes nothing in it, nor is it changed', async () => {
  const { dispatch, getState } = await drawForGuest()
  const isRead = (id: string) => expect(selectBoard(getState(), id)).not.toBeNull()
  await go('BoardScreen', { externalId: 'board-1-shared' })
  await waitFor(() => isRead('board-1-shared'))
  await go('EditBoardScreen', { externalId: 'board-1-shared' })
  await act(async () => void dispatch(writeDescription('By the pool')))
  const other = { externalId: 'board-2-shared' }
  await go('DeepLinkBoardScreen', other)
  await waitFor(() => isRead('board-2-shared'))
  await go('EditBoardScreen', other)
  await act(async () => void dispatch(writeDescription('By the lake', other.externalId)))
  await act(async () => GoBack())
  await act(async () => GoBack())
  await press('Save')
  await waitFor(() => expect(CurrentRoute()).toBe('BoardScreen'))
  const written = server.state.boards.filter(({ description }) => description === 'By the pool')
  expect(written.map(({ external_id }) => external_id)).toEqual(['board-1-shared'])
})

test('a change that fails leaves the form open, with what was typed', async () => {
  const { dispatch, getState } = await drawForGuest()
  await go('BoardScreen', { externalId: 'board-1-shared' })
  await waitFor(() => expect(selectIsBoardLoading(getState(), 'board-1-shared')).toBe(false))
  await go('EditBoardScreen', { externalId: 'board-1-shared' })
  server.control.failNext('/v1/projects', 404)
  await act(async () => void dispatch(writeDescription('Never saved')))
  await press('Save')
  await screen.findByText(/went wrong/)
  expect(CurrentRoute()).toBe('EditBoardScreen')
  expect(screen.getByText('Never saved')).toBeTruthy()

  // A name may have been stored though the answer was lost, and the former one then takes its place.
  const { value: previous } = nameField()
  const stored = () => server.state.boards.find((one) => one.external_id === 'board-1-shared')?.name
  server.control.dropResponses('PUT /v1/projects', 9)
  typeName('Winter party')
  await press('Save')
  await waitFor(() => expect(getState().forms['board/board-1-shared']?.save.outcome).toBe('failed'))
  expect(stored()).toBe('Winter party')
  server.control.reset()
  typeName(previous)
  await press('Save')
  await waitFor(() => expect(stored()).toBe(previous))
})

test('a board that does not load shows nothing of the one before, and another try', async () => {
  await drawForGuest()
  await go('BoardScreen', { externalId: 'board-1-shared' })
  await waitFor(() => expect(screen.getAllByText('Rooftop birthday')).not.toHaveLength(0))

  failEvery('/v1/projects/external_id')
  await go('BoardScreen', { externalId: 'board-2-shared' })
  await waitFor(() => expect(onBoard().getByText('Try again')).toBeTruthy())
  expect(onBoard().queryByText('Rooftop birthday')).toBeNull()

  server.control.reset()
  fireEvent.click(onBoard().getByText('Try again'))
  await waitFor(() => expect(screen.getAllByText('Spring lookbook')).not.toHaveLength(0))
  await waitFor(() => expect(screen.getByText('No saved listings yet')).toBeTruthy())
})

test('a board that was deleted meanwhile leads back', async () => {
  await drawForGuest()
  await go('BoardScreen', { externalId: 'board-gone' })
  fireEvent.click(await screen.findByText('Go back'))
  await waitFor(() => expect(CurrentRoute()).toBe('LandingScreen'))
})

const vote = (attachmentId: string) => ({
  ...shared,
  attachmentId,
  ssoId: 'guest-1',
  listingId: '',
})

test.each([
  ['a vote', (id: string) => submitLikeListingRequest(vote(id))],
  ['a comment', (id: string) => submitCommentListingRequest({ ...vote(id), text: 'Lovely' })],
  ['another name', () => submitEditBoardRequest({ ...shared, changes: { name: 'Party' } })],
])('%s finds that the board is gone', async (_case, write) => {
  const { dispatch } = await drawForGuest()
  await go('BoardScreen', shared)
  await waitFor(() => expect(onBoard().getAllByTestId('boardListingCardCnt')).toHaveLength(3))
  const { boards } = server.state
  server.state.boards = []
  const saved = server.state.attachments.find(({ project_id }) => project_id === 'board-1')
  await act(async () => void dispatch(write(saved!._id)))
  await screen.findByText('Go back')
  server.state.boards = boards
  expect(screen.getAllByText('This board no longer exists.')).not.toHaveLength(0)
})

test.each(['/v1/projects/attachments', '/v1/search/listings'])(
  'a board is not called empty when %s fails',
  async (path) => {
    await drawForGuest()
    failEvery(path)
    await go('BoardScreen', { externalId: 'board-1-shared' })
    await waitFor(() => expect(onBoard().getByText('Try again')).toBeTruthy())
    expect(screen.getAllByText('Rooftop birthday')).not.toHaveLength(0)
    expect(screen.queryByText('No saved listings yet')).toBeNull()
  },
)

test('a board that can not be read again stays as it is', async () => {
  const { dispatch, getState } = await drawForGuest()
  await go('BoardScreen', shared)
  await waitFor(() => expect(onBoard().getAllByTestId('boardListingCardCnt')).toHaveLength(3))
  failEvery('/v1/projects/external_id')
  await act(async () => void dispatch(getBoardRequest(shared)))
  await waitFor(() => expect(selectIsBoardLoading(getState(), shared.externalId)).toBe(false))
  expect(onBoard().queryByText('Try again')).toBeNull()
  expect(onBoard().getAllByTestId('boardListingCardCnt')).toHaveLength(3)
})

test('failed boards are not called none', async () => {
  await drawSignedIn()
  failEvery('/v1/projects')
  await go('BoardsScreen')
  // Two tabs hold the screen.
  const texts = () => screen.getAllByTestId('boardsListContainer').map((list) => list.textContent)
  await waitFor(() => expect(texts()[0]).toContain('Try again'))
  expect(texts().join()).not.toContain('No boards yet')
})

test('a deleted board is left, though nobody has waited for the answer', async () => {
  const { dispatch, getState } = await drawForGuest()
  await go('BoardScreen', { externalId: 'board-1-shared' })
  await waitFor(() => expect(selectBoard(getState(), 'board-1-shared')).toBeTruthy())
  await go('AccountHelpScreen')
  await act(
    async () => void dispatch(deleteBoardSuccess({ externalId: 'board-1-shared', id: 'board-1' })),
  )
  await act(async () => GoBack())
  await waitFor(() => expect(CurrentRoute()).toBe('LandingScreen'))
})

test('a save tells what the server has done, not what was asked for', async () => {
  const store = await drawForGuest()
  await saveListing(store, 'refused', ['nobodys-board', 'board-2'])
  await waitFor(() => expect(screen.getByText(/Saved to/).textContent).toContain('Spring lookbook'))
  await saveListing(store, 'refused too', ['nobodys-board'])
  await waitFor(() => expect(screen.getByText(/went wrong/)).toBeTruthy())
  expect(store.getState().boards.allBoards.allFavBoards.map((entry) => entry.listingId)).toEqual(
    expect.not.arrayContaining(['refused too']),
  )
})

test('a save that is still on its way is not lost to the next one, nor made twice', async () => {
  const store = await drawForGuest()
  const answer = server.control.holdResponses('/v1/projects/attachments/batch')
  await saveListing(store, 'slow', ['board-1'])
  await saveListing(store, 'slow', ['board-1', 'board-2'])
  await saveListing(store, 'other', [])
  answer()
  const isSaved = selectIsListingFavorited('slow')
  await waitFor(() => expect(savedOn('slow')).toEqual(['board-1', 'board-2']))
  await waitFor(() => expect(isSaved(store.getState())).toBe(true))
})

test('Undo takes back what its own toast tells of, and loses nothing that others have said', async () => {
  const store = await drawForGuest()
  const isSaved = () => selectIsListingFavorited('first')(store.getState())
  await saveListing(store, 'first', ['board-1'])
  await waitFor(() => expect(isSaved()).toBe(true))
  const { _id } = server.state.attachments.find(({ value }) => value === 'first')!
  server.state.attachments.push(attach('board-1', _id, 'guest-2', 'COMMENT', { text: 'Lovely' }))

  await saveListing(store, 'first', ['board-1'])
  await screen.findByText('Undo')
  expect(isSaved()).toBe(false)
  await saveListing(store, 'second', ['board-2'])
  fireEvent.click(screen.getByText('Undo'))
  await waitFor(() => expect(isSaved()).toBe(true))
  expect(screen.queryByText('Undo')).toBeNull()
  await waitFor(() => expect(savedOn('second')).toEqual(['board-2']))

  // The heart puts a listing back as well.
  await saveListing(store, 'first', ['board-1'])
  await saveListing(store, 'first', ['board-1'])
  expect(isSaved()).toBe(true)
  expect(savedOn('first')).toEqual(['board-1'])
  expect(savedOn(_id)).toEqual(['board-1'])

  await saveListing(store, 'first', ['board-1'])
  leaveApp()
  await waitFor(() => expect(savedOn('first')).toEqual([]))
  expect(isSaved()).toBe(false)
})

test('a listing that another device has taken off, too, leaves the board and can be saved again', async () => {
  const store = await drawForGuest()
  const { state } = server
  const { id } = listings[12]
  const save = () => saveListing(store, id, ['board-1'])
  await save()
  await waitFor(() => expect(selectIsListingFavorited(id)(store.getState())).toBe(true))
  await go('BoardScreen', shared)
  const cards = () => onBoard().getAllByTestId('boardListingCardCnt')
  await waitFor(() => expect(cards()).toHaveLength(4))

  await save()
  state.attachments = state.attachments.filter(({ value }) => value !== id)
  await act(async () => void store.dispatch(getListingBoardsRequest()))
  const isKnown = () => selectAllFavBoards(store.getState()).some((one) => one.listingId === id)
  await waitFor(() => expect(isKnown()).toBe(false))
  leaveApp()
  await waitFor(() => expect(selectPendingRemovals(store.getState())).toEqual([]))
  expect(cards()).toHaveLength(3)
  await save()
  await waitFor(() => expect(savedOn(id)).toEqual(['board-1']))
})

const invitation = { ...shared, boardId: 'board-1', emails: ['ann@example.com'], message: 'Come' }
type Show = (store: Awaited<ReturnType<typeof drawForGuest>>) => unknown
test.each<[string, RegExp, Show]>([
  ['copies it', /duplicated/, ({ dispatch }) => dispatch(duplicateBoardRequest(shared))],
  ['invites others', /added/, ({ dispatch }) => dispatch(submitInviteRequest(invitation))],
  [
    'passes its link on',
    /How would you/,
    async () => {
      await go('ShareBoardScreen', shared)
      fireEvent.click(screen.getByTestId('shareLinkBtn'))
    },
  ],
])('what was taken off a board is gone when its user %s', async (_case, told, show) => {
  const store = await drawForGuest()
  await go('BoardScreen', shared)
  await waitFor(() => expect(selectBoard(store.getState(), shared.externalId)).toBeTruthy())
  await saveListing(store, 'gone', ['board-1'])
  await waitFor(() => expect(savedOn('gone')).toEqual(['board-1']))
  await saveListing(store, 'gone', ['board-1'])
  await screen.findByText('Undo')
  expect(savedOn('gone')).toEqual(['board-1'])
  await act(async () => void (await show(store)))
  await screen.findByText(told)
  await waitFor(() => expect(savedOn('gone')).toEqual([]))
})

test('the board that has the typed name gets the space of the form', async () => {
  const { dispatch, getState } = await drawForGuest()
  const listing = { id: 'of the form', imageId: null, name: 'Loft' }
  await act(async () => void dispatch(changeListing({ listing, origin: null })))
  await go('CreateBoardScreen', { listingId: listing.id, form })
  const other = { ...listing, id: 'pressed since' }
  await act(async () => void dispatch(changeListing({ listing: other, origin: null })))
  typeName('Spring lookbook')
  await act(async () => void fireEvent.click(screen.getByText(/tap to save this space/)))
  await waitFor(() => expect(selectBoardsActiveListingId(getState())).toBe(listing.id))
  await act(async () => void dispatch(submitListingInBoardsRequest()))
  await waitFor(() => expect(savedOn(listing.id)).toEqual(['board-2']))
  expect(savedOn(other.id)).toEqual([])
})

test('each new board has a form of its own, also above another one', async () => {
  await drawForGuest()
  await go('CreateBoardScreen', { listingId: '1', form: 'newBoard//1' })
  typeName('Sunday lunch')
  await go('DeepLinkBoardScreen', { externalId: 'board-1-shared' })
  await go('CreateBoardScreen', { listingId: '2', form: 'newBoard//2' })
  const fields = () => screen.getAllByLabelText<HTMLInputElement>('Board name*')
  expect(fields().at(-1)?.value).toBe('')
  for (let above = 2; above > 0; above--) await act(async () => GoBack())
  expect(fields()[0].value).toBe('Sunday lunch')
})
