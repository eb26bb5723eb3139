/*
 * Runs the board screens with a real store and navigator against a test server, and checks that
 * what the user sees, what the store holds and what the server has saved agree. The screen tests
 * begin with `renderFor`, then navigate, fire events and wait for the outcome. Many of them steer
 * timing through `server.control`, which holds, fails or rewrites responses, so the order of hold,
 * action and release matters. The tables at the end call the validation and menu functions
 * directly, without rendering.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import {
  changeListing,
  getAllBoardsRequest,
  getListingBoardsRequest,
  submitListingInBoardsRequest,
  toggleSelectedBoard,
  updateSelectedListings,
} from 'app/records/boards/allBoardsSlice'
import {
  submitCreateBoardRequest,
  submitEditBoardRequest,
} from 'app/records/boards/boardFormActions'
import { duplicateBoardRequest, getBoardRequest } from 'app/records/boards/boardSlice'
import {
  selectAllFavBoards,
  selectBoard,
  selectBoardCollaborators,
  selectIsBoardDuplicated,
  selectIsBoardLoading,
  selectPendingRemovals,
} from 'app/records/boards/boardsSelectors'
import { flushRemovals } from 'app/records/boards/savedListingChange'
import { sagaReady, setSession } from 'app/screens/Auth/authSlice'
import { selectForm } from 'app/services/forms/formsSlice'
import { startTestServer } from 'app/services/startTestServer'
import { getProfileSuccess } from 'app/session/profilesSlice'
import { postContextToState } from 'app/session/userSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { forAllTests } from 'server/forAllTests'
import { createAttachment } from 'server/seed/boards'
import { createState } from 'server/state'
import { getModalContentItems } from './board/BoardMenuBottomSheet'
import { boardsWatchers } from './boardsState'
import { getEmailsError, getInviteMessageError } from './sharing/useAddCollaboratorsValidations'
import { submitInviteRequest } from './submitInviteRequest'

const server = forAllTests(startTestServer)
// Assigning into the existing object keeps `server.state` the same reference for the server and
// the tests, while its contents start afresh for each test. Changes made through `server.control`
// are not undone here.
beforeEach(() => Object.assign(server.state, createState()))

/**
 * Signs the user in on the server first, so that the store gets an access token the server has
 * issued. `sagaReady` is dispatched last because `useBoardFocus` requests nothing before it, and
 * the first requests then find the session in place.
 */
async function renderFor(userId: string) {
  const store = await renderNavigator({ watchers: boardsWatchers })
  const session = await server.signIn(userId)
  const credentials = { ssoId: userId, accessToken: session.accessToken }
  await act(async () => {
    store.dispatch(setSession(session))
    store.dispatch(postContextToState({ credentials } as never))
    store.dispatch(sagaReady())
  })
  return store
}

/**
 * The async `act` lets effects and resolved promises settle before the next step looks at the
 * screen.
 */
const go = (...route: Parameters<typeof Navigate>) => act(async () => Navigate(...route))
const birthday = { externalId: 'board-1-shared' }
/**
 * A function rather than a constant, so that each use finds the first card as it is rendered at
 * that moment.
 */
const card = () => within(screen.getAllByTestId('boardListingCardCnt')[0])
const press = (element: HTMLElement) => act(async () => void fireEvent.click(element))
/**
 * Reads the attachments anew on each call, since some tests replace the whole array on the server.
 */
const ofKind = (kind: string) => server.state.attachments.filter(({ ns }) => ns === kind)

