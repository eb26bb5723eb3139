/*
 * Holds what is typed in a board form, together with the progress of submitting it. Each change of
 * the name or the description validates the new value in the same step, so a value and its verdict
 * never come from different inputs. A submission runs through `begin` and then `succeed` or
 * `fail`; these touch only the status fields, so the typed values survive a failed request. The
 * reducer is wrapped by `keptById`, which is given `externalId` as the key.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { localized } from 'app/i18n/localized'
import type { FavBoardAttachment } from './boardAttachments'
import type { BoardRecord, CalendarDay } from './boardRecord'
import { keptById } from 'app/services/state/keptById'
import type { OfBoard } from './ofBoard'

const SHORTEST_NAME = 2
const LONGEST_NAME = 35
const LONGEST_DESCRIPTION = 129

/**
 * Each part can be null by itself, so a partly chosen date can be stored.
 */
type MaybeDay = { [Part in keyof CalendarDay]: number | null }

const initialState = {
  isLoading: false,
  /** The board was made, or changed. */
  success: false,
  message: '',
  name: { value: '', error: '' },
  activity: '' as string | null,
  activityDate: { year: null, month: null, day: null } as MaybeDay | null,
  location: '',
  description: { value: '', isValid: true },
  isNotificationsEnabled: false,
}

/**
 * Returns an empty string for a valid name. The length is taken after trimming, so " A " counts as
 * 1 and is too short, while names of 2 to 35 characters pass.
 */
function nameError(name: string) {
  const { length } = name.trim()
  const error = 'screens.create_board.input.name.error'
  // Must come before the minimum check, which a length of 0 would also meet.
  if (!length) return localized(`${error}.empty`)
  if (length < SHORTEST_NAME) return localized(`${error}.minimum_characters`)
  if (length > LONGEST_NAME) return localized(`${error}.maximum_characters`)
  return ''
}

type Form = typeof initialState
type NewBoard = OfBoard & { board: BoardRecord; favBoardAttachment: FavBoardAttachment }
type Failure = OfBoard & { message: string }
type Change<Value> = PayloadAction<OfBoard & { value: Value }>

/**
 * Clears the previous outcome, so that an earlier success or message isn't shown for the new
 * request.
 */
const begin = (state: Form) => {
  state.isLoading = true
  state.message = ''
  state.success = false
}

const succeed = (state: Form) => {
  state.isLoading = false
  state.message = ''
  state.success = true
}

const fail = (state: Form, { payload }: PayloadAction<Failure>) => {
  state.isLoading = false
  state.message = payload.message
  state.success = false
}

/** The form in which a board is made or changed. */
export const boardFormSlice = createSlice({
  name: 'boardForm',
  initialState,
  reducers: {
    // `begin` takes no action, so the wrapper is there to give the action creator its payload
    // type.
    submitCreateBoardRequest: (state, _action: PayloadAction<OfBoard>) => begin(state),
    submitCreateBoardFailure: fail,
    // The payload isn't copied into the form; only the status changes.
    submitCreateBoardSuccess: (state, _action: PayloadAction<NewBoard>) => succeed(state),
    submitEditBoardRequest: (state, _action: PayloadAction<OfBoard>) => begin(state),
    submitEditBoardFailure: fail,
    submitEditBoardSuccess: (state, _action: PayloadAction<BoardRecord & OfBoard>) =>
      succeed(state),
    changeBoardName(state, { payload: { value } }: Change<string>) {
      // Replaces the error along with the value, so an error set by `changeBoardNameError` lasts
      // only until the next change of the name. The value is stored untrimmed.
      state.name = { value, error: nameError(value) }
    },
    changeBoardNameError(state, { payload }: Change<string>) {
      state.name.error = payload.value
    },
    changeBoardActivity(state, { payload }: Change<string | null>) {
      state.activity = payload.value
    },
    changeBoardActivityDate(state, { payload }: Change<MaybeDay | null>) {
      state.activityDate = payload.value
    },
    changeBoardLocation(state, { payload }: Change<string>) {
      state.location = payload.value
    },
    changeBoardDescription(state, { payload: { value } }: Change<string>) {
      // A text that is too long is still stored, and only marked: 129 characters are valid, 130
      // are not. Unlike the name, it is measured with its surrounding spaces.
      state.description = { value, isValid: value.length <= LONGEST_DESCRIPTION }
    },
    changeBoardIsNotificationsEnabled(state, { payload }: Change<boolean>) {
      state.isNotificationsEnabled = payload.value
    },
    /** Fills the form from its board. */
    prefillBoardForm: (_state, _action: PayloadAction<OfBoard>) => initialState,
    // Returning a value replaces the whole state, so the status and message go together with the
    // typed values.
    resetBoardForm: (_state, _action: PayloadAction<OfBoard>) => initialState,
  },
})

export const {
  submitCreateBoardRequest,
  submitCreateBoardFailure,
  submitCreateBoardSuccess,
  submitEditBoardRequest,
  submitEditBoardFailure,
  submitEditBoardSuccess,
  changeBoardName,
  changeBoardNameError,
  changeBoardActivity,
  changeBoardActivityDate,
  changeBoardLocation,
  changeBoardDescription,
  changeBoardIsNotificationsEnabled,
  prefillBoardForm,
  resetBoardForm,
} = boardFormSlice.actions

/** What is typed belongs to its board. */
export const boardFormReducer = keptById('externalId', boardFormSlice.reducer)

/** A form in which nobody has typed yet. */
export const emptyBoardForm = initialState
