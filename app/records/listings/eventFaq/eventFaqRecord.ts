/** Something that the space offers. Switching it off sends `deleted` alone. */
export type EventFaqItem = { description?: string; quantity?: number; deleted?: boolean }

type ItemKey =
  // Kitchen
  | 'full_kitchen'
  | 'commercial_kitchen'
  | 'kitchenette'
  | 'prep_area'
  | 'serving_utensils'
  // Restrooms
  | 'ada_restrooms'
  | 'nursing_rooms'
  // Sound and picture
  | 'microphones'
  | 'projector'
  | 'speakers'
  | 'television'
  | 'misc_av_equipment'
  // Games
  | 'arcade_games'
  | 'darts'
  | 'karaoke'
  | 'ping_pong_table'
  | 'pool_table'
  | 'shuffleboard'
  | 'misc_activities'

/** Items of which the host also says how many there are. */
type CountedItemKey =
  | 'place_settings'
  | 'cups_glasses'
  | 'wine_glasses'
  | 'tables'
  | 'chairs'
  | 'soft_seating'
  | 'standard_restrooms'

type FlagKey =
  | 'alcohol_must_be_served_by_licensed_vendor'
  | 'can_purchase_alcohol_at_full_service_bar'
  | 'can_purchase_beer_wine_at_bar'
  // Music
  | 'is_dj_allowed'
  | 'is_live_music_allowed'
  | 'is_amplified_music_allowed'
  | 'is_connected_amplified_music_allowed'
  // Events that the space does not host
  | 'is_21st_bday_prohibited'
  | 'is_after_party_prohibited'
  | 'is_album_release_party_prohibited'
  | 'is_bachelor_party_prohibited'
  | 'is_concert_prohibited'
  | 'is_festival_holiday_party_prohibited'
  | 'is_influencer_event_prohibited'
  | 'is_kids_party_prohibited'
  | 'is_party_prohibited'
  | 'is_sports_viewing_party_prohibited'
  // Rules
  | 'has_quiet_hours'
  | 'is_glitter_allowed'
  | 'is_hired_security_required'
  | 'are_open_flames_allowed'
  | 'are_pets_allowed'
  | 'is_smoking_allowed'
  | 'are_ticketed_events_allowed'

type TextKey = 'other_alcohol_consumption_rules' | 'other_prohibited_activity' | 'other_event_rules'

type Choices = {
  /** One of the choices or, as in `food_prep_rules`, text that the host has typed. */
  food_beverage_rules: string
  food_prep_rules: string
  bring_alcohol: 'bring_alcohol_allowed' | 'bring_alcohol_not_allowed' | 'no_alcohol_allowed'
  bring_alcohol_rules: 'any_alcohol' | 'liquor_not_allowed' | 'licensed_liquor'
  has_flexible_hours: 'hours_adjusted_upon_request' | 'has_no_flexible_hours'
}

type ClockTime = { h: number; m: number }

/** A host's answers about events in the space. An absent key is a question not yet answered. */
export type EventFaqRecord = Partial<
  Record<ItemKey | CountedItemKey, EventFaqItem> &
    Record<FlagKey, boolean> &
    Record<TextKey, string> &
    Choices & { loud_music_ends_by: ClockTime }
>
