/** The kinds of date choice in a search. */
export enum CalendarTypeEnum {
  MULTIPLE = 'multiple',
  /** Days of the week and months. */
  FLEXIBLE = 'flexible',
  /** Sent by older filters; no screen sets it. */
  LEGACY = 'legacy',
}

/** How an add-on's unit cost is counted. */
export enum CostBasis {
  FlatFee = 'flat_fee',
  PerFee = 'per_fee',
  PerPerson = 'per_person',
  PerItem = 'per_item',
  PerHour = 'per_hour',
}

/** What is charged on top of an add-on's price. */
export const AddOnChargeTypes = { Tax: 'tax', Fee: 'fee' } as const

export enum AddOnCategory {
  AV_EQUIPMENT = 'av_equipment',
  DROP_OFFS_DELIVERIES = 'dropoffs_deliveries',
  EXPERIENCES = 'experiences',
  EXTRA_SPACE = 'extra_space',
  FOOD_DRINKS = 'food_drinks',
  FURNITURE = 'furniture',
  OFFICE_SUPPLIES = 'office_supplies',
  PARKING = 'parking',
  PARTY_ADDONS = 'party_addons',
  PRODUCTION_EQUIPMENT = 'production_equipment',
  STAFFING = 'staffing',
  TABLE_SETTINGS = 'table_settings',
  OTHER = 'other',
}

/** "USD" is assumed wherever a price comes without a currency. */
export enum LocaleCurrencies {
  USD = 'USD',
  GBP = 'GBP',
  EUR = 'EUR',
}
