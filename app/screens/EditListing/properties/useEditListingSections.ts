/*
 * Turns a listing and its space into the sections of the listing screen. One record holds a row
 * for every editor key, with its label, test id and, where there is one, a short stored value or a
 * default text. The record is then split by section, and each row gets the route and parameters
 * that open its editor. Values come from the listing, the space and the event FAQ in the store;
 * the space may still be missing, so its fields are read with fallbacks.
 */
import { SUCCESS } from 'app/basics/constants'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import {
  localized,
  localizedValue,
  localizedWithArgs,
  textsUnder,
  formatValue,
} from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { useGate } from 'app/platform/experiments/useExperiments'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { UseType } from 'app/records/listings/useTypes'
import { selectAreaUnits } from 'app/screens/EditListing/about/areaUnits'
import type { MainEditorKey, SectionKey } from 'app/screens/EditListing/contentKeys'
import { selectEventFaq, selectEventFaqStatus } from 'app/screens/EditListing/editListingSelectors'
import type { Space } from 'app/services/profile/profile'
import { useAppSelector } from 'app/session/useAppSelector'
import type { SectionRow } from './ListingSectionRow'

const ids = testIDs.screens.editListingScreen

/**
 * A row before it is placed: `section` says where it belongs, while the id, route and parameters
 * of SectionRow are added at the end from its key.
 */
type Row = {
  section: SectionKey
  label: string
  testID: string
  displayValue?: string
  isSecret?: boolean
  showNewLabel?: boolean
}

const text = textsUnder('screens.listing_properties')

/**
 * The order of the sections on the screen. `as const` keeps the exact names, from which the keys
 * of the section titles are built.
 */
const sections = ['about', 'info_for_guests', 'pricing', 'rules'] as const

/**
 * True for {} and for { chairs: undefined }, as `every` accepts an empty list. Other values,
 * including null, 0 and false, count as an answer.
 */
const isEmpty = (record: object) => Object.values(record).every((value) => value === undefined)

