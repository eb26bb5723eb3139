/*
 * Shows the link of an invitation and lets the user copy or share it. The booking is loaded by the
 * route's `bookingId`, and an effect creates the link as soon as its details contain a `pid`.
 * Copying and sending both read the same `url`, which is empty until then. A called-off booking
 * replaces the whole step with a message.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { TrackInviteLinkCopied, TrackShareInviteButtonTapped } from 'app/analytics/bookingEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { whileMounted } from 'app/basics/whileMounted'
import { ActivityForm } from 'app/components/fields/ActivityForm'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { NotFound } from 'app/components/text/NotFound'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized, textsUnder } from 'app/i18n/localized'
import { CopyLinkIcon } from 'app/icons/namedIcons'
import { copyText } from 'app/platform/device/clipboard'
import { formatBookingState } from 'app/records/bookings/bookingTexts'
import { getCalledOffText } from 'app/records/bookings/decodeBookingState'
import { useBooking } from 'app/records/bookings/useBooking'
import type { BookingsParams } from 'app/screens/Bookings/bookingsParams'
import { createRSVPLink, openSharing } from 'app/services/links/shareLinks'
import { typography } from 'app/theme/typography'
import { closeInvite, InviteBanner } from './InviteBanner'
import { InviteFooter } from './InviteFooter'

const ids = testIDs.screens.sendInvite
const text = textsUnder('screens.create_invite.step_2')

/**
 * Shared by copying and sending, so both report a missing link in the same words.
 */
const showMissingLinkError = () =>
  NotifyUser(
    localized('common.profiles.exceptions.invalid_invite_guest_link_generated_refresh'),
    'danger',
    3000,
    null,
  )

/** The second step of an invitation: its link. */
export function SendInvite() {
  const { bookingId } = useRoute<RouteProp<BookingsParams, 'SendInviteScreen'>>().params
  const { booking } = useBooking(bookingId)
  // Until the booking has loaded, the defaults keep these values strings, and the empty `pid`
  // tells the effect below to wait.
  const { pid = '', listing, obj_state: state } = booking?.details ?? {}
  const { listing_id: listingId = '', cover_img_id: imageId = '' } = listing ?? {}
  // The link is stored together with the `pid` it was made for.
  const [link, setLink] = useState({ pid: '', url: '' })
  // If `pid` changes from "a" to "b", the link for "a" no longer matches, and `url` is empty until
  // the one for "b" arrives. So the link of another invitation is never shown or sent.
  const url = link.pid === pid ? link.url : ''

  useEffect(() => {
    const referrer = { referrer_screen: 'Edit Invite', referrer_tap_source: 'Save and preview' }
    void ScreenAnalytics('Send Invite', referrer)
  }, [])

  // Runs again when one of the three inputs changes, because the link is built from them. What
  // `whileMounted` returns is passed on to React as the cleanup.
  useEffect(() => {
    if (!pid) return
    return whileMounted(async (isMounted) => {
      const newUrl = await createRSVPLink(false, listingId, pid, imageId)
      // An answer that arrives after `isMounted` has turned false is dropped. A missing link
      // becomes an empty string, the same as one not created yet.
      if (isMounted()) setLink({ pid, url: newUrl ?? '' })
    })
  }, [listingId, pid, imageId])

  async function copyToClipboard() {
    // Tracked before the check, so taps without a link are counted too.
    TrackInviteLinkCopied(pid, bookingId)
    if (!url) return showMissingLinkError()
    try {
      await copyText(url)
      NotifyUser(localized('services.branch.share.copied'), 'success', 700)
    } catch (error) {
      reportFailure('SendInvite/copyToClipboard', error)
      NotifyUser(localized('common.exceptions.something_went_wrong'), 'danger', 3000)
    }
  }

  async function onPressSend() {
    TrackShareInviteButtonTapped(pid, bookingId)
    try {
      // Throwing sends a missing link through the `catch` below, so it is reported as a failure;
      // copying only shows the message.
      if (!url) throw new Error('Branch link not generated')
      await openSharing({ title: localized('bookings.rsvp.title'), url })
    } catch (error) {
      reportFailure('SendInvite/onPressSend', error)
      // A failure of the sharing itself is reported without a message to the user.
      if (!url) showMissingLinkError()
    }
  }

  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // every render.
  if (booking && getCalledOffText(state)) {
    return (
      <ScreenContainer edges={['bottom']}>
        <NotFound message={formatBookingState(booking)} goBack={closeInvite} />
      </ScreenContainer>
    )
  }
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView style={styles.scroll}>
        <InviteBanner step={text('step_title')} lines={[text('banner_title')]} imageId={imageId} />
        <View style={styles.column}>
          <Text style={typography.body2Long}>{text('description')}</Text>
          <ActivityForm
            title={text('invite_link.label')}
            value={url}
            RightIcon={CopyLinkIcon}
            onPress={copyToClipboard}
            testID={resolveTestID(ids.inviteLink)}
          />
        </View>
      </ScrollView>
      <InviteFooter
        link={text('footer.link')}
        linkTestID={resolveTestID(ids.bookingDetailsLink)}
        onPress={onPressSend}
        testID={resolveTestID(ids.sendInviteButton)}
      >
        {text('footer.button')}
      </InviteFooter>
    </ScreenContainer>
  )
}

/**
 * `flex: 1` gives the scroll view the height that the footer leaves, so the footer stays in place
 * while the content scrolls.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1 },
  column: { gap: 24, padding: 16, paddingTop: 24 },
})
