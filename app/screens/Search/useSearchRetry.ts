import { useDispatch, useStore } from 'react-redux'
import { selectHasSearchFailed, selectLastSearchRequest } from 'app/records/search/searchSelectors'
import { getSearchRequest } from 'app/records/search/searchSlice'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'

/** Whether the last search failed, and a retry of the same page or region. Finding nothing is no failure. */
export function useSearchRetry() {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const hasFailed = useAppSelector(selectHasSearchFailed)
  const retry = () => void dispatch(getSearchRequest(selectLastSearchRequest(getState())))
  return { hasFailed, retry }
}
