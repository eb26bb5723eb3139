/*
 * Runs the board screens in a real navigator with their watchers, against a test server whose
 * data, failures and delays the tests control. A test usually signs in, loads the boards, opens
 * screens and then acts through clicks or dispatched actions. It checks three places that can
 * disagree: the screen, the store and the server's own records. Answers arrive later, so most
 * checks wait, and those made without waiting show what has to hold at once.
 */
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
import { createAttachment } from 'server/seed/boards'
import { listings } from 'server/seed/listings'
import { boardsWatchers } from './boardsState'
import { submitInviteRequest } from './submitInviteRequest'

const server = forAllTests(startTestServer)

const shared = { externalId: 'board-1-shared' }

/** Hidden tabs, or a board below in the stack, may contain the same texts. */
const onBoard = () => within(screen.getAllByTestId('boardContentCnt').at(-1)!)
/**
 * The high count makes repeated tries of the same request fail too, not just the first.
 */
const failEvery = (path: string) => server.control.failNext(path, 400, 100)

async function signIn(store: Awaited<ReturnType<typeof renderNavigator>>, ssoId: string) {
  const session = await server.signIn(ssoId)
  const credentials = { ssoId, accessToken: session.accessToken }
  // sagaReady goes last, when the session and the credentials are already in the store.
  await act(async () => {
    store.dispatch(setSession(session))
    store.dispatch(postContextToState({ credentials } as never))
    store.dispatch(sagaReady())
  })
}

/**
 * Loads no boards, for tests in which the first load itself has to fail.
 */
async function renderSignedIn() {
  const store = await renderNavigator({ watchers: boardsWatchers })
  await signIn(store, 'guest-1')
  return store
}

async function renderForGuest() {
  const store = await renderSignedIn()
  // Waiting for the boards gives tests a known start: duplicate names can be detected and ticks
  // can be compared with what is already saved.
  await act(async () => void store.dispatch(getAllBoardsRequest()))
  await waitFor(() => expect(store.getState().boards.allBoards.boards).not.toHaveLength(0))
  return store
}

/** Ticks or unticks boards as in the sheet, and closes it. */
async function saveListing(
  store: Awaited<ReturnType<typeof renderForGuest>>,
  id: string,
  boardIds: string[],
) {
  const listing = { id, imageId: 'loft', name: 'Loft' }
  await act(async () => {
    // The listing must be set before the boards are toggled, as the toggles apply to it. A toggle
    // inverts the known state, so the same call made twice first saves the listing and then
    // removes it.
    store.dispatch(changeListing({ listing, origin: null }))
    for (const boardId of boardIds) store.dispatch(toggleSelectedBoard(boardId))
    store.dispatch(submitListingInBoardsRequest())
  })
}

/**
 * Comments are attachments too, and their value is the id of the attachment they belong to. Given
 * such an id, this returns the boards of its comments.
 */
const savedOn = (listingId: string) =>
  server.state.attachments.filter(({ value }) => value === listingId).map((one) => one.project_id)

/** Pending removals are sent then, and can't be undone any more. */
function leaveApp() {
  // The handlers run synchronously while the event is fired, so the mock can be restored right
  // after it and the page counts as visible again.
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden')
  fireEvent(document, new Event('visibilitychange'))
  visibility.mockRestore()
}

const go = (...route: Parameters<typeof Navigate>) => act(async () => Navigate(...route))
/**
 * The key has to equal the one editBoardWorker builds, or the values would land in another form.
 */
const writeDescription = (description: string, externalId = 'board-1-shared') =>
  formEdited({ key: `board/${externalId}`, values: { description } })
/**
 * Tests pass this key to the route, and describeEvent writes to the same one.
 */
const form = 'newBoard//1'
/**
 * Fills the other two fields a new board requires; the name is left for the test to type.
 */
const describeEvent = () =>
  formEdited({ key: form, values: { activity: 'Dinner', location: 'Oakland, CA' } })
const nameField = () => screen.getByLabelText<HTMLInputElement>('Board name*')
const typeName = (value: string) => fireEvent.change(nameField(), { target: { value } })
/** Clicks the button in a form's header. */
const press = async (name: 'Create' | 'Save') => {
  const button = screen.getByRole('button', { name })
  // A fired click reaches an element that is merely marked with aria-disabled, so the wait makes
  // sure that the button really accepts it.
  await waitFor(() => expect(isDisabled(button)).toBe(false))
  await act(async () => void fireEvent.click(button))
}
const isDisabled = (button: HTMLElement) => button.getAttribute('aria-disabled') === 'true'

