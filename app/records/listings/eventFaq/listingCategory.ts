import type { ComponentType } from 'react'
import type { TextKey } from 'app/i18n/textKeys'

/** One line of an entry's list. */
export type CategoryItemRecord = {
  label: string
  /** 0 is not shown. */
  quantity?: number
  description?: string
  /** The key of a text that explains the quantity. */
  tooltip?: TextKey
  /** Shows only the beginning of the description at first, unless this is false. */
  truncate?: boolean
  /** Not allowed, or not there. */
  strikethroughLabel?: boolean
  /** For screen readers: says what the strikethrough means. */
  spokenLabel?: string
}

export type CategoryContentEntry = {
  subtitle: string
  data?: (string | undefined)[]
  /** Shows only the beginning of each text at first. */
  truncate?: boolean
  items?: CategoryItemRecord[]
  /** A note below the entry. */
  additionalInformation?: ComponentType
}

/** One subject of a listing's details, with its entries in order. */
export type ListingCategoryRecord = {
  key?: string
  Icon: ComponentType<{ color?: string }>
  title: string
  content: CategoryContentEntry[]
  /** Shows a line between the entries. */
  showDivider?: boolean
  testID?: string
}
