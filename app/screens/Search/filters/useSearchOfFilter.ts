import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import type { SearchFilter } from 'app/screens/Search/searchFilter'
import { filterSelector } from 'app/screens/Search/searchSelectors'
import { setFiltersOpen } from 'app/screens/Search/searchSlice'
import { useSearch } from 'app/screens/Search/useSearch'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'

/** While the screen is open every change of the filter searches, so that the guest sees its effect. */
export function useSearchOfFilter() {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const filter = useAppSelector(filterSelector)
  const { getState } = useStore<RootState>()
  const { performSearch } = useSearch()
  const opened = useRef<SearchFilter>(null)
  const searched = useRef<SearchFilter>(null)

  const search = useEffectEvent(() => {
    const current = filterSelector(getState())
    if (current === searched.current) return
    searched.current = current
    // Until something is chosen, what was found stays, also when no answer comes.
    const idle = current !== opened.current
    performSearch({ resetMap: false, filter: current }, { idle })
  })

  useEffect(() => {
    if (!isFocused) return
    opened.current = filterSelector(getState())
    dispatch(setFiltersOpen(true))
    void ScreenAnalytics('Filters')
    return () => {
      // A choice made right before leaving still has its search to come.
      search()
      searched.current = null
      dispatch(setFiltersOpen(false))
    }
  }, [isFocused, dispatch, getState])

  useEffect(() => {
    if (!isFocused) return
    // The control that was touched is drawn first: a search also redraws the results below.
    const timer = setTimeout(() => search(), 0)
    return () => clearTimeout(timer)
  }, [isFocused, filter])
}
