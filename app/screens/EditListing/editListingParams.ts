import type { AreaUnit } from './about/areaUnits'
import type { MainEditorKey, SecondaryEditorKey, SectionKey } from './contentKeys'
import type { HelpKey } from './help/helpKeys'

/** The listing that is being edited, and the space that holds it. */
export type EditedIds = { listingId: string; spaceId: string }

type EditorParams<Key> = EditedIds & {
  sectionVariant: SectionKey
  /** Which editor it is. */
  subsectionVariant: Key
}

export type EditListingParams = {
  MySpacesScreen: undefined
  ListingPropertiesScreen: EditedIds & {
    /** The name of the listing's use type, in the app's language. */
    listingType: string
  }
  EditListingSettingsMainScreen: EditorParams<MainEditorKey>
  EditListingSettingsSecondaryScreen: EditorParams<SecondaryEditorKey> & {
    /** The custom amenity to edit. Without one the editor adds a new one. */
    amenityId?: string
    amenityName?: string
    /** The calendar rate to edit. Without one the editor adds a new one. */
    groupId?: string
    /** The guest limit to change. */
    maxGuests?: string
  }
  EditListingSettingsHelp: {
    sectionVariant: SectionKey
    subsectionVariant: HelpKey
    /** The unit for areas in the country of the space. */
    units?: AreaUnit
  }
  EditListingReviewScreen: { _id: string; from: string }
}
