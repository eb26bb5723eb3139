import type { ComponentType } from 'react'
import { localizedValue } from 'app/i18n/localized'
import * as icons from 'app/icons/namedIcons'
import { AMENITY_ICON, getAmenityIcon } from 'app/records/listings/amenityIcons'

type AmenityIcon = ComponentType<{ color?: string }>

/** These two amenities have other icons in the host's editor. */
const amenityIcons: Record<string, AmenityIcon | undefined> = {
  ...AMENITY_ICON,
  'Janitorial Services': icons.PersonIcon,
  'Green Screen': icons.BackdropIcon,
}

const unusualKeys: Record<string, string | undefined> = {
  Tablecloths: 'table_cloths',
  'Parking Space(s)': 'parking_spaces',
  'Natural Light': 'natural_lights',
}

/** The icon and the text of an amenity. One that the app doesn't know keeps the server's name. */
export function localizeAmenity(name: string | null) {
  const Icon = amenityIcons[name ?? '']
  if (!name || !Icon) return { Icon: getAmenityIcon(name) as AmenityIcon, name }
  const key = unusualKeys[name] ?? name.toLowerCase().replaceAll(' ', '_')
  return { Icon, name: localizedValue('screens.listing.amenities', key) }
}
