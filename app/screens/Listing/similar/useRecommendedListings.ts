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

/** The spaces similar to the listing of a page, page by page, and the card in front. */
export function useRecommendedListings(listingId: string, cardStep: number) {
  const { dispatch, getState } = useStore<RootState>()
  const similar = useAppSelector((state) => selectRecommendedListings(state, listingId))
  const isLoading = useAppSelector(
    (state) => selectRecommendedListingsStatus(state, listingId) === LOADING,
  )
  const { isRecommendedListingsV2Enabled } = useRecommendedListingsV2Experiment()
  const showTotalPrice = useShouldSeeTotalPrice()
  const listRef = useRef<FlatList<RecommendedListing>>(null)
  const [leading, setLeading] = useState(0)
  const listings = similar?.listings.slice(0, MAX_SHOWN) ?? []
  // A list that starts anew stands at its first card.
  if (!similar && leading > 0) setLeading(0)

  // The cards stay while the page is covered, so that the guest finds it as it was.
  useKeptRecord('listingId', listingId)
  // Cards that could not be loaded are asked for again when the guest comes back. Others take their place
  // when the prices or the group of the experiment change, as by a sign-in.
  useFocusEffect(
    useCallback(() => {
      const kind = { isRecommendedListingsV2Enabled, showTotalPrice }
      const isAsked = shallowEqual(kind, selectRecommendedListingsKind(getState(), listingId))
      if (isAsked && selectRecommendedListingsStatus(getState(), listingId) !== FAILURE) return
      dispatch(getRecommendedListingsRequest({ listingId, ...kind }))
    }, [dispatch, getState, listingId, isRecommendedListingsV2Enabled, showTotalPrice]),
  )

  const isFirstItem = leading === 0
  const isLastItem = leading >= listings.length - 1
  const scrollTo = (card: number) =>
    listRef.current?.scrollToOffset({ offset: card * cardStep, animated: true })

  return {
    listings,
    listRef,
    isLoading,
    isFeedbackSubmitted: Boolean(similar?.isFeedbackSubmitted),
    isFirstItem,
    isLastItem,
    onLeftPress: () => scrollTo(leading - 1),
    onRightPress: () => scrollTo(leading + 1),
    onEndReached() {
      if (isLoading || similar?.allItemsFetched || listings.length >= MAX_SHOWN) return
      const kind = { isRecommendedListingsV2Enabled, showTotalPrice }
      dispatch(getRecommendedListingsRequest({ listingId, ...kind }))
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const card = Math.round(nativeEvent.contentOffset.x / cardStep)
      const inside = Math.max(0, Math.min(card, listings.length - 1))
      if (inside === leading) return
      setLeading(inside)
      TrackRecommendedListingsUserInteractions(listingId)
    },
  }
}
