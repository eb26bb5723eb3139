/*
 * Checks which filters the `filter updated` event reports as added and removed, for pairs of old
 * and new filters and sort orders, and that nothing is sent when nothing was chosen.
 */
import { reports } from 'app/platform/reports/reports'
import { TrackIdeasFilterUpdate } from './ideasEvents'

const sf = { metros: ['sf'] }
const la = { metros: ['la'] }

// The last item of a row is the pair of added and removed filters; undefined means no event.
// Swapping one place for another still sends an event, with both sides empty.
test.each([
  ['nothing chosen', {}, {}, 'recommended', undefined],
  ['a tag', {}, { tags: ['t1'] }, 'recommended', [{ tags: ['t1'] }, {}]],
  [
    'another tag',
    { tags: ['t1'] },
    { tags: ['t2'] },
    'recommended',
    [{ tags: ['t2'] }, { tags: ['t1'] }],
  ],
  ['a removed place', sf, {}, 'recommended', [{}, sf]],
  ['another place', sf, la, 'recommended', [{}, {}]],
  ['the order', {}, {}, 'recent', [{ sort_by: ['Recently Added'] }, { sort_by: ['Recommended'] }]],
])('the event for changed filters: %s', (_, oldFilters, newFilters, newSort, expected) => {
  // The list of reports keeps growing from case to case, so only what follows this position
  // belongs to the call below.
  const before = reports.analytics.length
  TrackIdeasFilterUpdate({
    oldFilters,
    newFilters,
    imageIds: ['a'],
    oldSort: 'recommended',
    newSort,
  })
  const sent = reports.analytics.slice(before).map(({ properties }) => properties)
  const [filters_added, filters_removed] = expected ?? []
  expect(sent).toEqual(expected ? [{ filters_added, filters_removed, imageIDs: ['a'] }] : [])
})
