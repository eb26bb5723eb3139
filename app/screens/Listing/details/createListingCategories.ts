/*
 * Turns a listing's answers into an ordered list of categories for display. The use type selects
 * event or production answers, and parking and host rules follow for either. For production, a
 * condition first decides whether a category has anything to show, and a mutator then builds its
 * icon, title and entries. Condition and mutator read the same fields, so a new field belongs in
 * both: otherwise a listing with that answer alone would not show the category.
 */
import { localizeParkingTypes } from 'app/i18n/listingLabels'
import { localizedValue, textsUnder } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import {
  ElectricalIcon,
  LightingIcon,
  ParkingIcon,
  SoundIcon,
  SpaceAccessIcon,
} from 'app/icons/namedIcons'
import type { ListingCategoryRecord } from 'app/records/listings/eventFaq/listingCategory'
import { hostRulesMutator } from 'app/records/listings/hostRules'
import type { ListingDetails, ProductionDetails } from 'app/records/listings/listingDetails'
import { UseType } from 'app/records/listings/useTypes'
import { createEventFaqListingCategories } from 'app/screens/Listing/eventFaq/createEventFaqListingCategories'

/**
 * Takes keys relative to screens.listing, so that 'parking.title' stands for
 * screens.listing.parking.title.
 */
const text = textsUnder('screens.listing')

/** Returns no entry if the host has left the field empty. */
const optionalEntry = (subtitle: TextUnder<'screens.listing'>, value?: string) =>
  value ? [{ subtitle: text(subtitle), data: [value] }] : []

/**
 * The first entry is there whatever the answer, and a missing answer reads as "no". Whether light
 * can be blocked out is mentioned only if there is natural light, since it would mean nothing
 * otherwise.
 */
const lightingMutator = (details: ProductionDetails): ListingCategoryRecord => ({
  Icon: LightingIcon,
  title: text('host_rules.lighting'),
  content: [
    {
      subtitle: text(
        `host_rules.${details.has_natural_light ? 'has_natural_light' : 'has_no_natural_light'}`,
      ),
    },
    ...(details.has_natural_light
      ? [
          {
            subtitle: text(
              `host_rules.${details.can_block_out_light ? 'can_be_blocked_out' : 'can_not_be_blocked_out'}`,
            ),
          },
        ]
      : []),
    ...optionalEntry('lighting_content.lighting_description', details.lighting_description),
  ],
})

/**
 * A missing has_soundproofing reads as "no": a listing with only an ambient noise description gets
 * the "not soundproof" entry, followed by that description.
 */
const soundMutator = (details: ProductionDetails): ListingCategoryRecord => ({
  Icon: SoundIcon,
  title: text('sound_content.sound'),
  content: [
    {
      subtitle: text(
        `sound_content.${details.has_soundproofing ? 'space_is_soundproof' : 'space_is_not_soundproof'}`,
      ),
    },
    ...optionalEntry('sound_content.ambient_noise_description', details.ambient_noise_description),
  ],
})

/** Some hosts fill in the description alone: that counts as a yes. */
const hasCrewArea = (details: ProductionDetails) =>
  Boolean(details.has_separate_crew_area || details.separate_crew_area_description)

/**
 * Follows the same rule as hasCrewArea: an answer of false with the description "Attic" still
 * counts as a yes. The condition for the category and its subtitle both call this, so they can't
 * disagree.
 */
const hasOffLimitAreas = (details: ProductionDetails) =>
  Boolean(details.has_off_limit_areas || details.off_limit_areas_description)

