import { getFormattedCountry } from './countries'

type PostalAddress = {
  address1: string
  address2: string
  city: string
  /** The code of the state or province. */
  province: string
  zip: string
  /** The code of the country. */
  country: string
}

/**
 * How countries write the lines below the street: C stands for the city, S for the state or province
 * and Z for the postal code, which some put on a line of its own.
 */
const layouts = {
  'C S Z': 'AS AU CA CC CX FM GU MH MP NF PR PW US VI',
  'C|Z': 'AF AI FK GB GG GI HU IM IO JE KE LK SH SZ TC VG ZA IE',
  'C Z': 'BH BM BN BT IL IN JO KH LB MT MV NP NZ SA VE',
  'C, S Z': 'BB ID MN SO TH TW VN PH',
  'C, S, Z': 'CN CO KP',
  'C, S|Z': 'BR CU EG HN IQ JP KR RU UA',
  'C - Z': 'BD',
  'C-Z': 'PK',
  'Z C S': 'EE ES IT UY',
  'Z C, S': 'AR CL CV MX MY UZ',
}

const layoutOf = new Map(
  Object.entries(layouts).flatMap(([layout, codes]) =>
    codes.split(' ').map((code) => [code, layout] as const),
  ),
)

/** Omits a part without a value, and the separator before it. */
function formatLine(line: string, values: Record<string, string>) {
  let text = ''
  let separator = ''
  for (const [, letter, next] of line.matchAll(/([CSZ])([^CSZ]*)/g)) {
    if (values[letter]) text += (text && separator) + values[letter]
    separator = next
  }
  return text
}

/**
 * The lines of an address in the order of its country: name, company, street, unit, city, then the
 * postal code where it has a line of its own, the country, and the telephone.
 */
export function getAddressLines(language: string, address: PostalAddress) {
  const country = getFormattedCountry(language, address.country)
  const zone = country?.zones?.find(({ code }) => code === address.province)
  const values = {
    C: address.city.trim(),
    S: zone?.name ?? address.province.trim(),
    Z: address.zip.trim(),
  }
  const lines = (layoutOf.get(address.country) ?? 'Z C').split('|')
  return [
    '',
    '',
    address.address1.trim(),
    address.address2.trim(),
    ...lines.map((line) => formatLine(line, values)),
    country?.name ?? '',
    '',
  ]
}
