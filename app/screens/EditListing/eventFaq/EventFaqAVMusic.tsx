/*
 * Lets a host say which audio and video equipment the space offers, and which kinds of music are
 * allowed. The equipment rows and the rule switches each read and write their own answer, so this
 * component holds no state. It reads one answer itself, to decide which switches to show.
 */
import { Separator } from 'app/components/layout/Separator'
import { testIDs } from 'app/components/testIDs/testIDs'
import {
  avMusicTranslationKeys,
  getAvailableAvItems,
} from 'app/records/listings/eventFaq/avMusicFaq'
import { fieldOptions } from 'app/records/listings/eventFaq/eventFaqOptions'
import { faqText } from 'app/records/listings/eventFaq/faqEntries'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { AddOnNote } from './AddOnNote'
import { EventFaqHeading } from './EventFaqHeading'
import { EventFaqItemList } from './EventFaqItemList'
import { EventFaqSwitcherList } from './EventFaqSwitcherList'
import { useAnswer } from './useEventFaq'

const ids = testIDs.screens.avAndMusic

export function EventFaqAVMusic() {
  // The amplified music switch below writes this same answer. While it is undefined or false, the
  // spread adds nothing and there are three switches; once it is true, a fourth follows.
  const { answer: is_amplified_music_allowed } = useAnswer('is_amplified_music_allowed')
  const rules = fieldOptions(
    {
      is_dj_allowed: ids.djsAllowedSwitcher,
      is_live_music_allowed: ids.liveMusicAllowedSwitcher,
      is_amplified_music_allowed: ids.amplifiedMusicAllowedSwitcher,
      // Whether guests may connect their devices matters only if amplified music is allowed.
      ...(is_amplified_music_allowed && {
        is_connected_amplified_music_allowed: ids.connectedMusicSwitcher,
      }),
    },
    avMusicTranslationKeys,
  )
  // Only the item `misc_av_equipment` gets its own placeholder; the others fall back to the
  // default one.
  return (
    <>
      <EventFaqHeading topic="av_music" />
      <EventFaqItemList
        items={getAvailableAvItems()}
        placeholders={{ misc_av_equipment: faqText('av.available.other.placeholder') }}
      />
      <AddOnNote />
      <SettingsScreenSection title={faqText('av.rules.title')}>
        <EventFaqSwitcherList items={rules} />
      </SettingsScreenSection>
      <Separator size={90} />
    </>
  )
}
