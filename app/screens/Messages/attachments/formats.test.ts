import { formatFileSize } from './formatFileSize'
import { formatVideoTime } from './formatVideoTime'

test.each([
  [undefined, ''],
  [0, ''],
  [999_999, '999 KB'],
  ['1500000', '1 MB'],
])('a file of %s bytes says "%s"', (size, text) => expect(formatFileSize(size)).toBe(text))

test.each([
  [0, 60_000, '00:00'],
  [65_000, 3_599_000, '01:05'],
  [65_000, 3_600_000, '00:01:05'],
  [3_725_000, 3_725_000, '01:02:05'],
])('%s ms of a video of %s ms are written as %s', (time, duration, text) =>
  expect(formatVideoTime(time, duration)).toBe(text),
)
