import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { Spinner } from 'app/components/buttons/Spinner'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { GoBackOrTabs, Navigate, StartOver, TabRoutes } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import type { BookingsParams } from 'app/screens/Bookings/bookingsParams'
import { HeroPicture } from 'app/screens/Bookings/panels/HeroPicture'
import { useHeroHeader } from 'app/screens/Bookings/panels/useHeroHeader'
import { postRSVPIdle, postRSVPRequest } from 'app/screens/Bookings/rsvpSlice'
import { HeroAnimatedHeader } from 'app/screens/Listing/HeroAnimatedHeader'
import { FAILURE, LOADING, SUCCESS } from 'app/services/values/constants'
import { legacyTheme } from 'app/theme/legacyTheme'
import { AcceptInvitePanel } from './AcceptInvitePanel'
import { InviteDetails } from './InviteDetails'
import { LocationDetails } from './LocationDetails'
import { useInvitation } from 'app/screens/Bookings/useInvitation'

/** The tabs are drawn anew before the event opens in one of them. */
const OPEN_EVENT_AFTER_MS = 1000

/** What a link to an event opens, for everybody who has it. */
export function AttendeeInviteScreen() {
  const { params } = useRoute<RouteProp<BookingsParams, 'AttendeeInviteScreen'>>()
  const pid = `pid-${params.pid}`
  const dispatch = useDispatch()
  const { headerProps, scrollProps } = useHeroHeader()
  const { event, answerStatus, hasFailed, load } = useInvitation(pid)

  useEffect(() => void ScreenAnalytics('Attendee Invite'), [pid])
  useEffect(() => () => void dispatch(postRSVPIdle({ rsvpId: pid })), [dispatch, pid])

  const accept = () => {
    if (event) dispatch(postRSVPRequest({ rsvpId: pid, eventId: event._id ?? '', response: true }))
  }

  const isAccepted = answerStatus === SUCCESS
  useRunWhileFocused(() => {
    if (!isAccepted) return
    dispatch(postRSVPIdle({ rsvpId: pid }))
    StartOver()
    setTimeout(
      () => Navigate(TabRoutes.Bookings, { screen: 'EventDetailsScreen', params: { pid } }),
      OPEN_EVENT_AFTER_MS,
    )
  }, [isAccepted])

  if (!event) {
    return (
      <ScreenContainer edges={['bottom']}>
        <HeroAnimatedHeader
          goBackToPreviousScreen={GoBackOrTabs}
          backgroundColor={legacyTheme.colors.white}
        />
        <View style={styles.center}>
          {hasFailed ? <LoadFailure onRetry={load} /> : <Spinner />}
        </View>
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
              isSending
              onRetry={accept}
              message={localized('common.exceptions.something_went_wrong')}
            />
          )}
          <AcceptInvitePanel
            id={event._id}
            accept={accept}
            isAccepting={answerStatus === LOADING}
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
