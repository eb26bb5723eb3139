/*
 * Chooses the texts and reasons for withdrawing a request, a change or an invitation to book. The
 * flags are checked in a fixed order: with neither `isUpdate` nor `isOffer` it is a request, and
 * an invitation then goes before the changes. The three results share the same keys, so the form
 * can use them without knowing the case, and a null `withdrawSubtitle` stands for no subtitle.
 */
import { textsUnder } from 'app/i18n/localized'
import { getReasonOptions, type Reason } from './getReasonOptions'
import { WithdrawReasons } from './reasons'

/**
 * The order matters, as the withdrawal form starts with the first of its options.
 */
const firstReasons: Reason[] = [
  ['withdraw_booking.variants.another_space', WithdrawReasons.AnotherSpace],
  ['withdraw_booking.variants.cancelled_event', WithdrawReasons.EventCancelled],
  ['withdraw_booking.variants.dates_changing', WithdrawReasons.DatesChanging],
]
/**
 * With this reason the form sends the text that was typed instead of the reason's value.
 */
const other: Reason = ['withdraw_booking.variants.other', WithdrawReasons.Other]

/** Why a guest withdraws a request. */
const getWithdrawBookingReasons = () =>
  getReasonOptions(
    ...firstReasons,
    ['withdraw_booking.variants.expensive_space', WithdrawReasons.ExpensiveSpace],
    other,
  )

/** Why a guest withdraws a change. */
const getWithdrawUpdateRequestReasons = () =>
  getReasonOptions(
    ...firstReasons,
    ['withdraw_update_booking.variants.another_update', WithdrawReasons.AnotherUpdate],
    other,
  )

/** Why a host withdraws a change, or an invitation to book. */
const getWithdrawCustomOfferReasons = (isInvitationToBook = false) =>
  getReasonOptions(
    isInvitationToBook
      ? ['withdraw_booking.variants.revise_offer', WithdrawReasons.OfferNeedsRevision]
      : ['withdraw_booking.variants.revise_update', WithdrawReasons.NeedsRevision],
    ['withdraw_booking.variants.not_fit', WithdrawReasons.NotAFit],
    other,
  )

const text = textsUnder('bookings')

export function useWithdrawStrings({
  isUpdate = false,
  isOffer = false,
  isInvitationToBook = false,
} = {}) {
  // `isInvitationToBook` on its own ends here too, as it counts just together with one of the
  // other flags.
  if (!isUpdate && !isOffer) {
    return {
      withdrawHeaderTitle: text('navigation_title.withdraw_booking'),
      withdrawReasons: getWithdrawBookingReasons(),
      withdrawDescription: text('withdraw_booking.description'),
      withdrawButtonTitle: text('withdraw_booking.button'),
      withdrawSubtitle: null,
    }
  }
  if (isInvitationToBook) {
    return {
      withdrawHeaderTitle: text('withdraw_offer.button'),
      withdrawReasons: getWithdrawCustomOfferReasons(true),
      withdrawDescription: text('withdraw_update_booking.description_variant'),
      withdrawButtonTitle: text('withdraw_offer.button'),
      withdrawSubtitle: null,
    }
  }
  // Changes are left: with `isOffer` the host's reasons and the description key ending in
  // `_variant`, otherwise the guest's reasons and the plain key.
  return {
    withdrawHeaderTitle: text('navigation_title.withdraw_update'),
    withdrawReasons: isOffer ? getWithdrawCustomOfferReasons() : getWithdrawUpdateRequestReasons(),
    withdrawDescription: text(`withdraw_update_booking.description${isOffer ? '_variant' : ''}`),
    withdrawButtonTitle: text('withdraw_update_booking.button'),
    withdrawSubtitle: text('withdraw_update_booking.subtitle'),
  }
}