const spaceAccessMutator = (details: ProductionDetails): ListingCategoryRecord => {
  const access = textsUnder('screens.listing.space_access_content')
  // Undefined if the host has given no access types, which leaves out the crew access entry below.
  // Otherwise the labels become a single string, so that two types read as one line, "A, B", and
  // not as two pieces of data.
  const accessLabels = details.space_access_types?.map((accessType) =>
    localizedValue('screens.listing.space_access_content', accessType),
  )
  // The staging, off-limits and exterior entries are present for a "no" as well, because the
  // category appears as soon as one of its fields is filled in. The first two pass their
  // description on even if it is undefined, which the record's data type allows.
  return {
    Icon: SpaceAccessIcon,
    title: access('space_access'),
    content: [
      ...(accessLabels
        ? [{ subtitle: access('crew_access'), data: [accessLabels.join(', ')] }]
        : []),
      ...optionalEntry(
        'space_access_content.equipment_loading_description',
        details.equipment_loading_description,
      ),
      {
        subtitle: access(hasCrewArea(details) ? 'staging_available' : 'staging_not_available'),
        data: [details.separate_crew_area_description],
      },
      {
        subtitle: access(
          hasOffLimitAreas(details) ? 'has_off_limit_areas' : 'has_no_off_limit_areas',
        ),
        data: [details.off_limit_areas_description],
      },
      {
        subtitle: access(
          details.can_film_exterior ? 'can_film_exterior' : 'can__not_film_exterior',
        ),
      },
    ],
  }
}

/**
 * Unlike in lighting and sound, the host's own description comes before the yes-or-no entry. That
 * entry is present either way.
 */
const electricalMutator = (details: ProductionDetails): ListingCategoryRecord => ({
  Icon: ElectricalIcon,
  title: text('electrical_content.electrical'),
  content: [
    ...optionalEntry(
      'electrical_content.electrical_description',
      details.electrical_system_description,
    ),
    {
      subtitle: text(
        `electrical_content.${details.can_access_circuit_breaker ? 'circuit_can_be_accessed' : 'circuit_can_not_be_accessed'}`,
      ),
    },
  ],
})

/**
 * The caller checks that there is parking info at all. Available parking gives two entries, for
 * types and description, and missing types become an empty list. Otherwise a single entry says
 * that there is none, and any stored types or description are ignored.
 */
const parkingMutator = (
  info: NonNullable<ListingDetails['parking_info']>,
): ListingCategoryRecord => ({
  Icon: ParkingIcon,
  title: text('parking.title'),
  content: info.is_available
    ? [
        {
          subtitle: text('parking_options.sub_title'),
          data: (info.types ?? []).map(localizeParkingTypes),
        },
        { subtitle: text('parking_descriptions.sub_title'), data: [info.description] },
      ]
    : [{ subtitle: text('no_parking.description') }],
})

/** Omits categories in which the host has answered nothing, or only "no". */
const productionCategories = (details: ProductionDetails) => [
  ...(details.has_natural_light || details.can_block_out_light || details.lighting_description
    ? [lightingMutator(details)]
    : []),
  ...(details.has_soundproofing || details.ambient_noise_description
    ? [soundMutator(details)]
    : []),
  ...(details.space_access_types ||
  details.equipment_loading_description ||
  hasCrewArea(details) ||
  hasOffLimitAreas(details) ||
  details.can_film_exterior
    ? [spaceAccessMutator(details)]
    : []),
  ...(details.electrical_system_description || details.can_access_circuit_breaker
    ? [electricalMutator(details)]
    : []),
]

/** An answer of "no" is a rule, too. */
const hasHostRules = ({ rules, min_age, surveillance_info, production_details }: ListingDetails) =>
  Boolean(rules || min_age || surveillance_info?.description) ||
  [
    production_details?.requires_production_insurance,
    production_details?.can_move_furniture,
    production_details?.can_use_smoke_machines,
    production_details?.nudity_allowed,
  ].some((answer) => answer !== undefined)

/** The practical details of a space, by category. */
export function createListingCategories(listing: ListingDetails): ListingCategoryRecord[] {
  // Event or production details are shown only if they match the current use type, even if both
  // are stored. A production listing with natural light, parking info and a minimum age of 21
  // gives lighting, parking and host rules, in that order.
  const { use_type, production_details, parking_info, eventFaqDetails } = listing
  return [
    ...(use_type === UseType.Event && eventFaqDetails
      ? createEventFaqListingCategories(eventFaqDetails)
      : []),
    ...(use_type === UseType.Production && production_details
      ? productionCategories(production_details)
      : []),
    ...(parking_info ? [parkingMutator(parking_info)] : []),
    ...(hasHostRules(listing) ? [hostRulesMutator(listing)] : []),
  ]
}