test('a listing is saved to a new board, whose name must be unique', async () => {
  const { dispatch, getState } = await renderForGuest()
  // This listing is already saved on some board, so the new board adds a second entry for it.
  const [saved] = server.state.attachments
  const listing = { id: saved.value, imageId: null, name: 'Loft' }
  await act(async () => void dispatch(changeListing({ listing, origin: null })))
  await go('CreateBoardScreen', { listingId: listing.id, form })
  // The user taps the heart of another listing, on a page that a link has opened above the form.
  const other = { ...listing, id: '10062' }
  // Changes the active listing, while the form must go on using the one from its route.
  await act(async () => void dispatch(changeListing({ listing: other, origin: null })))
  await act(async () => void dispatch(describeEvent()))
  const create = screen.getByRole('button', { name: 'Create' })

  // Trimmed, this is the name of an existing board, so the form offers that board and Create stays
  // disabled.
  typeName(' Spring lookbook ')
  expect(screen.getByText(/tap to save this space to .Spring lookbook/)).toBeTruthy()
  expect(isDisabled(create)).toBe(true)
  // The comparison respects case, so the lower-case spelling counts as a new name.
  typeName('spring lookbook')
  await press('Create')
  await waitFor(() => expect(CurrentRoute()).not.toBe('CreateBoardScreen'))
  // While the form closes, it doesn't take the new board for a duplicate.
  expect(screen.queryByText(/tap to save this space/)).toBeNull()
  await waitFor(() => expect(screen.getByText('Saved to spring lookbook')).toBeTruthy())

  const { boards, allFavBoards } = getState().boards.allBoards
  expect(boards[0]).toMatchObject({ name: 'spring lookbook', location: 'Oakland, CA' })
  // The entry belongs to the listing of the form, not to the heart tapped afterwards.
  expect(allFavBoards).toContainEqual(
    expect.objectContaining({ listingId: saved.value, boardId: boards[0].id }),
  )

  await go('BoardScreen', { externalId: boards[0].externalId ?? '' })
  await waitFor(() => expect(screen.getByText('Find more dinner spaces')).toBeTruthy())
})

test('a tap on a heart continues after the sign-up, whatever screen it is on', async () => {
  const store = await renderNavigator({ watchers: boardsWatchers })
  await go('TypeLocationScreen')
  const listing = { id: '10062', imageId: null, name: 'Loft' }
  await act(async () => void store.dispatch(changeListing({ listing, origin: null })))
  // Nobody is signed in yet, so the tap leads to the sign-up first.
  expect(CurrentRoute()).toBe('SignUpScreen')
  await signIn(store, 'guest-3')
  // The tap isn't repeated after this; the form has to open from the one made before the sign-up.
  await act(async () => GoBack())
  await waitFor(() => expect(CurrentRoute()).toBe('CreateBoardScreen'))
})

test('a board searches for its activity in the language of the app', async () => {
  const { dispatch, getState } = await renderForGuest()
  // The keywords replace the activity list of the user's settings, so the board's activity is
  // searched by its German name.
  const searchActivities = keywordsFor('de-DE')
  await act(async () => void dispatch(getEnvUserSettingsSuccess({ searchActivities })))
  await go('BoardScreen', { externalId: 'board-1-shared' })
  fireEvent.click(await screen.findByTestId('findMoreSpacesBtn'))
  // Checked without waiting: the click itself has to set the keyword, before the search screen
  // opens.
  expect(getState().search.filter.keyword).toBe('Geburtstagsfeier')
  await waitFor(() => expect(CurrentRoute()).toBe('SearchScreen'))
  await act(async () => GoBack())
  expect(CurrentRoute()).toBe('BoardScreen')
})

