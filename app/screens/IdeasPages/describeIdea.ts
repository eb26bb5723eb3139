import { joinNames } from 'app/i18n/labels'
import type { IdeasImage } from './ideasRecords'

export const getGuestName = ({ guest_name: guest }: Pick<IdeasImage, 'guest_name'>) =>
  joinNames(guest?.first_name, guest?.last_name).trim()

/** The server shortens the last name. After a single letter `joinNames` has already put the full stop. */
export function getShortGuestName(photo: Pick<IdeasImage, 'guest_name'>) {
  const name = getGuestName(photo)
  return photo.guest_name?.last_name && !name.endsWith('.') ? `${name}.` : name
}

/** The screen reader label of a photo. */
export const describeIdea = (photo: IdeasImage, nameActivity: (activity?: string) => string) =>
  [nameActivity(photo.activity_title), getGuestName(photo)].filter(Boolean).join(', ')
