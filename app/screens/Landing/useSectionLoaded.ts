import { useEffect } from 'react'
import { TrackHomePageSectionLoaded } from 'app/analytics/homeEvents'

/** Tracks a section of the home screen each time it appears, or changes its position while it is shown. */
export function useSectionLoaded(section: string | undefined, order: number, isShown = true) {
  useEffect(() => {
    if (section && isShown) TrackHomePageSectionLoaded(section, order)
  }, [section, order, isShown])
}
