import type { ComponentType } from 'react'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { Space } from 'app/services/profile/profile'

/** What every editor is given. The space is there wherever the editor belongs to it. */
export type EditorProps = { listing: ListingDetails; space?: Space }

/** An editor for each of these keys. */
export type Editors<Key extends string> = Record<Key, ComponentType<EditorProps>>
