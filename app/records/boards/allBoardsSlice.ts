import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import { begin, fail, startWorker } from 'app/services/state/requestReducers'
import { excludeById, type FavBoardAttachment } from './boardAttachments'
import { submitCreateBoardSuccess, submitEditBoardSuccess } from './boardFormActions'
import type { BoardRecord } from './boardRecord'
import { deleteBoardSuccess, duplicateBoardSuccess } from './boardSlice'
import { submitListingInBoardsSuccess, type SavedListingChange } from './savedListingChange'

/** The listing being saved: its id, its first picture and its title. */
export type ListingToSave = { id: string; imageId: string | null; name: string }

/** A board that is ticked in the sheet; one ticked just now has no attachment yet. */
type SelectedBoard = { boardId: string | null } & Partial<FavBoardAttachment>

/** What a save has changed, for "Undo". */
export type SavedListing = { listingId: string; changes: SavedListingChange[] }

type PendingRemoval = SavedListingChange & { isSent?: boolean }

type JustCreatedBoard = Pick<BoardRecord, 'externalId' | 'coverImageId' | 'name' | 'id'>

const initialState = {
  isLoading: false,
  message: '',
  boards: [] as BoardRecord[],
  /** Stays "done" once a load has succeeded. Until then it is unknown whether there are any boards. */
  lastLoad: null as 'done' | 'failed' | null,
  initiallySelectedBoardsByListing: [] as SelectedBoard[],
  selectedBoardsByListing: [] as SelectedBoard[],
  /** Every saved listing, once for each of its boards. */
  allFavBoards: [] as FavBoardAttachment[],
  /** Listings that the user has removed: hidden at once (optimistic), deleted when the "Undo" toast closes. */
  pendingRemovals: [] as PendingRemoval[],
  listing: null as ListingToSave | null,
  origin: null as string | null,
  /** The id of the listing whose heart was tapped before the browser has fetched the sheet. */
  waitingForSheet: null as string | null,
  justCreatedBoard: null as JustCreatedBoard | null,
  firstBoard: null as (BoardRecord & { listings: ListingCardModel[] }) | null,
}

/** Updates the sheet, which may be open again for a listing while its last change is still pending. */
function updateTicks(
  state: typeof initialState,
  { added, removed: _, ...entry }: SavedListingChange,
) {
  const update = (ticked: SelectedBoard[]) =>
    added
      ? [...ticked.filter(({ boardId }) => boardId !== entry.boardId), entry]
      : // A board that was ticked since has no attachment yet, and stays ticked.
        ticked.filter(({ id }) => id !== entry.id)
  state.initiallySelectedBoardsByListing = update(state.initiallySelectedBoardsByListing)
  state.selectedBoardsByListing = update(state.selectedBoardsByListing)
}

