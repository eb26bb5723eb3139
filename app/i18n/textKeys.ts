import type { texts } from './texts/en-US'

type Groups = typeof texts

export type TextKey = { [Name in keyof Groups]: keyof Groups[Name] }[keyof Groups]

type PrefixOf<Key> = Key extends `${infer First}.${infer Rest}`
  ? First | `${First}.${PrefixOf<Rest>}`
  : never

/** The beginning of a key, such as "screens" or "screens.listing". */
export type TextKeyPrefix = PrefixOf<TextKey>

type Between<
  Key,
  Start extends string,
  End extends string,
> = Key extends `${Start}${infer Name}${End}` ? Name : never

/** The rest of the keys that start with a prefix. */
export type TextUnder<Prefix extends string> = Between<TextKey, `${Prefix}.`, ''>

/** The middle of the keys that start with a prefix and have this end. */
export type TextBetween<Prefix extends string, End extends string> = Between<
  TextKey,
  `${Prefix}.`,
  `.${End}`
>

/** The key of a text with a count, without the ".one" or ".many" of its singular and plural forms. */
export type CountedKey = Between<TextKey, '', '.many'>
