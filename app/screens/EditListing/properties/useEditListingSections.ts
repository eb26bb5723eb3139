import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import {
  localized,
  localizedValue,
  localizedWithArgs,
  textsUnder,
  writeValue,
} from 'app/i18n/localized'
import type { TextBetween, TextUnder } from 'app/i18n/textKeys'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { useGate } from 'app/platform/experiments/useExperiments'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { selectAreaUnits } from 'app/screens/EditListing/about/areaUnits'
import type { MainEditorKey, SectionKey } from 'app/screens/EditListing/contentKeys'
import { selectEventFaq, selectEventFaqStatus } from 'app/screens/EditListing/editListingSelectors'
import { UseType } from 'app/records/listings/useTypes'
import type { Space } from 'app/services/profile/profile'
import { SUCCESS } from 'app/services/values/constants'
import { useAppSelector } from 'app/session/useAppSelector'
import type { SectionRow } from './ListingSectionRow'

const ids = testIDs.screens.editListingScreen

type Row<Section extends SectionKey> = {
  key: MainEditorKey
  /** Names its texts. */
  name: TextBetween<`screens.listing_properties.row.${Section}`, 'title'>
  testID: string
  displayValue?: string
  isSecret?: boolean
  showNewLabel?: boolean
}

const text = textsUnder('screens.listing_properties')

const isEmpty = (record: object) => Object.values(record).every((value) => value === undefined)

