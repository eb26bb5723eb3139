import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { localized } from 'app/i18n/localized'
import { begin, fail, succeed } from 'app/services/state/requestReducers'
import type { FavBoardAttachment } from './boardAttachments'
import type { BoardRecord, CalendarDay } from './boardRecord'

const SHORTEST_NAME = 2
const LONGEST_NAME = 35
const LONGEST_DESCRIPTION = 129

type MaybeDay = { [Part in keyof CalendarDay]: number | null }

const initialState = {
  isLoading: false,
  success: false,
  message: '',
  /** The external id of the board whose details the form was filled from. */
  externalId: null as string | null,
  name: { value: '', error: '' },
  activity: '' as string | null,
  activityDate: { year: null, month: null, day: null } as MaybeDay | null,
  location: '',
  description: { value: '', isValid: true },
  isNotificationsEnabled: false,
}

function nameError(name: string) {
  const { length } = name.trim()
  const error = 'screens.create_board.input.name.error'
  if (!length) return localized(`${error}.empty`)
  if (length < SHORTEST_NAME) return localized(`${error}.minimum_characters`)
  if (length > LONGEST_NAME) return localized(`${error}.maximum_characters`)
  return ''
}

type NewBoard = { board: BoardRecord; favBoardAttachment: FavBoardAttachment }

/** One form serves the making and the changing of a board. */
export const boardFormSlice = createSlice({
  name: 'boardForm',
  initialState,
  reducers: {
    submitCreateBoardRequest(state) {
      state.isLoading = true
      state.message = ''
      state.success = false
    },
    submitCreateBoardFailure(state, { payload }: PayloadAction<string>) {
      state.isLoading = false
      state.message = payload
      state.success = false
    },
    submitCreateBoardSuccess(state, _action: PayloadAction<NewBoard>) {
      state.isLoading = false
      state.message = ''
      state.success = true
    },
    submitEditBoardRequest: begin<void>(),
    submitEditBoardFailure: fail,
    submitEditBoardSuccess: succeed<BoardRecord>(),
    changeBoardName(state, { payload }: PayloadAction<string>) {
      state.name = { value: payload, error: nameError(payload) }
    },
    changeBoardNameError(state, { payload }: PayloadAction<string>) {
      state.name.error = payload
    },
    changeBoardActivity(state, { payload }: PayloadAction<string | null>) {
      state.activity = payload
    },
    changeBoardActivityDate(state, { payload }: PayloadAction<MaybeDay | null>) {
      state.activityDate = payload
    },
    changeBoardLocation(state, { payload }: PayloadAction<string>) {
      state.location = payload
    },
    changeBoardDescription(state, { payload }: PayloadAction<string>) {
      state.description = { value: payload, isValid: payload.length <= LONGEST_DESCRIPTION }
    },
    changeBoardIsNotificationsEnabled(state, { payload }: PayloadAction<boolean>) {
      state.isNotificationsEnabled = payload
    },
    /** Fills the form from the board of that external id, which it then changes. */
    prefillBoardForm(state, { payload }: PayloadAction<string>) {
      state.externalId = payload
    },
    resetBoardForm: () => initialState,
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

export const boardFormReducer = boardFormSlice.reducer
