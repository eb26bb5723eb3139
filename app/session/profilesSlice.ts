import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { FormKey } from 'app/services/forms/formTitles'
import { startWorker } from 'app/services/state/requestReducers'
import type { RequestStatus } from 'app/services/state/requestStatus'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/services/values/constants'
import type {
  CreditBalance,
  OwnerListing,
  PaymentCard,
  PendingReview,
  Profile,
  PushPermissions,
  ReferralDetail,
  ReferralList,
  Space,
} from 'app/services/profile/profile'
import type { ProfileChanges } from 'app/services/profile/profileApi'

type Message = { message: string }

type ProfilesState = {
  /** A profile is loading, whoever's. */
  isProfileLoading: boolean
  /** Those that could not be loaded last time, by id. */
  failedProfiles: Record<string, boolean>
  message: string
  /** "me" is the signed-in user's own record; others stand under their id. */
  profiles: Record<string, Profile | null>
  profileReviews: Record<string, PendingReview[]>
  profileReviewsStatus: RequestStatus
  /** A review is being sent or put off. */
  isReviewSending: boolean
  profileReferrals: Record<string, ReferralList>
  isReferralsLoadFailed: boolean
  profileEarnings: { referralsCount?: number; referralsCredit?: number }
  profileListings: Record<string, OwnerListing[]>
  haveListingsFailed: boolean
  /** 0 until the first load. */
  profileCredits: CreditBalance | 0
  profileCreditCards: PaymentCard[]
  /** The last load of the cards has failed. */
  haveCardsFailed: boolean
  lastSelectedCard: PaymentCard | null
  referralDetail: ReferralDetail | null
  /** What keeps the user from booking; null when nothing does. */
  transactProblem: string[] | null
  transactPending: boolean
  profileSpaces: Record<string, Space[]>
  haveSpacesFailed: boolean
  /** The host has changed one since they were loaded. */
  haveSpacesChanged: boolean
  /** Terms that the user still has to accept. */
  tosText: string | null
  tosIdentifier?: string
  pushPermissions: PushPermissions
  /** The user's choice is on its way to the server. */
  arePermissionsSending: boolean
}

const initialState: ProfilesState = {
  isProfileLoading: false,
  failedProfiles: {},
  message: '',
  profiles: {},
  profileReviews: {},
  profileReviewsStatus: IDLE,
  isReviewSending: false,
  profileReferrals: {},
  isReferralsLoadFailed: false,
  profileEarnings: {},
  profileListings: {},
  haveListingsFailed: false,
  profileCredits: 0,
  profileCreditCards: [],
  haveCardsFailed: false,
  lastSelectedCard: null,
  referralDetail: null,
  transactProblem: null,
  transactPending: false,
  profileSpaces: {},
  haveSpacesFailed: false,
  haveSpacesChanged: false,
  tosText: null,
  pushPermissions: { alerts: false, inspire: false, transactional: false },
  arePermissionsSending: false,
}

export const readPushPermissions = ({ push_permissions: stored }: Profile): PushPermissions => ({
  alerts: stored?.marketing_alerts ?? null,
  inspire: stored?.marketing_inspire ?? null,
  transactional: stored?.transactional ?? null,
})

const fail = (state: ProfilesState, { payload }: PayloadAction<Message>) => {
  state.message = payload.message
}

const sendReview =
  <P>() =>
  (state: ProfilesState, _action: PayloadAction<P & ReviewStep>) => {
    state.isReviewSending = true
  }

const finishReview = (state: ProfilesState) => {
  state.isReviewSending = false
  state.message = ''
}

type ReviewStep = {
  isLastReview?: boolean
  /** The id of the screen that goes on once the review is done. */
  askedBy: string
}

type ProfileUpdate = ProfileChanges & {
  /** The form that holds them. A picture that came along with a sign-in has none. */
  form?: FormKey
  /** A photo that is still to be uploaded. */
  image?: { url?: string; name?: string }
}

/** For a booking, which it is to pay. */
type NewCard = { bookingId?: string }

