import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { getDeviceLocale } from 'app/i18n/localized'

type LanguageState = {
  /** The app's language: that of the device, until the profile has loaded or the user picks another one. */
  preferredLang: string
  /** The language in the profile, as of its last load or save. */
  savedLang: string | null
  /** Picked on the language screen and not saved yet. */
  selectedLanguage: string | null
  errorMessage: string
  /** A change was saved: the language screen closes. */
  isLanguageFetched: boolean
}

const initialState = (): LanguageState => ({
  preferredLang: getDeviceLocale(),
  savedLang: null,
  selectedLanguage: null,
  errorMessage: '',
  isLanguageFetched: false,
})

const languageSlice = createSlice({
  name: 'language',
  initialState,
  reducers: {
    setPreferredLangRequest(state, { payload }: PayloadAction<string>) {
      state.preferredLang = payload
      state.isLanguageFetched = false
    },
    setPreferredLangSuccess(state, { payload }: PayloadAction<string>) {
      state.preferredLang = payload
      state.savedLang = payload
    },
    setPreferredLangFailure(state, { payload }: PayloadAction<{ message: string }>) {
      state.errorMessage = payload.message
    },
    setSelectedLanguage(state, { payload }: PayloadAction<string | null>) {
      state.selectedLanguage = payload
    },
    setIsLanguageFetched(state, { payload }: PayloadAction<boolean>) {
      state.isLanguageFetched = payload
    },
  },
})

export const {
  setIsLanguageFetched,
  setPreferredLangFailure,
  setPreferredLangRequest,
  setPreferredLangSuccess,
  setSelectedLanguage,
} = languageSlice.actions

export const languageReducer = languageSlice.reducer
