/*
 * Checks how IDs resolve per platform, that a resolved table is a copy, and that source files
 * don't repeat an ID path. The resolver cases share `prefixed`, built from the same bundle ID as
 * the resolver's own prefix. The last test reads the sources under `app`, so it must run from the
 * folder that holds `app`.
 */
import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import { Platform } from 'react-native'
import { device } from 'app/platform/device/device'
import { preprocessTestIDs, resolveTestID } from './resolveTestID'

const prefixed = `${device.bundleId}:id/saveBtn`

// Puts `Platform.OS` back, so one case's platform doesn't leak into the next.
afterEach(() => jest.restoreAllMocks())

// Only the app's own prefix at the very start is stripped: a foreign one gets ours put before it
// on Android, and a leading `x` keeps the string whole on iOS.
test.each([
  ['android', 'saveBtn', prefixed],
  ['android', prefixed, prefixed],
  ['android', 'other.app:id/saveBtn', `${device.bundleId}:id/other.app:id/saveBtn`],
  ['ios', 'saveBtn', 'saveBtn'],
  ['ios', prefixed, 'saveBtn'],
  ['ios', `x${prefixed}`, `x${prefixed}`],
  ['web', 'saveBtn', 'saveBtn'],
  ['android', '', undefined],
  ['ios', undefined, undefined],
] as const)('on %s %p becomes %p', (os, id, expected) => {
  jest.replaceProperty(Platform, 'OS', os)
  expect(resolveTestID(id)).toBe(expected)
})

test('resolves a nested table without changing the original', () => {
  const table = { save: prefixed, row: { title: 'title', none: '' } }
  expect(preprocessTestIDs(table)).toEqual({
    save: 'saveBtn',
    row: { title: 'title', none: undefined },
  })
  expect(table.save).toBe(prefixed)
})

/** Test IDs that two elements of a file share. Mostly only one of the two is shown at a time. */
const pairs = [
  'CancelBookingSection.tsx: ids.linkButton',
  'EventFaqSwitcherQuantityDesc.tsx: ids.switcherDescriptionTextBox',
  'FeaturedImageCarousel.tsx: ids.carouselImage',
  'ListingBottomSheet.tsx: ids.startBookingButton',
  'ListingTitle.tsx: ids.titleLabel',
  'Switcher.tsx: ids.switcherLabel',
  'priceLineItems.ts: ids.hourlyDiscountLabel',
  'useEditListingSections.ts: ids.titleSectionContainer',
]

test('no file gives two elements the same test ID', () => {
  const files = readdirSync('app', { recursive: true, encoding: 'utf8' })
  const twice = files
    .filter((file) => /\.tsx?$/.test(file))
    .flatMap((file) => {
      const code = readFileSync(path.join('app', file), 'utf8')
      const named: string[] = code.match(/\b(ids|testIDs)(\.\w+)+/g) ?? []
      // Keeps the second and later uses: in `ids.a, ids.b, ids.a` the last has index 2 but first
      // index 0, so it is reported once.
      return named
        .filter((id, i) => named.indexOf(id) < i && code.includes('testIDs/testIDs'))
        .map((id) => `${path.basename(file)}: ${id}`)
    })
  // Entries match by base name and path, so renaming a file listed in `pairs` makes its repeat
  // fail here.
  expect(twice.filter((use) => !pairs.includes(use))).toEqual([])
})
