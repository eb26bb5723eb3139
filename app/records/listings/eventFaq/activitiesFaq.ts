/*
 * Describes the activities of an event space twice: as a block of the listing for guests, and as
 * form options for the host. Both sides share the field names and the table of texts, so a field
 * has the same label in each. The listing block is built from the host's stored answers, with one
 * section for what is available and one for the events that aren't wanted.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import type { TextKey } from 'app/i18n/textKeys'
import { PingPongIcon } from 'app/icons/namedIcons'
import { EventActivitesNote } from './EventActivitesNote'
import { fieldOptions, type EventFaqOption } from './eventFaqOptions'
import type { EventFaqRecord } from './eventFaqRecord'
import { blockTitle, FAQ, faqText, isOffered, offeredItems, optionText } from './faqEntries'
import type { ListingCategoryRecord } from './listingCategory'

/**
 * The texts are grouped by these two paths, but the table below is keyed by field name, so the
 * code that reads it needn't know the group.
 */
const AVAILABLE = `${FAQ}.activities.available`
const PROHIBITED = `${FAQ}.activities.prohibited`

/** @internal */
export const activitiesTranslationKeys: Record<string, TextKey> = {
  arcade_games: `${AVAILABLE}.arcade_games`,
  darts: `${AVAILABLE}.darts`,
  karaoke: `${AVAILABLE}.karaoke`,
  ping_pong_table: `${AVAILABLE}.ping_pong_table`,
  pool_table: `${AVAILABLE}.pool_table`,
  shuffleboard: `${AVAILABLE}.shuffleboard`,
  misc_activities: `${AVAILABLE}.misc_activities`,
  is_21st_bday_prohibited: `${PROHIBITED}.twenty_first_bday`,
  is_after_party_prohibited: `${PROHIBITED}.after_party`,
  is_album_release_party_prohibited: `${PROHIBITED}.album_release`,
  is_bachelor_party_prohibited: `${PROHIBITED}.bachelor_party`,
  is_concert_prohibited: `${PROHIBITED}.concert`,
  is_festival_holiday_party_prohibited: `${PROHIBITED}.holiday_party`,
  is_influencer_event_prohibited: `${PROHIBITED}.influencer`,
  is_kids_party_prohibited: `${PROHIBITED}.kids_party`,
  is_party_prohibited: 'landing.landing_header.party',
  is_sports_viewing_party_prohibited: `${PROHIBITED}.sports_party`,
  other_prohibited_activity: `${PROHIBITED}.other`,
}

/**
 * Another activity needs an entry here, a text in the table above and a test ID in
 * getAvailableItems. The table accepts any string as its key, so the type check doesn't notice a
 * missing text.
 */
const available = [
  'arcade_games',
  'darts',
  'karaoke',
  'ping_pong_table',
  'pool_table',
  'shuffleboard',
  'misc_activities',
] as const

/** The fields that guests see before they send an inquiry: the events that the host prefers not to have. */
export const INQUIRY_ACTIVITIES = [
  'is_21st_bday_prohibited',
  'is_after_party_prohibited',
  'is_album_release_party_prohibited',
  'is_bachelor_party_prohibited',
  'is_concert_prohibited',
  'is_festival_holiday_party_prohibited',
  'is_influencer_event_prohibited',
  'is_kids_party_prohibited',
  'is_party_prohibited',
  'is_sports_viewing_party_prohibited',
  'other_prohibited_activity',
] as const

/**
 * Builds the block from up to two sections, each of which is left out if none of its fields is
 * offered.
 */
export function activitiesMutator(details: EventFaqRecord): ListingCategoryRecord | undefined {
  const hasAvailable = isOffered(details, available)
  const hasProhibited = isOffered(details, INQUIRY_ACTIVITIES)
  // Without this, a listing with no answers would get a title above an empty block.
  if (!hasAvailable && !hasProhibited) return undefined
  // Fields that are false or empty drop out. The last field holds the host's own words, so it
  // alone gets a description: with concerts prohibited and "Raves" typed in, there are two items,
  // and the second one carries "Raves".
  const prohibited = INQUIRY_ACTIVITIES.filter((field) => details[field]).map((field) => ({
    label: optionText(activitiesTranslationKeys, field),
    description: field === 'other_prohibited_activity' ? details[field] : undefined,
  }))
  // The sections are spread into the content, so a missing one adds nothing and leaves no gap. The
  // note goes with the prohibited events only.
  return {
    key: 'activities',
    Icon: PingPongIcon,
    title: blockTitle('event_activities'),
    showDivider: true,
    testID: testIDs.screens.listing.eventActivitiesContainer,
    content: [
      ...(hasAvailable
        ? [
            {
              subtitle: faqText('activities.available.title'),
              items: offeredItems(details, available, activitiesTranslationKeys),
            },
          ]
        : []),
      ...(hasProhibited
        ? [
            {
              subtitle: faqText('activities.prohibited.listing_title'),
              items: prohibited,
              additionalInformation: EventActivitesNote,
            },
          ]
        : []),
    ],
  }
}

/**
 * The options for the activities that a host can offer, each with its own test ID and without a
 * quantity.
 */
export function getAvailableItems() {
  const { eventActivities: ids } = testIDs.screens
  const [first, ...others] = fieldOptions(
    {
      arcade_games: ids.arcadeGamesContainer,
      darts: ids.dartsContainer,
      karaoke: ids.karaokeContainer,
      ping_pong_table: ids.pingPongTableContainer,
      pool_table: ids.poolTableContainer,
      shuffleboard: ids.shuffleboardContainer,
      misc_activities: ids.otherActivitiesContainer,
    },
    activitiesTranslationKeys,
    { hideQuantity: true },
  )
  // Only the first option carries the title, which makes it the heading of the whole group. The
  // option is copied with the title added, not changed in place.
  return [{ ...first, title: faqText('activities.available.title') }, ...others]
}

/** Checkboxes; the host types other events into a separate field. */
export const getProhibitedItems = (): EventFaqOption[] =>
  INQUIRY_ACTIVITIES.filter((field) => field !== 'other_prohibited_activity').map((field) => ({
    value: field,
    key: field,
    placeholder: optionText(activitiesTranslationKeys, field),
  }))
