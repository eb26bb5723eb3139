import { useEffect } from 'react'
import { TrackHomePageSectionLoaded } from 'app/analytics/homeEvents'

/** Reports a section of the home screen each time it starts showing, or moves while it shows. */
export function useSectionLoaded(section: string | undefined, order: number, isShown = true) {
  useEffect(() => {
    if (section && isShown) TrackHomePageSectionLoaded(section, order)
  }, [section, order, isShown])
}