test('a duplicate name that only the server knows is rejected, and the form stays open', async () => {
  const { dispatch } = await renderForGuest()
  const listing = { id: '1', imageId: null, name: 'Loft' }
  await act(async () => void dispatch(changeListing({ listing, origin: null })))
  await go('CreateBoardScreen', { listingId: listing.id, form })
  const known = server.state.boards[0]
  // Added after the app has loaded its boards, so the form finds no duplicate and enables Create.
  // Only the server can reject the name.
  server.state.boards.push({ ...known, _id: 'board-9', name: 'Reunion' })
  await act(async () => void dispatch(describeEvent()))
  typeName('Reunion')
  await press('Create')
  await screen.findByText(/^You have a board with this name/)
  expect([CurrentRoute(), nameField().value]).toEqual(['CreateBoardScreen', 'Reunion'])
  // Takes the extra board away again, so that it doesn't stay in the shared server data.
  server.state.boards.pop()
})

test('a board is created even if the response is lost', async () => {
  const { dispatch } = await renderForGuest()
  const listing = { id: '1', imageId: null, name: 'Loft' }
  await act(async () => void dispatch(changeListing({ listing, origin: null })))
  await go('CreateBoardScreen', { listingId: listing.id, form })
  await act(async () => void dispatch(describeEvent()))
  typeName('Sunday lunch')
  // The flag is set before the throw, so just the first answer is lost and later ones pass
  // unchanged.
  let isLost = false
  server.control.rewrite('POST /v1/projects/attachments', (body) => {
    if (isLost) return body
    isLost = true
    throw new Error('Lost')
  })
  await press('Create')
  // The message must appear without a second press, so the retry is up to the app.
  await screen.findByText('Saved to Sunday lunch')
})

test('saving twice in a row closes the form, not the board below it', async () => {
  const { dispatch, getState } = await renderForGuest()
  const externalId = 'board-1-shared'
  await go('BoardScreen', { externalId })
  // The form compares its values with the stored board, so the board has to be loaded before it
  // opens.
  await waitFor(() => expect(selectIsBoardLoading(getState(), 'board-1-shared')).toBe(false))
  await go('EditBoardScreen', { externalId: 'board-1-shared' })
  await act(async () => void dispatch(writeDescription('Under the stars')))
  const save = screen.getByRole('button', { name: 'Save' })
  await press('Save')
  // Clicks the same element again without waiting for the first save to finish.
  fireEvent.click(save)
  // If both clicks closed a screen, the board itself would be gone and another route would be
  // current.
  await waitFor(() => expect(CurrentRoute()).toBe('BoardScreen'))
  expect(screen.getByText('Under the stars')).toBeTruthy()
  // The unchanged name shows that saving the description doesn't overwrite the other values.
  expect(server.state.boards.find((board) => board.external_id === externalId)).toMatchObject({
    name: 'Rooftop birthday',
    description: 'Under the stars',
  })
})

test('the form of a board that a link opens above another form shares no values with it', async () => {
  const { dispatch, getState } = await renderForGuest()
  const expectLoaded = (id: string) => expect(selectBoard(getState(), id)).not.toBeNull()
  await go('BoardScreen', { externalId: 'board-1-shared' })
  await waitFor(() => expectLoaded('board-1-shared'))
  await go('EditBoardScreen', { externalId: 'board-1-shared' })
  // This value stays unsaved while another board and its form open above.
  await act(async () => void dispatch(writeDescription('By the pool')))
  const other = { externalId: 'board-2-shared' }
  await go('DeepLinkBoardScreen', other)
  await waitFor(() => expectLoaded('board-2-shared'))
  await go('EditBoardScreen', other)
  await act(async () => void dispatch(writeDescription('By the lake', other.externalId)))
  // The first step back closes the second form, the next one the board below it, and the first
  // form is on top again.
  await act(async () => GoBack())
  await act(async () => GoBack())
  await press('Save')
  await waitFor(() => expect(CurrentRoute()).toBe('BoardScreen'))
  // Looks through all boards on the server, so the text would also be noticed on the wrong one.
  const changed = server.state.boards.filter(({ description }) => description === 'By the pool')
  expect(changed.map(({ external_id }) => external_id)).toEqual(['board-1-shared'])
})

