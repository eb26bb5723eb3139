/** Patterns of whole codes without blanks and hyphens, by the countries that write them so. */
const patterns = {
  '\\d{3}': 'FO IS LS MG OM PG',
  '\\d{4}':
    'AF AL AM AT AU BD BE BG CC CH CX CY DK GE GL GW HU LI LU MK MZ NE NF NO NZ PH PY SI SJ TN ZA',
  '\\d{5}':
    'AS BA BL BT CR CU CZ DE DO DZ EE EG ES FI FR GF GP GR GT HR IC ID IQ IT JO KE KH KR KW LA LK MA MC ME MF MM MN MQ MV MX MY NC NI NP PE PF PK PL PM RE RS SE SK SM SN TH TR TZ UA UY VA WF YT ZM',
  '\\d{6}': 'BY CN CO EC IN KG KZ RO RU SG TJ TM UZ',
  '\\d{7}': 'CL IL JP PT',
  '\\d{8}': 'BR',
  '\\d{10}': 'IR',
  '\\d{5}(\\d{4})?': 'FM GU MH MP PR PW SA US VI',
  '\\d{5}\\d?': 'VN',
  '\\d{3}(\\d{2,3})?': 'TW',
  '[A-Z]?\\d{4}([A-Z]{3})?': 'AR',
  '[ABCEGHJ-NPRSTVXY]\\d[ABCEGHJ-NPRSTV-Z]\\d[ABCEGHJ-NPRSTV-Z]\\d': 'CA',
  '[A-Z]{1,2}\\d[A-Z\\d]?\\d[A-Z]{2}|GIR0AA': 'GB',
  'GY\\d{2,3}[A-Z]{2}': 'GG',
  'IM\\d{2,3}[A-Z]{2}': 'IM',
  'JE\\d{2,3}[A-Z]{2}': 'JE',
  '[A-Z]\\d[\\dW][A-Z\\d]{4}': 'IE',
  '[1-9]\\d{3}[A-Z]{2}': 'NL',
  '(AD)?\\d{3}': 'AD',
  '(AX)?\\d{5}': 'AX',
  '(AZ)?\\d{4}': 'AZ',
  '(LT)?\\d{5}': 'LT',
  '(LV)?\\d{4}': 'LV',
  '(MD)?\\d{4}': 'MD',
  '[A-Z]{3}\\d{4}': 'MT',
}

const patternOf = new Map(
  Object.entries(patterns).flatMap(([pattern, codes]) =>
    codes.split(' ').map((code) => [code, pattern] as const),
  ),
)

/** True for any text in countries that have no postal codes, or none that everybody uses. */
export function isPostalCode(country: string, text: string) {
  const pattern = patternOf.get(country)
  return !pattern || new RegExp(`^(${pattern})$`).test(text.toUpperCase().replace(/[\s-]/g, ''))
}
