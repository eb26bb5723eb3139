/*
 * Maps an activity's subcategory or use type to an icon name, ignoring case, and gives an empty
 * string for unknown values so that callers can chain fallbacks.
 */
import { UseType } from 'app/records/listings/useTypes'

const subcategoryIcons: Record<string, string | undefined> = {
  corporate_event: 'Presentation',
  photo_shoot: 'CameraFlash',
  pop_up: 'GroupLarge',
  meeting: 'Meeting',
  dinner: 'GroupLarge',
  networking: 'GroupLarge',
  party: 'Event',
  workshop: 'Coworking',
  fitness_class: 'YogaMat',
  film_shoot: 'VideoCamera',
  wedding: 'CompanyParty',
  performance: 'Stage',
  retreat: 'Presentation',
  audio_recording: 'LightingProd',
}

/**
 * The keys are lowercased like the argument of the lookup, so the enum's spelling doesn't matter.
 */
const iconsOfUseTypes: Record<string, string | undefined> = {
  [UseType.Event.toLowerCase()]: 'Event',
  [UseType.Meeting.toLowerCase()]: 'Meeting',
  [UseType.Production.toLowerCase()]: 'LightingProd',
}

/**
 * 'Photo-Shoot' and 'photo shoot' both become photo_shoot, hence 'CameraFlash'.
 */
export const getIconFromActivitySubcategory = (subcategory = '') =>
  subcategoryIcons[subcategory.toLowerCase().replace(/[ -]/g, '_')] ?? ''

export const getIconFromUseType = (useType = '') => iconsOfUseTypes[useType.toLowerCase()] ?? ''
