/*
 * Presents the host with picture, name and usual responsiveness, and lets the user write to them.
 * A press first passes the permission check. A signed-in user then goes straight to a message
 * screen, while anyone else is sent to sign up, and the same function runs a second time once that
 * succeeded and the profile check has finished. The flag hasSignedUp carries the intent across
 * that gap.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { actionTypes, changeSource, originTypes } from 'app/analytics/analyticsSlice'
import { ListingMessageHostAction } from 'app/analytics/listingEvents'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Avatar } from 'app/components/images/Avatar'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { joinNames } from 'app/i18n/labels'
import { localizeHostResponsiveness } from 'app/i18n/listingLabels'
import { localized } from 'app/i18n/localized'
import { ChevronRightSmallIcon, DravelHostIcon } from 'app/icons/namedIcons'
import { Navigate, signInAndReturn } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { useEventFaqInquiry } from 'app/screens/Listing/useEventFaqInquiry'
import { selectTransactProblemLoader } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { sectionStyles } from './sectionStyles'

const ids = testIDs.screens.listing

/**
 * Every name part is optional, and without a picture id the avatar is left out.
 */
type ProfileProps = {
  /** The id of the profile picture. */
  ownerId?: string
  firstName?: string
  lastName?: string
  onProfilePress: () => void
}

/**
 * The whole block is one link, labelled with the joined name, so picture and name open the same
 * profile.
 */
function HostProfile({ ownerId, firstName, lastName, onProfilePress }: ProfileProps) {
  const name = joinNames(firstName, lastName)
  return (
    <TouchableOpacity
      role="link"
      aria-label={name}
      activeOpacity={opacityTokens.active}
      onPress={onProfilePress}
      style={styles.profile}
    >
      {!!ownerId && (
        <Avatar
          imageId={ownerId}
          width={90}
          height={90}
          testID={resolveTestID(ids.hostProfileIcon)}
        />
      )}
      <View style={styles.name} testID={resolveTestID(ids.hostNameContainer)}>
        <Text style={legacyTheme.corvantiaHeadlines.H5} testID={resolveTestID(ids.hostNameLabel)}>
          {name}
        </Text>
        <ChevronRightSmallIcon />
      </View>
    </TouchableOpacity>
  )
}

/**
 * The permission check comes from the parent and is called at the moment of the press, not during
 * rendering.
 */
type Props = {
  listing: ListingDetails
  isLoggedIn: boolean
  /** Also says what prevents it: the user's own space, an incomplete profile or a pending review. */
  isMessagingHostAllowed: () => boolean
}

export function Host({ listing, isLoggedIn, isMessagingHostAllowed }: Props) {
  const dispatch = useDispatch()
  const { showEventFaqDetails } = useEventFaqInquiry(listing)
  // The owner has two ids here: ownerAvatarId loads the picture, ownerId opens the profile. They
  // aren't interchangeable.
  const { ownerId, ownerAvatarId, ownerFirstName, ownerLastName, is_dravel_host } = listing
  // An empty result drops the whole sentence about response times below the button.
  const response = localizeHostResponsiveness(listing.host_responsiveness)

  // True while the profile check is still loading, which holds back the continuation after a
  // sign-up.
  const isCheckingProfile = useAppSelector(selectTransactProblemLoader)
  // Set when a sign-up that began with this button succeeded, and cleared as soon as the message
  // flow resumes.
  const [hasSignedUp, setHasSignedUp] = useState(false)

  async function messageHost() {
    // Comes before the login test, so it applies to signed-out users too and again on the second
    // run after the sign-up.
    if (!isMessagingHostAllowed()) return
    if (isLoggedIn) {
      // Not awaited, so the navigation doesn't wait for the analytics event.
      void ListingMessageHostAction(listing)
      const step = showEventFaqDetails ? 'MessageHostEventFaqScreen' : 'MessageHostScreen'
      Navigate(step, { listingId: listing._id })
    } else {
      // Recorded before the sign-up screen opens, so that the source is already in the store while
      // the user is there.
      dispatch(changeSource({ origin: originTypes.MessageHost, action: actionTypes.MessageHost }))
      // A falsy result, such as a sign-up that wasn't completed, leaves the flag false and nothing
      // follows.
      setHasSignedUp(Boolean(await signInAndReturn('SignUpScreen')))
    }
  }

  // Goes on after the sign-up, but only once the new profile is known to be complete.
  useRunWhileFocused(() => {
    // Right after the sign-up the check may still be loading, and this returns. When it ends,
    // isCheckingProfile changes, the callback runs again and gets past this line.
    if (!hasSignedUp || isCheckingProfile) return
    // Cleared first, so that a later change of isCheckingProfile can't open the message screen a
    // second time.
    setHasSignedUp(false)
    void messageHost()
  }, [hasSignedUp, isCheckingProfile])

  return (
    <View style={styles.host}>
      <HostProfile
        ownerId={ownerAvatarId}
        firstName={ownerFirstName}
        lastName={ownerLastName}
        onProfilePress={() => Navigate('ViewProfileDetailsScreen', { profileId: ownerId })}
      />
      {is_dravel_host && <DravelHostIcon />}
      <PrimaryButton
        onPress={messageHost}
        containerStyle={styles.button}
        testID={resolveTestID(ids.messageHostButton)}
      >
        {localized('screens.listing.button.message_host')}
      </PrimaryButton>
      {!!response && (
        <Text style={[sectionStyles.text, styles.response]}>
          {`${ownerFirstName ?? ''} ${localized('screens.listing.host.responds')} ${response}`}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  host: { alignItems: 'center', gap: 12 },
  profile: { alignItems: 'center', gap: 12 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  button: { alignSelf: 'stretch' },
  response: { textAlign: 'center' },
})
