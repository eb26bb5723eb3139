const currencies = 'eur dkk gbp nok sek usd czk ron aud nzd cad pln chf'.split(' ')
const countries =
  'at be de dk es fi gb ie it nl no se us fr cz ro ee gr lv lt sk si hr lu cy mt au nz ca pl pt ch'.split(
    ' ',
  )

/** Whether the service of payments over time works in a country, and in its currency. */
export const checkIsKlarnaSupported = (currency = '', country = '') =>
  currencies.includes(currency.toLowerCase()) && countries.includes(country.toLowerCase())
