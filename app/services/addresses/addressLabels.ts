/** What the lines of an address are called in a country, in English, French, German and Spanish. */
type Names = readonly [string, string, string, string]

/** The index of a language in these lists, and in those of the names of countries. */
export type NamePosition = 0 | 1 | 2 | 3

const cities = {
  City: ['City', 'Ville', 'Stadt', 'Ciudad'],
  Suburb: ['Suburb', 'Localité', 'Vorort', 'Localidad'],
  District: ['District', 'District', 'Bezirk', 'Distrito'],
  Area: ['Area', 'Secteur', 'Gebiet', 'Zona'],
} satisfies Record<string, Names>

const zones = {
  State: ['State', 'État', 'Bundesstaat', 'Estado'],
  Province: ['Province', 'Province', 'Provinz', 'Provincia'],
  Territory: ['State/territory', 'État/territoire', 'Bundesstaat/Territorium', 'Estado/territorio'],
} satisfies Record<string, Names>

const postalCodes = {
  PostalCode: ['Postal code', 'Code postal', 'Postleitzahl', 'Código postal'],
  Postcode: ['Postcode', 'Code postal', 'Postleitzahl', 'Código postal'],
  ZipCode: ['ZIP code', 'Code postal', 'Postleitzahl', 'Código postal'],
  PinCode: ['PIN code', 'Code postal', 'Postleitzahl', 'Código postal'],
} satisfies Record<string, Names>

const address1: Names = ['Street address', 'Adresse', 'Straße und Hausnummer', 'Dirección']
const address2: Names = [
  'Apartment, suite, etc.',
  'Appartement, suite, etc.',
  'Wohnung, Etage usw.',
  'Apartamento, piso, etc.',
]
const country: Names = ['Country/region', 'Pays/région', 'Land/Region', 'País/región']

const cityOf: Record<string, Names | undefined> = {
  AU: cities.Suburb,
  AE: cities.Area,
  HK: cities.District,
  TR: cities.District,
}

const zoneOf: Record<string, Names | undefined> = {
  AU: zones.Territory,
  CA: zones.Province,
}

const postcodes = ['AU', 'GB', 'GG', 'IE', 'IM', 'JE', 'MY', 'NZ', 'ZA']
const zipCodes = ['AS', 'GU', 'MP', 'PH', 'PR', 'US', 'VI']

function getPostalCode(code: string) {
  if (code === 'IN') return postalCodes.PinCode
  if (postcodes.includes(code)) return postalCodes.Postcode
  return zipCodes.includes(code) ? postalCodes.ZipCode : postalCodes.PostalCode
}

export const getAddressLabels = (code: string, position: NamePosition) => ({
  address1: address1[position],
  address2: address2[position],
  city: (cityOf[code] ?? cities.City)[position],
  zone: (zoneOf[code] ?? zones.State)[position],
  postalCode: getPostalCode(code)[position],
  country: country[position],
})

export type AddressLabels = ReturnType<typeof getAddressLabels>
