import type { texts } from './texts/en-US'

type Groups = typeof texts

/** The key of a text. */
export type TextKey = { [Name in keyof Groups]: keyof Groups[Name] }[keyof Groups]

type BeginningOf<Key> = Key extends `${infer First}.${infer Rest}`
  ? First | `${First}.${BeginningOf<Rest>}`
  : never

/** What one or more keys begin with. */
export type TextBeginning = BeginningOf<TextKey>

type Between<
  Key,
  Start extends string,
  End extends string,
> = Key extends `${Start}${infer Name}${End}` ? Name : never

/** What completes a key that begins so. */
export type TextUnder<Beginning extends string> = Between<TextKey, `${Beginning}.`, ''>

/** What completes a key that begins and ends so. */
export type TextBetween<Beginning extends string, End extends string> = Between<
  TextKey,
  `${Beginning}.`,
  `.${End}`
>

/** A text about a number has a form for one and a form for many. */
export type CountedKey = Between<TextKey, '', '.many'>
