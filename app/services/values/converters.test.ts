/*
 * Checks the Base64 with Node's own decoder, using characters of several bytes.
 */
import { convertToBuffer } from './converters'

test('texts survive Base64', () => {
  expect(Buffer.from(convertToBuffer('Zoë, 東京 🎉'), 'base64').toString()).toBe('Zoë, 東京 🎉')
})