test('an invited user joins, votes and comments', async () => {
  const { getState } = await renderFor('host-1')
  await go('BoardScreen', { ...birthday, projectInviteId: 'invite-theo' })
  // The invitation is valid only after the server has verified it.
  await waitFor(() => expect(screen.getByText("Join Maya's board")).toBeTruthy())
  // Before joining, a press must not vote: the server still has just the one upvote it was seeded
  // with.
  await press(card().getByTestId('likeListingBtn'))
  expect(ofKind('UPVOTE')).toHaveLength(1)

  await press(await screen.findByText('Join board'))
  const members = () => selectBoardCollaborators(getState(), birthday.externalId)
  await waitFor(() => expect(members().map(({ ssoId }) => ssoId)).toContain('host-1'))
  await press(card().getByTestId('likeListingBtn'))
  // The label is read right after the press, but the server's count is waited for. Both go from 1
  // to 2.
  expect(card().getByTestId('numberOfLikesLbl').textContent).toBe('2')
  await waitFor(() => expect(ofKind('UPVOTE')).toHaveLength(2))

  // A downvote removes the user's upvote.
  await waitFor(() =>
    expect(card().getByTestId('dislikeListingBtn').getAttribute('aria-disabled')).not.toBe('true'),
  )
  // `ReactionButton` ignores presses while a reaction is being sent, so without the wait above
  // this one could be lost. Upvotes then fall from 2 to 1, and downvotes rise from 1 to 2.
  await press(card().getByTestId('dislikeListingBtn'))
  await waitFor(() => expect(ofKind('DOWNVOTE')).toHaveLength(2))
  expect(card().getByTestId('numberOfLikesLbl').textContent).toBe('1')
  expect(ofKind('UPVOTE')).toHaveLength(1)

  await press(card().getByTestId('commentListingBtn'))
  fireEvent.change(screen.getByTestId('addCommentTxt'), { target: { value: 'Nice' } })
  // The first try fails outright and saves nothing. The text must stay in the field so that the
  // user can send it again.
  server.control.failNext('POST /v1/projects/attachments', 404)
  await press(screen.getByTestId('sendMessageBtn'))
  await waitFor(() => expect(screen.getByText(/went wrong/)).toBeTruthy())
  expect(screen.getByTestId('addCommentTxt')).toHaveProperty('value', 'Nice')
  // The retry reaches the server, and only its response is lost.
  server.control.rewrite('/v1/projects/attachments', (body) => {
    // Throws only if the latest request is a POST. The lookup that `addOnce` makes after a lost
    // response can therefore still read the board and find the comment there, instead of posting
    // it twice.
    if (server.control.requests.at(-1)?.method === 'POST') throw new Error('Lost')
    return body
  })
  // Both events share one `act`, so the field changes while the comment is still on its way.
  // "Nice" is sent, the field then holds "Nice light", and after the response only "light" is
  // left.
  await act(async () => {
    fireEvent.click(screen.getByTestId('sendMessageBtn'))
    fireEvent.change(screen.getByTestId('addCommentTxt'), { target: { value: 'Nice light' } })
  })
  await waitFor(() => expect(card().getByText('3 comments')).toBeTruthy())
  // The text that was added during the request becomes the next comment.
  await waitFor(() => expect(screen.getByTestId('addCommentTxt')).toHaveProperty('value', 'light'))
  // Takes the rewrite away again, as the setup before each test renews only the state.
  server.control.reset()
})

test('a comment on a listing that another member has removed shows that, and keeps its text', async () => {
  await renderFor('guest-1')
  await go('BoardScreen', birthday)
  await press((await screen.findAllByTestId('commentListingBtn'))[0])
  fireEvent.change(screen.getByTestId('addCommentTxt'), { target: { value: 'Lovely' } })
  const { attachments } = server.state
  // Memberships stay, so the user may still comment and only the listing is gone. `filter` returns
  // a new array, which leaves the original intact for restoring it at the end.
  server.state.attachments = attachments.filter(({ ns }) => ns === 'COLLABORATOR')
  await press(screen.getByTestId('sendMessageBtn'))
  await screen.findByText('This space is no longer on the board.')
  expect(screen.getByTestId('addCommentTxt')).toHaveProperty('value', 'Lovely')
  expect(screen.queryByText(/went wrong/)).toBeNull()
  server.state.attachments = attachments
})

