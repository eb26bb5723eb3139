import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { startWorker } from 'app/services/state/requestReducers'

/** The server's names of the notices. It stores which ones a user has seen. */
export const NuxExperienceNames = {
  InboxAttachments: 'new-inbox',
} as const

type NuxType = 'inboxAttachments'
type Notice = { id: string | null; status: boolean }

const seen: Notice = { id: null, status: false }

const initialState = {
  /** Whether the notice about attachments in the chat still has to be shown. */
  inboxAttachments: seen,
  /** The ideas screen is dimmed around a tip. */
  showShadowOverlay: false,
}

type NuxState = typeof initialState

const reset = (state: NuxState, { payload }: PayloadAction<{ type: NuxType }>) => {
  state[payload.type] = seen
}

/** Notices of new features, each shown once. */
const nuxSlice = createSlice({
  name: 'nux',
  initialState,
  reducers: {
    getNuxStatus(state, action: PayloadAction<{ name: string; type: NuxType }>) {
      reset(state, action)
    },
    getNuxStatusSuccess(
      state,
      { payload: { id, type } }: PayloadAction<{ id?: string | null; type: NuxType }>,
    ) {
      if (id) state[type] = { id, status: true }
    },
    setNuxViewed: startWorker<{ id?: string | null; type: NuxType }>(),
    setNuxViewedSuccess: reset,
    setShadowOverlay(state, { payload }: PayloadAction<boolean>) {
      state.showShadowOverlay = payload
    },
  },
})

export const {
  getNuxStatus,
  getNuxStatusSuccess,
  setNuxViewed,
  setNuxViewedSuccess,
  setShadowOverlay,
} = nuxSlice.actions

export const nuxReducer = nuxSlice.reducer
