import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { FAILURE, LOADING, SUCCESS } from 'app/basics/constants'
import { Spinner } from 'app/components/buttons/Spinner'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { NotFound } from 'app/components/text/NotFound'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { joinWithColon } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { GoBackOrTabs, Navigate, StartOver, TabRoutes } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { displayGuestName } from 'app/screens/Bookings/AvatarPanel'
import type { BookingsParams } from 'app/screens/Bookings/bookingsParams'
import { HeroPicture } from 'app/screens/Bookings/panels/HeroPicture'
import { useHeroHeader } from 'app/screens/Bookings/panels/useHeroHeader'
import { postRSVPIdle, postRSVPRequest } from 'app/screens/Bookings/rsvpSlice'
import { useInvitation } from 'app/screens/Bookings/useInvitation'
import { HeroAnimatedHeader } from 'app/screens/Listing/HeroAnimatedHeader'
import { colorTokens } from 'app/theme/colorTokens'
import { AcceptInvitePanel } from './AcceptInvitePanel'
import { InviteDetails } from './InviteDetails'
import { LocationDetails } from './LocationDetails'

/** The tabs render again first, then the event opens in one of them. */
const OPEN_EVENT_AFTER_MS = 1000

/** The screen behind the link to an event. Anyone who has the link can open it. */
export function AttendeeInviteScreen() {
  const { params } = useRoute<RouteProp<BookingsParams, 'AttendeeInviteScreen'>>()
  const pid = `pid-${params.pid}`
  const dispatch = useDispatch()
  const { headerProps, scrollProps } = useHeroHeader()
  const { event, myAnswer, answerStatus, hasFailed, isNotFound, load } = useInvitation(pid)
  /** The latest answer. */
  const [isComing, setIsComing] = useState(true)

  useEffect(() => void ScreenAnalytics('Attendee Invite'), [pid])
  useEffect(() => () => void dispatch(postRSVPIdle({ rsvpId: pid })), [dispatch, pid])

  const answer = (response: boolean) => {
    if (!event) return
    setIsComing(response)
    dispatch(postRSVPRequest({ rsvpId: pid, eventId: event._id ?? '', response }))
  }

  const openEvent = () => {
    StartOver()
    setTimeout(
      () => Navigate(TabRoutes.Bookings, { screen: 'EventDetailsScreen', params: { pid } }),
      OPEN_EVENT_AFTER_MS,
    )
  }

  const isAnswered = answerStatus === SUCCESS
  useRunWhileFocused(() => {
    if (!isAnswered) return
    dispatch(postRSVPIdle({ rsvpId: pid }))
    if (isComing) return openEvent()
    const name = displayGuestName(event?.public_fields?.guest_title, event?.guest?.name?.first)
    NotifyUser(joinWithColon(name, localized('booking_statuses.declined')), 'normal')
    GoBackOrTabs()
  }, [isAnswered])

  if (!event || isNotFound) {
    return (
      <ScreenContainer edges={['bottom']}>
        <HeroAnimatedHeader
          goBackToPreviousScreen={GoBackOrTabs}
          backgroundColor={colorTokens.baseWhite}
        />
        {isNotFound ? (
          <NotFound message={localized('attendee_invite.gone')} goBack={GoBackOrTabs} />
        ) : (
          <View style={styles.center}>
            {hasFailed ? <LoadFailure onRetry={load} /> : <Spinner />}
          </View>
        )}
      </ScreenContainer>
    )
  }
  return (
    <ScreenContainer edges={['bottom']}>
      <HeroAnimatedHeader {...headerProps} goBackToPreviousScreen={GoBackOrTabs} />
      <ScrollView {...scrollProps}>
        <HeroPicture imageId={event.listing?.images?.[0]?.external_id} />
        <View style={styles.column}>
          <InviteDetails pid={pid} invitation={event} />
          {answerStatus === FAILURE && (
            <LoadFailure
              isSubmitting
              onRetry={() => answer(isComing)}
              message={localized('common.exceptions.something_went_wrong')}
            />
          )}
          <AcceptInvitePanel
            event={event}
            myAnswer={myAnswer}
            answer={answer}
            pendingAnswer={answerStatus === LOADING ? isComing : null}
            openEvent={openEvent}
          />
          <LocationDetails pid={pid} invitation={event} />
        </View>
      </ScrollView>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  center: { flex: 1, justifyContent: 'center' },
  column: { padding: 16, paddingBottom: 32 },
})
