import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { filterSelector, selectIsFilterSearched } from 'app/records/search/searchSelectors'
import { setFiltersOpen } from 'app/records/search/searchSlice'
import { useSearch } from 'app/screens/Search/useSearch'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'

/** Live search: while the screen is open, every change of the filter searches, so that the guest sees its effect. */
export function useLiveSearch() {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const filter = useAppSelector(filterSelector)
  const { getState } = useStore<RootState>()
  const { performSearch } = useSearch()

  const search = useEffectEvent(() => {
    const state = getState()
    // Until the filter changes, the current results stay.
    if (selectIsFilterSearched(state)) return
    performSearch({ resetMap: false, filter: filterSelector(state) })
  })

  useEffect(() => {
    if (!isFocused) return
    dispatch(setFiltersOpen(true))
    void ScreenAnalytics('Filters')
    return () => void dispatch(setFiltersOpen(false))
  }, [isFocused, dispatch])

  useEffect(() => {
    if (!isFocused) return
    // Deferred, so that the changed control renders before the search starts.
    const timer = setTimeout(() => search(), 0)
    return () => clearTimeout(timer)
  }, [isFocused, filter])
}
