import { joinNames } from 'app/i18n/labels'
import type { IdeasImage } from './ideasRecords'

export const getGuestName = ({ guest_name: guest }: Pick<IdeasImage, 'guest_name'>) =>
  joinNames(guest?.first_name, guest?.last_name).trim()

/** Of the last name the server gives only the beginning. */
export const getShortGuestName = (photo: Pick<IdeasImage, 'guest_name'>) =>
  getGuestName(photo) + (photo.guest_name?.last_name ? '.' : '')

/** What a screen reader says of a photo. */
export const describeIdea = (photo: IdeasImage, nameActivity: (activity?: string) => string) =>
  [nameActivity(photo.activity_title), getGuestName(photo)].filter(Boolean).join(', ')
