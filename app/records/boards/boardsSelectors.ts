import { createSelector } from '@reduxjs/toolkit'
import { LocalesFormatting } from 'app/i18n/datePatterns'
import { getLanguageChanges } from 'app/i18n/localized'
import { formatDateByType } from 'app/i18n/timeUtils'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'
import { excludeById, type CommentAttachmentModel } from './boardAttachments'
import { initialBoard } from './boardSlice'
import type { SavedListingChange } from './savedListingChange'

const selectAllBoards = (state: RootState) => state.boards.allBoards
/** A board that a screen shows, by its external id. */
const selectLoadedBoard = (state: RootState, externalId: string) =>
  state.boards.board[externalId]?.state ?? initialBoard
/** The external ids of the boards that screens show. */
export const selectLoadedBoardIds = (state: RootState) => Object.keys(state.boards.board)

export const selectIsBoardsLoading = (state: RootState) => selectAllBoards(state).isLoading
export const selectLastBoardsLoad = (state: RootState) => selectAllBoards(state).lastLoad
export const selectBoards = (state: RootState) => selectAllBoards(state).boards
export const selectBoardById = (state: RootState, boardId: string | null) =>
  boardId === null ? undefined : selectBoards(state).find(({ id }) => id === boardId)
export const selectBoardsActiveListing = (state: RootState) => selectAllBoards(state).listing
export const selectBoardsActiveListingId = (state: RootState) =>
  selectAllBoards(state).listing?.id ?? null
export const selectAllFavBoards = (state: RootState) => selectAllBoards(state).allFavBoards
const selectInitiallySelectedBoardsByListing = (state: RootState) =>
  selectAllBoards(state).initiallySelectedBoardsByListing
export const selectSelectedBoardsByListing = (state: RootState) =>
  selectAllBoards(state).selectedBoardsByListing
export const selectBoardsOrigin = (state: RootState) => selectAllBoards(state).origin
export const selectFirstBoard = (state: RootState) => selectAllBoards(state).firstBoard

/** Saved listings that the user has removed. They are hidden already, but the server may still have them. */
export const selectPendingRemovals = (state: RootState) => selectAllBoards(state).pendingRemovals

/** Whether the removals of a change have not been sent yet. Later, "Undo" could not restore the comments. */
export const selectCanUndo = (state: RootState, changes: SavedListingChange[] = []) =>
  selectPendingRemovals(state).some(
    ({ id, isSent }) => !isSent && changes.some((change) => change.removed && change.id === id),
  )

export const selectAllFavoritedListingIds = createSelector(
  [selectAllFavBoards, selectPendingRemovals],
  (saved, pendingRemovals) =>
    new Set(excludeById(pendingRemovals, saved).map(({ listingId }) => listingId)),
)

/** Every heart on the screen runs this on each change of the store, so it looks up a memoised set. */
export const selectIsListingFavorited = (listingId?: string | null) => (state: RootState) =>
  !!listingId && selectAllFavoritedListingIds(state).has(listingId)

export const selectIsWaitingForSheet = (listingId: string) => (state: RootState) =>
  selectAllBoards(state).waitingForSheet === listingId

/** The difference between the boards that were ticked at first and those ticked now. */
export const selectBoardsToBeModified = createSelector(
  [selectInitiallySelectedBoardsByListing, selectSelectedBoardsByListing],
  (before, now) => {
    const isIn = (list: typeof now, boardId: string | null) =>
      list.some((board) => board.boardId === boardId)
    return {
      addToBoards: now
        .filter(({ boardId }) => !isIn(before, boardId))
        .map(({ boardId }) => ({ boardId })),
      removeFromBoards: before
        .filter(({ boardId }) => !isIn(now, boardId))
        .map(({ id, boardId }) => ({ id, boardId })),
    }
  },
)

export const selectBoard = (state: RootState, externalId: string) =>
  selectLoadedBoard(state, externalId).board

/** A board that was just created takes precedence over the requested one. */
export const selectBoardToShare = createSelector(
  [(state: RootState) => selectAllBoards(state).justCreatedBoard, selectBoard],
  (justCreatedBoard, loadedBoard) => {
    const board = justCreatedBoard ?? loadedBoard
    return {
      name: board?.name ?? '',
      externalId: board ? board.externalId : '',
      id: board?.id ?? null,
      coverImageId: board?.coverImageId ?? null,
      justCreated: Boolean(justCreatedBoard),
    }
  },
)

export const selectHasBoardFailed = (state: RootState, externalId: string) =>
  selectLoadedBoard(state, externalId).hasFailed
export const selectIsBoardNotFound = (state: RootState, externalId: string) =>
  selectLoadedBoard(state, externalId).isNotFound
