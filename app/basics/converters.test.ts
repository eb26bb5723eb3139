/*
 * Round trip through `btoa`, which by itself rejects characters above 255.
 */
import { convertFromBuffer, convertToBuffer } from './converters'

test('texts survive Base64', () => {
  expect(convertFromBuffer(convertToBuffer('Zoë, 東京 🎉'))).toBe('Zoë, 東京 🎉')
})