/** The sections and rows for everything that a host can edit, with the stored values. */
export function useEditListingSections(listing: ListingDetails, space?: Space) {
  const { _id: listingId, parentSpaceId: spaceId } = listing
  // Names the space's field that holds the area, and also the ending of the unit's text key, so
  // number and unit in the size row can't drift apart.
  const units = useAppSelector((state) => selectAreaUnits(state, space?.country))
  const eventFaq = useAppSelector((state) => selectEventFaq(state, spaceId))
  // Comparing inside the selector yields a boolean, so steps between other statuses, such as from
  // loading to failed, don't cause a render by themselves.
  const areAnswersLoaded = useAppSelector(
    (state) => selectEventFaqStatus(state, spaceId) === SUCCESS,
  )
  const locale = useUserLocale()
  // Read for every listing, although only events need it, because a hook may not be called
  // conditionally inside getFaq.
  const hasEventFaq = useGate('mobile_event_faq')
  const currency = getCurrencyFromListing(listing)
  // A missing fee and a fee of 0 are treated alike: both show the text for an included cleaning
  // fee instead of an amount.
  const fee = listing.cleaning_fee?.value ?? 0
  // Without a stored minimum duration the row shows 0 hours. The texts below use the singular for
  // exactly 1, so 0 and 2 both take the plural.
  const { min_age: age, minimum_duration: hours = 0, number_guests: guests } = listing
  const about = textsUnder('screens.listing_properties.row.about')
  // The value goes along with each name, even one such as `none`. An age of 18 picks `min_ages`
  // with 18, while 0 picks `none` with 0.
  const rules = (name: TextUnder<'screens.listing_properties.row.rules'>, value: number) =>
    localizedWithArgs(`screens.listing_properties.row.rules.${name}`, value)

  // Two different FAQs share the one `faq` key, chosen by use type. For other types, and for
  // events with the gate closed, the result is undefined and the row is dropped further down.
  function getFaq(): Row | undefined {
    // These answers are part of the listing itself, so unlike the event FAQ they need no check of
    // a separate request before the row can be marked as new.
    if (listing.use_type === UseType.Production) {
      return {
        section: 'about',
        label: about('production_faq.title'),
        showNewLabel: isEmpty(listing.production_details),
        testID: ids.faqSectionContainer,
      }
    }
    // For an event, empty answers alone aren't enough for the mark: they look the same before
    // loading and after a failure, hence the check of areAnswersLoaded in the row.
    if (listing.use_type !== UseType.Event || !hasEventFaq) return undefined
    return {
      section: 'about',
      label: about('event_faq.title'),
      showNewLabel: areAnswersLoaded && isEmpty(eventFaq),
      testID: ids.eventFaq.navigationItem,
    }
  }

  /** In the order of the screen. */
  const rows: Record<MainEditorKey, Row | undefined> = {
    title: {
      section: 'about',
      label: about('title.title'),
      displayValue: listing.title,
      testID: ids.titleSectionContainer,
    },
    brand: {
      section: 'about',
      label: about('brand.title'),
      displayValue: space?.venue_name || about('brand.display_value'),
      showNewLabel: !space?.venue_name,
      testID: ids.titleSectionContainer,
    },
    description: {
      section: 'about',
      label: about('description.title'),
      testID: ids.descriptionSectionContainer,
    },
    amenities: {
      section: 'about',
      label: about('amenities.title'),
      testID: ids.amenitiesSectionContainer,
    },
    size: {
      section: 'about',
      label: about('size.title'),
      displayValue: space?.[units]
        ? `${formatValue(space[units])} ${localized(`list_item.list_title.${units}`)}`
        : undefined,
      testID: ids.sizeSectionContainer,
    },
    security_devices: {
      section: 'about',
      label: about('security_devices.title'),
      displayValue: about(
        `security_devices.display_value.${space?.surveillance_info?.has_surveillance ? 'yes' : 'none'}`,
      ),
      testID: ids.securityDevicesSectionContainer,
    },
    instant_book: {
      section: 'about',
      label: about('instant_book.title'),
      displayValue: about(
        `instant_book.display_value.${listing.is_instant_book_enabled ? 'on' : 'off'}`,
      ),
      testID: ids.instantBookSectionContainer,
    },
    faq: getFaq(),
    wifi: {
      section: 'info_for_guests',
      label: text('row.info_for_guests.wifi.title'),
      displayValue: space?.wifi_instructions || text('row.info_for_guests.wifi.display_value'),
      isSecret: true,
      testID: ids.wifiSectionContainer,
    },
    parking: {
      section: 'info_for_guests',
      label: text('row.info_for_guests.parking.title'),
      testID: ids.parkingSectionContainer,
    },
    arrival_instructions: {
      section: 'info_for_guests',
      label: text('row.info_for_guests.arrival_instructions.title'),
      testID: ids.arrivalInstructionsSectionContainer,
    },
    hourly_rate: {
      section: 'pricing',
      label: text('row.pricing.hourly_rate.title'),
      displayValue: localizedCurrencyNative(listing.prices[0]?.value, currency, locale, true),
      testID: ids.hourlyRateSectionContainer,
    },
    attendee_pricing: {
      section: 'pricing',
      label: text('row.pricing.attendee_pricing.title'),
      displayValue: text('row.pricing.attendee_pricing.display_value'),
      testID: ids.attendeePricingSectionContainer,
    },
    calendar_pricing: {
      section: 'pricing',
      label: text('row.pricing.calendar_pricing.title'),
      testID: ids.calendarPricingSectionContainer,
    },
    cleaning_fee: {
      section: 'pricing',
      label: text('row.pricing.cleaning_fee.title'),
      displayValue: fee
        ? localizedCurrencyNative(fee, currency, locale)
        : text('row.pricing.cleaning_fee.display_value.included'),
      testID: ids.cleaningFeeSectionContainer,
    },
    discounts: {
      section: 'pricing',
      label: text('row.pricing.discounts.title'),
      displayValue: localizedWithArgs(
        'screens.listing_properties.row.pricing.discounts.display_value',
        listing.day_rate_discount?.value ?? 0,
      ),
      testID: ids.discountsSectionContainer,
    },
    house_rules: {
      section: 'rules',
      label: text('row.rules.house_rules.title'),
      testID: ids.houseRulesSectionContainer,
    },
    age_requirements: {
      section: 'rules',
      label: text('row.rules.age_requirements.title'),
      displayValue: rules(`age_requirements.display_value.${age > 0 ? 'min_ages' : 'none'}`, age),
      testID: ids.ageRequirementsSectionContainer,
    },
    minimum_Hours: {
      section: 'rules',
      label: text('row.rules.minimum_hours.title'),
      displayValue: rules(
        `minimum_hours.display_value.${hours === 1 ? 'singular' : 'plural'}`,
        hours,
      ),
      testID: ids.minimumHoursSectionContainer,
    },
    maximum_guests: {
      section: 'rules',
      label: text('row.rules.maximum_guests.title'),
      displayValue: rules(
        `maximum_guests.display_value.${guests === 1 ? 'singular' : 'plural'}`,
        guests,
      ),
      testID: ids.maximumGuestsSectionContainer,
    },
    cancellation_policy: {
      section: 'rules',
      label: text('row.rules.cancellation_policy.title'),
      displayValue: localizedValue(
        'screens.listing_properties.row.rules.cancellation_policy.label',
        space?.cancellation_policy?.id,
      ),
      testID: ids.cancellationPolicySectionContainer,
    },
  }

  // Object.keys keeps the order in which these names are written above, so moving an entry in the
  // record moves its row on the screen. The cast is needed because Object.keys returns plain
  // strings.
  const keys = Object.keys(rows) as MainEditorKey[]
  // Goes through all keys once per section. Rows of one section therefore stay in the record's
  // order, even if entries of other sections stood between them.
  return sections.map((section) => ({
    id: section,
    title: text(`section.${section}.title`),
    data: keys.flatMap((key): SectionRow[] => {
      // A missing row has no section either, so the one comparison below skips both the absent FAQ
      // and the rows of other sections.
      const row = rows[key]
      if (row?.section !== section) return []
      // Takes the section out of what is shown and renames it for the route. The wifi row, for
      // example, opens its editor with sectionVariant `info_for_guests` and subsectionVariant
      // `wifi`.
      const { section: sectionVariant, ...shown } = row
      return [
        {
          ...shown,
          id: key,
          navigateTo: 'EditListingSettingsMainScreen',
          navigationParams: { listingId, spaceId, sectionVariant, subsectionVariant: key },
        },
      ]
    }),
  }))
}
