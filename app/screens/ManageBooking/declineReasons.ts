import { localized, localizedWithArgs } from 'app/i18n/localized'

/** An option in a list of reasons: `label` is for the user, `value` for the server. */
export type ReasonOption = { key: string; label: string; value: string }

export const DeclineReasonKeys = {
  SpaceNotAvailable: 'space_not_available',
  IncorrectPrice: 'incorrect_price',
  MinimumHours: 'minimum_hours',
  TooManyPeople: 'too_many_people',
  OutsideOpHours: 'outside_op_hours',
  NotAFit: 'not_a_fit',
  DeclineOnBehalf: 'decline_on_behalf',
  AnotherSpace: 'another_space',
  EventCancelled: 'event_cancelled',
  NewDates: 'new_dates',
  TooExpensive: 'too_expensive',
  AddonsExpensive: 'addons_expensive',
  /** The user's own text is sent instead of the value. */
  Other: 'other',
} as const

const Keys = DeclineReasonKeys

/** The text key of each reason's label, and its value for the server, which is English for all users. */
const reasons = {
  [Keys.SpaceNotAvailable]: [
    'manage_booking.decline_booking.decline_reason.space_unavailable',
    'The space is not available at that time',
  ],
  [Keys.IncorrectPrice]: [
    'manage_booking.decline_booking.decline_reason.incorrect_price',
    'The price of the request is incorrect',
  ],
  [Keys.MinimumHours]: [
    'manage_booking.decline_booking.decline_reason.minimum_hours',
    'The request does not meet our minimum number of hours',
  ],
  [Keys.TooManyPeople]: [
    'manage_booking.decline_booking.decline_reason.too_many_people',
    "The space can't hold that many people",
  ],
  [Keys.OutsideOpHours]: [
    'manage_booking.decline_booking.decline_reason.outside_op_hours',
    'This request is outside our operating hours',
  ],
  [Keys.NotAFit]: [
    'manage_booking.decline_booking.decline_reason.not_a_fit',
    "This activity doesn't fit with out space",
  ],
  [Keys.DeclineOnBehalf]: [
    'manage_booking.decline_booking.decline_reason.decline_on_behalf',
    'Guest asked me to decline on their behalf',
  ],
  [Keys.AnotherSpace]: [
    'bookings.withdraw_booking.variants.another_space',
    'I found another space.',
  ],
  [Keys.EventCancelled]: [
    'bookings.withdraw_booking.variants.cancelled_event',
    'My event is cancelled.',
  ],
  [Keys.NewDates]: ['bookings.withdraw_booking.variants.dates_changing', 'My dates are changing.'],
  [Keys.TooExpensive]: [
    'bookings.withdraw_booking.variants.expensive_space',
    'The space is too expensive.',
  ],
  [Keys.AddonsExpensive]: [
    'bookings.withdraw_booking.variants.expensive_addons',
    'The add-ons are too expensive or incorrect.',
  ],
  [Keys.Other]: ['bookings.withdraw_booking.variants.other', 'Other'],
} as const

const getOptions = (keys: (keyof typeof reasons)[]): ReasonOption[] =>
  keys.map((key) => {
    const [label, value] = reasons[key]
    return { key, label: localized(label), value }
  })

/** Why a host declines a request. */
export const declineBookingModalOptions = () =>
  getOptions([
    Keys.SpaceNotAvailable,
    Keys.IncorrectPrice,
    Keys.MinimumHours,
    Keys.TooManyPeople,
    Keys.OutsideOpHours,
    Keys.NotAFit,
    Keys.Other,
  ])

/** Why a host declines a guest's change. */
const declineGuestUpdateModalOptions = () =>
  getOptions([
    Keys.SpaceNotAvailable,
    Keys.TooManyPeople,
    Keys.MinimumHours,
    Keys.DeclineOnBehalf,
    Keys.Other,
  ])

/** Why a guest declines a host's offer or change. */
const declineCustomOfferModalOptions = () =>
  getOptions([
    Keys.AnotherSpace,
    Keys.EventCancelled,
    Keys.NewDates,
    Keys.TooExpensive,
    Keys.AddonsExpensive,
    Keys.Other,
  ])

const texts = 'manage_booking.decline_update_request'

/** The texts of the form that declines a change. The original booking stays confirmed. */
export const declineGuestUpdateModalStrings = (firstName: string) => ({
  modalOptions: declineGuestUpdateModalOptions(),
  title: localized(`${texts}.title`),
  subtitle: localized(`${texts}.subtitle`),
  buttonSubtitle: localizedWithArgs(`${texts}.after_decline`, firstName),
})

/** The texts of the form that declines a host's offer. A guest who is only invited to book has no booking yet. */
export const declineCustomOfferModalStrings = (firstName: string, isInvitationToBook = false) => ({
  modalOptions: declineCustomOfferModalOptions(),
  title: localized(`${texts}.title${isInvitationToBook ? '_variant' : ''}`),
  subtitle: localized(`${texts}.subtitle_variant`),
  buttonSubtitle: isInvitationToBook
    ? null
    : localizedWithArgs(`${texts}.after_decline`, firstName),
})
