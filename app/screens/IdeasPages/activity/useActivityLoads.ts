import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import {
  selectActivityData,
  selectIdeasSortType,
  selectTagFilters,
} from 'app/screens/IdeasPages/ideasSelectors'
import {
  clearIdeasFilters,
  getInitialActivityImages,
  getMoreActivityImages,
} from 'app/screens/IdeasPages/ideasSlice'
import { ActivitiesLoadingSubject$ } from 'app/screens/IdeasPages/ideasSubjects'
import { useAppSelector } from 'app/session/useAppSelector'

const FILTER_DELAY = 600

type Opened = { activityId: string; selectedTagIds?: string[]; selectedLocationId?: string }

/** Loads the photos of the activity, and again as its filters and the sort want them. */
export function useActivityLoads(opened: Opened) {
  const dispatch = useDispatch()
  const { activityId, selectedTagIds, selectedLocationId } = opened
  const tagFilters = useAppSelector(selectTagFilters)
  const sortType = useAppSelector(selectIdeasSortType)
  // What is held may still belong to the activity that was open before.
  const isHeld = useAppSelector(selectActivityData).category_id === activityId

  useEffect(() => {
    dispatch(getInitialActivityImages({ activityId, selectedTagIds, selectedLocationId }))
  }, [dispatch, activityId, selectedTagIds, selectedLocationId])

  useEffect(() => {
    if (isHeld) dispatch(getMoreActivityImages())
  }, [dispatch, isHeld])

  useEffect(() => {
    if (!isHeld) return
    const timer = setTimeout(() => {
      ActivitiesLoadingSubject$.next({ isLoading: true })
      dispatch(getMoreActivityImages())
    }, FILTER_DELAY)
    return () => clearTimeout(timer)
  }, [dispatch, isHeld, tagFilters, sortType])

  useEffect(() => () => void dispatch(clearIdeasFilters()), [dispatch])

  const retry = () =>
    void dispatch(isHeld ? getMoreActivityImages() : getInitialActivityImages(opened))
  return { retry }
}
