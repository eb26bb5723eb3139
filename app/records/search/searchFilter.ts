import { CalendarTypeEnum } from 'app/basics/enumerations'

/** An option that the guest has chosen. Its name is the option's id, or text that the guest has typed. */
export type FilterChoice = { name: string; display_name: string }

/** The searched box: north latitude, west longitude, south latitude, east longitude. */
export type MapViewport = [north: number, west: number, south: number, east: number]

export type SearchFilter = {
  /** The searched place as the guest sees it. */
  location: string
  home: string
  /** The chosen activity, by the label that the guest sees. */
  keyword: string
  spaceTypes: FilterChoice[]
  styles: FilterChoice[]
  outdoors: FilterChoice[]
  indoors: FilterChoice[]
  production: string[]
  /** Names of the chosen features that can pick a listing's cover photo. */
  imageFilters: string[]
  imageFilterSelected: string
  priceLow: number
  /** 1000 stands for no upper bound. */
  priceHigh: number
  totalPriceLow: number | null
  totalPriceHigh: number | null
  attendeesLow: number
  attendeesHigh: number
  instantBook: boolean
  enhancedCleaning: boolean
  features: FilterChoice[]
  startTime: string
  endTime: string
  startIndex: number | null
  endIndex: number | null
  /** Days as "yyyy-MM-dd". */
  dates: string[]
  /** Weekdays, 0 for Sunday. */
  dows: number[]
  /** Months as "yyyy-MM". */
  months: string[]
  calendarType: CalendarTypeEnum
  calendar: {
    timeSelected?: boolean
    /** The times are the default ones of these days: the guest hasn't turned the wheels. */
    isPreselected?: boolean
    /** The activity whose default times these were, as in `keyword`. */
    activity?: string
  }
  keywords?: FilterChoice[]
  mapViewport?: MapViewport | null
}

export const NO_IMAGE_FILTER = 'default'
export const NO_PRICE_LIMIT = 1000
export const NO_ATTENDEE_LIMIT = 9999

export const initialFilter: SearchFilter = {
  location: '',
  home: '',
  keyword: '',
  spaceTypes: [],
  styles: [],
  outdoors: [],
  indoors: [],
  production: [],
  imageFilters: [],
  imageFilterSelected: NO_IMAGE_FILTER,
  priceLow: 0,
  priceHigh: NO_PRICE_LIMIT,
  totalPriceLow: null,
  totalPriceHigh: null,
  attendeesLow: 0,
  attendeesHigh: 0,
  instantBook: false,
  enhancedCleaning: false,
  features: [],
  startTime: '',
  endTime: '',
  startIndex: null,
  endIndex: null,
  dates: [],
  dows: [],
  months: [],
  calendarType: CalendarTypeEnum.MULTIPLE,
  calendar: {},
}

/** Resets the filters, but keeps the place and the activity. */
export const resetFilter = ({ location, home, keyword }: SearchFilter): SearchFilter => ({
  ...initialFilter,
  location,
  home,
  keyword,
})
