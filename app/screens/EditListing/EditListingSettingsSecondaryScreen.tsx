/*
 * Maps the fields that are edited one level deeper, such as single FAQ topics, a custom amenity or
 * a calendar rate, to their components. As on the main screen, `EditorFrame` receives the table
 * and the screen itself makes no choice.
 */
import { CustomAmenityEditor } from './about/CustomAmenityEditor'
import type { SecondaryEditorKey } from './contentKeys'
import { EditorFrame } from './editor/EditorFrame'
import type { Editors } from './editor/editorProps'
import { EventFaqActivities } from './eventFaq/EventFaqActivities'
import { EventFaqAlcoholicBeverages } from './eventFaq/EventFaqAlcoholicBeverages'
import { EventFaqAVMusic } from './eventFaq/EventFaqAVMusic'
import { EventFaqFoodBeverage } from './eventFaq/EventFaqFoodBeverage'
import { EventFaqFurniture } from './eventFaq/EventFaqFurniture'
import { EventFaqRestrooms } from './eventFaq/EventFaqRestrooms'
import { EventFaqRules } from './eventFaq/EventFaqRules'
import { FaqElectrical } from './faq/FaqElectrical'
import { FaqLighting } from './faq/FaqLighting'
import { FaqProductionRules } from './faq/FaqProductionRules'
import { FaqSound } from './faq/FaqSound'
import { FaqSpaceAccess } from './faq/FaqSpaceAccess'
import { AttendeeMaximumGuests } from './pricing/AttendeeMaximumGuests'
import { CalendarRateEditor } from './pricing/CalendarRateEditor'

/**
 * `add_edit_amenity` is what `AddEditCustomAmenity` passes as `subsectionVariant` when it opens
 * this screen, so the two spellings must stay equal. `calendar_pricing` opens a different
 * component here than on the main screen. Keys that `isEventTopic` accepts get
 * `EventFAQSaveButton` in place of the usual save button, so a new event topic has to be known
 * there as well.
 */
const editors: Editors<SecondaryEditorKey> = {
  faq_lighting: FaqLighting,
  faq_sound: FaqSound,
  faq_space_access: FaqSpaceAccess,
  faq_electrical: FaqElectrical,
  faq_production_rules: FaqProductionRules,
  add_edit_amenity: CustomAmenityEditor,
  attendee_maximum_guests: AttendeeMaximumGuests,
  calendar_pricing: CalendarRateEditor,
  event_faq_food_beverage: EventFaqFoodBeverage,
  event_faq_alcoholic_beverages: EventFaqAlcoholicBeverages,
  event_faq_furniture: EventFaqFurniture,
  event_faq_restrooms: EventFaqRestrooms,
  event_faq_av_music: EventFaqAVMusic,
  event_faq_event_activities: EventFaqActivities,
  event_faq_event_rules: EventFaqRules,
}

/** Shows an editor above another one, which stays mounted and keeps its values. */
export const EditListingSettingsSecondaryScreen = () => <EditorFrame editors={editors} />
