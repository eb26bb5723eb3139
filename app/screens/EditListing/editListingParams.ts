import type { ContentKey, SectionKey } from './contentKeys'
import type { HelpKey } from './help/helpKeys'

type EditorParams = {
  sectionVariant: SectionKey
  /** Which editor it is. */
  subsectionVariant: ContentKey
  /** Set by the editor itself while it holds what can't be saved. */
  fieldHasError?: boolean
}

export type EditListingParams = {
  ListingPropertiesScreen: {
    spaceId: string
    listingId: string
    /** The name of what the listing is for, in the app's language. */
    listingType: string
  }
  EditListingSettingsMainScreen: EditorParams
  EditListingSettingsSecondaryScreen: EditorParams & {
    /** The header says "Add" in place of "Save". */
    isAddLabel?: boolean
    /** The host's own amenity to change; without one the editor adds another. */
    amenityId?: string | null
    /** The calendar rate to change; without one the editor adds another. */
    groupId?: string | null
  }
  EditListingSettingsHelp: { sectionVariant: SectionKey; subsectionVariant: HelpKey }
  EditListingReviewScreen: { _id: string; from: string }
}
