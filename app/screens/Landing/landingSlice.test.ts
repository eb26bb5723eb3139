/*
 * Checks the landing reducer and the order of the home screen's sections. The first two tests
 * dispatch actions to a store with the app's reducers and the landing sagas, then read the
 * `landing` state. The last one calls `getHomePageSections` directly.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import createSagaMiddleware from 'redux-saga'
import { all } from 'redux-saga/effects'
import { UseType } from 'app/records/listings/useTypes'
import { reducers } from 'app/store/reducers'
import { getHomePageSections } from './homePageSections'
import { getNewUserListingsSuccess, getNudgesSuccess, setNudgeSearch } from './landingSlice'
import { landingWatchers } from './landingState'
import type { Nudges } from './nudgeRecords'

function createStore() {
  const sagas = createSagaMiddleware()
  const store = configureStore({
    reducer: combineReducers(reducers),
    middleware: (standard) => standard().concat(sagas),
  })
  // Sagas can be started only after the store has been created with their middleware.
  sagas.run(function* () {
    yield all(landingWatchers)
  })
  return { dispatch: store.dispatch, getLanding: () => store.getState().landing }
}

const mic = { externalId: 'p1' } as Nudges['mic']
const board = { id: 'b1' } as Nudges['board']

test('the space types of the use types are interleaved without duplicates', () => {
  const { dispatch, getLanding } = createStore()
  // Each letter becomes one space type with that id, so 'ab' stands for two.
  const found = (listingType: UseType, ids: string) => ({
    listingType,
    listings: [],
    spaceTypes: [...ids].map((id) => ({
      keywordDropdown: listingType,
      spaceType: { canonical_id: id, name: id, display_name: id },
    })),
  })
  dispatch(
    getNewUserListingsSuccess({
      [UseType.Event]: found(UseType.Event, 'ab'),
      [UseType.Production]: found(UseType.Production, 'c'),
      [UseType.Meeting]: found(UseType.Meeting, 'ad'),
    }),
  )
  const types = getLanding().popularSpaceTypes.map(({ spaceType }) => spaceType.canonical_id)
  // Taken in rounds: the first gives a, c and a again, which is dropped, the second b and d.
  expect(types.join('')).toBe('acbd')
})

test('a new nudge replaces the others, but not the search and the photo', () => {
  const { dispatch, getLanding } = createStore()
  dispatch(setNudgeSearch({ activityId: 'dinner' }))
  dispatch(getNudgesSuccess({ board }))
  dispatch(getNudgesSuccess({ mic }))
  // The photo's arrival removes the board, while the search stays.
  expect(getLanding().nudges).toEqual({ search: { activityId: 'dinner' }, mic })
  // In the other direction the photo remains beside the new board.
  dispatch(getNudgesSuccess({ board }))
  expect(getLanding().nudges).toEqual({ search: { activityId: 'dinner' }, mic, board })
})

/**
 * The base case has each flag on. A row of the table below overrides one of them.
 */
const guest = {
  isReturningUser: true,
  hasRecentlyViewedListings: true,
  isNewUserHomepageExperiment: true,
  isHomepageNudgesExperiment: true,
}

test.each([
  ['with the nudges', {}, 10, 'nudges, recently viewed, recommended'],
  [
    'without them',
    { isHomepageNudgesExperiment: false },
    10,
    'recently viewed, boards, recommended',
  ],
  [
    'who has viewed nothing',
    { hasRecentlyViewedListings: false },
    8,
    'nudges, top rated spaces, featured space type',
  ],
  [
    'who is new',
    { isReturningUser: false },
    9,
    'event listings, production listings, meeting listings',
  ],
])('the home screen of a guest %s', (_, difference, length, afterCarousel) => {
  const sections = getHomePageSections({ ...guest, ...difference })
  expect(sections).toHaveLength(length)
  // The first three sections are the title, the search and the carousel, so positions 3 to 5 show
  // where the variants differ.
  expect(sections.slice(3, 6).join(', ')).toBe(afterCarousel)
})
