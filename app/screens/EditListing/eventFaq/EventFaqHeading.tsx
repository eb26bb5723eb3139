import { localized } from 'app/i18n/localized'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { useLocalizedListingType } from 'app/screens/EditListing/editor/useLocalizedListingType'

/** A topic of the event questions has the name of its row in their list. */
export const EventFaqHeading = ({ topic }: { topic: string }) => (
  <ScreenTitleSection
    title={localized(`screens.listing_properties.row.about.event_faq.${topic}.title`)}
    subtitle={useLocalizedListingType()}
  />
)
