import {
  createAction,
  weakMapMemoize,
  type Action,
  type Reducer,
  type UnknownAction,
} from '@reduxjs/toolkit'
import type { ActionPattern } from 'redux-saga/effects'
import { select, take } from 'typed-redux-saga'
import { selectListing, selectListingTimeZone } from 'app/records/listings/listingSelectors'
import type { RootState } from 'app/session/rootState'
import { resetBillingDetails } from './billingSlice'
import { resetCheckout } from './checkoutSlice'
import { clearCreateBookingFields } from './clearCreateBookingFields'
import { resetInquiryState } from './inquirySlice'

type Draft = Pick<RootState, 'createBooking' | 'inquiry'> & { listingId: string }

/**
 * Each listing's page has a booking in progress of its own, and an inquiry. Those of the page in front stand
 * in `createBooking` and `inquiry`, the others wait here.
 */
type Drafts = {
  listingId: string
  aside: Draft[]
  /** A screen sees its own draft, while another one is in front. */
  isCovered?: boolean
}

const initialState: Drafts = { listingId: '', aside: [] }

export const draftsReducer = (state = initialState) => state

/** A page is opened: its booking begins from nothing. */
export const beginDraft = createAction<string>('drafts/begin')
/** The page of this listing, or one of its steps, comes to the front again. */
export const showDraft = createAction<string>('drafts/show')
/** The page is left, and the one below it is in front. */
export const endDraft = createAction<string>('drafts/end')

export const selectDraftListingId = (state: RootState) => state.drafts.listingId
export const selectDraftListing = (state: RootState) =>
  selectListing(state, selectDraftListingId(state))
export const selectDraftTimeZone = (state: RootState) =>
  selectListingTimeZone(state, selectDraftListingId(state))

/** The listings with a booking in progress. */
export const selectDraftIds = ({ drafts }: RootState) => [
  drafts.listingId,
  ...drafts.aside.map(({ listingId }) => listingId),
]

const findAside = ({ drafts }: RootState, listingId: string) =>
  drafts.aside.findLast((draft) => draft.listingId === listingId)

export const hasDraft = (state: RootState, listingId: string) =>
  selectDraftListingId(state) === listingId || Boolean(findAside(state, listingId))

/** The calendar in the draft of this listing, wherever that is. */
export function selectDraftCalendar(state: RootState, listingId: string) {
  const isInFront = selectDraftListingId(state) === listingId
  const { createBooking } = (!isInFront && findAside(state, listingId)) || state
  return createBooking.bookingCalendar
}

type Addressed = { meta?: { draftOf?: string } }

/** Sends an action to the draft of this listing, wherever that is: an answer may come late. */
export const forDraft = <A extends Action>(listingId: string, action: A) => ({
  ...action,
  meta: { draftOf: listingId },
})

/** The listing whose draft an action is about. What a guest does is about the one in front. */
export const draftOf = (state: RootState, action: Action) =>
  (action as Addressed).meta?.draftOf ?? selectDraftListingId(state)

/** Matches an action that was sent to the draft of this listing. */
export const sentToDraft =
  (creator: { match: (action: Action) => boolean }, listingId: string) => (action: Action) =>
    creator.match(action) && (action as Addressed).meta?.draftOf === listingId

/** Waits for one of these actions on the draft of this listing. */
export function* takeForDraft(listingId: string, pattern: ActionPattern) {
  for (;;) {
    const action = yield* take(pattern)
    if ((yield* select(draftOf, action)) === listingId) return action
  }
}

/** The state with the draft of this listing in place of the one in front. */
function seeDraft(state: RootState, { listingId, createBooking, inquiry }: Draft): RootState {
  return { ...state, createBooking, inquiry, drafts: { ...state.drafts, listingId } }
}

/** The state as a page and its steps see it: with the draft of their listing, wherever that is. */
export const lookAtDraft = weakMapMemoize((state: RootState, listingId: string): RootState => {
  const draft = listingId === selectDraftListingId(state) ? undefined : findAside(state, listingId)
  if (!draft) return state
  const seen = seeDraft(state, draft)
  return { ...seen, drafts: { ...seen.drafts, isCovered: true } }
})

const getFront = ({ createBooking, inquiry, drafts: { listingId } }: RootState): Draft => ({
  listingId,
  createBooking,
  inquiry,
})

/** Whoever is on no listing's page has nothing to keep. */
const getAsideWithFront = (state: RootState) =>
  selectDraftListingId(state) ? [...state.drafts.aside, getFront(state)] : state.drafts.aside

function bringToFront(state: RootState, draft: Draft, aside: Draft[]): RootState {
  const { prefilledDate } = state.createBooking.bookingCalendar
  const { createBooking } = draft
  return {
    ...state,
    inquiry: draft.inquiry,
    // The searched day belongs to the search, which may have gone on meanwhile.
    createBooking: {
      ...createBooking,
      bookingCalendar: { ...createBooking.bookingCalendar, prefilledDate },
    },
    drafts: { listingId: draft.listingId, aside: aside.filter((other) => other !== draft) },
  }
}

type Reduce = (state: RootState, action: Action) => RootState

function begin(state: RootState, listingId: string, reduce: Reduce) {
  const drafts = { listingId, aside: getAsideWithFront(state) }
  const resets = [
    clearCreateBookingFields(),
    resetInquiryState(),
    resetBillingDetails(),
    resetCheckout(),
  ]
  return resets.reduce(reduce, { ...state, drafts })
}

function end(state: RootState, listingId: string): RootState {
  const { aside } = state.drafts
  if (listingId !== selectDraftListingId(state)) {
    const ended = findAside(state, listingId)
    const drafts = { ...state.drafts, aside: aside.filter((draft) => draft !== ended) }
    return { ...state, drafts }
  }
  const below = aside.at(-1)
  return below ? bringToFront(state, below, aside) : { ...state, drafts: initialState }
}

/** Lets an action change a draft that waits. */
function reduceAside(state: RootState, draft: Draft, action: Action, reduce: Reduce): RootState {
  const next = reduce(seeDraft(state, draft), action)
  const changed = getFront(next)
  const aside = state.drafts.aside.map((other) => (other === draft ? changed : other))
  return { ...seeDraft(next, getFront(state)), drafts: { ...state.drafts, aside } }
}

/** Only the state before the first action may lack slices. */
const isComplete = (state: unknown): state is RootState =>
  Boolean((state as Partial<RootState> | undefined)?.drafts)

/** Keeps the drafts apart, around the reducer of the whole state. */
export const keepDrafts =
  <Preloaded>(
    reducer: Reducer<RootState, UnknownAction, Preloaded>,
  ): Reducer<RootState, UnknownAction, Preloaded> =>
  (state, action) => {
    if (!isComplete(state)) return reducer(state, action)
    if (beginDraft.match(action)) return begin(state, action.payload, reducer)
    if (endDraft.match(action)) return end(state, action.payload)
    if (showDraft.match(action)) {
      const isInFront = action.payload === selectDraftListingId(state)
      const draft = isInFront ? undefined : findAside(state, action.payload)
      return draft ? bringToFront(state, draft, getAsideWithFront(state)) : state
    }
    const listingId = draftOf(state, action)
    if (listingId === selectDraftListingId(state)) return reducer(state, action)
    const draft = findAside(state, listingId)
    // An answer to a page that was left changes nothing any more.
    return draft ? reduceAside(state, draft, action, reducer) : state
  }
