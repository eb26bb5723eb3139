/** The help pages, by the sections of their editors. */

export const HelpSectionContentTypesVariant = {
  About: 'about',
  Rules: 'rules',
  InfoForGuests: 'info_for_guests',
  Pricing: 'pricing',
} as const

export const HelpAboutContentTypesVariant = {
  Title: 'title',
  Size: 'size',
  Description: 'description',
} as const

export const HelpRulesContentTypesVariant = {
  CancellationPolicy: 'cancellation_policy',
  HouseRules: 'house_rules',
} as const

export const HelpInfoForGuestsContentTypesVariant = {
  ArrivalInstructions: 'arrival_instructions',
} as const

export const HelpPricingContentTypesVariant = { Discounts: 'discounts' } as const

type ValueOf<Table> = Table[keyof Table]

export type HelpKey =
  | ValueOf<typeof HelpAboutContentTypesVariant>
  | ValueOf<typeof HelpRulesContentTypesVariant>
  | ValueOf<typeof HelpInfoForGuestsContentTypesVariant>
  | ValueOf<typeof HelpPricingContentTypesVariant>
