import { joinNames } from 'app/i18n/labels'
import type { IdeasImage } from './ideasRecords'

export const getGuestName = ({ guest_name: guest }: Pick<IdeasImage, 'guest_name'>) =>
  joinNames(guest?.first_name, guest?.last_name).trim()

/** Of the last name the server gives only the beginning; a single letter has its full stop already. */
export function getShortGuestName(photo: Pick<IdeasImage, 'guest_name'>) {
  const name = getGuestName(photo)
  return photo.guest_name?.last_name && !name.endsWith('.') ? `${name}.` : name
}

/** What a screen reader says of a photo. */
export const describeIdea = (photo: IdeasImage, nameActivity: (activity?: string) => string) =>
  [nameActivity(photo.activity_title), getGuestName(photo)].filter(Boolean).join(', ')
