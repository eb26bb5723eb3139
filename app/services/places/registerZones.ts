import tzLookup from '@photostructure/tz-lookup'
import { setZoneFinder } from './getZoneOfPlace'

// The map of all time zones is large. A browser loads it after the start, with the screens that need it.
setZoneFinder(tzLookup)
