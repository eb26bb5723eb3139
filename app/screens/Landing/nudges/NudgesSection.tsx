import { useCallback, useEffect, useRef, type ReactElement } from 'react'
import { useStore } from 'react-redux'
import { useToday } from 'app/components/calendar/useToday'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { selectIsNudgesLoading, selectNudgeType } from 'app/screens/Landing/landingSelectors'
import { getNudges, refreshNudges } from 'app/screens/Landing/landingSlice'
import { NudgeType } from 'app/screens/Landing/nudgeRules'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { GhostNudge } from './Nudge'
import {
  BoardsNudge,
  BookingComingUpNudge,
  DayOfBookingNudge,
  InviteNudge,
  MiCNudge,
  OutstandingBalanceNudge,
  RequestedBookingNudge,
  ReviewNudge,
  SearchNudge,
} from './NudgeCard'

/** A card reports its tap if the user may complete the step on its screen. It is then hidden until it is checked. */
const cards: Record<NudgeType, (reportTap: () => void) => ReactElement> = {
  [NudgeType.OUTSTANDING_BALANCE]: () => <OutstandingBalanceNudge />,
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
  const { dispatch, getState } = useStore<RootState>()
  const type = useAppSelector(selectNudgeType)
  const isLoading = useAppSelector(selectIsNudgesLoading)
  const today = useToday()
  const tapped = useRef(false)

  // The next step may be another one on another day, or for another user.
  const userId = useAppSelector(ssoIdSelector)
  useEffect(() => void dispatch(getNudges(undefined)), [dispatch, today, userId])

  useOnScreenFocus(
    useCallback(() => {
      // The first check is still running, or nobody is signed in: the requests would fail.
      if (selectIsNudgesLoading(getState()) || !ssoIdSelector(getState())) return
      const mayBeCompleted = tapped.current
      tapped.current = false
      dispatch(mayBeCompleted ? getNudges(selectNudgeType(getState())) : refreshNudges(undefined))
    }, [dispatch, getState]),
  )

  const reportTap = () => {
    tapped.current = true
  }

  if (type) return <ChosenNudge type={type} onPress={reportTap} />
  return isLoading ? <GhostNudge /> : null
}