const profilesSlice = createSlice({
  name: 'profiles',
  initialState,
  reducers: {
    getProfileRequest(state, { payload }: PayloadAction<{ ssoId: string; identity?: boolean }>) {
      state.isProfileLoading = true
      delete state.failedProfiles[payload.ssoId]
    },
    getProfileSuccess(
      state,
      { payload }: PayloadAction<{ data: Record<string, Profile> } & Message>,
    ) {
      state.isProfileLoading = false
      state.message = payload.message
      Object.assign(state.profiles, payload.data)
      // A profile that comes while the user's choice is on its way may not know it.
      if (payload.data.me && !state.arePermissionsSending) {
        state.pushPermissions = readPushPermissions(payload.data.me)
      }
    },
    getProfileFailure(state, { payload }: PayloadAction<Message & { ssoId: string }>) {
      state.isProfileLoading = false
      state.failedProfiles[payload.ssoId] = true
      state.message = payload.message
    },

    updateProfileRequest: startWorker<ProfileUpdate>(),
    updateProfileSuccess(
      state,
      { payload }: PayloadAction<{ data: Record<string, Profile> } & Message>,
    ) {
      // Somebody else's profile may be open by the time the own one is saved.
      Object.assign(state.profiles, payload.data)
      state.message = payload.message
    },
    updateProfileFailure: fail,

    getProfileTransactRequest(state) {
      state.transactPending = true
      state.transactProblem = null
      state.message = ''
    },
    getProfileTransactSuccess(
      state,
      { payload }: PayloadAction<{ data: string[] | null } & Message>,
    ) {
      state.transactPending = false
      state.transactProblem = payload.data
      state.message = payload.message
    },
    getProfileTransactFailure(state, { payload }: PayloadAction<Message>) {
      state.transactPending = false
      state.message = payload.message
    },

    getReferralDetailRequest: startWorker<{ referralId: string }>(),
    getReferralDetailSuccess(
      state,
      { payload }: PayloadAction<{ data: ReferralDetail; message?: string }>,
    ) {
      state.referralDetail = payload.data
      state.message = payload.message ?? ''
    },
    getReferralDetailFailure: fail,

    getProfileCredits: startWorker<{ fromReferrals?: boolean } | undefined>(),
    getCreditsSuccess(
      state,
      { payload }: PayloadAction<{ data: CreditBalance; message?: string }>,
    ) {
      state.profileCredits = payload.data
      state.message = payload.message ?? ''
    },
    getCreditsFailure: fail,

    getCreditCardsRequest(state) {
      state.message = ''
    },
    getCreditCardsSuccess(
      state,
      { payload }: PayloadAction<{ data: PaymentCard[]; ssoId?: string }>,
    ) {
      const cards = payload.data
      const last = state.lastSelectedCard
      state.message = ''
      state.profileCreditCards = cards
      state.haveCardsFailed = false
      // The first one is chosen until the user chooses, also once theirs has been removed.
      state.lastSelectedCard = (last && cards.find(({ id }) => id === last.id)) ?? cards[0] ?? null
    },
    getCreditCardsFailure(state, action: PayloadAction<Message>) {
      fail(state, action)
      state.haveCardsFailed = true
    },

    addNewCreditCardRequest(
      state,
      _action: PayloadAction<NewCard & { cardToken: string; last4?: string }>,
    ) {
      state.message = ''
    },
    addNewCreditCardSuccess(
      state,
      {
        payload,
      }: PayloadAction<NewCard & { cards: PaymentCard[]; newCard: PaymentCard; message?: string }>,
    ) {
      state.profileCreditCards = payload.cards
      state.message = payload.message ?? ''
      state.lastSelectedCard = payload.newCard
    },
    addNewCreditCardFailure: fail,

    getProfileListingsRequest(state, _action: PayloadAction<{ ssoId: string }>) {
      state.haveListingsFailed = false
    },
    getProfileListingsSuccess(
      state,
      { payload }: PayloadAction<{ ssoId: string; listings: OwnerListing[] }>,
    ) {
      state.message = ''
      state.profileListings[payload.ssoId] = payload.listings
    },
    getProfileListingsFailure(state, action: PayloadAction<Message>) {
      fail(state, action)
      state.haveListingsFailed = true
    },

    getProfileReferrals(state, _action: PayloadAction<{ SSOid?: string } | undefined>) {
      state.isReferralsLoadFailed = false
    },
    getProfileReferralsSuccess(
      state,
      { payload }: PayloadAction<{ ssoId: string; data: ReferralList }>,
    ) {
      state.profileReferrals[payload.ssoId] = payload.data
    },
    getProfileReferralsFailure(state) {
      state.isReferralsLoadFailed = true
    },
    getProfileReferralsEarningsSuccess(
      state,
      { payload }: PayloadAction<{ data: ProfilesState['profileEarnings'] }>,
    ) {
      state.profileEarnings = payload.data
    },
    clearProfileReferrals(state) {
      state.profileReferrals = {}
      state.referralDetail = null
    },

    getProfileReviews(state, _action: PayloadAction<{ reviewType: string }>) {
      state.profileReviewsStatus = LOADING
    },
    getProfileReviewsSuccess(
      state,
      { payload }: PayloadAction<{ ssoId: string; data: PendingReview[] }>,
    ) {
      state.profileReviews[payload.ssoId] = payload.data
      state.profileReviewsStatus = SUCCESS
    },
    getProfileReviewsFailure(state) {
      state.message = ''
      state.profileReviewsStatus = FAILURE
    },
    submitProfileReview: sendReview<{
      review_id: string
      review_text: string
      stars: number
      would_you_book_again: boolean
    }>(),
    submitProfileReviewRequestSuccess: finishReview,
    submitProfileReviewRequestFailure: finishReview,
    snoozeProfileReview: sendReview<{ reviewId: string; timesSkipped: number | null }>(),
    snoozeProfileReviewRequestSuccess: finishReview,
    snoozeProfileReviewRequestFailure(state, { payload }: PayloadAction<string>) {
      state.isReviewSending = false
      state.message = payload
    },
    resetProfileReviews(state) {
      state.profileReviews = {}
      state.profileReviewsStatus = IDLE
    },

    getProfileSpacesRequest(
      state,
      { payload }: PayloadAction<{ ssoId?: string; haveChanged?: boolean } | undefined>,
    ) {
      state.haveSpacesFailed = false
      if (payload?.haveChanged) state.haveSpacesChanged = true
    },
    getProfileSpacesSuccess(
      state,
      { payload }: PayloadAction<{ ssoId: string; data: { spaces: Space[] } }>,
    ) {
      state.profileSpaces = { [payload.ssoId]: payload.data.spaces }
      state.haveSpacesChanged = false
    },
    /** Without an id no spaces are known for anybody afterwards. */
    getProfileSpacesFailure(
      state,
      { payload }: PayloadAction<{ ssoId: string; data: Space[] } | undefined>,
    ) {
      state.profileSpaces = payload ? { [payload.ssoId]: payload.data } : {}
      state.haveSpacesFailed = true
    },

    saveProfileSelectedCreditCard(state, { payload }: PayloadAction<PaymentCard>) {
      state.lastSelectedCard = payload
    },
    verifyProfileContact(state, { payload }: PayloadAction<'email' | 'phone'>) {
      const own = state.profiles.me
      if (own) own[`${payload}_verified`] = true
    },
    setTosText(state, { payload }: PayloadAction<{ tosText: string; id: string }>) {
      state.tosText = payload.tosText
      state.tosIdentifier = payload.id
    },
    setProfileTermsAccepted(state, _action: PayloadAction<boolean>) {
      state.tosText = null
    },
    termsOfServiceError() {},
    requestAccountDeletion() {},
    /** Those that the user has changed. */
    setPushPermissions(state, { payload }: PayloadAction<Partial<PushPermissions>>) {
      state.pushPermissions = { ...state.pushPermissions, ...payload }
      state.arePermissionsSending = Boolean(state.profiles.me)
    },
    setPushPermissionsSuccess(
      state,
      { payload }: PayloadAction<NonNullable<Profile['push_permissions']>>,
    ) {
      if (state.profiles.me) state.profiles.me.push_permissions = payload
    },
    /** The latest choice has been stored or refused: what the server has holds, if it has any. */
    settlePushPermissions(state) {
      const { me } = state.profiles
      state.arePermissionsSending = false
      if (me?.push_permissions) state.pushPermissions = readPushPermissions(me)
    },
  },
})

