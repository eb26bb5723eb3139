import { CalendarTypeEnum } from 'app/basics/enumerations'
import { localized, getDeviceLocale } from 'app/i18n/localized'
import {
  formatFlexibleSearchSelection,
  formatMultidateSearchSelection,
} from 'app/i18n/searchDateTexts'
import type { SearchFilter } from './searchFilter'

type Choice = Partial<Pick<SearchFilter, 'dates' | 'dows' | 'months' | 'calendarType'>> & {
  /** For the filter row of the results screen, which has little space. */
  isCarousel?: boolean
  preferredLocale?: string | null
  /** Returns an empty text, not the button's name, while no date is chosen. */
  noDefaultLabel?: boolean
}

/** The label of the date filter's button. */
export function getSearchAvailabilityFilterLabel(choice: Choice) {
  const { dates, dows, months, calendarType, isCarousel, noDefaultLabel } = choice
  const locale = choice.preferredLocale || getDeviceLocale()
  if (calendarType === CalendarTypeEnum.MULTIPLE && dates?.length) {
    return formatMultidateSearchSelection(dates, locale, dates.length === 1)
  }
  const isFlexible = calendarType === CalendarTypeEnum.FLEXIBLE && dows && months
  if (isFlexible && (dows.length || months.length)) {
    return formatFlexibleSearchSelection(dows, months, locale)
  }
  if (noDefaultLabel) return ''
  return localized(
    isCarousel ? 'screens.search_results.labels.date_and_time' : 'components.date_and_time.title',
  )
}

export const hasAvailabilityFilter = (
  filter?: Partial<Pick<SearchFilter, 'dates' | 'dows' | 'months'>>,
) => Boolean(filter?.dates?.length || filter?.dows?.length || filter?.months?.length)
