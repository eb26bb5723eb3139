/**
 * Lists the values that each button prop can take, derives the prop types from those lists, and
 * records which combinations the design leaves out. `as const` keeps the entries literal, so a
 * value added to a list also joins its type.
 */
export const buttonPropValueOptions = {
  appearance: ['black', 'white', 'purple', 'gray', 'destructive'],
  variant: ['default', 'underline', 'underline-m', 'text-only'],
  size: ['default', 'large'],
  disabled: [true, false],
  loading: [true, false],
  fullWidth: [true, false],
} as const

type Options = typeof buttonPropValueOptions
/**
 * Indexing a tuple with `number` gives the union of its entries: ButtonSize, for example, is
 * 'default' | 'large'.
 */
export type ButtonAppearance = Options['appearance'][number]
export type ButtonVariant = Options['variant'][number]
export type ButtonSize = Options['size'][number]

// Combinations that the design excludes. `Button` renders them anyway.

export const PurpleExcludedVariantOptions: ButtonVariant[] = ['text-only']
export const BlackExcludedVariantOptions: ButtonVariant[] = []
/**
 * Leaves only 'default' of the four variants for a large button.
 */
export const LargeExcludedVariantOptions: ButtonVariant[] = [
  'text-only',
  'underline',
  'underline-m',
]
export const GrayExcludedVariantOptions: ButtonVariant[] = ['default']
export const GrayExcludedSizeOptions: ButtonSize[] = ['large']
export const DestructiveExcludedVariantOptions: ButtonVariant[] = ['underline', 'underline-m']
export const DestructiveExcludedSizeOptions: ButtonSize[] = ['large']
