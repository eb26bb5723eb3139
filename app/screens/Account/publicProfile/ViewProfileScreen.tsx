/*
 * Shows the profile of one user, with the listings grouped by use type. The route parameters yield
 * an id, which selects the profile, its listings and the failure flag from the store and is also
 * sent with the two load requests. The requests return nothing here: their results arrive through
 * the selectors. Once a profile is there, `PublicProfile` lays out the header, the sections and
 * the footer button; until then the screen is blank or shows a load failure.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback } from 'react'
import { SectionList, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { localizedCount } from 'app/i18n/localizedCount'
import { CheckMarkCircleIcon } from 'app/icons/namedIcons'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { UseType } from 'app/records/listings/useTypes'
import { selectListingsOf, getProfileListingsRequest } from 'app/records/spaces/spacesSlice'
import type { AccountParams } from 'app/screens/Account/accountParams'
import { useLinking } from 'app/services/links/useLinking'
import type { OwnerListing, Profile } from 'app/services/profile/profile'
import { selectHasProfileFailed, selectProfileOf } from 'app/session/profileSelectors'
import { getProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { ProfileFavoriteItem } from './ProfileFavoriteItem'
import { ProfileInfo } from './ProfileInfo'

const ids = testIDs.screens.viewProfile

/** A user's public profile: name, verifications and listings. */
export function ViewProfileScreen() {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const { params } = useRoute<RouteProp<AccountParams, 'ViewProfileDetailsScreen'>>()
  const ownId = useAppSelector(ssoIdSelector)
  // An explicit `profileId` wins over `me`, which stands for the signed-in user. With neither, or
  // with `me` while no own id is known, the id becomes an empty string, which the code below
  // treats as "no profile to load".
  const id = params?.profileId ?? (params?.me ? ownId : null) ?? ''
  const profile = useAppSelector((state) => selectProfileOf(state, id))
  const listings = useAppSelector((state) => selectListingsOf(state, id))
  const hasFailed = useAppSelector((state) => selectHasProfileFailed(state, id))

  // Profile and listings are requested side by side, and neither waits for the other.
  // `useCallback` keeps the function the same until the id changes; it serves both the focus hook
  // and the retry button.
  const load = useCallback(() => {
    if (!id) return
    dispatch(getProfileRequest({ ssoId: id }))
    dispatch(getProfileListingsRequest({ ssoId: id }))
  }, [dispatch, id])
  useOnScreenFocus(load)
  // An empty id counts as an error because no request is sent for it, so no failure would ever be
  // recorded. A profile already in the store takes precedence in the rendering below: a failed
  // reload leaves it on screen.
  const showsError = isFocused && (hasFailed || !id)

  return (
    <ScreenContainer edges={['bottom']}>
      {profile ? (
        <PublicProfile profile={profile} listings={listings} />
      ) : (
        showsError && <LoadFailure onRetry={load} />
      )}
    </ScreenContainer>
  )
}

/**
 * The order here is the order of the sections on the screen. `as const` keeps the names as literal
 * types, so the translation key built from them stays a known one; a new group needs a title under
 * that key.
 */
const groups = [
  { useType: UseType.Meeting, name: 'meeting', testID: ids.meetingSectionContainer },
  { useType: UseType.Event, name: 'event', testID: ids.eventSectionContainer },
  { useType: UseType.Production, name: 'prod', testID: ids.productionSectionContainer },
] as const

function PublicProfile({ profile, listings }: { profile: Profile; listings: OwnerListing[] }) {
  const { openProfileURL } = useLinking()
  // Listings are sorted into the groups, and empty groups are dropped so that no heading stands
  // without rows. Two meeting listings and one production listing give two sections, `meeting`
  // with 2 rows and `prod` with 1. A listing whose use type is not in `groups` does not appear.
  const sections = groups
    .map(({ useType, ...group }) => ({
      ...group,
      data: listings.filter(({ use_type }) => use_type === useType),
    }))
    .filter(({ data }) => data.length > 0)
  // The profile details are the list's header, so they scroll away with the listings, while the
  // footer is a sibling of the list and stays in place. Heading and rows of a section carry the
  // same test ID. Headings are told not to stick, which they do by default on iOS. A `windowSize`
  // of 7 keeps about three screens rendered above and below the visible one, fewer than the
  // default of 21.
  return (
    <>
      <SectionList
        style={styles.list}
        sections={sections}
        keyExtractor={({ _id }) => _id}
        ListHeaderComponent={
          <>
            <ProfileInfo ownerProfile={profile} />
            <Verifications profile={profile} />
          </>
        }
        renderSectionHeader={({ section: { name, testID } }) => (
          <View style={styles.header} testID={resolveTestID(testID)}>
            <Text
              role="heading"
              aria-level={2}
              style={styles.title}
              testID={resolveTestID(ids.sectionTitle)}
            >
              {localized(`view_profile_details.listing_sections.titles.${name}`)}
            </Text>
          </View>
        )}
        renderItem={({ item, section: { testID } }) => (
          <View style={styles.listing} testID={resolveTestID(testID)}>
            <ProfileFavoriteItem data={item} useShare />
          </View>
        )}
        renderSectionFooter={() => <View style={styles.sectionEnd} />}
        stickySectionHeadersEnabled={false}
        windowSize={7}
      />
      <ScreenFooter>
        <PrimaryButton
          onPress={() => openProfileURL(profile.SSOid)}
          testID={resolveTestID(ids.viewReviewsButton)}
        >
          {localized('view_profile_screen.buttons.view_reviews')}
        </PrimaryButton>
      </ScreenFooter>
    </>
  )
}

function Verifications({ profile }: { profile: Profile }) {
  const { email_verified, phone_verified, guest_review_count } = profile
  // A missing count becomes 0, and the row is shown from 1 review upwards. The section title stays
  // even if none of the three rows applies.
  const reviews = guest_review_count ?? 0
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {localized('view_profile_screen.sections.verification.title')}
      </Text>
      {email_verified && (
        <Verification testID={ids.emailVerifiedLabel}>
          {localized('view_profile_details.verifications.email')}
        </Verification>
      )}
      {phone_verified && (
        <Verification testID={ids.phoneVerifiedLabel}>
          {localized('view_profile_details.verifications.phone')}
        </Verification>
      )}
      {reviews > 0 && (
        <Verification testID={ids.numberOfReviewsLabel}>
          {localizedCount('view_profile_details.verifications.reviews', reviews)}
        </Verification>
      )}
    </View>
  )
}

/**
 * `children` is typed as a string because it goes straight into a `Text`; callers pass text that
 * is already translated.
 */
const Verification = ({ children, testID }: { children: string; testID: string }) => (
  <View style={styles.verification} testID={resolveTestID(testID)}>
    <CheckMarkCircleIcon width={20} height={20} />
    <Text style={styles.gray}>{children}</Text>
  </View>
)

/**
 * `flex: 1` lets the list fill the space above the footer.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  section: { padding: 16, gap: 12 },
  header: { paddingHorizontal: 16, paddingTop: 16 },
  listing: { paddingHorizontal: 16, paddingTop: 12 },
  sectionEnd: { height: 16 },
  title: typography.headline2M,
  verification: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  gray: { ...typography.body2, color: colorTokens.gray600 },
})
