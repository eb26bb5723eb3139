import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useDispatch } from 'react-redux'
import { TrackRecommendedListingsUserInteractions } from 'app/analytics/listingEvents'
import {
  useRecommendedListingsV2Experiment,
  useShouldSeeTotalPrice,
} from 'app/analytics/useExperimentValues'
import {
  selectInitialRecommendedListings,
  selectRecommendedAllFetched,
  selectRecommendedLoading,
} from 'app/records/listings/listingSelectors'
import {
  getRecommendedListingsRequest,
  resetRecommendedListings,
  type RecommendedListing,
} from 'app/screens/Listing/recommendedListingsSlice'
import { useAppSelector } from 'app/session/useAppSelector'

const MOST_SHOWN = 10

/** The spaces similar to the listing of a page, page by page, and the card in front. */
export function useRecommendedListings(listingId: string, cardStep: number) {
  const dispatch = useDispatch()
  const hits = useAppSelector(selectInitialRecommendedListings)
  const isLoading = useAppSelector(selectRecommendedLoading)
  const allFetched = useAppSelector(selectRecommendedAllFetched)
  const { isRecommendedListingsV2Enabled } = useRecommendedListingsV2Experiment()
  const showTotalPrice = useShouldSeeTotalPrice()
  const listRef = useRef<FlatList<RecommendedListing>>(null)
  const [leading, setLeading] = useState(0)
  const listings = hits.slice(0, MOST_SHOWN)

  useFocusEffect(
    useCallback(() => {
      const kind = { isRecommendedListingsV2Enabled, showTotalPrice }
      dispatch(getRecommendedListingsRequest({ listingId, ...kind }))
      return () => {
        dispatch(resetRecommendedListings())
        setLeading(0)
      }
    }, [dispatch, listingId, isRecommendedListingsV2Enabled, showTotalPrice]),
  )

  const isFirstItem = leading === 0
  const isLastItem = leading >= listings.length - 1
  const scrollTo = (card: number) =>
    listRef.current?.scrollToOffset({ offset: card * cardStep, animated: true })

  return {
    listings,
    listRef,
    isLoading,
    isFirstItem,
    isLastItem,
    onLeftPress: () => scrollTo(leading - 1),
    onRightPress: () => scrollTo(leading + 1),
    onEndReached() {
      if (isLoading || allFetched || listings.length >= MOST_SHOWN) return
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
