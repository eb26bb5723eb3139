import type { Field } from './field'
import { listingFields } from './listingFields'
import { spaceFields } from './spaceFields'

/**
 * Everything that can be edited. A new field takes an entry in `listingFields` or in `spaceFields`, and an
 * editor around `useEditedField`, which `EditListingSettingsMainScreen` names. Its row in
 * `useEditListingSections` leads there.
 */
export const fields = { ...listingFields, ...spaceFields }

export type FieldKey = keyof typeof fields

export type FieldValue<Key extends FieldKey> = {
  [One in Key]: (typeof fields)[One] extends Field<infer Value, infer _Source> ? Value : never
}[Key]

/** What a value is read from: the listing or the space. */
export type FieldSource<Key extends FieldKey> = {
  [One in Key]: (typeof fields)[One] extends Field<infer _Value, infer Source> ? Source : never
}[Key]

/** The space holds the value, for all its listings. The others belong to the listing alone. */
export const isOfSpace = (key: string) => Object.hasOwn(spaceFields, key)
