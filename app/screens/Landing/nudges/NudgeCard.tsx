/*
 * Connects the plain card to the app. The entry of nudgeCards for the prompt's type turns the
 * stored records and the user's settings into the card's content, its tracking data and a function
 * that opens its screen. One component handles each type, and the exports at the end only fix that
 * type and say whether a caller may react to the tap.
 */
import { useDispatch } from 'react-redux'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { selectFilterLocation } from 'app/records/search/searchSelectors'
import { useNavigateToMessageThread } from 'app/screens/Bookings/useNavigateToMessageThread'
import { selectNudges, selectNudgeSearchDateLabel } from 'app/screens/Landing/landingSelectors'
import { NudgeType } from 'app/screens/Landing/nudgeRules'
import { useSearch } from 'app/screens/Search/useSearch'
import { selectActivityTranslator, selectEnteredActivityByKeyword } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { Nudge } from './Nudge'
import { nudgeCards } from './nudgeCards'

type Props = {
  type: NudgeType
  /** Called after a tap has opened the card's screen. */
  onPress?: () => void
}

function NudgeCard({ type, onPress }: Props) {
  const dispatch = useDispatch()
  const { changeReferrerSource, setScreenProps } = useScreenTracking()
  const { navigateToSearchScreen } = useSearch()
  const nudges = useAppSelector(selectNudges)
  // Only the offer's card uses the message thread, but a hook must run on each render. Without a
  // requested booking it gets two undefined IDs.
  const { _id: bookingId, streamChannelId } = nudges.requestedBooking ?? {}
  const navigateToMessageThread = useNavigateToMessageThread(bookingId, streamChannelId)

  // The hooks in this argument run in the same order for each type, whether or not its card uses
  // their values. Moving one into a condition would break React's rule of a fixed order.
  const card = nudgeCards[type]({
    nudges,
    locale: useUserLocale(),
    activity: useAppSelector(selectEnteredActivityByKeyword(nudges.search?.activityId ?? '')),
    nameActivity: useAppSelector(selectActivityTranslator),
    searchDates: useAppSelector(selectNudgeSearchDateLabel),
    city: useAppSelector(selectFilterLocation),
  })
  // There may be nothing to show even for a valid prompt. This return has to stay below the hooks
  // above.
  if (!card) return null

  // Takes out what only the tap needs. The remaining fields are passed to Nudge as its props.
  const { tapSource, screenProps, open, ...content } = card
  // The tracking is set before the screen opens, so that the new screen is reported with this card
  // as its source.
  const press = () => {
    if (screenProps) setScreenProps(screenProps)
    changeReferrerSource(tapSource, true)
    open({ dispatch, navigateToMessageThread, navigateToSearchScreen })
    onPress?.()
  }
  return <Nudge {...content} onPress={press} />
}

type PressProps = Pick<Props, 'onPress'>

/**
 * The prompts without onPress open screens where the guest's step isn't completed, so the section
 * has no reason to check them again afterwards.
 */
export const OutstandingBalanceNudge = () => <NudgeCard type={NudgeType.OUTSTANDING_BALANCE} />
export const DayOfBookingNudge = () => <NudgeCard type={NudgeType.DAY_OF_BOOKING} />
export const BookingComingUpNudge = () => <NudgeCard type={NudgeType.BOOKING_COMING_UP} />
export const MiCNudge = () => <NudgeCard type={NudgeType.MIC} />
export const SearchNudge = () => <NudgeCard type={NudgeType.SEARCH} />
/**
 * This and the next ones pass onPress on, because the step may be done when the guest comes back.
 * The type comes after the spread, so props can't change it.
 */
export const InviteNudge = (props: PressProps) => <NudgeCard {...props} type={NudgeType.INVITE} />
export const ReviewNudge = (props: PressProps) => (
  <NudgeCard {...props} type={NudgeType.POST_BOOKING} />
)
export const RequestedBookingNudge = (props: PressProps) => (
  <NudgeCard {...props} type={NudgeType.INVITE_TO_BOOK} />
)
export const BoardsNudge = (props: PressProps) => <NudgeCard {...props} type={NudgeType.BOARDS} />
