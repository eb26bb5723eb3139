/*
 * Runs the photo workers against a test server and a test store, and checks that a page requested
 * before a tag was selected doesn't end up in that tag's list. The page's response is held back
 * until the filtered photos have loaded, and only then released.
 */
import { waitFor } from '@testing-library/dom'
import { startTestServer } from 'app/services/startTestServer'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import {
  getInitialActivityImages,
  getMoreActivityImages,
  setActivityImagePage,
  setTagFilters,
} from './ideasSlice'
import { ideasWatchers } from './ideasState'

const server = forAllTests(startTestServer)

test('a stale page of unfiltered photos is not added to those of the selected tag', async () => {
  const { dispatch, getState } = startTestStore(ideasWatchers)
  const ideas = () => getState().ideas
  const loaded = () => waitFor(() => expect(ideas().isLoadingActivityImages).toBe(false))

  dispatch(getInitialActivityImages({ activityId: 'ugcPartyAndEvent' }))
  await loaded()
  expect(ideas().activityImages).toHaveLength(20)

  const releasePage = server.control.holdRequests('/v1/reviews', 1)
  const rustic = 'ugcStyle-rustic'
  dispatch(setActivityImagePage(2))
  // The page has to be under way before the tag is set, otherwise it would already be requested
  // with the filter.
  await waitFor(() => expect(server.control.pending).toBe(1))
  dispatch(setTagFilters([{ id: rustic, title: 'Rustic', highlighted: true }]))
  dispatch(getMoreActivityImages())
  await loaded()
  releasePage()
  // A late response that is ignored changes nothing to wait for, so it gets 100 ms to arrive.
  await new Promise((resolve) => setTimeout(resolve, 100))
  const others = ideas().activityImages?.filter(
    ({ tags_filters = [] }) => !tags_filters.some(({ id }) => id === rustic),
  )
  expect(others).toEqual([])
})