test('a vote stays if its response arrives during a refetch of the board', async () => {
  const { dispatch, getState } = await renderFor('guest-1')
  const isLoading = () => selectIsBoardLoading(getState(), birthday.externalId)
  await go('BoardScreen', birthday)
  await waitFor(() => expect(isLoading()).toBe(false))
  // Empties the log of requests, so that the wait for the listings request below can't be
  // satisfied by the first load.
  server.control.requests.length = 0
  // The votes are fetched before the listings.
  const releaseResponses = server.control.holdRequests('/v1/search/listings')
  await act(async () => void dispatch(getBoardRequest(birthday)))
  await waitFor(() => expect(server.control.received('/v1/search/listings')).not.toHaveLength(0))
  await press(card().getByTestId('likeListingBtn'))
  // The vote is complete while the refetch still waits for its listings. That refetch already
  // holds the votes from before, so taking them over unchanged would set the count back from 2 to
  // 1.
  await waitFor(() => expect(getState().boards.reactions.isLoading).toBe(false))
  releaseResponses()
  await waitFor(() => expect(isLoading()).toBe(false))
  expect(card().getByTestId('numberOfLikesLbl').textContent).toBe('2')
})

test('a listing that another member has saved in the meantime is not saved twice', async () => {
  const { dispatch } = await renderFor('guest-1')
  const saved = () => ofKind('FAV_BOARD').filter(({ value }) => value === '10030')
  await act(async () => {
    dispatch(changeListing({ listing: { id: '10030', imageId: null, name: '' }, origin: null }))
    dispatch(toggleSelectedBoard('board-1'))
  })
  // Added after the board was ticked, and directly on the server, so the store doesn't know that
  // the listing is already saved there.
  server.state.attachments.push(createAttachment('board-1', '10030', 'guest-2'))
  await act(async () => {
    dispatch(submitListingInBoardsRequest())
    // A second save that doesn't happen gives nothing to wait for, so the test allows a fixed time
    // in which it could have arrived.
    await new Promise((resolve) => setTimeout(resolve, 200))
  })
  expect(saved()).toHaveLength(1)
})

/**
 * Distance from the moment of unticking, large enough that the time the test itself takes can't
 * change which of the two came first.
 */
const MINUTE = 60_000

// The third column says when the other member saved the listing again, relative to now:
// `undefined` means not at all, a negative value before it was unticked, a positive one after. The
// last column says whether the store learns of the new attachment before the removal is sent.
test.each([
  ['removed in the meantime', 'can be unticked', undefined, false],
  ['removed and saved again', 'can be unticked', -MINUTE, false],
  ['saved again since it was unticked', 'stays', MINUTE, false],
  ['saved again since, before a refetch,', 'stays', MINUTE, true],
])('a listing that another member has %s %s', async (_case, outcome, savedAfter, isRefetched) => {
  const { dispatch, getState } = await renderFor('guest-1')
  await act(async () => void dispatch(getListingBoardsRequest()))
  await waitFor(() => expect(selectAllFavBoards(getState())).not.toEqual([]))
  const [{ id, listingId, boardId }] = selectAllFavBoards(getState())
  const listing = { id: listingId ?? '', imageId: null, name: '' }
  // Created in every case because the expectations need its id, but it reaches the server only if
  // the case has a time for it.
  const savedAgain = createAttachment(boardId ?? '', listing.id, 'guest-2')
  // The order matters: the listing is chosen, its present boards are selected, and only then does
  // the toggle untick one of them. Submitting leaves a pending removal, which `flushRemovals`
  // sends further down.
  await act(async () => {
    dispatch(changeListing({ listing, origin: null }))
    dispatch(updateSelectedListings(listing))
    dispatch(toggleSelectedBoard(boardId ?? ''))
    dispatch(submitListingInBoardsRequest())
  })
  // Plays the other member, who removes the very attachment that the pending removal refers to.
  server.state.attachments = server.state.attachments.filter(({ _id }) => _id !== id)
  if (savedAfter !== undefined) {
    // The time decides the outcome. With -60,000 ms the attachment is older than the unticking and
    // goes as well, and with +60,000 ms it is newer and must survive.
    const created = new Date(Date.now() + savedAfter).toISOString()
    server.state.attachments.push({ ...savedAgain, created })
  }
  const knownIds = () => selectAllFavBoards(getState()).map((one) => one.id)
  if (isRefetched) {
    await act(async () => void dispatch(getListingBoardsRequest()))
    await waitFor(() => expect(knownIds()).toContain(savedAgain._id))
  }
  await act(async () => void dispatch(flushRemovals(boardId)))
  await waitFor(() => expect(selectPendingRemovals(getState())).toEqual([]))
  // The store and the server are both compared with this list, so neither may keep an attachment
  // that the other has dropped.
  const remaining = outcome === 'stays' ? [savedAgain._id] : []
  const known = selectAllFavBoards(getState()).filter((one) => one.listingId === listingId)
  expect(known.map((one) => one.id)).toEqual(remaining)
  const saved = ofKind('FAV_BOARD').filter(({ value }) => value === listingId)
  expect(saved.map(({ _id }) => _id)).toEqual(remaining)
  expect(screen.queryByText(/went wrong/)).toBeNull()
})