test('a failed save leaves the form open, with its values', async () => {
  const { dispatch, getState } = await renderForGuest()
  await go('BoardScreen', { externalId: 'board-1-shared' })
  await waitFor(() => expect(selectIsBoardLoading(getState(), 'board-1-shared')).toBe(false))
  await go('EditBoardScreen', { externalId: 'board-1-shared' })
  server.control.failNext('/v1/projects', 404)
  await act(async () => void dispatch(writeDescription('Never saved')))
  await press('Save')
  await screen.findByText(/went wrong/)
  expect(CurrentRoute()).toBe('EditBoardScreen')
  expect(screen.getByText('Never saved')).toBeTruthy()

  // The response is lost, but the name is saved. The user can then change it back to the previous one.
  const { value: previous } = nameField()
  const stored = () => server.state.boards.find((one) => one.external_id === 'board-1-shared')?.name
  // The server carries out the change, but its answers are dropped; the count leaves room for
  // repeated tries.
  server.control.dropResponses('PUT /v1/projects', 9)
  typeName('Winter party')
  await press('Save')
  // The app regards the save as failed although the server has stored the name, which is the
  // mismatch this part is about.
  await waitFor(() => expect(getState().forms['board/board-1-shared']?.save.outcome).toBe('failed'))
  expect(stored()).toBe('Winter party')
  server.control.reset()
  // selectModifiedBoardValues leaves out a name that equals the stored board's. The app must
  // therefore no longer take the previous name for the saved one, or the server would keep "Winter
  // party".
  typeName(previous)
  await press('Save')
  await waitFor(() => expect(stored()).toBe(previous))
})

test('a board that fails to load shows "Try again", and nothing of the previous board', async () => {
  await renderForGuest()
  await go('BoardScreen', { externalId: 'board-1-shared' })
  await waitFor(() => expect(screen.getAllByText('Rooftop birthday')).not.toHaveLength(0))

  // Set after the first board has loaded, so just the second one is affected.
  failEvery('/v1/projects/external_id')
  await go('BoardScreen', { externalId: 'board-2-shared' })
  // Both boards are in the document, so the check is limited to the topmost one.
  await waitFor(() => expect(onBoard().getByText('Try again')).toBeTruthy())
  expect(onBoard().queryByText('Rooftop birthday')).toBeNull()

  // The failures have to end before the click, or the new try would fail as well.
  server.control.reset()
  fireEvent.click(onBoard().getByText('Try again'))
  await waitFor(() => expect(screen.getAllByText('Spring lookbook')).not.toHaveLength(0))
  // This board has no listings, and the text for that may appear once the load has succeeded.
  await waitFor(() => expect(screen.getByText('No saved listings yet')).toBeTruthy())
})

