/*
 * Serves a carousel of recommended spaces: it reads the loaded list from the store, requests more
 * of it and follows which card is in view. Requests go out on focus and at the end of the list,
 * and their results come back through the selectors. Scrolling sets the current card, from which
 * the first and last flags and the targets of the arrows are derived.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { shallowEqual, useStore } from 'react-redux'
import { TrackRecommendedListingsUserInteractions } from 'app/analytics/listingEvents'
import {
  useRecommendedListingsV2Experiment,
  useShouldSeeTotalPrice,
} from 'app/analytics/useExperimentValues'
import { FAILURE, LOADING } from 'app/basics/constants'
import {
  selectRecommendedListings,
  selectRecommendedListingsKind,
  selectRecommendedListingsStatus,
} from 'app/records/listings/listingSelectors'
import {
  getRecommendedListingsRequest,
  type RecommendedListing,
} from 'app/screens/Listing/recommendedListingsSlice'
import { useKeptRecord } from 'app/services/state/useKeptRecord'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'

export const MAX_SHOWN = 10

/** The similar spaces of a listing, loaded page by page, and the position of their carousel. */
export function useRecommendedListings(listingId: string, cardStep: number) {
  const { dispatch, getState } = useStore<RootState>()
  const similar = useAppSelector((state) => selectRecommendedListings(state, listingId))
  const isLoading = useAppSelector(
    (state) => selectRecommendedListingsStatus(state, listingId) === LOADING,
  )
  const { isRecommendedListingsV2Enabled } = useRecommendedListingsV2Experiment()
  const showTotalPrice = useShouldSeeTotalPrice()
  const listRef = useRef<FlatList<RecommendedListing>>(null)
  const [currentCard, setCurrentCard] = useState(0)
  // The cap applies to what is shown: with 12 listings in the store the carousel still gets 10.
  const listings = similar?.listings.slice(0, MAX_SHOWN) ?? []
  // A new list starts at its first card.
  if (!similar && currentCard > 0) setCurrentCard(0)

  // Keeps the cards while another screen covers the page.
  useKeptRecord('listingId', listingId)
  // On focus, retries a failed load. Also refetches the list when the kind of price or the experiment group
  // changes, as after a sign-in.
  useFocusEffect(
    useCallback(() => {
      const kind = { isRecommendedListingsV2Enabled, showTotalPrice }
      // getState reads the record at the moment of focus. Were the status a dependency of this
      // callback, each change of it would run the effect again, and a failed load would be retried
      // at once, over and over.
      const isSameKind = shallowEqual(kind, selectRecommendedListingsKind(getState(), listingId))
      if (isSameKind && selectRecommendedListingsStatus(getState(), listingId) !== FAILURE) return
      dispatch(getRecommendedListingsRequest({ listingId, ...kind }))
    }, [dispatch, getState, listingId, isRecommendedListingsV2Enabled, showTotalPrice]),
  )

  const isFirstItem = currentCard === 0
  // For an empty list the last index is -1, so card 0 counts as both the first and the last.
  const isLastItem = currentCard >= listings.length - 1
  const scrollTo = (card: number) =>
    listRef.current?.scrollToOffset({ offset: card * cardStep, animated: true })

  return {
    listings,
    listRef,
    isLoading,
    isFeedbackSubmitted: Boolean(similar?.isFeedbackSubmitted),
    isFirstItem,
    isLastItem,
    // The arrows only start the scrolling; currentCard changes when onScroll reports the new
    // offset.
    onLeftPress: () => scrollTo(currentCard - 1),
    onRightPress: () => scrollTo(currentCard + 1),
    onEndReached() {
      if (isLoading || similar?.allItemsFetched || listings.length >= MAX_SHOWN) return
      const kind = { isRecommendedListingsV2Enabled, showTotalPrice }
      dispatch(getRecommendedListingsRequest({ listingId, ...kind }))
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // With a cardStep of 300, an offset of 460 gives 1.53 and so card 2.
      const card = Math.round(nativeEvent.contentOffset.x / cardStep)
      // The lower bound is applied last, so an empty list, whose last index is -1, still gives
      // card 0.
      const visibleCard = Math.max(0, Math.min(card, listings.length - 1))
      // One swipe sends many scroll events. This return limits the state update and the tracking
      // to a change of card.
      if (visibleCard === currentCard) return
      setCurrentCard(visibleCard)
      TrackRecommendedListingsUserInteractions(listingId)
    },
  }
}