// The first id is made up, while the second is the one that the first test uses for a different
// board.
test.each(['nobody', 'invite-theo'])('the invitation "%s" opens no other board', async (id) => {
  const { getState } = await renderFor('host-1')
  await go('BoardScreen', { externalId: 'board-2-shared', projectInviteId: id })
  // That no sheet appears means something only once the invitation has been sent for checking and
  // the board has loaded. Before that, it would be missing in any case.
  await waitFor(() => expect(server.control.received('/v1/action-store')).not.toHaveLength(0))
  await waitFor(() =>
    expect(selectBoard(getState(), 'board-2-shared')?.name).toBe('Spring lookbook'),
  )
  expect(screen.queryByText('Join board')).toBeNull()
})

test('a second attempt to duplicate a board offers the first copy', async () => {
  const { dispatch, getState } = await renderFor('host-1')
  await go('BoardScreen', birthday)
  await waitFor(() => expect(selectBoard(getState(), birthday.externalId)).not.toBeNull())
  await act(async () => void dispatch(duplicateBoardRequest({ externalId: birthday.externalId })))
  await waitFor(() => expect(screen.getByText('Copy of Rooftop birthday')).toBeTruthy())
  await act(async () => void dispatch(duplicateBoardRequest({ externalId: birthday.externalId })))
  await waitFor(() => expect(selectIsBoardDuplicated(getState(), birthday.externalId)).toBe(true))

  // The copy is offered once, not again when the user returns to the board.
  await press(await screen.findByTestId('cancelBtn'))
  // Leaving and coming back focuses the board again. By then the mark of the failed attempt must
  // be cleared, or the sheet would open a second time.
  await go('AccountHelpScreen')
  await act(async () => GoBack())
  await waitFor(() => expect(selectIsBoardDuplicated(getState(), birthday.externalId)).toBe(false))
  expect(screen.queryByText('See it now')).toBeNull()

  // With the mark cleared, a new attempt sets it again, and so the sheet opens again. Of the three
  // boards at the end, one is the copy, however many attempts were made.
  await act(async () => void dispatch(duplicateBoardRequest({ externalId: birthday.externalId })))
  await press(await screen.findByText('See it now'))
  await waitFor(() => expect(screen.getAllByText('Copy of Rooftop birthday')).not.toHaveLength(0))
  expect(server.state.boards).toHaveLength(3)
})

