import type { ComponentType } from 'react'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { Space } from 'app/services/profile/profile'

/** The props of every editor. `space` is always set for fields that belong to the space. */
export type EditorProps = { listing: ListingDetails; space?: Space }

/** An editor for each of these keys. */
export type Editors<Key extends string> = Record<Key, ComponentType<EditorProps>>
