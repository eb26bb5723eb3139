/*
 * Turns a host's answers about equipment and music into one section of the listing's details, and
 * builds the options with which hosts answer the equipment questions. Both sides take their texts
 * from one map keyed by record field, so a field needs its entry there to be shown in the user's
 * language. For the section, the helpers of `faqEntries` first decide which entries appear and
 * then make a line for each answered field.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import type { TextKey } from 'app/i18n/textKeys'
import { StereoIcon } from 'app/icons/namedIcons'
import { fieldOptions } from './eventFaqOptions'
import type { EventFaqRecord } from './eventFaqRecord'
import {
  blockTitle,
  FAQ,
  faqText,
  isAnswered,
  isOffered,
  offeredItems,
  ruleItems,
} from './faqEntries'
import type { ListingCategoryRecord } from './listingCategory'

export const avMusicTranslationKeys: Record<string, TextKey> = {
  microphones: `${FAQ}.av.available.microphones`,
  projector: `${FAQ}.av.available.projector`,
  speakers: `${FAQ}.av.available.speakers`,
  television: `${FAQ}.av.available.television`,
  misc_av_equipment: `${FAQ}.av.available.other`,
  is_dj_allowed: `${FAQ}.av.rules.dj`,
  is_live_music_allowed: `${FAQ}.av.rules.live_music`,
  is_amplified_music_allowed: `${FAQ}.av.rules.amplified_music`,
  is_connected_amplified_music_allowed: `${FAQ}.av.rules.connected_music`,
}

/** The fields that guests see before they send an inquiry. */
export const INQUIRY_AV_MUSIC = [
  'microphones',
  'projector',
  'speakers',
  'television',
  'misc_av_equipment',
] as const

/**
 * The rule on connected devices is not in this list, so an answer to it alone creates neither the
 * section nor its rules entry.
 */
const rules = ['is_dj_allowed', 'is_live_music_allowed', 'is_amplified_music_allowed'] as const

export function avMusicMutator(details: EventFaqRecord): ListingCategoryRecord | undefined {
  // One answer is enough, even a "no": `{ is_dj_allowed: false }` passes this check, gets no
  // equipment entry because `isOffered` finds nothing, and gives a rules entry with a single
  // struck-through line.
  if (!isAnswered(details, [...INQUIRY_AV_MUSIC, ...rules])) return undefined
  // Whether guests may connect their own devices only matters if amplified music is allowed at all.
  const shownRules = details.is_amplified_music_allowed
    ? [...rules, 'is_connected_amplified_music_allowed' as const]
    : rules
  return {
    key: 'av_music',
    Icon: StereoIcon,
    title: blockTitle('av_music'),
    showDivider: true,
    testID: testIDs.screens.listing.avAndMusicContainer,
    content: [
      ...(isOffered(details, INQUIRY_AV_MUSIC)
        ? [
            {
              subtitle: faqText('av.available.title'),
              items: offeredItems(details, INQUIRY_AV_MUSIC, avMusicTranslationKeys),
            },
          ]
        : []),
      ...(isAnswered(details, rules)
        ? [
            {
              subtitle: faqText('av.rules.title'),
              items: ruleItems(details, shownRules, avMusicTranslationKeys),
            },
          ]
        : []),
    ],
  }
}

/**
 * `hideQuantity` goes to all five options, and they appear in the order of the object's keys.
 */
export function getAvailableAvItems() {
  const { avAndMusic: ids } = testIDs.screens
  return fieldOptions(
    {
      microphones: ids.microphonesContainer,
      projector: ids.projectorContainer,
      speakers: ids.speakersContainer,
      television: ids.televisionContainer,
      misc_av_equipment: ids.otherAvEquipmentContainer,
    },
    avMusicTranslationKeys,
    { hideQuantity: true },
  )
}