test('a late response to invitations does not close a form that was opened later', async () => {
  const { dispatch, getState } = await renderFor('guest-1')
  await act(async () => void dispatch(getAllBoardsRequest()))
  await act(async () => {
    dispatch(changeListing({ listing: { id: '1', imageId: null, name: 'Loft' }, origin: null }))
    // `as const` keeps the key a literal type instead of widening it to `string`.
    const form = { key: 'newBoard//1', listingId: '1' } as const
    dispatch(submitCreateBoardRequest({ ...form, values: { name: 'Lunch' } }))
  })
  // No form is open to take the new board, so it remains in the store. `useShareBoard` has to
  // clear it before it opens the share screen, which is why no "Saved to" text may show
  // afterwards.
  await waitFor(() => expect(getState().boards.allBoards.justCreatedBoard).not.toBeNull())

  await go('BoardScreen', birthday)
  await press((await screen.findAllByRole('button', { name: 'Share board' }))[0])
  expect(screen.queryByText(/^Saved to/)).toBeNull()

  const invited = { boardId: 'board-1', ...birthday }
  await go('AddCollaboratorsScreen', invited)
  // The response is held before the press and released only after the form has closed, so it is
  // certain to come late. The comma after the address completes the entry.
  const sendAndLeave = async (email: string) => {
    const field = screen.getByTestId('enterEmailInput')
    await act(async () => void fireEvent.change(field, { target: { value: `${email}, ` } }))
    const releaseResponses = server.control.holdRequests('/v1/projects/board-1/invite')
    await press(screen.getByRole('button', { name: 'Send' }))
    await act(async () => GoBack())
    releaseResponses()
  }
  await sendAndLeave('ada@example.com')
  await screen.findByText('Collaborator')
  await go('AddCollaboratorsScreen', invited)
  // The form is open again for the same board, and the response to the earlier invitation must not
  // close it.
  expect(CurrentRoute()).toBe('AddCollaboratorsScreen')

  server.control.failNext('/v1/projects/board-1/invite', 404)
  await sendAndLeave('bob@example.com')
  // The open form belongs to another board when the failure arrives. The message therefore has to
  // name the form that it comes from.
  await go('AddCollaboratorsScreen', { boardId: 'board-2', externalId: 'board-2-shared' })
  await screen.findByText(/^Add collaborators: Your invites could not be sent/)
})

test('a late response to invitations closes their own form, not the screen above it', async () => {
  const { getState } = await renderFor('guest-1')
  // A link opens the board above the tabs, so its forms open there, too.
  await go('DeepLinkBoardScreen', birthday)
  await waitFor(() => expect(selectBoard(getState(), birthday.externalId)).not.toBeNull())
  await go('AddCollaboratorsScreen', { boardId: 'board-1', ...birthday })
  const field = screen.getByTestId('enterEmailInput')
  await act(async () => void fireEvent.change(field, { target: { value: 'ada@example.com, ' } }))
  const releaseResponses = server.control.holdRequests('/v1/projects/board-1/invite')
  await press(screen.getByRole('button', { name: 'Send' }))
  await go('AccountHelpScreen')
  releaseResponses()
  await screen.findByText('Collaborator')
  expect(CurrentRoute()).toBe('AccountHelpScreen')
  // Going back from the help screen must skip the invitation form. It was closed underneath,
  // without taking away the screen that the user was looking at.
  await act(async () => GoBack())
  await waitFor(() => expect(CurrentRoute()).toBe('DeepLinkBoardScreen'))
})

// The two forms lead to different branches of `useOpenListingOfBoard`. A form above the tabs puts
// the board at root index 2, which is enough by itself. With a form in a tab the index is 1, and
// the open form decides.
test.each([
  ['above the tabs', ['AccountEditScreen']],
  ['in a tab', ['CreateBoardScreen', { listingId: '1', form: 'newBoard//1' }]],
] as [string, Parameters<typeof Navigate>][])(
  'a listing opens above its board, which a link has opened above a form %s',
  async (_place, form) => {
    await renderFor('guest-1')
    await go(...form)
    await go('DeepLinkBoardScreen', birthday)
    await screen.findAllByTestId('boardListingCardCnt')
    await press(card().getByTestId('listingCardCnt'))
    expect(CurrentRoute()).toBe('ListingScreenMessages')
    // Goes back twice and expects the board first and then the form, which shows that opening the
    // listing closed neither.
    for (const below of ['DeepLinkBoardScreen', form[0]]) {
      await act(async () => GoBack())
      expect(CurrentRoute()).toBe(below)
    }
  },
)

test('the owner of a new board can not be invited, though its members were never loaded', async () => {
  const { dispatch } = await renderFor('guest-1')
  // The address comes from the user's own profile. The board screen is never opened here, so the
  // list of members can't supply it.
  const me = { SSOid: 'guest-1', email: 'maya@example.com' }
  await act(async () => void dispatch(getProfileSuccess({ data: { me }, message: '' })))
  await go('AddCollaboratorsScreen', { boardId: 'board-2', externalId: 'board-2-shared' })
  const field = screen.getByTestId('enterEmailInput')
  await act(async () => void fireEvent.change(field, { target: { value: 'maya@example.com, ' } }))
  expect(screen.getByTestId('enterEmailInputError').textContent).toContain('already been added')
})

