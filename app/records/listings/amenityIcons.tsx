/*
 * Maps the amenity ids of the server to icon components. Most entries are ready-made icons, while
 * a few are built by name with createIcon. The lookup function is the way in that copes with gaps:
 * an id without an entry, or null, gets the general icon. Ids have to match exactly, including
 * case and spaces, so "WiFi" is found but "Wifi" is not.
 */
import type { ComponentType } from 'react'
import { Icon } from 'app/icons/Icon'
import type { IconProperties } from 'app/icons/iconProperties'
import * as icons from 'app/icons/namedIcons'

/**
 * Returns a component, not an element, so that these entries can be used like the ready-made
 * icons. It is called while the table is built, once per entry; calling it during a render would
 * give React a new component type each time and remount the icon.
 */
const createIcon = (name: string) =>
  function AmenityIcon({ color, style }: IconProperties) {
    // Only the colour and the style are handed on, so other icon properties, such as a width, have
    // no effect on these entries.
    return <Icon name={name} color={color} style={style} />
  }

/** By the ids of the server's catalogue. */
export const AMENITY_ICON: Record<string, ComponentType<IconProperties> | undefined> = {
  'Apple TV': icons.AppleTVIcon,
  'AV Technician': icons.PersonIcon,
  'Breakout Space': icons.BreakoutRoomIcon,
  'Blackout blinds': icons.BlindsIcon,
  'Conference Phone': icons.ConferencePhoneIcon,
  Chalkboard: icons.ChalkboardIcon,
  Coffee: icons.CoffeeIcon,
  Chairs: icons.ChairIcon,
  'Dressing Room': icons.BreakoutRoomIcon,
  'Dining Plates and Utensils': icons.UtensilsAndPlatesIcon,
  'Freight Elevators': icons.ElevatorIcon,
  'Flip Charts': icons.FlipChartIcon,
  'Green Screen': icons.ScreenIcon,
  'Janitorial Services': icons.CleanerIcon,
  Kitchen: icons.KitchenIcon,
  'Lighting Equipment': icons.LightingProdIcon,
  Mics: icons.MicIcon,
  Monitor: icons.MonitorIcon,
  'Natural Light': icons.DaylightStudioIcon,
  'Outdoor Area': icons.OutdoorAreaIcon,
  'Parking Space(s)': icons.ParkingIcon,
  Projector: icons.ProjectorIcon,
  Printer: icons.PrinterIcon,
  'Public Transportation': icons.PublicTransitIcon,
  Rooftop: icons.RooftopIcon,
  Restrooms: icons.ToiletIcon,
  Sandbags: icons.SandbagIcon,
  Screen: icons.ScreenIcon,
  Stage: icons.StageIcon,
  'Street level access': icons.StreetAccessIcon,
  Steamer: icons.SteamerIcon,
  Security: icons.SecurityIcon,
  Speakers: icons.StereoIcon,
  Soundproof: icons.SoundproofIcon,
  Sink: icons.SinkIcon,
  Skylights: icons.SkylightIcon,
  Tablecloths: icons.TableclothIcon,
  Tables: icons.TableIcon,
  'Video Equipment': icons.VideoCameraIcon,
  View: icons.ViewIcon,
  'Wardrobe Rack': icons.WardrobeRackIcon,
  'White Backdrop': icons.BackdropIcon,
  Whiteboard: icons.WhiteboardIcon,
  'Wheelchair Accessible': icons.HandicapAccessIcon,
  WiFi: icons.WifiIcon,
  Bar: createIcon('CocktailBar24'),
  Fireplace: createIcon('Fire24'),
  Grill: createIcon('BBQ24'),
  'Loading dock': icons.WarehouseIcon,
  Loft: icons.LoftIcon,
  'Patio heaters': createIcon('Fire24'),
  Pool: createIcon('Pool24'),
}

/** Falls back to a general icon, so that the names of all amenities are aligned. */
export const getAmenityIcon = (id: string | null) => AMENITY_ICON[id ?? ''] ?? icons.NewIcon
