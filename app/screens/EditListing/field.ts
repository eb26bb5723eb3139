import type { TextBetween, TextUnder } from 'app/i18n/textKeys'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { Stored } from 'app/services/forms/defaults'
import type { FormKey } from 'app/services/forms/formTitles'
import type { EnabledBy } from 'app/services/forms/merge'
import type { Space } from 'app/services/profile/profile'
import type { RootState } from 'app/session/rootState'

/** How a value that a host edits is read, checked and stored. */
export type Field<Value, Source> = {
  /** What its texts begin with, below "screens.edit_listing". */
  texts: TextBetween<'screens.edit_listing', 'title'>
  /** What the server holds of it, in the listing or in the space. */
  read: (source: Source, state: RootState) => Stored<Value>
  /** What is shown where it holds nothing. Save stores that. */
  defaultValue: Value
  /** Why it can't be stored: a text below "screens.edit_listing", or nothing. */
  refuse?: (value: Value) => TextUnder<'screens.edit_listing'> | ''
  /** The editor doesn't show why, so Save stays within reach and tells it. */
  isValidatedOnSave?: boolean
  enabledBy?: EnabledBy
  /** Asks for what it is read from, where that is neither the listing nor the space. */
  load?: (id: string, value: Value) => Promise<Source | undefined>
  /** The id is that of the listing, or of the space where the space holds the value. */
  save: (
    id: string,
    value: Value,
    state: RootState,
    now: Value | undefined,
    form: FormKey,
  ) => unknown
}

export const ofListing = <Value>(field: Field<Value, ListingDetails>) => field

export const ofSpace = <Value>(field: Field<Value, Space>) => field