test('late responses for one board do not change the open one', async () => {
  const { dispatch, getState } = await renderFor('guest-1')
  await act(async () => void dispatch(getAllBoardsRequest()))
  await go('BoardScreen', birthday)
  await waitFor(() => expect(selectIsBoardLoading(getState(), birthday.externalId)).toBe(false))

  // The edit and the invitation both concern board-1, and their responses are held until the other
  // board is open and loaded.
  const releaseResponses = server.control.holdRequests('/v1/projects/board-1')
  await act(async () => {
    dispatch(submitEditBoardRequest({ ...birthday, changes: { name: 'Rooftop party' } }))
    dispatch(
      submitInviteRequest({
        boardId: 'board-1',
        ...birthday,
        emails: ['a@example.com'],
        message: '',
      }),
    )
  })
  await go('BoardScreen', { externalId: 'board-2-shared' })
  await waitFor(() => expect(selectIsBoardLoading(getState(), 'board-2-shared')).toBe(false))
  releaseResponses()
  // The new name belongs in the list of all boards, where the edited one comes first. The open
  // board keeps its own name and its single member.
  await waitFor(() => expect(getState().boards.allBoards.boards[0].name).toBe('Rooftop party'))
  await screen.findByText('Collaborator')
  expect(selectBoard(getState(), 'board-2-shared')?.name).toBe('Spring lookbook')
  expect(selectBoardCollaborators(getState(), 'board-2-shared')).toHaveLength(1)
})

test('people are invited by email address, but not members of the board', async () => {
  const { dispatch, getState } = await renderFor('guest-1')
  await act(async () => void dispatch(getAllBoardsRequest()))
  await go('BoardScreen', birthday)
  // Waits for both members to show before the form opens, since the check for existing members
  // needs their addresses.
  await waitFor(() => expect(screen.getAllByTestId('collaboratorCntr')).toHaveLength(2))
  await go('AddCollaboratorsScreen', { boardId: 'board-1', ...birthday })
  const field = screen.getByTestId('enterEmailInput')
  const change = (value: string) =>
    act(async () => void fireEvent.change(field, { target: { value } }))
  // Fills the field and then presses the comma key, which turns the text into an entry. `change`
  // alone leaves unfinished text in the field, and Send has to include that too.
  async function type(value: string) {
    await change(value)
    await act(async () => void fireEvent.keyDown(field, { key: ',' }))
  }
  const send = screen.getByRole('button', { name: 'Send' })
  const error = () => screen.getByTestId('enterEmailInputError').textContent

  await type('Jonah@example.com')
  expect(error()).toContain('already been added')
  await press(screen.getByLabelText('Remove Jonah@example.com'))
  // Invited people who haven't joined can be invited again, though the board lists their address.
  await change('theo@example.com')
  server.control.failNext('/v1/projects/board-1/invite', 408)
  await press(send)
  await waitFor(() =>
    expect(selectForm(getState(), `collaborators/${birthday.externalId}`).save.error).not.toBe(''),
  )
  await type('ann@example.com')
  await change('kim@example.com ')
  // Text as it might be pasted, with a comma, a semicolon and a line break between addresses. The
  // first one is already in the list and must not be invited twice.
  await change('ann@example.com, kim@example.com; lee@example.com\n')
  await change('mia@')
  // Send turns the unfinished text into an entry and then stops at it, because one invalid address
  // blocks the whole request.
  await press(send)
  expect(error()).toContain('Remove invalid emails')
  await press(screen.getByLabelText('Remove mia@'))
  await change('mia@example.com')

  // The second press comes before the response to the first and must not send the invitations
  // again.
  fireEvent.click(send)
  fireEvent.click(send)
  // The keyboard of a phone is still open.
  fireEvent.change(field, { target: { value: 'm' } })
  await waitFor(() => expect(CurrentRoute()).toBe('BoardScreen'))
  // One of the two equal addresses at the start is an invitation from the seed, and the other
  // comes from this form. The request that failed with 408 added none, and neither did the second
  // press.
  const invited = [...server.state.boardInvites.values()].map(({ email }) => email)
  expect(invited).toEqual([
    'theo@example.com',
    'theo@example.com',
    'ann@example.com',
    'kim@example.com',
    'lee@example.com',
    'mia@example.com',
  ])
})