export const {
  addNewCreditCardFailure,
  addNewCreditCardRequest,
  addNewCreditCardSuccess,
  clearProfileReferrals,
  getCreditCardsFailure,
  getCreditCardsRequest,
  getCreditCardsSuccess,
  getCreditsFailure,
  getCreditsSuccess,
  getProfileCredits,
  getProfileFailure,
  getProfileListingsFailure,
  getProfileListingsRequest,
  getProfileListingsSuccess,
  getProfileReferrals,
  getProfileReferralsEarningsSuccess,
  getProfileReferralsFailure,
  getProfileReferralsSuccess,
  getProfileRequest,
  getProfileReviews,
  getProfileReviewsFailure,
  getProfileReviewsSuccess,
  getProfileSpacesFailure,
  getProfileSpacesRequest,
  getProfileSpacesSuccess,
  getProfileSuccess,
  getProfileTransactFailure,
  getProfileTransactRequest,
  getProfileTransactSuccess,
  getReferralDetailFailure,
  getReferralDetailRequest,
  getReferralDetailSuccess,
  requestAccountDeletion,
  resetProfileReviews,
  saveProfileSelectedCreditCard,
  setProfileTermsAccepted,
  setPushPermissions,
  setPushPermissionsSuccess,
  setTosText,
  settlePushPermissions,
  snoozeProfileReview,
  snoozeProfileReviewRequestFailure,
  snoozeProfileReviewRequestSuccess,
  submitProfileReview,
  submitProfileReviewRequestFailure,
  submitProfileReviewRequestSuccess,
  termsOfServiceError,
  updateProfileFailure,
  updateProfileRequest,
  updateProfileSuccess,
  verifyProfileContact,
} = profilesSlice.actions

export const profilesReducer = profilesSlice.reducer
