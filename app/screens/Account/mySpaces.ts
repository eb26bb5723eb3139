import { createSelector } from '@reduxjs/toolkit'
import { localizedWithArgs } from 'app/i18n/localized'
import { isSingular } from 'app/i18n/localizedCount'
import { selectMyListings, selectMySpaces } from 'app/records/spaces/spacesSlice'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'

/** What the account menu shows about the user's own spaces. */
export const selectSpacesSummary = createSelector(
  [selectMySpaces, selectMyListings],
  (spaces, listings) => ({
    spacesCount: spaces.length,
    listingCount: listings.length,
    /** The first picture of the first two listings that have one. */
    listingsImages: listings
      .flatMap(({ images: [first] }) => (first?.url ? { url: first.url } : []))
      .slice(0, 2),
  }),
)

const createAmountString = (subject: 'spaces' | 'listings', count: number) =>
  localizedWithArgs(
    `account.profile.${subject}_${isSingular(count) ? 'single' : 'plural'}_amount`,
    count,
  )

/** Both lists have loaded. A failed load does not change this. */
export const selectAreSpacesCounted = (state: RootState) => {
  const { profileListings, profileSpaces } = state.spaces
  const ssoId = profilesSsoIdSelector(state) ?? ''
  return ssoId in profileListings && ssoId in profileSpaces
}

/** "2 spaces | 1 listing" */
export const spacesSubtitle = (spacesCount: number, listingCount: number) =>
  localizedWithArgs(
    'account.profile.spaces_row_subtitle',
    createAmountString('spaces', spacesCount),
    createAmountString('listings', listingCount),
  )
