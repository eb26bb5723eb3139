/*
 * Maps each main field of a listing to the component that edits it and hands the whole table to
 * `EditorFrame`. The screen takes no props and doesn't choose a field itself, so adding an editor
 * means adding an entry here under its `MainEditorKey`.
 */
import { AmenitiesEditor } from './about/AmenitiesEditor'
import { Brand } from './about/Brand'
import { InstantBook } from './about/InstantBook'
import { SecurityDevices } from './about/SecurityDevices'
import { Size } from './about/Size'
import type { MainEditorKey } from './contentKeys'
import { EditorFrame } from './editor/EditorFrame'
import type { Editors } from './editor/editorProps'
import { Faq } from './faq/Faq'
import { ArrivalInstructions } from './infoForGuests/ArrivalInstructions'
import { Parking } from './infoForGuests/Parking'
import { Wifi } from './infoForGuests/Wifi'
import { AttendeePricing } from './pricing/AttendeePricing'
import { CalendarPricing } from './pricing/CalendarPricing'
import { CleaningFee } from './pricing/CleaningFee'
import { Discounts } from './pricing/Discounts'
import { HourlyRate } from './pricing/HourlyRate'
import { AgeRequirements } from './rules/AgeRequirements'
import { CancellationPolicyEditor } from './rules/CancellationPolicyEditor'
import { Description, HouseRules, MaximumGuests, MinimumHours, Title } from './textEditors'

/**
 * Built once, outside the component, so `EditorFrame` gets the same object on every render. Keys
 * are matched exactly, capitals included, as in `minimum_Hours`. `calendar_pricing` is also a key
 * of the secondary screen, where it stands for the editor of a rate, so a key identifies an editor
 * only together with its screen. `EditorSaveButton` shows nothing for `faq` and `calendar_pricing`
 * on this screen.
 */
const editors: Editors<MainEditorKey> = {
  title: Title,
  brand: Brand,
  description: Description,
  amenities: AmenitiesEditor,
  size: Size,
  security_devices: SecurityDevices,
  instant_book: InstantBook,
  faq: Faq,
  hourly_rate: HourlyRate,
  calendar_pricing: CalendarPricing,
  cleaning_fee: CleaningFee,
  discounts: Discounts,
  attendee_pricing: AttendeePricing,
  age_requirements: AgeRequirements,
  house_rules: HouseRules,
  cancellation_policy: CancellationPolicyEditor,
  minimum_Hours: MinimumHours,
  maximum_guests: MaximumGuests,
  arrival_instructions: ArrivalInstructions,
  wifi: Wifi,
  parking: Parking,
}

/** Shows the editor of one field. */
export const EditListingSettingsMainScreen = () => <EditorFrame editors={editors} />
