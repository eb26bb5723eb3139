/*
 * Turns the loaded records into what a nudge card shows and does. Each builder takes its own
 * record out of `nudges` and returns undefined if something essential is missing, otherwise the
 * texts, a picture or icon, the values for analytics and an `open` function. Building a card has
 * no side effects: navigation and dispatching wait until `open` is called with the actions. The
 * helpers at the top keep dates, times and places in the same form on the different cards.
 */
import type { Dispatch } from '@reduxjs/toolkit'
import { differenceInCalendarDays, nowIn } from 'app/i18n/dates'
import { formatTimeByLocale, localizeTimestampDateString } from 'app/i18n/dateTexts'
import { convertToSentenceCase, placeText } from 'app/i18n/labels'
import { localized, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import { Navigate, TabRoutes } from 'app/navigation/navigationService'
import type { Properties } from 'app/platform/reports/analyticsClient'
import { hasAvailabilityFilter } from 'app/records/search/availabilityLabel'
import { dropPastDays } from 'app/records/search/dropPastDays'
import { postFiltersRequest } from 'app/records/search/searchSlice'
import type { NudgeBooking, Nudges } from 'app/screens/Landing/nudgeRecords'
import { NudgeType } from 'app/screens/Landing/nudgeRules'
import type { SearchParams } from 'app/screens/Search/searchParams'
import type { SearchKeyword } from 'app/session/envConfig'
import type { NudgeProps } from './Nudge'
import { getIconFromActivitySubcategory, getIconFromUseType } from './nudgeIcons'

/** The data for the cards. */
type NudgeData = {
  /**
   * Each builder reads a single field of this object, so one filled field is enough for its card.
   */
  nudges: Nudges
  locale?: string | null
  /** The activity of the last search, when it can still be searched for. */
  activity?: SearchKeyword | null
  /** In the app's language. */
  nameActivity: (activity?: string | null) => string
  /** The dates of the last search in words. */
  searchDates: string
  /**
   * Goes into the analytics properties of the search card, not into its texts.
   */
  city: string
}

/** For cards whose tap needs more than their own record. */
type NudgeActions = {
  /**
   * The search card uses `dispatch` and `navigateToSearchScreen`, the card for a requested booking
   * uses `navigateToMessageThread`. The others ignore the actions and call Navigate themselves.
   */
  dispatch: Dispatch
  navigateToMessageThread: () => void
  navigateToSearchScreen: (params: SearchParams['SearchScreen']) => void
}

/**
 * `onPress` is left out because a card can't handle its tap alone: whoever renders it has to call
 * `open` with the actions.
 */
type NudgeCard = Omit<NudgeProps, 'onPress'> & {
  tapSource: string
  screenProps?: Properties
  open: (actions: NudgeActions) => void
}

/**
 * Adds the prefix, so text('invite.title') looks up landing.section.nudges.invite.title. Titles
 * with arguments go through `localizedWithArgs`, which needs the full key.
 */
const text = textsUnder('landing.section.nudges')

type Locale = NudgeData['locale']
type Time = string | number | Date | null

/**
 * Without a `timezone`, as for boards, the date isn't tied to the place of a space.
 */
const shortDate = (timestamp: Time | undefined, currentLocale: Locale, timezone?: string) =>
  localizeTimestampDateString({
    timestamp,
    currentLocale,
    shortenedMonth: true,
    hideYear: true,
    timezone,
  })

/** In the time zone of the space. */
const startDate = ({ start }: Pick<NudgeBooking, 'start'>, locale: Locale) =>
  shortDate(start?.timestamp, locale, start?.timezone?.id)

/** In the time zone of the space, as short as the locale allows: "3pm-5:30pm". */
const timeRange = ({ start, end }: NudgeBooking, currentLocale: Locale) =>
  [start, end]
    .map((time) =>
      formatTimeByLocale({
        value: time?.timestamp,
        currentLocale,
        timezone: start?.timezone?.id,
        shortenedTime: true,
      }),
    )
    .join('-')
    .replace(/\s/g, '')

const placeOf = ({ listing }: NudgeBooking) => placeText(listing.city, listing.state)

const openBooking = ({ _id: bookingId }: NudgeBooking) =>
  Navigate(TabRoutes.Bookings, { screen: 'BookDetailsScreen', params: { bookingId } })

/** The card of each type. Undefined if its record lacks data that the card needs. */
export const nudgeCards: Record<NudgeType, (data: NudgeData) => NudgeCard | undefined> = {
  [NudgeType.OUTSTANDING_BALANCE]({ nudges: { upcomingBooking: booking }, locale }) {
    if (!booking) return undefined
    return {
      title: localized('booking_statuses.outstanding_balance'),
      highlightTitle: true,
      descriptionItems: [booking.listing.title],
      subDescriptionItems: [startDate(booking, locale), placeOf(booking)],
      imageID: booking.listing.coverImageId,
      tapSource: 'outstanding balance nudge',
      screenProps: { bookingID: booking._id },
      open: () => Navigate('ManageBooking', { bookingId: booking._id }),
    }
  },

  [NudgeType.DAY_OF_BOOKING]({ nudges: { upcomingBooking: booking }, locale, nameActivity }) {
    // Both ends are required, since `timeRange` formats the two of them and would otherwise join a
    // time with a missing one.
    if (!booking?.start?.timestamp || !booking.end?.timestamp) return undefined
    return {
      title: text('day_of_booking.title'),
      highlightTitle: true,
      descriptionItems: [
        convertToSentenceCase(nameActivity(booking.tags?.activity)),
        timeRange(booking, locale),
      ],
      subDescriptionItems: [text('day_of_booking.description')],
      imageID: booking.listing.coverImageId,
      tapSource: 'day of booking nudge',
      screenProps: { bookingID: booking._id },
      open: () => openBooking(booking),
    }
  },

  [NudgeType.INVITE]({ nudges: { upcomingBooking: booking }, nameActivity }) {
    // The activity is part of the card's text, so a booking without one gets no invitation card.
    if (!booking?.tags?.activity) return undefined
    return {
      title: text('invite.title'),
      descriptionItems: [text('invite.description')],
      subDescriptionItems: [nameActivity(booking.tags.activity), placeOf(booking)],
      leftIcon: 'Envelope',
      tapSource: 'invites nudge',
      open: () => Navigate('CreateInviteScreen', { bookingId: booking._id }),
    }
  },

  [NudgeType.BOOKING_COMING_UP]({ nudges: { upcomingBooking: booking }, locale }) {
    if (!booking?.start?.timestamp) return undefined
    const zone = booking.start.timezone?.id
    // The stored start may be a string, a number or a Date; the unary plus makes milliseconds of
    // each. Both this and the current time are taken in the zone of the space, so the count
    // doesn't depend on where the phone is.
    const start = nowIn(zone, +new Date(booking.start.timestamp))
    // Counts calendar days, not periods of 24 hours: from 23:00 on 4 May to 01:00 on 6 May are 26
    // hours but 2 days, which selects the title with the number. A result of 1 or less selects the
    // one-day title.
    const days = differenceInCalendarDays(start, nowIn(zone))
    return {
      title:
        days > 1
          ? localizedWithArgs('landing.section.nudges.booking_coming_up.many_days.title', days)
          : text('booking_coming_up.one_day.title'),
      descriptionItems: [booking.listing.title],
      subDescriptionItems: [startDate(booking, locale), placeOf(booking)],
      imageID: booking.listing.coverImageId,
      tapSource: 'upcoming booking nudge',
      screenProps: { bookingID: booking._id },
      open: () => openBooking(booking),
    }
  },

  [NudgeType.POST_BOOKING]({ nudges: { review }, locale, nameActivity }) {
    // The date comes from the nested `review.booking`, while the ID for the review screen is the
    // review's own `bookingId`.
    if (!review) return undefined
    return {
      title: text('review.title'),
      descriptionItems: [text('review.description')],
      subDescriptionItems: [nameActivity(review.activity), startDate(review.booking, locale)],
      leftIcon: 'Review',
      tapSource: 'review nudge',
      screenProps: { id: review.id, bookingID: review.bookingId },
      open: () =>
        Navigate('CreateReviewScreen', {
          bookingId: review.bookingId,
          transactabilityBlocker: false,
        }),
    }
  },

  [NudgeType.INVITE_TO_BOOK]({ nudges: { requestedBooking: booking }, locale, nameActivity }) {
    if (!booking) return undefined
    const { name, avatarId } = booking.host
    return {
      title: localizedWithArgs('landing.section.nudges.requested_booking.title', name.first ?? ''),
      descriptionItems: [booking.listing.title],
      subDescriptionItems: [nameActivity(booking.tags?.activity), startDate(booking, locale)],
      imageID: booking.listing.coverImageId,
      subImageID: avatarId,
      tapSource: 'invite to book nudge',
      screenProps: { bookingID: booking._id },
      // The thread is opened by the caller's function, which gets no booking from here.
      open: ({ navigateToMessageThread }) => navigateToMessageThread(),
    }
  },

  [NudgeType.BOARDS]({ nudges: { board }, locale }) {
    if (!board) return undefined
    // A board may have no date or just a part of one. `Date` counts months from 0, hence the
    // subtraction: year 2025, month 3, day 9 becomes new Date(2025, 2, 9), which is 9 March at
    // midnight on the phone. If a part is missing or 0, the date is null.
    const { year, month, day } = board.activityDate ?? {}
    const date = year && month && day ? new Date(year, month - 1, day) : null
    const externalId = board.externalId ?? ''
    return {
      title: text('boards.title'),
      descriptionItems: [board.name],
      subDescriptionItems: [shortDate(date, locale), board.location],
      imageID: board.coverImageId,
      tapSource: 'boards nudge',
      screenProps: { boardID: externalId },
      open: () => Navigate('BoardScreen', { externalId }),
    }
  },

  [NudgeType.MIC]({ nudges: { mic: photo }, nameActivity }) {
    if (!photo?.externalId) return undefined
    // The photo screen's activity is filled from the category fields. The card's own text uses
    // `photo.activityTitle`, a different field that the renaming here must not replace.
    const { externalId: imageId, categoryId: activityId, categoryTitle: activityTitle } = photo
    return {
      title: text('mic.title'),
      descriptionItems: [text('mic.description')],
      subDescriptionItems: [
        nameActivity(photo.activityTitle),
        placeText(photo.location?.city, photo.location?.state),
      ],
      imageID: imageId,
      tapSource: 'MIC live nudge',
      screenProps: { id: imageId },
      // The order matters: the photo has to be the last destination, after the ideas screen.
      // Swapped, the tap would end on the ideas screen.
      open() {
        Navigate('IdeasScreen', { defaultToActivityTab: false })
        Navigate('IdeasPhotoDetailScreen', {
          imageId,
          imageType: 'featured',
          activityId,
          activityTitle,
        })
      },
    }
  },

  [NudgeType.SEARCH]({ nudges: { search }, activity, searchDates, city }) {
    if (!search || !activity) return undefined
    // The icon is looked up by subtype first and then by use type. Both lookups return an empty
    // string if they find nothing, so `||` moves on and finally takes 'Party'; `??` would stop at
    // the empty string.
    const { dropdown: keyword, use_subtype: subtype, use_type: useType } = activity
    return {
      title: text('search.title'),
      descriptionItems: [text('search.description')],
      subDescriptionItems: [searchDates, keyword],
      leftIcon: getIconFromActivitySubcategory(subtype) || getIconFromUseType(useType) || 'Party',
      tapSource: 'search nudge',
      screenProps: { activity: keyword, city },
      open({ dispatch, navigateToSearchScreen }) {
        // The stored `activityId` and `searchDate` are taken out by name, so that they aren't sent
        // as filters. The rest goes into the request together with the keyword of the current
        // activity.
        const { activityId: _activity, searchDate: _date, ...when } = dropPastDays(search)
        dispatch(postFiltersRequest({ ...when, keyword }))
        // Judged by what `dropPastDays` has left, not by the stored search, so the screen is told
        // about the same filters that were just requested.
        navigateToSearchScreen({ availabilityAlreadySelected: hasAvailabilityFilter(when) })
      },
    }
  },
}
