/*
 * Checks which image supplies a listing's cover id, with both fallbacks: no usable image in order,
 * and no images.
 */
import { convertListingDto } from './convertListingDto'

test.each([
  ['the first image in order', [{ external_id: 'a' }, { sort_order: 0, _id: 'b' }], 'b'],
  ['else the first one', [{ external_id: 'a' }, { sort_order: 0 }], 'a'],
  ['else nothing', undefined, ''],
])('the cover of a listing is %s', (_case, images, coverImageId) => {
  expect(convertListingDto({ images }).coverImageId).toBe(coverImageId)
})
