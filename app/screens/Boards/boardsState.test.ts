/*
 * Runs the board reducers in a real store and checks what the selectors return after a sequence of
 * actions. The store has no saga middleware, so a request action changes only the state, and each
 * test dispatches the success or failure itself. Attachments are parsed with the same functions as
 * in the app, then put into the store with `getBoardSuccess`. The reaction tests share the
 * fixtures `listing`, `attachments` and `vote`, in which "me" is the signed-in user. The remaining
 * tests cover saving in boards, deletion, and the plain functions for names, conversion and
 * access.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import {
  changeListing,
  getListingBoardsSuccess,
  removeListings,
  toggleSelectedBoard,
  updateSelectedListings,
} from 'app/records/boards/allBoardsSlice'
import { parseAttachedListings, parseAttachments } from 'app/records/boards/boardAttachments'
import { submitCreateBoardSuccess } from 'app/records/boards/boardFormActions'
import { combineBoardData, convertBoard } from 'app/records/boards/boardRecord'
import { deleteBoardSuccess, getBoardSuccess } from 'app/records/boards/boardSlice'
import {
  selectAttachedListings,
  selectBoardsToBeModified,
} from 'app/records/boards/boardsSelectors'
import {
  submitDislikeListingSuccess,
  submitLikeListingFailure,
  submitLikeListingRequest,
  submitLikeListingSuccess,
  submitRemoveReactionFailure,
  submitRemoveReactionRequest,
  submitRemoveReactionSuccess,
} from 'app/records/boards/reactionsSlice'
import { submitListingInBoardsSuccess } from 'app/records/boards/savedListingChange'
import { recordOpened } from 'app/services/state/keptById'
import type { RootState } from 'app/session/rootState'
import { reducers } from 'app/store/reducers'
import { getBoardNameError } from './form/boardFormRules'
import { getAccessLevel } from './useBoardState'

/**
 * Only the id matters for matching a listing with its attachments, so the cast spares the other
 * fields.
 */
const listing = { id: '7' } as Parameters<typeof parseAttachedListings>[0][number]
/**
 * The `value` field links the entries: 'a1' puts listing '7' on the board, while 'c1' and 'd1'
 * refer to 'a1', not to the listing. So the starting point is one comment by "you" and one dislike
 * by "me".
 */
const attachments = [
  { _id: 'a1', ns: 'FAV_BOARD', value: '7' },
  { _id: 'c1', ns: 'COMMENT', value: 'a1', created_by_sso_id: 'you', data: { text: 'Lovely' } },
  { _id: 'd1', ns: 'DOWNVOTE', value: 'a1', created_by_sso_id: 'me' },
]

/**
 * Gives each caller a new store, so no state passes from one test to the next. `getState` reads
 * the store at the time of the call, and the double cast makes its result fit the selectors, which
 * expect `RootState`.
 */
function createStore() {
  const store = configureStore({ reducer: combineReducers(reducers) })
  const getState = () => store.getState() as unknown as RootState
  return { dispatch: store.dispatch, getState }
}

// The listing is on the board twice, as 'a1' and 'a2'. The record takes the id of the first, and
// the reactions on either count for it. "me" has already disliked 'a1', so the like 'u2' on 'a2'
// is dropped, which leaves 'u1' as the one like and 'd1' as the one dislike.
test('a listing with two attachments shows the comments and votes on both', () => {
  const createAttachment = (
    _id: string,
    ns: string,
    value: string,
    created_by_sso_id?: string,
  ) => ({
    _id,
    ns,
    value,
    created_by_sso_id,
  })
  // The order matters for the result: 'a1' comes before 'a2' and supplies the id, and 'd1' comes
  // before 'u2', so the dislike is the vote of "me" that remains.
  const saved = [
    ...attachments,
    createAttachment('a2', 'FAV_BOARD', '7'),
    createAttachment('c2', 'COMMENT', 'a2', 'me'),
    createAttachment('u1', 'UPVOTE', 'a2', 'you'),
    // A second vote of the same user doesn't count.
    createAttachment('u2', 'UPVOTE', 'a2', 'me'),
  ]
  // An empty `others` proves that the two attachments were merged into one record, and that the
  // listing isn't shown twice.
  const [record, ...others] = parseAttachedListings([listing], parseAttachments(saved), 'me')
  expect(others).toEqual([])
  expect(record).toMatchObject({
    id: 'a1',
    comments: [{ id: 'c1' }, { id: 'c2' }],
    likes: [{ id: 'u1' }],
    likesCount: 1,
    dislikesCount: 1,
    dislikedByMe: true,
  })
})

