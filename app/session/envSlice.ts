/*
 * Holds the server's configuration, the lists in the user's language and the add-on categories,
 * each with its own request, success and failure actions. The reducers only record data and
 * progress; the sagas in envWorkers listen to the same actions, do the loading and dispatch the
 * outcome. A failure leaves the data from an earlier success in place, so screens can go on
 * showing it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type {
  NamedCategory,
  BookingActivity,
  CancellationPolicyRecord,
  EnvConfig,
  FeatureFlags,
  ProductSettings,
  SearchKeyword,
} from './envConfig'

type EnvState = {
  env: EnvConfig
  corvantia: ProductSettings
  /** Only the keys count: the languages that the language list offers. */
  activeLocales: Record<string, unknown> | null
  featureFlags: FeatureFlags
  isLoading: boolean
  /**
   * Set by success and failure alike, so it doesn't tell them apart. selectHasEnvFailed therefore
   * also requires `env` to be empty.
   */
  message: string
  cancellationPolicies: CancellationPolicyRecord[]
  searchActivities: SearchKeyword[]
  bookingActivities: BookingActivity[]
  isLoadingUserEnvSettings: boolean
  addonCategories: NamedCategory[]
  addonSubCategories: Record<string, NamedCategory[]>
  addonError: string | null
}

const initialState: EnvState = {
  env: {},
  corvantia: {},
  activeLocales: null,
  featureFlags: {},
  isLoading: false,
  message: '',
  cancellationPolicies: [],
  searchActivities: [],
  bookingActivities: [],
  isLoadingUserEnvSettings: false,
  addonCategories: [],
  addonSubCategories: {},
  addonError: null,
}

type UserSettings = {
  searchActivities: SearchKeyword[]
  bookingActivities: BookingActivity[]
  cancellationPoliciesData: CancellationPolicyRecord[]
}

type Addons = {
  categories?: NamedCategory[]
  subcategories?: Record<string, NamedCategory[]>
}

const envSlice = createSlice({
  name: 'env',
  initialState,
  reducers: {
    getEnvRequest(state) {
      state.isLoading = true
    },
    getEnvSuccess(
      state,
      {
        payload: { data, message },
      }: PayloadAction<{ data: { env: EnvConfig; corvantia: ProductSettings }; message: string }>,
    ) {
      state.env = data.env
      state.corvantia = data.corvantia
      state.activeLocales = data.env.active_locales ?? null
      state.featureFlags = data.env.feature_flags ?? {}
      state.isLoading = false
      state.message = message
    },
    // Leaves `env` alone: a response without metros is stored first and then reported as a
    // failure, and its other settings have to remain usable.
    getEnvFailure(state, { payload }: PayloadAction<{ message: string }>) {
      state.isLoading = false
      state.message = payload.message
    },
    // The reducer ignores the payload, but its type shapes the action creator, and the saga reads
    // the language from it.
    getEnvUserSettingsRequest(
      state,
      _action: PayloadAction<{ preferredLocale?: string } | undefined>,
    ) {
      // Set even when the lists are already loaded, so the saga must answer such a request as
      // well, which it does with an empty success.
      state.isLoadingUserEnvSettings = true
    },
    /** A list that could not be loaded is missing in the payload, and keeps its previous value. */
    getEnvUserSettingsSuccess(state, { payload }: PayloadAction<Partial<UserSettings>>) {
      state.searchActivities = payload.searchActivities ?? state.searchActivities
      state.bookingActivities = payload.bookingActivities ?? state.bookingActivities
      state.cancellationPolicies = payload.cancellationPoliciesData ?? state.cancellationPolicies
      state.isLoadingUserEnvSettings = false
    },
    getEnvUserSettingsFailure(state) {
      state.isLoadingUserEnvSettings = false
    },
    getEnvAddons(state, _action: PayloadAction<{ preferredLocale?: string }>) {
      state.addonError = null
    },
    getEnvAddonsSuccess(state, { payload }: PayloadAction<{ data: Addons }>) {
      // Unlike the user settings, a list missing here becomes empty instead of keeping its
      // previous value.
      state.addonCategories = payload.data.categories ?? []
      state.addonSubCategories = payload.data.subcategories ?? {}
    },
    getEnvAddonsFailure(state, { payload }: PayloadAction<string>) {
      state.addonError = payload
    },
  },
})

export const {
  getEnvAddons,
  getEnvAddonsFailure,
  getEnvAddonsSuccess,
  getEnvFailure,
  getEnvRequest,
  getEnvSuccess,
  getEnvUserSettingsFailure,
  getEnvUserSettingsRequest,
  getEnvUserSettingsSuccess,
} = envSlice.actions

export const envReducer = envSlice.reducer