/** What a host can edit of a listing, with what is stored now. */
export function useEditListingSections(listing: ListingDetails, space?: Space) {
  const { _id: listingId, parentSpaceId: spaceId } = listing
  const units = useAppSelector((state) => selectAreaUnits(state, space?.country))
  const eventFaq = useAppSelector((state) => selectEventFaq(state, spaceId))
  const areAnswersRead = useAppSelector((state) => selectEventFaqStatus(state, spaceId) === SUCCESS)
  const locale = useUserLocale()
  const hasEventFaq = useGate('mobile_event_faq')
  const currency = getCurrencyFromListing(listing)
  const fee = listing.cleaning_fee?.value ?? 0
  const { min_age: age, minimum_duration: hours = 0, number_guests: guests } = listing
  const about = textsUnder('screens.listing_properties.row.about')
  const rules = (name: TextUnder<'screens.listing_properties.row.rules'>, value: number) =>
    localizedWithArgs(`screens.listing_properties.row.rules.${name}`, value)

  const createSection = <Section extends SectionKey>(
    sectionVariant: Section,
    rows: Row<Section>[],
  ) => ({
    id: sectionVariant,
    title: text(`section.${sectionVariant}.title`),
    data: rows.map(({ key, name, ...row }): SectionRow => ({
      ...row,
      id: key,
      label: localizedValue(`screens.listing_properties.row.${sectionVariant}`, `${name}.title`),
      navigateTo: 'EditListingSettingsMainScreen',
      navigationParams: { listingId, spaceId, sectionVariant, subsectionVariant: key },
    })),
  })

  const faq: Row<'about'>[] = []
  if (listing.use_type === UseType.Production) {
    faq.push({
      key: 'faq',
      name: 'production_faq',
      showNewLabel: isEmpty(listing.production_details),
      testID: ids.faqSectionContainer,
    })
  }
  if (listing.use_type === UseType.Event && hasEventFaq) {
    faq.push({
      key: 'faq',
      name: 'event_faq',
      showNewLabel: areAnswersRead && isEmpty(eventFaq),
      testID: ids.eventFaq.navigationItem,
    })
  }

  return [
    createSection('about', [
      {
        key: 'title',
        name: 'title',
        displayValue: listing.title,
        testID: ids.titleSectionContainer,
      },
      {
        key: 'brand',
        name: 'brand',
        displayValue: space?.venue_name || about('brand.display_value'),
        showNewLabel: !space?.venue_name,
        testID: ids.titleSectionContainer,
      },
      { key: 'description', name: 'description', testID: ids.descriptionSectionContainer },
      { key: 'amenities', name: 'amenities', testID: ids.amenitiesSectionContainer },
      {
        key: 'size',
        name: 'size',
        displayValue: space?.[units]
          ? `${writeValue(space[units])} ${localized(`list_item.list_title.${units}`)}`
          : undefined,
        testID: ids.sizeSectionContainer,
      },
      {
        key: 'security_devices',
        name: 'security_devices',
        displayValue: about(
          `security_devices.display_value.${space?.surveillance_info?.has_surveillance ? 'yes' : 'none'}`,
        ),
        testID: ids.securityDevicesSectionContainer,
      },
      {
        key: 'instant_book',
        name: 'instant_book',
        displayValue: about(
          `instant_book.display_value.${listing.is_instant_book_enabled ? 'on' : 'off'}`,
        ),
        testID: ids.instantBookSectionContainer,
      },
      ...faq,
    ]),
    createSection('info_for_guests', [
      {
        key: 'wifi',
        name: 'wifi',
        displayValue: space?.wifi_instructions || text('row.info_for_guests.wifi.display_value'),
        isSecret: true,
        testID: ids.wifiSectionContainer,
      },
      { key: 'parking', name: 'parking', testID: ids.parkingSectionContainer },
      {
        key: 'arrival_instructions',
        name: 'arrival_instructions',
        testID: ids.arrivalInstructionsSectionContainer,
      },
    ]),
    createSection('pricing', [
      {
        key: 'hourly_rate',
        name: 'hourly_rate',
        displayValue: localizedCurrencyNative(listing.prices[0]?.value, currency, locale, true),
        testID: ids.hourlyRateSectionContainer,
      },
      {
        key: 'attendee_pricing',
        name: 'attendee_pricing',
        displayValue: text('row.pricing.attendee_pricing.display_value'),
        testID: ids.attendeePricingSectionContainer,
      },
      {
        key: 'calendar_pricing',
        name: 'calendar_pricing',
        testID: ids.calendarPricingSectionContainer,
      },
      {
        key: 'cleaning_fee',
        name: 'cleaning_fee',
        displayValue: fee
          ? localizedCurrencyNative(fee, currency, locale)
          : text('row.pricing.cleaning_fee.display_value.included'),
        testID: ids.cleaningFeeSectionContainer,
      },
      {
        key: 'discounts',
        name: 'discounts',
        displayValue: localizedWithArgs(
          'screens.listing_properties.row.pricing.discounts.display_value',
          listing.day_rate_discount?.value ?? 0,
        ),
        testID: ids.discountsSectionContainer,
      },
    ]),
    createSection('rules', [
      { key: 'house_rules', name: 'house_rules', testID: ids.houseRulesSectionContainer },
      {
        key: 'age_requirements',
        name: 'age_requirements',
        displayValue: rules(`age_requirements.display_value.${age > 0 ? 'min_ages' : 'none'}`, age),
        testID: ids.ageRequirementsSectionContainer,
      },
      {
        key: 'minimum_Hours',
        name: 'minimum_hours',
        displayValue: rules(
          `minimum_hours.display_value.${hours === 1 ? 'singular' : 'plural'}`,
          hours,
        ),
        testID: ids.minimumHoursSectionContainer,
      },
      {
        key: 'maximum_guests',
        name: 'maximum_guests',
        displayValue: rules(
          `maximum_guests.display_value.${guests === 1 ? 'singular' : 'plural'}`,
          guests,
        ),
        testID: ids.maximumGuestsSectionContainer,
      },
      {
        key: 'cancellation_policy',
        name: 'cancellation_policy',
        displayValue: localizedValue(
          'screens.listing_properties.row.rules.cancellation_policy.label',
          space?.cancellation_policy?.id,
        ),
        testID: ids.cancellationPolicySectionContainer,
      },
    ]),
  ]
}
