/*
 * Holds the page number and requests a page whenever it changes, beginning with the first on
 * mount. The flags for loading, the end of the list and failure come from the store and decide
 * whether the number may advance.
 */
import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import {
  selectAllIdeasLoaded,
  selectFeaturedIdeasLoading,
  selectHaveIdeasFailed,
} from 'app/screens/IdeasPages/ideasSelectors'
import { clearIdeas, getFeaturedIdeas } from 'app/screens/IdeasPages/ideasSlice'
import { useResetOnUnmount } from 'app/screens/IdeasPages/useResetOnUnmount'
import { useAppSelector } from 'app/session/useAppSelector'

/** Loads the featured photos page by page, and clears them when the screen unmounts. */
export function useFeaturedPages() {
  const dispatch = useDispatch()
  const [page, setPage] = useState(1)
  const isLoading = useAppSelector(selectFeaturedIdeasLoading)
  const areAllLoaded = useAppSelector(selectAllIdeasLoaded)
  const hasFailed = useAppSelector(selectHaveIdeasFailed)

  useResetOnUnmount(clearIdeas)
  useEffect(() => {
    dispatch(getFeaturedIdeas({ page }))
  }, [dispatch, page])

  // Dispatches directly, because setting the same `page` again wouldn't run the effect.
  const retry = () => void dispatch(getFeaturedIdeas({ page }))

  const loadMore = () => {
    // After a failure the page must be retried first, or its photos would be skipped. Two calls
    // from the same render both set the same next page.
    if (!isLoading && !areAllLoaded && !hasFailed) setPage(page + 1)
  }
  return { hasFailed, retry, loadMore }
}
