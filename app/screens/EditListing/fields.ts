import type { Field } from './field'
import { listingFields } from './listingFields'
import { spaceFields } from './spaceFields'

/**
 * All fields that hosts can edit. A new one needs an entry in `listingFields` or `spaceFields`, an editor that calls
 * `useEditedField` and is listed in `EditListingSettingsMainScreen`, and a row in `useEditListingSections`.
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

/** Whether the field belongs to the space, and so to all its listings. The others belong to one listing. */
export const isOfSpace = (key: string) => Object.hasOwn(spaceFields, key)
