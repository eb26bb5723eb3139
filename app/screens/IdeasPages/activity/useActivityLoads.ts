/*
 * Issues the requests behind an activity's photo list. One effect dispatches the initial load for
 * the activity and its preselected ids; a second waits until filters and sort order settle, then
 * dispatches a reload. Both announce the load on `ActivitiesLoadingSubject$` before they dispatch,
 * and `retry` repeats the kind of load that fits the current state.
 */
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import {
  selectAreFiltersChanged,
  selectIdeasSortType,
  selectIsActivityLoaded,
  selectTagFilters,
} from 'app/screens/IdeasPages/ideasSelectors'
import {
  clearIdeasFilters,
  getInitialActivityImages,
  getMoreActivityImages,
} from 'app/screens/IdeasPages/ideasSlice'
import { ActivitiesLoadingSubject$ } from 'app/screens/IdeasPages/ideasSubjects'
import { useResetOnUnmount } from 'app/screens/IdeasPages/useResetOnUnmount'
import { useAppSelector } from 'app/session/useAppSelector'

const FILTER_DELAY = 600

type Opened = { activityId: string; selectedTagIds?: string[]; selectedLocationId?: string }

/** Loads the photos of the activity. Changes to the filters and the sort order reload them, debounced. */
export function useActivityLoads(opened: Opened) {
  const dispatch = useDispatch()
  const { activityId, selectedTagIds, selectedLocationId } = opened
  const tagFilters = useAppSelector(selectTagFilters)
  const sortType = useAppSelector(selectIdeasSortType)
  const isLoaded = useAppSelector(selectIsActivityLoaded)
  const areFiltersChanged = useAppSelector(selectAreFiltersChanged)
  useResetOnUnmount(clearIdeasFilters)

  // Depends on the single fields, so a new `opened` object with the same fields loads nothing
  // again. `selectedTagIds` is compared by reference, though: a new array with equal ids repeats
  // the load.
  useEffect(() => {
    ActivitiesLoadingSubject$.next({ isLoading: true })
    dispatch(getInitialActivityImages({ activityId, selectedTagIds, selectedLocationId }))
  }, [dispatch, activityId, selectedTagIds, selectedLocationId])

  useEffect(() => {
    if (!areFiltersChanged) return
    const timer = setTimeout(() => {
      ActivitiesLoadingSubject$.next({ isLoading: true })
      dispatch(getMoreActivityImages())
    }, FILTER_DELAY)
    // Each change cancels the pending timer, as does unmounting. Taps at 0, 200 and 400 ms cause
    // one request, at 1000 ms.
    return () => clearTimeout(timer)
  }, [dispatch, areFiltersChanged, tagFilters, sortType])

  const retry = () =>
    void dispatch(isLoaded ? getMoreActivityImages() : getInitialActivityImages(opened))
  return { retry }
}
