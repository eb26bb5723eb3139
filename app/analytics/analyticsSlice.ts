import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** The control that started a flow. */
export const originTypes = {
  SearchScreen: 'save search thumbnail',
  SearchScreenMapView: 'save search map thumbnail',
  ListingScreen: 'save listing details',
  ListingImageryScreen: 'save listing gallery',
  ListingImageryScreenFullView: 'save listing carousel',
  LandingScreen: 'save landing page thumbnail',
  RecommendedListings: 'save recommended listings thumbnail',
  BoardScreen: 'save board thumbnail',
  MessageHost: 'msg_host listing details',
  StartBooking: 'start_bkg listing details',
  SignUp: 'sign_up nav',
  Login: 'log_in nav',
  FirstLaunch: 'first launch',
  Claim: 'guest claim',
  Referral: 'guest referral',
} as const

/** What the user wants to do in that flow. */
export const actionTypes = {
  FavoriteListing: 'save',
  StartBooking: 'start_bkg',
  MessageHost: 'msg_host',
  None: 'none',
  Login: 'log_in',
  SignUp: 'sign_up',
  Guest: 'guest',
  CopyBoard: 'copy_board',
} as const

const initialState = { source: '', action: '' }

/** The flow in progress, for the events at its end. */
const analyticsSlice = createSlice({
  name: 'analytics',
  initialState,
  reducers: {
    changeSource(state, { payload }: PayloadAction<{ origin: string; action?: string }>) {
      state.source = payload.origin
      if (payload.action) state.action = payload.action
    },
    resetSource: () => initialState,
  },
})

export const { changeSource, resetSource } = analyticsSlice.actions
export const analyticsReducer = analyticsSlice.reducer