// Goes through the same switch twice, first with a failure and then with a success, because the
// failure must restore a state from which the user can try again.
test('a like optimistically replaces a dislike, and is rolled back when it fails', () => {
  const { dispatch, getState } = createStore()
  const externalId = 'A-shared'
  const attachedListings = parseAttachedListings([listing], parseAttachments(attachments), 'me')
  dispatch(recordOpened({ externalId }))
  dispatch(getBoardSuccess({ externalId, attachedListings }))
  // Selects again at each call. A record kept in a variable would still show the counts from
  // before the later dispatches.
  const counts = () => {
    const [{ likesCount, dislikesCount }] = selectAttachedListings(getState(), externalId)
    return [likesCount, dislikesCount]
  }
  // The `ssoId` must equal the one given to `parseAttachedListings`. Otherwise 'd1' would be the
  // vote of somebody else, and the like would have no dislike to replace.
  const target = { externalId, attachmentId: 'a1', ssoId: 'me' }
  const reaction = { id: 'l1', createdBySsoId: 'me' } as never

  expect(counts()).toEqual([0, 1])
  // The request alone moves the counts from [0, 1] to [1, 0], before any response. The failure
  // below takes them back to [0, 1], so the dislike must survive somewhere in the state while the
  // request is pending.
  dispatch(submitLikeListingRequest({ ...target, listingId: '7' }))
  expect(counts()).toEqual([1, 0])
  dispatch(submitLikeListingFailure({ ...target, message: 'No' }))
  expect(counts()).toEqual([0, 1])

  dispatch(submitLikeListingRequest({ ...target, listingId: '7' }))
  dispatch(submitLikeListingSuccess({ ...target, like: reaction }))
  const [record] = selectAttachedListings(getState(), externalId)
  // Checks the lists and not just the counts: after the success the confirmed like is in `likes`,
  // and the old dislike has left `dislikes`.
  expect([record.likes.length, record.dislikes.length]).toEqual([1, 0])

  // A response may arrive for an attachment that is no longer on the board. It must change
  // nothing, so the counts stay at [1, 0].
  dispatch(submitDislikeListingSuccess({ ...target, attachmentId: 'gone', dislike: reaction }))
  expect(counts()).toEqual([1, 0])
})

/**
 * These actions are built outside the tests because the table of `test.each` is evaluated before a
 * test runs. They can be shared between the rows, since each test has its own store.
 */
const vote = { externalId: 'A-shared', attachmentId: 'a1', ssoId: 'me' }
const removal = { ...vote, type: 'dislike' } as const
const startLike = submitLikeListingRequest({ ...vote, listingId: '7' })
/**
 * 'd1' is the dislike of "me" in `attachments`, so this removal refers to a vote that the loaded
 * board really contains.
 */
const startRemoval = submitRemoveReactionRequest({ ...removal, listingId: '7', reactionId: 'd1' })
const newLike = { id: 'l1', createdBySsoId: 'me' } as never

// The last column holds likes, dislikes, liked by me and disliked by me. The refetch adds the like
// 'u1' by "you", so each row has at least one like. A successful switch gives 1 + 1 = 2 likes and
// no dislike. If it fails, the like of "you" and the dislike of "me" remain: [1, 1, false, true].
test.each([
  [
    'a switch',
    startLike,
    submitLikeListingSuccess({ ...vote, like: newLike }),
    [2, 0, true, false],
  ],
  [
    'a failed switch',
    startLike,
    submitLikeListingFailure({ ...vote, message: '' }),
    [1, 1, false, true],
  ],
  [
    'a removed vote',
    startRemoval,
    submitRemoveReactionSuccess({ ...removal, removedAttachmentId: 'd1' }),
    [1, 0, false, false],
  ],
  [
    'a vote whose removal fails',
    startRemoval,
    submitRemoveReactionFailure({ ...removal, message: '' }),
    [1, 1, false, true],
  ],
])('%s shows the right counts after a refetch of the board', (_case, start, end, expected) => {
  const { dispatch, getState } = createStore()
  const { externalId } = vote
  // Stands for a response of the server: parses the attachments and replaces the listings of the
  // board in the store.
  const load = (saved: typeof attachments) => {
    const attachedListings = parseAttachedListings([listing], parseAttachments(saved), 'me')
    dispatch(getBoardSuccess({ externalId, attachedListings }))
  }
  dispatch(recordOpened({ externalId }))
  load(attachments)
  dispatch(start)
  // The second load falls between the start and the end of the request, and still contains 'd1',
  // as a response does that was made before the vote was handled. The pending vote must neither be
  // lost nor be counted twice when `end` arrives.
  load([...attachments, { _id: 'u1', ns: 'UPVOTE', value: 'a1', created_by_sso_id: 'you' }])
  dispatch(end)
  const [record] = selectAttachedListings(getState(), externalId)
  const { likesCount, dislikesCount, likedByMe, dislikedByMe } = record
  expect([likesCount, dislikesCount, likedByMe, dislikedByMe]).toEqual(expected)
})