test('addresses are found in what is typed, copied and pasted', async () => {
  await renderFor('guest-1')
  await go('AddCollaboratorsScreen', { boardId: 'board-1', ...birthday })
  const field = screen.getByTestId('enterEmailInput')
  // Each entry has a button labelled with its address, so the labels give the recognized addresses
  // in order.
  const addresses = () =>
    screen
      .queryAllByRole('button', { name: /^Remove / })
      .map((button) => button.getAttribute('aria-label')?.replace('Remove ', ''))
  const change = (value: string) =>
    act(async () => void fireEvent.change(field, { target: { value } }))

  field.focus()
  // The keyboard of an Android browser sends no key for the space.
  const second = ['', ' b', ' bob@', ' bob@b.com', ' bob@b.co', ' bob@b.com']
  // States of the field while the first address is being corrected with the second already typed.
  // None may become an entry yet, because a space alone doesn't show that the user is done.
  const corrected = ['ada bob@b.com', 'ada@ bob@b.com', 'ada@a.com bob@b.com']
  for (const typed of [...second.map((end) => `ada@a.com${end}`), ...corrected]) {
    await change(typed)
    expect(addresses()).toEqual([])
  }
  // Enter completes both addresses at once. The timer lets work that was put off until after the
  // key press run before the focus is checked.
  await act(async () => {
    fireEvent.keyDown(field, { key: 'Enter' })
    await new Promise((resolve) => setTimeout(resolve))
  })
  expect(document.activeElement).toBe(field)
  // Names are dropped, a quoted name that repeats its address counts once, and a name without an
  // address adds nothing.
  await change('Cleo Roe <cleo@a.com>, "dan@a.com" <dan@a.com>, Poe, Eva <eva@a.com>; fay@a.com')
  const pasted = ['cleo@a.com', 'dan@a.com', 'eva@a.com', 'fay@a.com']
  expect(addresses()).toEqual(['ada@a.com', 'bob@b.com', ...pasted])
})

/**
 * The value stays empty because these cases differ only in the flags and in the number of entries.
 */
const entry = (isValid: boolean, alreadyCollaborator = false) => ({
  value: '',
  isValid,
  alreadyCollaborator,
})

// 25 addresses are the most that pass, and 26 are too many. In the last case the invalid entry
// decides the message, although a member comes before it.
test.each([
  ['nothing', [], ''],
  ['25 addresses', Array(25).fill(entry(true)), ''],
  ['26 addresses', Array(26).fill(entry(true)), /25 collaborators/],
  ['a member and an invalid one', [entry(false, true), entry(false)], /Remove invalid/],
])('the addresses: %s', (_case, emails, error) => {
  // An empty string matches any text in `toMatch`, so cases without an error use a pattern that
  // accepts only an empty result.
  expect(getEmailsError(emails)).toMatch(error || /^$/)
})

// A message needs 15 to 1000 characters, and the cases lie on both sides of each limit. The
// pattern `/./` accepts any error text, while an empty message must get the request to enter one.
test.each([
  [0, /enter a message/],
  [14, /./],
  [15, /^$/],
  [1000, /^$/],
  [1001, /./],
])('a personal message of %i characters', (length, error) => {
  expect(getInviteMessageError('x'.repeat(length))).toMatch(error)
})

// Ownership adds editing and deleting, and the second flag adds the list of collaborators. Joining
// the items into one string checks their order too.
test.each([
  [true, true, 'editBoard shareBoard duplicateBoard viewCollaborators deleteBoard'],
  [true, false, 'editBoard shareBoard duplicateBoard deleteBoard'],
  [false, true, 'shareBoard duplicateBoard viewCollaborators'],
  [false, false, 'shareBoard duplicateBoard'],
])('the menu for an owner %s and a member %s', (isOwner, isMember, fields) => {
  expect(getModalContentItems(isOwner, isMember).join(' ')).toBe(fields)
})
