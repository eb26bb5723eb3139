import { filterCountries, listPhoneCountries } from './countries'

test.each([
  ['USA', ['United States']],
  ['UK', ['Ukraine', 'United Kingdom']],
  ['england', ['United Kingdom']],
  ['Tha', ['Thailand', 'South Africa']],
  ['Deutschl', ['Germany']],
  ["cote d'i", ['Côte d’Ivoire']],
  ['+49 ', ['Germany']],
  ['+', []],
])('"%s" finds %j', (typed, names) => {
  expect(filterCountries(listPhoneCountries(), typed).map(({ name }) => name)).toEqual(names)
})
