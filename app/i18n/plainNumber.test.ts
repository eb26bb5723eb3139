import { parseCount, parseNumber } from './plainNumber'
import { saveAppLocale } from './saveAppLocale'

afterEach(() => saveAppLocale('en-US'))

test.each([
  ['en-US', { '1,500': 1500, '1,250.50': 1250.5, '12,5': 12.5, '1.500': NaN, '1,5,00': NaN }],
  ['de-DE', { '1.500': 1500, '1.250,50': 1250.5, '12.5': 12.5, '1,500': NaN, '1.2.3': NaN }],
  ['es-ES', { '1.500': 1500, '1.000.000': 1000000, '0.50': 0.5 }],
  ['fr-FR', { '1 500': 1500, '1\u202f500,5': 1500.5, '12,5': 12.5, '4x': NaN }],
])('parses numbers in the notation of %s', (locale, numbers) => {
  saveAppLocale(locale)
  for (const [text, number] of Object.entries(numbers))
    expect([text, parseNumber(text)]).toEqual([text, number])
})

test.each(['en-US', 'de-DE'])('a count is a whole number in %s', (locale) => {
  saveAppLocale(locale)
  const inputs = ['12', '1.500', '1,500', '1 500', '1.000,000', '1.5', '1,5', '', 'x']
  expect(inputs.map(parseCount)).toEqual([12, 1500, 1500, 1500, 1000000, 1, 1, 0, 0])
})
