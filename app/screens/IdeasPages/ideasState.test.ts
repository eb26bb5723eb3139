/*
 * Tests the ideas reducer, its selectors and the checks of a submission. Most tests pass a series
 * of actions through the reducer without a store and compare the resulting state; the test of the
 * answers uses a store because it reads through selectors. The checks of text fields run from a
 * table of valid and invalid values around each limit.
 */
import { startTestStore } from 'app/store/startTestStore'
import { selectPhotoSubmissionCaption, selectPhotoSubmissionHasKids } from './ideasSelectors'
import {
  cancelUploadPhotos,
  clearIdeasFilters,
  clearIdeasPhotoUpload,
  getInitialActivityImagesSuccess,
  ideasReducer,
  setActivityImageHeight,
  setAndValidatePhotosToUpload,
  setNewPageImages,
  setSelectedBookingId,
  updatePhotoSubmissionCaption,
  updatePhotoSubmissionHasKids,
  uploadPhotos,
  uploadPhotosError,
  uploadPhotoSuccess,
} from './ideasSlice'
import {
  validateCaption,
  validateInstagramHandle,
  validateSubmission,
  validateTikTokHandle,
  validateXHandle,
} from './submissionChecks'

/**
 * An unknown action on an undefined state gives the initial state. Tests can share it, since the
 * reducer returns new states and leaves this one unchanged.
 */
const start = ideasReducer(undefined, { type: '' })

test('an activity opens with its filters selected, and is reset when it closes', () => {
  const tag = (id: string) => ({ id, title: id })
  const image = { external_id: 'a' }
  const opened = [
    setNewPageImages({ images: [image], hasMorePages: false }),
    getInitialActivityImagesSuccess({
      activity: { category_id: 'wedding', images: [image] },
      tags: [tag('red'), { ...tag('blue'), highlighted: false }, tag('cosy')],
      selectedTagIds: ['red', 'blue'],
    }),
    setNewPageImages({ images: [{ external_id: 'b' }], hasMorePages: true }),
    setActivityImageHeight({ id: 'a', height: 120 }),
  ].reduce(ideasReducer, start)
  // Blue is in selectedTagIds, but its own highlighted: false wins.
  expect(opened.tagFilters.map(({ highlighted }) => highlighted)).toEqual([true, false, false])
  // Photo "a" appears once although a page had already added it, because the first load replaces
  // the list.
  expect(opened.activityImages).toEqual([{ external_id: 'a' }, { external_id: 'b' }])
  expect(ideasReducer(opened, clearIdeasFilters())).toEqual({
    ...start,
    activityData: opened.activityData,
  })
})

test('at most ten photos are kept, the ones that are too large first', () => {
  const photos = Array.from({ length: 12 }, (_, index) => ({
    uri: `file://${index}`,
    fileName: String(index),
    fileSize: index === 2 ? 10_000_000 : 9_999_999,
  }))
  const { photosToUpload } = ideasReducer(start, setAndValidatePhotosToUpload(photos))
  // Of the photos 0 to 11, number 2 moves to the front, the others keep their order, and 10 and 11
  // are dropped.
  expect(photosToUpload.map(({ fileName }) => fileName).join()).toBe('2,0,1,3,4,5,6,7,8,9')
  // Index 0 holds the photo of exactly 10,000,000, which is already too large; 9,999,999 is still
  // valid.
  expect(photosToUpload.map(({ isValidSize }) => isValidSize).indexOf(true)).toBe(1)
})

test('a cancelled upload keeps the submission; closing it resets everything', () => {
  const written = [setSelectedBookingId('b1'), updatePhotoSubmissionCaption('Lovely')].reduce(
    ideasReducer,
    start,
  )
  const failed = [uploadPhotos(), uploadPhotoSuccess(), uploadPhotosError()].reduce(
    ideasReducer,
    written,
  )
  // The count returns from 1 to 0 and the error is cleared, while booking and caption remain.
  expect(ideasReducer(failed, cancelUploadPhotos())).toEqual(written)
  expect(ideasReducer(failed, clearIdeasPhotoUpload())).toEqual(start)
})

test('each booking keeps its own caption and consent, and never gets those of another', () => {
  const store = startTestStore([])
  const read = (bookingId: string) => {
    store.dispatch(setSelectedBookingId(bookingId))
    const state = store.getState()
    return [selectPhotoSubmissionCaption(state), selectPhotoSubmissionHasKids(state)]
  }
  expect(read('b1')).toEqual(['', false])
  store.dispatch(updatePhotoSubmissionCaption('Lovely'))
  store.dispatch(updatePhotoSubmissionHasKids(true))
  // Would fail if the first answers had been written into the shared defaults instead of a copy.
  expect(read('b2')).toEqual(['', false])
  store.dispatch(updatePhotoSubmissionCaption('Dark'))
  expect([read('b1'), read('b2')]).toEqual([
    ['Lovely', true],
    ['Dark', false],
  ])
})

const x = (length: number) => 'x'.repeat(length)

// An empty value is valid in every row. One leading @ is allowed and doesn't count towards the
// length: for Instagram, @ with 30 characters passes but 31 characters without it fail.
test.each([
  ['caption', validateCaption, ['', x(20), x(200)], [x(19), x(201)]],
  ['Instagram', validateInstagramHandle, ['', '@a.b_1', `@${x(30)}`], ['@', '@@a', 'a b', x(31)]],
  ['TikTok', validateTikTokHandle, ['', `@${x(24)}`], ['@@abc', x(25)]],
  ['X', validateXHandle, ['', '@abcde', x(15)], ['abcd', 'abcde1', '@@abcde', x(16)]],
])('%s: valid and invalid values', (_, isValid, valid, invalid) => {
  // Filtering for the wrong results makes a failure print the offending values.
  expect(valid.filter((text) => !isValid(text))).toEqual([])
  expect(invalid.filter(isValid)).toEqual([])
})

test('a submission needs valid handles, and no other upload in progress', () => {
  const submission = { isUploading: false, instagramHandle: '', tikTokHandle: '', xHandle: '' }
  expect(validateSubmission(submission)).toBe(true)
  expect(validateSubmission({ ...submission, isUploading: true })).toBe(false)
  // One bad handle is enough: "abc" is too short for X, though the other two fields are valid.
  expect(validateSubmission({ ...submission, xHandle: 'abc' })).toBe(false)
})