export const selectIsBoardLoading = (state: RootState, externalId: string) =>
  selectLoadedBoard(state, externalId).isLoading
export const selectBoardSuccess = (state: RootState, externalId: string) =>
  selectLoadedBoard(state, externalId).success
export const selectBoardCollaborators = (state: RootState, externalId: string) =>
  selectLoadedBoard(state, externalId).collaborators
/** The email addresses of the board's members, and of invited people. */
export const selectBoardEmails = (state: RootState, externalId: string) =>
  selectLoadedBoard(state, externalId).emails
export const selectBoardId = (state: RootState, externalId: string) =>
  selectBoard(state, externalId)?.id ?? null
export const selectActiveBoardName = (state: RootState, externalId: string) =>
  selectBoard(state, externalId)?.name
export const selectActiveBoardOwnerSsoId = (state: RootState, externalId: string) =>
  selectBoard(state, externalId)?.createdBySsoId ?? null
/** The server lists the owner first. */
export const selectActiveBoardOwner = (state: RootState, externalId: string) =>
  selectBoardCollaborators(state, externalId)[0] ?? null
export const selectIsBoardOwner = (state: RootState, externalId: string) =>
  selectActiveBoardOwnerSsoId(state, externalId) === ssoIdSelector(state)
export const selectAttachedListings = createSelector(
  [
    (state: RootState, externalId: string) => selectLoadedBoard(state, externalId).attachedListings,
    selectPendingRemovals,
  ],
  (listings, pendingRemovals) => excludeById(pendingRemovals, listings),
)
export const selectCollaboratorBySsoId = (
  state: RootState,
  externalId: string,
  ssoId?: string | null,
) =>
  selectBoardCollaborators(state, externalId).find(
    (collaborator) => collaborator.ssoId === ssoId,
  ) ?? null
export const selectIsBoardDuplicated = (state: RootState, externalId: string) =>
  selectLoadedBoard(state, externalId).isDuplicated
export const selectDuplicatedBoardExternalId = (state: RootState, externalId: string) =>
  selectLoadedBoard(state, externalId).duplicatedBoardExternalId

/** A board whose only member is the user is not shared. */
export function selectIsBoardCollaborative(state: RootState, externalId: string) {
  const collaborators = selectBoardCollaborators(state, externalId)
  return (
    collaborators.length > 1 || collaborators.some(({ ssoId }) => ssoId !== ssoIdSelector(state))
  )
}

/** The listing whose comments are open on the board. */
export const selectActiveAttachmentId = (state: RootState, externalId: string) =>
  state.boards.listingComments.activeAttachmentIds[externalId]
export const selectIsReactionsLoading = (state: RootState) => state.boards.reactions.isLoading

/** While a listing's comments are open, that listing takes precedence over `attachmentId`. */
const selectAttachedListing = (state: RootState, externalId: string, attachmentId?: string) => {
  const activeId = selectActiveAttachmentId(state, externalId) ?? attachmentId
  return selectAttachedListings(state, externalId).find(({ id }) => id === activeId)
}

/** The comments of a listing, grouped by day. The days are formatted in the app's language. */
export const selectComments = createSelector(
  [selectAttachedListing, getLanguageChanges],
  (record) => {
    const comments = record?.comments ?? []
    const days = new Map<string, CommentAttachmentModel[]>()
    for (const comment of comments) {
      const title = formatDateByType(comment.created, LocalesFormatting.MonthDayYearPretty)
      days.set(title, [...(days.get(title) ?? []), comment])
    }
    return {
      comments: [...days].map(([title, data]) => ({ title, data })),
      commentsLength: comments.length,
    }
  },
)

/** A listing on a board, with the counts that analytics events report. Undefined if it isn't there. */
export const selectListingOnBoard = createSelector(
  [
    selectBoard,
    selectAttachedListings,
    (_state: RootState, _externalId: string, attachmentId: string) => attachmentId,
  ],
  (board, listings, attachmentId) => {
    const record = listings.find(({ id }) => id === attachmentId)
    if (!board || !record) return undefined
    const { likesCount, dislikesCount, comments, listing } = record
    return {
      board,
      listingId: listing.id ?? '',
      likesCount,
      dislikesCount,
      votesCount: likesCount + dislikesCount,
      commentsCount: comments.length,
      totalListingCount: listings.length,
    }
  },
)

export const selectProjectInviteId = (state: RootState) => state.boards.joinBoard.projectInviteId
/** An invitation is valid only for the board that it was checked for. */
export const selectIsProjectInviteIdValid = (state: RootState, externalId: string) =>
  state.boards.joinBoard.isProjectInviteIdValid &&
  state.boards.joinBoard.boardId === selectBoardId(state, externalId)
export const selectInvitedEmail = (state: RootState) => state.boards.joinBoard.invitedEmail
