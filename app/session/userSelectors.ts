import type { RootState } from './rootState'

export const ssoIdSelector = (state: RootState) => state.user.credentials.ssoId
export const selectUserCredentials = (state: RootState) => state.user.credentials

export const selectUserLocation = (state: RootState) => state.user.location
export const selectUserLatitude = (state: RootState) => state.user.location?.latitude ?? null
export const selectUserLongitude = (state: RootState) => state.user.location?.longitude ?? null
export const selectUserCountry = (state: RootState) => state.user.location?.country ?? null

export const selectVerificationErrorMessage = (state: RootState) =>
  state.user.verifyProfileCodeCheckResponse.phone?.errorMessage ?? ''
export const selectIsVerificationLoading = (state: RootState) => state.user.isVerificationLoading
export const selectShouldContactSupportShow = (state: RootState) =>
  state.user.shouldContactSupportShow
export const selectShouldPhoneVerificationShow = (state: RootState) =>
  state.user.shouldPhoneVerificationShow
export const selectPhoneVerificationTriggerVariant = (state: RootState) =>
  state.user.phoneVerificationTriggerVariant
export const selectAllValidSurveys = (state: RootState) => state.user.surveys

/** The app's locale. */
export const preferredLangSelector = (state: RootState) => state.language.preferredLang
export const savedLangSelector = (state: RootState) => state.language.savedLang
export const selectedLanguageSelector = (state: RootState) => state.language.selectedLanguage
export const isLanguageFetchedSelector = (state: RootState) => state.language.isLanguageFetched
