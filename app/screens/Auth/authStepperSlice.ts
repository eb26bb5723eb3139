/*
 * Holds what the user enters in the steps after a sign-up, together with the identity that the
 * provider gave. A successful sign-up fills in the address, provider, ID and token, and the steps
 * then change the remaining fields through the actions. Most inputs are stored next to a validity
 * flag that is computed in the same reducer, so that the two can't drift apart.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { getLocalCountry } from 'app/i18n/localCountry'
import type { AuthProviderName } from './authProvider'
import { isValidEmail } from './authRules'
import { signUpSuccess } from './signUpSlice'

type Field = { value: string; isValid: boolean }

/** A photo that the user has picked, or the URL of one from the provider. */
type StepperImage = { url?: string; name?: string } & Record<string, unknown>

/** What the steps after the sign-up ask for. */
type AuthStepperState = {
  email: Field
  code: Field
  firstName: Field
  lastName: Field
  avatar: { image?: StepperImage; isLoading: boolean }
  phoneNumber: Field & { callingCode: string; country: string; isVerified: boolean }
  provider?: AuthProviderName
  providerId?: string
  referralId?: string
  /** The provider's token, with which the account is created later. */
  token?: string
}

/**
 * Several fields share this one object. That works because Immer copies an object before changing
 * it, so a draft change to the email leaves the code as it was.
 */
const empty: Field = { value: '', isValid: false }

/**
 * The local country is read once, when the module loads; clearing the fields brings back that same
 * value.
 */
const initialState: AuthStepperState = {
  email: empty,
  code: empty,
  firstName: empty,
  lastName: empty,
  avatar: { image: undefined, isLoading: false },
  phoneNumber: {
    ...empty,
    callingCode: '',
    country: getLocalCountry(),
    isVerified: false,
  },
}

/**
 * A missing name becomes '' and is invalid, as is 'A'; two characters are enough.
 */
const nameField = (value = ''): Field => ({ value, isValid: value.length >= 2 })

const authStepperSlice = createSlice({
  name: 'authStepper',
  initialState,
  reducers: {
    // The validity is taken from the payload as given, because nothing here parses phone numbers.
    initializePhoneNumber(
      { phoneNumber },
      {
        payload,
      }: PayloadAction<{
        phoneNumber: string
        isValid: boolean
        callingCode: string
        countryCode: string
      }>,
    ) {
      phoneNumber.value = payload.phoneNumber
      phoneNumber.isValid = payload.isValid
      phoneNumber.callingCode = payload.callingCode
      phoneNumber.country = payload.countryCode
    },
    changeEmail({ email }, { payload }: PayloadAction<string>) {
      // Phones add a space after an address that they suggest.
      email.value = payload.trim()
      email.isValid = isValidEmail(email.value)
    },
    changeCode(state, { payload }: PayloadAction<string>) {
      // Only the length counts: '123' is invalid, '1234' is valid.
      state.code = { value: payload, isValid: payload.length === 4 }
    },
    changeFirstName(state, { payload }: PayloadAction<string | undefined>) {
      state.firstName = nameField(payload)
    },
    changeLastName(state, { payload }: PayloadAction<string | undefined>) {
      state.lastName = nameField(payload)
    },
    changeAvatar({ avatar }, { payload }: PayloadAction<StepperImage | undefined>) {
      avatar.image = payload
    },
    changeAvatarLoading({ avatar }, { payload }: PayloadAction<boolean>) {
      avatar.isLoading = payload
    },
    verifyPhoneNumber({ phoneNumber }) {
      phoneNumber.isVerified = true
    },
    clearVerificationCode(state) {
      state.code = empty
    },
    // Returning a state replaces the whole slice, so the provider, its token and the referral,
    // which the initial state lacks, are dropped as well.
    clearAuthStepperFields: () => initialState,
    changeReferralId(state, { payload }: PayloadAction<string | undefined>) {
      state.referralId = payload
    },
  },
  extraReducers: (builder) =>
    builder.addCase(signUpSuccess, (state, { payload }) => {
      // Without a payload the address becomes '' and the provider, ID and token are reset to
      // undefined, so nothing from an earlier sign-up remains in them.
      state.email.value = payload?.username ?? ''
      state.email.isValid = isValidEmail(payload?.username)
      state.provider = payload?.provider
      state.providerId = payload?.provider_id
      state.token = payload?.token
    }),
})

export const {
  changeAvatar,
  changeAvatarLoading,
  changeCode,
  changeEmail,
  changeFirstName,
  changeLastName,
  changeReferralId,
  clearAuthStepperFields,
  clearVerificationCode,
  initializePhoneNumber,
  verifyPhoneNumber,
} = authStepperSlice.actions

export const authStepperReducer = authStepperSlice.reducer
