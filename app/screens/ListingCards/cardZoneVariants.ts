/**
 * Pairs each object of variant names with a type of the same name, the union of its keys.
 */
export const CardZone1Variant = {
  TitleOnly: 'TitleOnly',
  TitleAndRating: 'TitleAndRating',
} as const
export type CardZone1Variant = keyof typeof CardZone1Variant

export const CardZone2Variant = { TextOnly: 'TextOnly', Highlights: 'Highlights' } as const
export type CardZone2Variant = keyof typeof CardZone2Variant
