import type { ComponentType } from 'react'
import { localized } from 'app/i18n/localized'
import * as icons from 'app/icons/namedIcons'

type AmenityIcon = ComponentType<{ color?: string }>

/** By the server's names. */
const amenityIcons: Record<string, AmenityIcon | undefined> = {
  Tables: icons.TableIcon,
  Chairs: icons.ChairIcon,
  Speakers: icons.StereoIcon,
  Mics: icons.MicIcon,
  Projector: icons.ProjectorIcon,
  'Dining Plates and Utensils': icons.UtensilsAndPlatesIcon,
  WiFi: icons.WifiIcon,
  Tablecloths: icons.TableclothIcon,
  Kitchen: icons.KitchenIcon,
  Restrooms: icons.ToiletIcon,
  Stage: icons.StageIcon,
  View: icons.ViewIcon,
  Soundproof: icons.SoundproofIcon,
  'Freight Elevators': icons.ElevatorIcon,
  'Street level access': icons.StreetAccessIcon,
  'AV Technician': icons.PersonIcon,
  'Wheelchair Accessible': icons.HandicapAccessIcon,
  'Janitorial Services': icons.PersonIcon,
  Security: icons.SecurityIcon,
  'Parking Space(s)': icons.ParkingIcon,
  'Public Transportation': icons.PublicTransitIcon,
  'Lighting Equipment': icons.LightingProdIcon,
  'Blackout blinds': icons.BlindsIcon,
  'White Backdrop': icons.BackdropIcon,
  Sandbags: icons.SandbagIcon,
  'Wardrobe Rack': icons.WardrobeRackIcon,
  'Video Equipment': icons.VideoCameraIcon,
  'Green Screen': icons.BackdropIcon,
  Steamer: icons.SteamerIcon,
  Sink: icons.SinkIcon,
  'Natural Light': icons.LightingIcon,
  'Dressing Room': icons.BreakoutRoomIcon,
  Skylights: icons.SkylightIcon,
  Screen: icons.ScreenIcon,
  'Flip Charts': icons.FlipChartIcon,
  Whiteboard: icons.WhiteboardIcon,
  Chalkboard: icons.ChalkboardIcon,
  Monitor: icons.MonitorIcon,
  'Conference Phone': icons.ConferencePhoneIcon,
  Printer: icons.PrinterIcon,
  'Apple TV': icons.AppleTVIcon,
  Coffee: icons.CoffeeIcon,
  'Breakout Space': icons.BreakoutRoomIcon,
  'Outdoor Area': icons.OutdoorAreaIcon,
  Rooftop: icons.RooftopIcon,
}

const unusualKeys: Record<string, string | undefined> = {
  Tablecloths: 'table_cloths',
  'Parking Space(s)': 'parking_spaces',
  'Natural Light': 'natural_lights',
}

/** The icon and the text of an amenity. One that the app doesn't know keeps the server's name. */
export function localizeAmenity(name: string | null) {
  const Icon = amenityIcons[name ?? '']
  if (!name || !Icon) return { Icon: icons.NewIcon as AmenityIcon, name }
  const key = unusualKeys[name] ?? name.toLowerCase().replaceAll(' ', '_')
  return { Icon, name: localized(`screens.listing.amenities.${key}`) }
}
