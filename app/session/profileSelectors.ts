import { createSelector } from '@reduxjs/toolkit'
import type { OwnerListing, PaymentCard, PendingReview, Space } from 'app/services/profile/profile'
import type { RootState } from './rootState'
import { ssoIdSelector } from './userSelectors'

const noSpaces: Space[] = []
const noListings: OwnerListing[] = []
const noReviews: PendingReview[] = []

/** The signed-in user's own profile. */
export const profilesMeSelector = (state: RootState) => state.profiles.profiles.me
export const profilesSsoIdSelector = (state: RootState) => profilesMeSelector(state)?.SSOid ?? null
export const profilesMeIsHostSelector = (state: RootState) =>
  profilesMeSelector(state)?.is_host ?? false
export const selectUserEmail = (state: RootState) => profilesMeSelector(state)?.email ?? ''

export const selectProfileSpaces = (state: RootState) => state.profiles.profileSpaces
export const selectHaveSpacesFailed = (state: RootState) => state.profiles.haveSpacesFailed
/** The host has changed one, and what was saved has not been loaded yet. */
export const selectLackSpacesChange = (state: RootState) =>
  state.profiles.haveSpacesFailed && state.profiles.haveSpacesChanged
export const selectMySpaces = (state: RootState) =>
  selectProfileSpaces(state)[profilesSsoIdSelector(state) ?? ''] ?? noSpaces
export const selectMyListings = (state: RootState) =>
  state.profiles.profileListings[profilesSsoIdSelector(state) ?? ''] ?? noListings

/** A user by id; the signed-in one is kept apart from the others. */
export const selectProfileOf = (state: RootState, id: string) =>
  (id === profilesSsoIdSelector(state) ? profilesMeSelector(state) : state.profiles.profiles[id]) ??
  null
export const selectListingsOf = (state: RootState, id: string) =>
  state.profiles.profileListings[id] ?? noListings
export const selectIsProfileLoading = (state: RootState) => state.profiles.isProfileLoading
export const selectHasProfileFailed = (state: RootState, id: string) =>
  Boolean(state.profiles.failedProfiles[id])
/** Nothing is known of who is signed in. */
export const selectIsOwnProfileLost = (state: RootState) =>
  !profilesMeSelector(state) && selectHasProfileFailed(state, ssoIdSelector(state) ?? '')

export const selectIsReferralsLoadFailed = (state: RootState) =>
  state.profiles.isReferralsLoadFailed
/** Nothing until they have been loaded once. */
export const selectMyReferrals = (state: RootState) =>
  state.profiles.profileReferrals[profilesSsoIdSelector(state) ?? '']
export const selectReferralEarnings = (state: RootState) => state.profiles.profileEarnings

/** Only a host with at least one space has the Calendar tab. */
export const selectShowCalendarTab = (state: RootState) =>
  profilesMeIsHostSelector(state) && selectMySpaces(state).length > 0

/** The space that holds a listing, when its owner's spaces are loaded. */
export const selectSpaceOfListing = (
  state: RootState,
  { ownerId, parentSpaceId }: { ownerId: string; parentSpaceId: string },
) => selectProfileSpaces(state)[ownerId]?.find(({ _id }) => _id === parentSpaceId)

export const selectPushPermissions = createSelector(
  [
    (state: RootState) => state.profiles.pushPermissions.alerts,
    (state: RootState) => state.profiles.pushPermissions.inspire,
    (state: RootState) => state.profiles.pushPermissions.transactional,
  ],
  (alerts, inspire, transactional) => ({ alerts, inspire, transactional }),
)

/** Nothing before the first load of the credits. */
export const selectTotalCredits = (state: RootState) =>
  state.profiles.profileCredits ? state.profiles.profileCredits.balance : undefined
export const selectProfileCreditCards = (state: RootState) => state.profiles.profileCreditCards
/** Cards that are known outlive a load that fails. */
export const selectHaveCardsFailed = (state: RootState) =>
  state.profiles.haveCardsFailed && selectProfileCreditCards(state).length === 0
export const selectLastSelectedCard = (state: RootState) => state.profiles.lastSelectedCard
/** A card that was chosen, unless it has been removed since. No other one takes its place unasked. */
export const selectSavedCard = (state: RootState, { id }: PaymentCard) =>
  selectProfileCreditCards(state).find((card) => card.id === id) ?? null
export const selectTransactProblem = (state: RootState) => state.profiles.transactProblem
export const selectTransactProblemLoader = (state: RootState) => state.profiles.transactPending
export const referralDetailSelector = (state: RootState) => state.profiles.referralDetail
export const selectTosText = (state: RootState) => state.profiles.tosText
export const selectTosIdentifier = (state: RootState) => state.profiles.tosIdentifier

export const selectProfileReviews = createSelector(
  [
    (state: RootState, ssoId: string) => state.profiles.profileReviews[ssoId] ?? noReviews,
    (_state: RootState, _ssoId: string, index: number) => index,
  ],
  (reviews, index) => ({ reviews, activeReview: reviews[index] ?? null }),
)
export const selectProfileReviewsStatus = (state: RootState) => state.profiles.profileReviewsStatus
export const selectIsReviewLoading = (state: RootState) => state.profiles.isReviewSending

export const selectNuxAttachments = (state: RootState) => state.nux.inboxAttachments
export const selectShowNuxOverlay = (state: RootState) => state.nux.showShadowOverlay
