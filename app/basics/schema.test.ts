/*
 * Parses one sample schema with good and bad input, covering fallbacks, omitted fields and the
 * required id.
 */
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { record, boolean, array, required, number, object, string } from './schema'

const listing = object({
  _id: required(string()),
  title: string(''),
  price: number(0),
  size: number(),
  isLive: boolean(false),
  photos: array(object({ id: required(string()) }), []),
  hours: record(array(string(), [])),
  host: object({ name: string('') }, {}),
})

/**
 * `size` and `hours` are absent because they have no fallback, while `host` falls back to `{}` and
 * so gets its own default name.
 */
const empty = { _id: 'l1', title: '', price: 0, isLive: false, photos: [], host: { name: '' } }

// Each row gives the fields sent and what they change in `empty`. A blank `size` is left out,
// since converting ' ' would give 0.
test.each([
  ['nothing else', {}, {}],
  ['null everywhere', { title: null, price: null, photos: null, hours: null, host: null }, {}],
  ['other types', { title: {}, price: 'x', size: [], isLive: 'no', photos: 'p', host: [] }, {}],
  ['a reversed file name', { title: 'party\u202egpj.exe' }, { title: 'partygpj.exe' }],
  ['numbers as texts', { price: '12.5', size: ' ' }, { price: 12.5 }],
  ['invalid entries', { photos: [null, 3, {}, { id: 'p' }] }, { photos: [{ id: 'p' }] }],
  [
    'fields that are not named',
    { metro: 'sf', host: { age: 3 } },
    { metro: 'sf', host: { name: '', age: 3 } },
  ],
  ['a record by days', { hours: { 1: ['9', null], 2: 4 } }, { hours: { 1: ['9'], 2: [] } }],
])('a response with %s is parsed', (_case, fields, parsed) => {
  // The strict comparison also fails when a key is present but undefined.
  expect(listing({ _id: 'l1', ...fields })).toStrictEqual({ ...empty, ...parsed })
})

// The last three are objects, but an absent, empty or null id makes the whole listing invalid.
test.each([null, undefined, '<html>', 4, [], {}, { _id: '' }, { _id: null }])(
  'the response %j is not a valid listing',
  (response) => {
    expect(() => parseOrThrow(listing, response)).toThrow('Something went wrong')
  },
)
