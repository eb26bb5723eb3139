import { localized } from 'app/i18n/localized'
import type { EventTopicName } from 'app/records/listings/eventFaq/faqEntries'
import { UseType } from 'app/records/listings/useTypes'
import { getListingTypeName } from 'app/screens/EditListing/editor/getListingTypeName'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'

/** The heading of an event topic. Its title is that of its row in the list of topics. */
export const EventFaqHeading = ({ topic }: { topic: EventTopicName }) => (
  <ScreenTitleSection
    title={localized(`screens.listing_properties.row.about.event_faq.${topic}.title`)}
    subtitle={getListingTypeName(UseType.Event)}
  />
)