const allBoardsSlice = createSlice({
  name: 'allBoards',
  initialState,
  reducers: {
    changeListing(
      state,
      { payload }: PayloadAction<{ listing: ListingToSave; origin: string | null }>,
    ) {
      state.listing = payload.listing
      state.origin = payload.origin
    },
    updateSelectedListings(state, { payload }: PayloadAction<{ id: string }>) {
      const saved = () =>
        excludeById(state.pendingRemovals, state.allFavBoards).filter(
          ({ listingId }) => listingId === payload.id,
        )
      state.initiallySelectedBoardsByListing = saved()
      state.selectedBoardsByListing = saved()
    },
    resetBoardsActiveListing(state) {
      state.listing = null
      state.initiallySelectedBoardsByListing = []
      state.selectedBoardsByListing = []
      state.origin = null
    },
    setWaitingForSheet(state, { payload }: PayloadAction<string | null>) {
      state.waitingForSheet = payload
    },
    getFirstBoardRequest: startWorker(),
    getFirstBoardSuccess(
      state,
      { payload }: PayloadAction<(BoardRecord & { listings: ListingCardModel[] }) | null>,
    ) {
      state.firstBoard = payload
    },
    getAllBoardsRequest(state, { payload }: PayloadAction<{ inBackground?: boolean } | undefined>) {
      // A background refetch shows no loader.
      if (!payload?.inBackground) state.isLoading = true
      state.message = ''
    },
    getAllBoardsFailure(state, action: PayloadAction<string>) {
      fail(state, action)
      // Boards that were loaded before stay.
      state.lastLoad ??= 'failed'
    },
    getAllBoardsSuccess(state, { payload }: PayloadAction<BoardRecord[]>) {
      state.isLoading = false
      state.message = ''
      state.lastLoad = 'done'
      state.boards = payload
    },
    getListingBoardsRequest(state, _action: PayloadAction<string | undefined>) {
      state.message = ''
    },
    getListingBoardsFailure(state, { payload }: PayloadAction<string>) {
      state.message = payload
    },
    getListingBoardsSuccess(
      state,
      { payload }: PayloadAction<{ allFavBoards: FavBoardAttachment[] }>,
    ) {
      state.message = ''
      state.allFavBoards = payload.allFavBoards
    },
    toggleSelectedBoard(state, { payload: boardId }: PayloadAction<string>) {
      const others = state.selectedBoardsByListing.filter((board) => board.boardId !== boardId)
      const wasSelected = others.length < state.selectedBoardsByListing.length
      state.selectedBoardsByListing = wasSelected ? others : [...others, { boardId }]
    },
    submitListingInBoardsRequest: begin<void>(),
    submitListingInBoardsFailure: fail,
    removeListings(state, { payload }: PayloadAction<SavedListingChange[]>) {
      state.pendingRemovals = [...excludeById(payload, state.pendingRemovals), ...payload]
    },
    /** Ends "Undo" for these listings. */
    markRemovalsSent(state, { payload }: PayloadAction<SavedListingChange[]>) {
      for (const removal of state.pendingRemovals) {
        if (payload.some(({ id }) => id === removal.id)) removal.isSent = true
      }
    },
    /** Shows removed listings again, if the server still has them on the board. */
    restoreListings(state, { payload }: PayloadAction<FavBoardAttachment[]>) {
      state.pendingRemovals = excludeById(payload, state.pendingRemovals)
    },
    undoChanges: startWorker<SavedListing>(),
    resetJustCreatedBoard(state) {
      state.justCreatedBoard = null
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(submitListingInBoardsSuccess, (state, { payload = [] }) => {
        state.isLoading = false
        state.message = ''
        for (const item of payload) {
          state.allFavBoards = excludeById([item], state.allFavBoards)
          if (item.added) state.allFavBoards.push(item)
          if (item.listingId === state.listing?.id) updateTicks(state, item)
        }
      })
      .addCase(deleteBoardSuccess, (state, { payload }) => {
        state.boards = state.boards.filter(({ id }) => id !== payload.id)
        // Its listings are no longer saved on it, which their hearts show.
        const isOnOther = ({ boardId }: FavBoardAttachment) => boardId !== payload.id
        state.allFavBoards = state.allFavBoards.filter(isOnOther)
        state.pendingRemovals = state.pendingRemovals.filter(isOnOther)
        if (state.firstBoard?.id === payload.id) state.firstBoard = null
      })
      .addCase(submitCreateBoardSuccess, (state, { payload: { board, favBoardAttachment } }) => {
        const { externalId, coverImageId, name, id } = board
        state.boards.unshift(board)
        state.justCreatedBoard = { externalId, coverImageId, name, id }
        state.allFavBoards.push(favBoardAttachment)
      })
      .addCase(duplicateBoardSuccess, (state, { payload }) => {
        state.boards.unshift(payload.copy)
      })
      .addCase(submitEditBoardSuccess, (state, { payload }) => {
        state.boards = state.boards.map((board) => (board.id === payload.id ? payload : board))
      }),
})

export const {
  changeListing,
  updateSelectedListings,
  resetBoardsActiveListing,
  setWaitingForSheet,
  getFirstBoardRequest,
  getFirstBoardSuccess,
  getAllBoardsRequest,
  getAllBoardsFailure,
  getAllBoardsSuccess,
  getListingBoardsRequest,
  getListingBoardsFailure,
  getListingBoardsSuccess,
  toggleSelectedBoard,
  submitListingInBoardsRequest,
  submitListingInBoardsFailure,
  removeListings,
  markRemovalsSent,
  restoreListings,
  undoChanges,
  resetJustCreatedBoard,
} = allBoardsSlice.actions

export const allBoardsReducer = allBoardsSlice.reducer
