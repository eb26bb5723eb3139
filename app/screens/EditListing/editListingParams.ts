import type { AreaUnit } from './about/areaUnits'
import type { MainEditorKey, SecondaryEditorKey, SectionKey } from './contentKeys'
import type { HelpKey } from './help/helpKeys'

/** The listing that is being edited, and the space that holds it. */
export type Edited = { listingId: string; spaceId: string }

type EditorParams<Key> = Edited & {
  sectionVariant: SectionKey
  /** Which editor it is. */
  subsectionVariant: Key
}

export type EditListingParams = {
  MySpacesScreen: undefined
  ListingPropertiesScreen: Edited & {
    /** The name of what the listing is for, in the app's language. */
    listingType: string
  }
  EditListingSettingsMainScreen: EditorParams<MainEditorKey>
  EditListingSettingsSecondaryScreen: EditorParams<SecondaryEditorKey> & {
    /** The host's own amenity to change; without one the editor adds another. */
    amenityId?: string
    amenityName?: string
    /** The calendar rate to change; without one the editor adds another. */
    groupId?: string
    /** The guest limit to change. */
    maxGuests?: string
  }
  EditListingSettingsHelp: {
    sectionVariant: SectionKey
    subsectionVariant: HelpKey
    /** In which the country of the space measures. */
    units?: AreaUnit
  }
  EditListingReviewScreen: { _id: string; from: string }
}
