import type { TextBetween, TextUnder } from 'app/i18n/textKeys'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { Stored } from 'app/services/forms/defaults'
import type { FormKey } from 'app/services/forms/formTitles'
import type { EnabledBy } from 'app/services/forms/merge'
import type { Space } from 'app/services/profile/profile'
import type { RootState } from 'app/session/rootState'

/** How a field that hosts can edit is read, validated and saved. */
export type Field<Value, Source> = {
  /** The prefix of its text keys, below "screens.edit_listing". */
  texts: TextBetween<'screens.edit_listing', 'title'>
  /** Reads the stored value from the listing or the space. */
  read: (source: Source, state: RootState) => Stored<Value>
  /** Shown where nothing is stored. Save then stores it. */
  defaultValue: Value
  /** Returns the key of the error message, below "screens.edit_listing", or an empty text if the value is valid. */
  validate?: (value: Value) => TextUnder<'screens.edit_listing'> | ''
  /** The editor doesn't show the error, so Save stays enabled and reports it. */
  isValidatedOnSave?: boolean
  enabledBy?: EnabledBy
  /** Fetches the source for `read`, if that is neither the listing nor the space. */
  load?: (id: string, value: Value) => Promise<Source | undefined>
  /**
   * `id` is that of the listing, or of the space if the field belongs to it. `stored` is the current value, unless
   * the new one replaces it as a whole.
   */
  save: (
    id: string,
    value: Value,
    state: RootState,
    stored: Value | undefined,
    form: FormKey,
  ) => unknown
}

export const listingField = <Value>(field: Field<Value, ListingDetails>) => field

export const spaceField = <Value>(field: Field<Value, Space>) => field
