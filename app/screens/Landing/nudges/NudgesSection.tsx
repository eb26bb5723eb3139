import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, type ReactElement } from 'react'
import { useDispatch } from 'react-redux'
import { useToday } from 'app/components/calendar/useToday'
import { selectIsNudgesLoading, selectNudgeType } from 'app/screens/Landing/landingSelectors'
import { getNudges } from 'app/screens/Landing/landingSlice'
import { NudgeType } from 'app/screens/Landing/nudgeRules'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { GhostNudge } from './Nudge'
import {
  BoardsNudge,
  BookingComingUpNudge,
  DayOfBookingNudge,
  InviteNudge,
  MiCNudge,
  RequestedBookingNudge,
  ReviewNudge,
  SearchNudge,
} from './NudgeCard'

/** A card reports its tap if the user may complete the step on its screen. The section is refreshed afterwards. */
const cards: Record<NudgeType, (reportTap: () => void) => ReactElement> = {
  [NudgeType.DAY_OF_BOOKING]: () => <DayOfBookingNudge />,
  [NudgeType.INVITE]: (reportTap) => <InviteNudge onPress={reportTap} />,
  [NudgeType.BOOKING_COMING_UP]: () => <BookingComingUpNudge />,
  [NudgeType.POST_BOOKING]: (reportTap) => <ReviewNudge onPress={reportTap} />,
  [NudgeType.INVITE_TO_BOOK]: (reportTap) => <RequestedBookingNudge onPress={reportTap} />,
  [NudgeType.BOARDS]: (reportTap) => <BoardsNudge onPress={reportTap} />,
  [NudgeType.MIC]: () => <MiCNudge />,
  [NudgeType.SEARCH]: () => <SearchNudge />,
}

type ChosenProps = { type: NudgeType; onPress: () => void }
const ChosenNudge = ({ type, onPress }: ChosenProps) => cards[type](onPress)

/** The one step that the guest is most likely to take next. */
export function NudgesSection() {
  const dispatch = useDispatch()
  const type = useAppSelector(selectNudgeType)
  const isLoading = useAppSelector(selectIsNudgesLoading)
  const isFocused = useIsFocused()
  const today = useToday()
  const shouldRefresh = useRef(false)

  // The next step may be another one on another day, or for another user.
  const userId = useAppSelector(ssoIdSelector)
  useEffect(() => void dispatch(getNudges(undefined)), [dispatch, today, userId])

  const refresh = useEffectEvent(() => {
    if (!shouldRefresh.current) return
    shouldRefresh.current = false
    dispatch(getNudges(type))
  })
  useEffect(() => {
    if (isFocused) refresh()
  }, [isFocused])

  const reportTap = () => {
    shouldRefresh.current = true
  }

  if (type) return <ChosenNudge type={type} onPress={reportTap} />
  return isLoading ? <GhostNudge /> : null
}
