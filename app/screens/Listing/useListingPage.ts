/*
 * Joins the page of a listing to the store, the server and the navigation. The route's params give
 * the listing to load, and the params of the opening decide where going back leads and how the
 * view is reported. Once the listing is loaded, effects that run on focus request its estimate,
 * note it as recently viewed and check the searched day. Sharing and saving are open to active
 * listings only; for others the user gets a warning.
 */
import {
  CommonActions,
  useFocusEffect,
  useNavigation,
  useRoute,
  type RouteProp,
} from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { changeSource, originTypes } from 'app/analytics/analyticsSlice'
import { referrerSources } from 'app/analytics/referrerSources'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { useShouldSeeTotalPrice } from 'app/analytics/useExperimentValues'
import { Dispatch, Navigate, Replace } from 'app/navigation/navigationService'
import { openInBoardsTab } from 'app/navigation/openInBoardsTab'
import { useOnBack } from 'app/navigation/useOnBack'
import { useBoard } from 'app/records/boards/useBoard'
import { useRefetchSavedListings } from 'app/records/boards/useRefetchSavedListings'
import { selectProposedDay, selectSearchedDay } from 'app/records/bookingInProgress/searchedDay'
import { useNewBooking } from 'app/records/bookingInProgress/useNewBooking'
import { ListingStatusEnum } from 'app/records/listings/listingDetails'
import { useGetListing } from 'app/records/listings/listingsApi'
import { setRwgToken } from 'app/records/listings/listingsSlice'
import { getPriceEstimate } from 'app/records/listings/priceEstimateSlice'
import { addRecentlyViewedListing } from 'app/records/listings/recentlyViewed'
import { selectSearchId } from 'app/records/search/searchSelectors'
import { checkPrefilledDate } from 'app/records/search/searchSlice'
import { selectIsAuthorized, selectIsSagaReady } from 'app/screens/Auth/authSelectors'
import { useSaveListing } from 'app/screens/ListingCards/useSaveListing'
import { shareListing } from 'app/services/links/shareLinks'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'
import { getProfileTransactRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import type { ListingParams } from './listingParams'
import { useListingAnalytics } from './useListingAnalytics'
import { warnNotLive, useStartBooking } from './useStartBooking'

/** The tab to open when the user goes back, by the screen that the page was opened from. */
const tabsOfOrigins: Record<string, 'Bookings' | undefined> = {
  BookDetailsScreen: 'Bookings',
  EventDetailsScreen: 'Bookings',
  BookingsScreen: 'Bookings',
  [ScreenKeys.Rsvp]: 'Bookings',
}

/**
 * Replaces the whole navigation state with the landing screen inside its tab, for a page that has
 * nothing beneath it.
 */
const homeScreen = CommonActions.reset({
  index: 0,
  routes: [
    {
      name: 'TabStack',
      state: { routes: [{ name: 'Search', state: { routes: [{ name: 'LandingScreen' }] } }] },
    },
  ],
})

/**
 * The params that the page was opened with, which decide where going back leads. They outlast a form that
 * returns to the page: it passes the listing's id alone, or the params of a deep link.
 */
function useOpeningParams() {
  const { params = {} } = useRoute<RouteProp<ListingParams, 'ListingScreen'>>()
  const [openingParams, setOpeningParams] = useState(params)
  // A route without params yields a new empty object on each render. The check of `from` keeps
  // that from counting as a reopening, which would set the state on every render without end.
  const isReopened =
    params !== openingParams && !!params.from && params.from !== ScreenKeys.Deeplink
  if (isReopened) setOpeningParams(params)
  // The new params are returned in the same render, so no caller sees the old ones after a
  // reopening.
  return isReopened ? params : openingParams
}

/** What the listing page does with the store, the server and the navigation. */
export function useListingPage() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { params = {} } = useRoute<RouteProp<ListingParams, 'ListingScreen'>>()
  // These two come from the current params, not the opening ones, so a return to the page with a
  // new token is noticed.
  const { _id, rwg_token } = params
  const { from, rank, recommendedFrom, externalId, invitationId, isAboveProfile } =
    useOpeningParams()
  // Loads the board, because the links of the address search for the board's activity.
  useBoard(externalId)
  const listingId = _id ?? ''
  const { listing, isLoading, ...loadState } = useGetListing(
    listingId,
    from === ScreenKeys.EditListing,
  )
  const isLive = listing.status === ListingStatusEnum.Active

  const isAuthorized = useAppSelector(selectIsAuthorized)
  const isSagaReady = useAppSelector(selectIsSagaReady)
  const isHost = useAppSelector(profilesMeIsHostSelector)
  const searchId = useAppSelector(selectSearchId)
  const hasPrefilledDate = Boolean(useAppSelector((state) => selectProposedDay(state, listingId)))
  const shouldSeeTotalPrice = useShouldSeeTotalPrice()
  const dayStatus = useAppSelector((state) => selectSearchedDay(state, listingId)?.status)
  // In both states checkPrefilledDate is dispatched on focus, but only 'asking' holds back the
  // total without a date below.
  const mustAskForHours = dayStatus === 'asking' || dayStatus === 'short'
  const showTotalWithoutDate = shouldSeeTotalPrice && !hasPrefilledDate && dayStatus !== 'asking'
  const { changeReferrerSource } = useScreenTracking()
  const { ListingsProductView } = useListingAnalytics(listingId)

  useNewBooking(listingId)

  const { country } = listing
  const isListingLoaded = Boolean(listing._id)
  // A full-service listing needs the estimate whatever the experiment says; any other only when a
  // total is shown without a date.
  const needsEstimate = Boolean(listing.full_service?.active) || showTotalWithoutDate
  useFocusEffect(
    useCallback(() => {
      // Until the listing is there, its country is unknown and nothing should enter the recently
      // viewed. The effect runs again as soon as isListingLoaded changes, without a new focus.
      if (!isListingLoaded) return
      if (needsEstimate) dispatch(getPriceEstimate({ listingId, country }))
      dispatch(addRecentlyViewedListing({ id: listingId }))
    }, [dispatch, listingId, isListingLoaded, country, needsEstimate]),
  )
  // Kept apart from the effect above, so that a change in the status of the day does not by itself
  // request the estimate again.
  useFocusEffect(
    useCallback(() => {
      if (isListingLoaded && mustAskForHours) dispatch(checkPrefilledDate({ listingId }))
    }, [dispatch, listingId, isListingLoaded, mustAskForHours]),
  )
  useFocusEffect(
    useCallback(() => {
      // The token waits until selectIsSagaReady holds; isSagaReady is a dependency, so the effect
      // then runs again and stores it.
      if (isSagaReady && from !== ScreenKeys.EditListing && rwg_token) {
        dispatch(setRwgToken(rwg_token))
      }
    }, [dispatch, isSagaReady, from, rwg_token]),
  )
  useFocusEffect(
    useCallback(() => {
      dispatch(changeSource({ origin: 'listing_header' }))
      dispatch(getProfileTransactRequest())
    }, [dispatch]),
  )
  useRefetchSavedListings(isAuthorized)

  // A ref and not state, as setting it needs no render. It is not reset, so one mounted page
  // reports a single view, also after a refetch or a reopening.
  const isViewSent = useRef(false)
  const canSendView = !isLoading && Boolean(listing.metro)
  // An effect event reads the latest rank, search and listing when it is called, without making
  // them dependencies of the effect that sends the view.
  const sendView = useEffectEvent(() =>
    ListingsProductView({
      listing,
      rank,
      origin: from,
      searchId: from === ScreenKeys.Search ? searchId : null,
      recommendedFrom,
    }),
  )
  useEffect(() => {
    if (!canSendView || isViewSent.current) return
    // Set before sending, so that a later run of the effect finds it and stops.
    isViewSent.current = true
    sendView()
  }, [canSendView])

  useOnBack((below) => {
    // No tab is opened when the screen below is the one the page came from, since going back
    // already leads there. Opened from EventDetailsScreen with another screen below, the page
    // leads to 'Bookings'.
    const next = below !== from && tabsOfOrigins[from ?? '']
    if (next) Navigate(next)
    if (from === 'ViewProfileDetailsScreen' && !isAboveProfile) Navigate('Account')
    if (from === ScreenKeys.AttendeeInviteScreen && invitationId) {
      // The screen takes the ID without its prefix: 'pid-42' becomes '42', and an ID without the
      // prefix stays as it is.
      Navigate('AttendeeInviteScreen', { pid: invitationId.replace(/^pid-/, '') })
    }
    // The ending is compared, so a screen whose name merely ends in BoardScreen also counts as the
    // board, and going back needs no help.
    if (from === 'BoardScreen' && !below?.endsWith('BoardScreen')) {
      // Replacing the page of another listing would discard the booking in progress there.
      if (below !== 'ListingScreen') Replace('LandingScreen')
      openInBoardsTab(isHost, externalId)
    }
  })
  // The source is changed before leaving, while this page is still the current one.
  const goBackToPreviousScreen = () => {
    changeReferrerSource(referrerSources.ListingBackButton)
    if (navigation.canGoBack()) navigation.goBack()
    else Dispatch(homeScreen)
  }

  // warnNotLive gets the action as a key, so that the warning can name what the user was trying to
  // do.
  const onPressShareListing = () =>
    isLive ? void shareListing(listing, isHost) : warnNotLive(listing, 'you_can_share')

  // The hook runs on every render, also before the listing is loaded, hence the fallbacks for a
  // missing image and title. The returned function does the saving, and toggleFavorite calls it
  // for an active listing.
  const save = useSaveListing(
    {
      id: listing._id,
      imageId: listing.images[0]?.external_id ?? null,
      name: listing.title ?? '',
    },
    originTypes.ListingScreen,
  )
  const toggleFavorite = () => (isLive ? save() : warnNotLive(listing, 'you_can_save'))

  // useStartBooking is a hook called inside this object, so no early return may be put above it.
  // Its fields are spread last and win over earlier ones of the same name.
  return {
    listing,
    isLoading,
    isLive,
    ...loadState,
    goBackToPreviousScreen,
    onPressShareListing,
    toggleFavorite,
    ...useStartBooking(listing, from),
  }
}