test('a deleted board offers to go back', async () => {
  await renderForGuest()
  // The server knows no board with this id, so the screen opens without anything to show.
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

// Three different writes must lead to the same result; the third needs no attachment and ignores
// the id.
test.each([
  ['a vote', (id: string) => submitLikeListingRequest(vote(id))],
  ['a comment', (id: string) => submitCommentListingRequest({ ...vote(id), text: 'Lovely' })],
  ['another name', () => submitEditBoardRequest({ ...shared, changes: { name: 'Party' } })],
])('%s shows that the board was deleted', async (_case, write) => {
  const { dispatch } = await renderForGuest()
  await go('BoardScreen', shared)
  await waitFor(() => expect(onBoard().getAllByTestId('boardListingCardCnt')).toHaveLength(3))
  const { boards } = server.state
  // The boards vanish after the screen has loaded, so the write is what reveals the deletion. The
  // attachments remain and provide a real id for it.
  server.state.boards = []
  const saved = server.state.attachments.find(({ project_id }) => project_id === 'board-1')
  await act(async () => void dispatch(write(saved!._id)))
  await screen.findByText('Go back')
  // Put back before the last check, so a failure there doesn't leave the server without boards.
  server.state.boards = boards
  expect(screen.getAllByText('This board no longer exists.')).not.toHaveLength(0)
})

// A board needs both its attachments and the details of the listings, so either request can fail
// while the board itself loads.
test.each(['/v1/projects/attachments', '/v1/search/listings'])(
  'a board is not shown as empty when %s fails',
  async (path) => {
    await renderForGuest()
    failEvery(path)
    await go('BoardScreen', { externalId: 'board-1-shared' })
    await waitFor(() => expect(onBoard().getByText('Try again')).toBeTruthy())
    // The name is shown, which proves that just the listings are missing.
    expect(screen.getAllByText('Rooftop birthday')).not.toHaveLength(0)
    expect(screen.queryByText('No saved listings yet')).toBeNull()
  },
)

test('a board stays as it is when a refetch fails', async () => {
  const { dispatch, getState } = await renderForGuest()
  await go('BoardScreen', shared)
  await waitFor(() => expect(onBoard().getAllByTestId('boardListingCardCnt')).toHaveLength(3))
  failEvery('/v1/projects/external_id')
  await act(async () => void dispatch(getBoardRequest(shared)))
  // Without this wait, the next check could pass merely because the failure hasn't arrived yet.
  await waitFor(() => expect(selectIsBoardLoading(getState(), shared.externalId)).toBe(false))
  expect(onBoard().queryByText('Try again')).toBeNull()
  expect(onBoard().getAllByTestId('boardListingCardCnt')).toHaveLength(3)
})

test('boards that fail to load are not shown as "No boards yet"', async () => {
  await renderSignedIn()
  // Must come before the first load, which is why this test doesn't use renderForGuest.
  failEvery('/v1/projects')
  await go('BoardsScreen')
  // Two tabs contain the screen.
  const texts = () => screen.getAllByTestId('boardsListContainer').map((list) => list.textContent)
  await waitFor(() => expect(texts()[0]).toContain('Try again'))
  // Joins the texts of both tabs, so neither may show the empty message.
  expect(texts().join()).not.toContain('No boards yet')
})

test('the screen of a deleted board closes, even if another one covered it at the time of the response', async () => {
  const { dispatch, getState } = await renderForGuest()
  await go('BoardScreen', { externalId: 'board-1-shared' })
  await waitFor(() => expect(selectBoard(getState(), 'board-1-shared')).toBeTruthy())
  await go('AccountHelpScreen')
  // The success action is dispatched directly, as if the answer arrived while the help screen was
  // on top.
  await act(
    async () => void dispatch(deleteBoardSuccess({ externalId: 'board-1-shared', id: 'board-1' })),
  )
  await act(async () => GoBack())
  // One step back would uncover the board, but its screen has to close itself and uncover the one
  // below.
  await waitFor(() => expect(CurrentRoute()).toBe('LandingScreen'))
})

test('a save shows what the server has changed, not what was requested', async () => {
  const store = await renderForGuest()
  // The server refuses the first board and accepts the second, so the message may name just the
  // latter.
  await saveListing(store, 'refused', ['nobodys-board', 'board-2'])
  await waitFor(() => expect(screen.getByText(/Saved to/).textContent).toContain('Spring lookbook'))
  await saveListing(store, 'refused too', ['nobodys-board'])
  await waitFor(() => expect(screen.getByText(/no longer exists/)).toBeTruthy())
  // The matcher passes when the list doesn't contain the refused listing.
  expect(store.getState().boards.allBoards.allFavBoards.map((entry) => entry.listingId)).toEqual(
    expect.not.arrayContaining(['refused too']),
  )
})

test('a pending save is neither cancelled nor repeated by the next one', async () => {
  const store = await renderForGuest()
  // Keeps the saves unanswered until all three submissions below have been made.
  const releaseResponses = server.control.holdRequests('/v1/projects/attachments/batch')
  await saveListing(store, 'slow', ['board-1'])
  // The app doesn't know of the first save yet, so board-1 is ticked again here, not unticked. It
  // must still be stored once.
  await saveListing(store, 'slow', ['board-1', 'board-2'])
  // An empty submission for another listing must not cancel the two that are waiting.
  await saveListing(store, 'other', [])
  releaseResponses()
  const isSaved = selectIsListingFavorited('slow')
  await waitFor(() => expect(savedOn('slow')).toEqual(['board-1', 'board-2']))
  await waitFor(() => expect(isSaved(store.getState())).toBe(true))
})

test('Undo reverts the change of its own toast, and keeps the comments of others', async () => {
  const store = await renderForGuest()
  const isSaved = () => selectIsListingFavorited('first')(store.getState())
  await saveListing(store, 'first', ['board-1'])
  await waitFor(() => expect(isSaved()).toBe(true))
  const { _id } = server.state.attachments.find(({ value }) => value === 'first')!
  // Another guest's comment refers to the attachment by its id, so it would lose its target if the
  // attachment were deleted and created anew.
  server.state.attachments.push(
    createAttachment('board-1', _id, 'guest-2', 'COMMENT', { text: 'Lovely' }),
  )

  // The listing is known to be on the board, so the same call now removes it. The app hides it at
  // once and offers Undo.
  await saveListing(store, 'first', ['board-1'])
  await screen.findByText('Undo')
  expect(isSaved()).toBe(false)
  // A later save shows its own message, and Undo must still refer to the first listing.
  await saveListing(store, 'second', ['board-2'])
  await screen.findByText('Saved to Spring lookbook')
  fireEvent.click(screen.getByText('Undo'))
  await waitFor(() => expect(isSaved()).toBe(true))
  expect(screen.queryByText('Undo')).toBeNull()
  await waitFor(() => expect(savedOn('second')).toEqual(['board-2']))

  // Saving the listing again restores it, too.
  await saveListing(store, 'first', ['board-1'])
  // The call before this one has removed the listing; this one saves it again while that removal
  // is still pending.
  await saveListing(store, 'first', ['board-1'])
  expect(isSaved()).toBe(true)
  expect(savedOn('first')).toEqual(['board-1'])
  // The comment is still there, together with a single attachment, so the original was kept and
  // not doubled.
  expect(savedOn(_id)).toEqual(['board-1'])

  await saveListing(store, 'first', ['board-1'])
  await screen.findAllByText('Undo')
  // Leaving the page sends the last removal, after which Undo has to disappear.
  act(leaveApp)
  await waitFor(() => expect(screen.queryByText('Undo')).toBeNull())
  await waitFor(() => expect(savedOn('first')).toEqual([]))
  expect(isSaved()).toBe(false)
})

test('a listing that another device has removed as well leaves the board and can be saved again', async () => {
  const store = await renderForGuest()
  const { state } = server
  // A listing from the seed data, because the board has to show a card for it.
  const { id } = listings[12]
  const save = () => saveListing(store, id, ['board-1'])
  await save()
  await waitFor(() => expect(selectIsListingFavorited(id)(store.getState())).toBe(true))
  await go('BoardScreen', shared)
  const cards = () => onBoard().getAllByTestId('boardListingCardCnt')
  // Three cards come from the seed data, the fourth is the listing just saved.
  await waitFor(() => expect(cards()).toHaveLength(4))

  // The app's own removal is still pending and has already hidden the card when the server loses
  // the attachment to the other device.
  const removeOnBothDevices = async () => {
    await save()
    expect(cards()).toHaveLength(3)
    state.attachments = state.attachments.filter(({ value }) => value !== id)
  }
  // The pending removal must be settled even though the server has nothing left to delete, and the
  // card must not come back.
  const sendRemoval = async () => {
    leaveApp()
    await waitFor(() => expect(selectPendingRemovals(store.getState())).toEqual([]))
    expect(cards()).toHaveLength(3)
  }

  await removeOnBothDevices()
  // In this first case, a refetch tells the app of the other removal before its own is sent.
  await act(async () => void store.dispatch(getListingBoardsRequest()))
  const isKnown = () => selectAllFavBoards(store.getState()).some((one) => one.listingId === id)
  await waitFor(() => expect(isKnown()).toBe(false))
  await sendRemoval()
  // Has to tick the board; if the app still took the listing for saved, this call would remove it
  // instead.
  await save()
  await waitFor(() => expect(savedOn(id)).toEqual(['board-1']))

  // This time, the app learns of the other removal only from the response to its own.
  await act(async () => void store.dispatch(getBoardRequest(shared)))
  // The fourth card is back after the refetch, so the second case starts from the same state as
  // the first.
  await waitFor(() => expect(cards()).toHaveLength(4))
  await removeOnBothDevices()
  await sendRemoval()

  // If the app can't look for a new attachment, the removal from another board still counts.
  await saveListing(store, id, ['board-1', 'board-2'])
  await waitFor(() => expect(savedOn(id)).toHaveLength(2))
  await waitFor(() => expect(selectIsListingFavorited(id)(store.getState())).toBe(true))
  // Both boards are known to contain the listing, so this call removes it from both.
  await saveListing(store, id, ['board-1', 'board-2'])
  // The other device removes it from board-1 alone, so just that part of the app's own removal
  // finds nothing.
  state.attachments = state.attachments.filter(
    ({ value, project_id }) => value !== id || project_id !== 'board-1',
  )
  // The app can't check whether board-1 has a new attachment for the listing.
  server.control.failNext('/v1/projects/attachments/collaborator', 400)
  leaveApp()
  await waitFor(() => expect(selectPendingRemovals(store.getState())).toEqual([]))
  const known = selectAllFavBoards(store.getState()).filter((one) => one.listingId === id)
  // The unchecked entry of board-1 is kept, while that of board-2 is dropped because its removal
  // went through.
  expect(known.map(({ boardId }) => boardId)).toEqual(['board-1'])
})

const invitation = { ...shared, boardId: 'board-1', emails: ['ann@example.com'], message: 'Come' }
type Show = (store: Awaited<ReturnType<typeof renderForGuest>>) => unknown
// Each case pairs an action that lets the user or others see the board anew with the text that
// proves the action has happened.
test.each<[string, RegExp, Show]>([
  ['duplicates the board', /duplicated/, ({ dispatch }) => dispatch(duplicateBoardRequest(shared))],
  ['invites others', /added/, ({ dispatch }) => dispatch(submitInviteRequest(invitation))],
  [
    'shares the link',
    /How would you/,
    async () => {
      await go('ShareBoardScreen', shared)
      fireEvent.click(screen.getByTestId('shareLinkBtn'))
    },
  ],
])('a pending removal is sent when the user %s', async (_case, expected, show) => {
  const store = await renderForGuest()
  await go('BoardScreen', shared)
  await waitFor(() => expect(selectBoard(store.getState(), shared.externalId)).toBeTruthy())
  await saveListing(store, 'gone', ['board-1'])
  // The server knows it first. Until the app does, too, the next change would save the listing again.
  await waitFor(() => expect(selectIsListingFavorited('gone')(store.getState())).toBe(true))
  await saveListing(store, 'gone', ['board-1'])
  await screen.findByText('Undo')
  // The removal is pending: Undo is offered, and the server still has the listing.
  expect(savedOn('gone')).toEqual(['board-1'])
  // Awaits the result, since sharing opens a screen first while the other two cases just dispatch.
  await act(async () => void (await show(store)))
  // Undo must be gone right after the action, because the removal can no longer be reverted.
  expect(screen.queryByText('Undo')).toBeNull()
  await screen.findByText(expected)
  await waitFor(() => expect(savedOn('gone')).toEqual([]))
})

test('the listing of the form can be saved to the existing board that has the entered name', async () => {
  const { dispatch, getState } = await renderForGuest()
  const listing = { id: 'of the form', imageId: null, name: 'Loft' }
  await act(async () => void dispatch(changeListing({ listing, origin: null })))
  await go('CreateBoardScreen', { listingId: listing.id, form })
  // Another heart is tapped while the form is open, which makes that listing the active one.
  const other = { ...listing, id: 'pressed since' }
  await act(async () => void dispatch(changeListing({ listing: other, origin: null })))
  // The exact name of an existing board, so the form offers to save the listing there.
  typeName('Spring lookbook')
  await act(async () => void fireEvent.click(screen.getByText(/tap to save this space/)))
  // The tap must switch the active listing back to that of the form, or the submission would save
  // the other one.
  await waitFor(() => expect(selectBoardsActiveListingId(getState())).toBe(listing.id))
  // No board is toggled here, so the tap on the offer has to have ticked board-2 already.
  await act(async () => void dispatch(submitListingInBoardsRequest()))
  await waitFor(() => expect(savedOn(listing.id)).toEqual(['board-2']))
  expect(savedOn(other.id)).toEqual([])
})

test('each new board has a form of its own, even above another one', async () => {
  await renderForGuest()
  await go('CreateBoardScreen', { listingId: '1', form: 'newBoard//1' })
  typeName('Sunday lunch')
  // A board lies between the two forms, so the second one opens far above the first.
  await go('DeepLinkBoardScreen', { externalId: 'board-1-shared' })
  await go('CreateBoardScreen', { listingId: '2', form: 'newBoard//2' })
  // Covered screens stay in the document, so the fields come in stack order with the topmost last.
  const fields = () => screen.getAllByLabelText<HTMLInputElement>('Board name*')
  expect(fields().at(-1)?.value).toBe('')
  // Two steps: the first closes the upper form, the second the board beneath it.
  for (let above = 2; above > 0; above--) await act(async () => GoBack())
  // The text typed at the start must have survived the other form.
  expect(fields()[0].value).toBe('Sunday lunch')
})