// The sheet starts with 'A' and 'B' ticked, because listing '7' is saved in both. Only the
// difference between the saved and the ticked boards may be sent.
test('the boards to change are those whose checkbox has changed', () => {
  const { dispatch, getState } = createStore()
  // The id of the attachment differs from that of the board, so the expectations can tell which of
  // them is used: a removal needs both, an addition only the board.
  const saved = (boardId: string) => ({ id: `at-${boardId}`, boardId, listingId: '7' })
  dispatch(getListingBoardsSuccess({ allFavBoards: [saved('A'), saved('B')] }))
  dispatch(changeListing({ listing: { id: '7', imageId: null, name: 'Loft' }, origin: null }))
  dispatch(updateSelectedListings({ id: '7' }))
  // 'A' is unticked and 'C' is ticked. 'B' is unticked and ticked again, so it ends as it began
  // and must appear in neither list.
  for (const board of ['A', 'C', 'B', 'B']) dispatch(toggleSelectedBoard(board))
  expect(selectBoardsToBeModified(getState())).toEqual({
    addToBoards: [{ boardId: 'C' }],
    removeFromBoards: [{ id: 'at-A', boardId: 'A' }],
  })

  // The response marks each entry as added or removed. 'A' leaves the saved listings and 'C' goes
  // to the end, after the untouched 'B', which gives ['B', 'C'].
  dispatch(
    submitListingInBoardsSuccess([
      { ...saved('C'), added: true },
      { ...saved('A'), removed: true },
    ]),
  )
  const { allFavBoards } = getState().boards.allBoards
  expect(allFavBoards.map(({ boardId }) => boardId)).toEqual(['B', 'C'])
})

// Fills every place that can refer to board 'A' before deleting it: the list, the saved listings,
// the pending removals and the first board. An empty value after the deletion proves something
// only if there was an entry before.
test('a deleted board disappears from the list and the home screen', () => {
  const { dispatch, getState } = createStore()
  const board = convertBoard({ _id: 'A', name: 'Party' })
  dispatch(
    submitCreateBoardSuccess({
      board,
      favBoardAttachment: { id: '1', boardId: 'A', listingId: '7' },
    }),
  )
  dispatch({ type: 'allBoards/getFirstBoardSuccess', payload: { ...board, listings: [] } })
  dispatch(removeListings([{ id: '1', boardId: 'A', listingId: '7', removed: true }]))
  // Both ids are passed. The entries made above are known by 'A', while 'A-shared' is the external
  // id of the same board.
  dispatch(deleteBoardSuccess({ externalId: 'A-shared', id: 'A' }))
  expect(getState().boards.allBoards).toMatchObject({
    boards: [],
    allFavBoards: [],
    pendingRemovals: [],
    firstBoard: null,
  })
})

// Spaces at the ends don't count. The last name has 37 characters, but 35 after trimming, so it is
// accepted, and three spaces count as no name at all. An empty string means that there is no
// error.
test.each([
  ['   ', 'Add a name for your board'],
  ['a', '2 character minimum'],
  ['x'.repeat(36), 'Maximum is 35 characters.'],
  [` ${'x'.repeat(35)} `, ''],
])('the name "%s" gives the error "%s"', (name, error) => {
  expect(getBoardNameError(name)).toBe(error)
})

// Converts values to the request format and back, which catches a month that is shifted in one
// direction only: month 1 must return as 1.
test('a board keeps its values in a request and its response, and missing values are not sent', () => {
  const values = {
    name: 'Party',
    isNotificationsEnabled: false,
    activityDate: { year: 2030, month: 1, day: 5 },
  }
  expect(convertBoard(combineBoardData(values))).toMatchObject(values)
  // An empty description is a value and is sent, so that a user can clear the text. `toEqual`
  // ignores keys that are undefined, as JSON does, so such keys would pass here too.
  expect(combineBoardData({ description: '' })).toEqual({ description: '' })
  // The date has no day. A partial date becomes null, rather than a date with a gap in it.
  expect(convertBoard({ schedule: [{ start: { date: { y: 2030, m: 1 } } }] }).activityDate).toBe(
    null,
  )
})

// Membership gives full access only with a session: without one, a member has a read-only view
// even with an invitation. For others the invitation decides, and the session only selects which
// of the two invited levels applies.
test.each([
  [true, true, false, 'FULL_ACCESS'],
  [false, true, true, 'VIEW_ONLY'],
  [true, false, false, 'VIEW_ONLY'],
  [true, false, true, 'LIMITED_AUTHORIZED_INVITE'],
  [false, false, true, 'LIMITED_UNAUTHORIZED_INVITE'],
])('signed in %s, collaborator %s, invited %s: %s', (...args) => {
  const [isAuthorized, isCollaborator, isInvited, level] = args
  expect(getAccessLevel(isAuthorized, isCollaborator, isInvited)).toBe(level)
})
