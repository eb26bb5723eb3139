/*
 * Prepares a host's answers about events for display, either in full or cut down to a few for
 * someone about to write to the host. For an inquiry the answers are filtered by field before the
 * categories are built, then the categories are ranked and cut. The hook also decides whether
 * these answers deserve a step of their own and handles the button that leads on to the message.
 */
import { TrackEventFaqInquiryContinuePressed } from 'app/analytics/listingEvents'
import { Navigate } from 'app/navigation/navigationService'
import { INQUIRY_ACTIVITIES } from 'app/records/listings/eventFaq/activitiesFaq'
import { INQUIRY_ALCOHOLIC_BEVERAGE } from 'app/records/listings/eventFaq/alcoholicBeverageFaq'
import { INQUIRY_AV_MUSIC } from 'app/records/listings/eventFaq/avMusicFaq'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import { INQUIRY_FOOD_BEVERAGE } from 'app/records/listings/eventFaq/foodBeverageFaq'
import { INQUIRY_FURNITURE } from 'app/records/listings/eventFaq/furnitureFaq'
import { INQUIRY_RESTROOMS } from 'app/records/listings/eventFaq/restroomsFaq'
import { INQUIRY_RULES } from 'app/records/listings/eventFaq/rulesFaq'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { UseType } from 'app/records/listings/useTypes'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { createEventFaqListingCategories } from './eventFaq/createEventFaqListingCategories'

const inquiryFields: readonly string[] = [
  ...INQUIRY_FOOD_BEVERAGE,
  ...INQUIRY_ALCOHOLIC_BEVERAGE,
  ...INQUIRY_FURNITURE,
  ...INQUIRY_AV_MUSIC,
  ...INQUIRY_RULES,
  ...INQUIRY_ACTIVITIES,
  ...INQUIRY_RESTROOMS,
]

/** The categories, the most asked for first. */
const inquiryOrder = [
  'food_beverage',
  'alcoholic_beverage',
  'furniture',
  'av_music',
  'rules',
  'activities',
  'restrooms',
]

const MAX_SHOWN = 3

/**
 * Drops the fields that are not in inquiryFields, so a category left without answers can be
 * omitted when the categories are built from the result.
 */
const forInquiry = (details: EventFaqRecord): EventFaqRecord =>
  Object.fromEntries(Object.entries(details).filter(([field]) => inquiryFields.includes(field)))

type Answered = Pick<ListingDetails, '_id' | 'use_type' | 'eventFaqDetails'>

/** What the host of a listing has answered about events: the main categories for an inquiry, or all. */
export function useEventFaqInquiry({ _id, use_type, eventFaqDetails }: Answered, showAll = false) {
  const userId = useAppSelector(ssoIdSelector)
  const details = eventFaqDetails ?? {}
  const categories = createEventFaqListingCategories(showAll ? details : forInquiry(details))
  // The rank is the position in inquiryOrder: 'furniture' is 2 and 'rules' is 4. A key that is not
  // in the list gets -1 and sorts first, so a new category needs a place there.
  const rank = ({ key = '' }: { key?: string }) => inquiryOrder.indexOf(key)
  // Sorting works in place, hence the copy. With rules, restrooms, furniture and food_beverage
  // answered, the result is food_beverage, furniture, rules.
  return {
    listingItems: showAll
      ? categories
      : [...categories].sort((a, b) => rank(a) - rank(b)).slice(0, MAX_SHOWN),
    /** Whether to show them in a separate step before the message to the host. */
    showEventFaqDetails: use_type === UseType.Event && categories.length > 0,
    onPressContinue() {
      Navigate('MessageHostScreen', { listingId: _id })
      TrackEventFaqInquiryContinuePressed({ userId, listingId: _id })
    },
  }
}
