/*
 * Shows a bottom sheet in one of three states: a spinner while the eligible bookings are awaited,
 * a failure message with a retry, or a text with buttons that depends on whether there are
 * bookings. The state is derived from four selectors, and the sheet requests the bookings itself
 * on mount if they are neither loaded nor loading. The main button clears the previous upload and
 * sets the tap source, then leads to the choice of a booking, straight to the choice of photos, or
 * back.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { TrackIdeasUploadWelcomeScreen } from 'app/analytics/ideasEvents'
import { useTapSource } from 'app/analytics/useTapSource'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { BottomSheetScreen } from 'app/components/sheets/BottomSheetScreen'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized, localizedValue } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import {
  selectEligibleUgcBookings,
  selectHaveUgcBookingsFailed,
  selectHaveUgcBookingsLoaded,
  selectIsEligibleUgcBookingsLoading,
} from 'app/screens/IdeasPages/ideasSelectors'
import {
  clearIdeasPhotoUpload,
  getUgcEligibleBookings,
  setSelectedBookingId,
} from 'app/screens/IdeasPages/ideasSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { windowWidth } from 'app/theme/window'

const ids = testIDs.screens.ugc.ideasUploadSheet

/** Invites the guest to submit photos of a past booking or, if there is none, of the next one. */
export function IdeasUploadSheetScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const setTapSource = useTapSource()
  const bookings = useAppSelector(selectEligibleUgcBookings)
  const isLoading = useAppSelector(selectIsEligibleUgcBookingsLoading)
  const isLoaded = useAppSelector(selectHaveUgcBookingsLoaded)
  const hasFailed = useAppSelector(selectHaveUgcBookingsFailed)
  const hasBookings = bookings.length > 0
  // In the first render the bookings may be neither loaded nor loading, as `load` runs only after
  // it. That counts as waiting too, or the text for guests without bookings would flash up before
  // the request has started.
  const isWaiting = !hasBookings && !hasFailed && (isLoading || !isLoaded)
  const texts = `ideas_pages.home_page.${hasBookings ? 'upload_tray' : 'no_bookings_tray'}` as const

  // Holds the event back until the wait is over, so that bookings still on their way aren't
  // tracked as missing. It is sent again if `hasBookings` changes later, for example when a retry
  // finds some.
  useEffect(() => {
    if (!isWaiting) TrackIdeasUploadWelcomeScreen(hasBookings)
  }, [isWaiting, hasBookings])

  // After a sign-in the bookings are missing: the screen below loads them for signed-in users only.
  const load = useEffectEvent(() => {
    if (!isLoaded && !isLoading) dispatch(getUgcEligibleBookings())
  })
  // Runs on mount only. If the loading flags were dependencies, the end of a failed request could
  // start the next one, without the guest pressing retry.
  useEffect(() => load(), [])

  const close = () => navigation.goBack()

  const start = () => {
    // Clearing comes before `setSelectedBookingId`, so that it can't undo the choice made below.
    dispatch(clearIdeasPhotoUpload())
    setTapSource('ideas featured screen get started button', {
      referrer_screen: 'Ideas Featured Screen',
    })
    if (!hasBookings) return close()
    // Only two or more bookings need a choice. With exactly one, its id is selected here and the
    // selection screen is skipped.
    if (bookings.length > 1) return Navigate('IdeasBookingSelectionScreen')
    dispatch(setSelectedBookingId(bookings[0].id))
    Navigate('IdeasPhotoSelectionScreen', { isModal: true })
  }

  // Exactly one of the three conditions below holds. Bookings in the store take precedence: they
  // are offered even if a later request is running or has failed. The bottom padding is the larger
  // of the inset and 24, so an inset of 34 gives 34, and none gives 24.
  return (
    <BottomSheetScreen
      hideSlideBar
      containerStyle={[styles.tray, { paddingBottom: Math.max(bottom, 24) }]}
    >
      {isWaiting && (
        <ActivityIndicator
          aria-label={localized('spoken.loading')}
          color={colorTokens.purple600}
          testID={resolveTestID(ids.loading)}
        />
      )}
      {hasFailed && !hasBookings && (
        <LoadFailure onRetry={() => dispatch(getUgcEligibleBookings())} />
      )}
      {(hasBookings || !(isWaiting || hasFailed)) && (
        <>
          <View style={styles.header}>
            <Text
              role="heading"
              aria-level={1}
              style={styles.headline}
              testID={resolveTestID(ids.headlineText)}
            >
              {localized(`${texts}.headline`)}
            </Text>
            <CloseButton onPress={close} testID={resolveTestID(ids.closeTrayIcon)} />
          </View>
          <Text style={styles.body} testID={resolveTestID(ids.bodyText)}>
            {localized(`${texts}.body`)}
          </Text>
          <PrimaryButton onPress={start} testID={resolveTestID(ids.affirmButton)}>
            {localizedValue(texts, hasBookings ? 'get_started' : 'got_it')}
          </PrimaryButton>
          {hasBookings && (
            <LinkButton
              highlighted={false}
              containerStyle={styles.cancel}
              textStyle={styles.cancelText}
              onPress={close}
              testID={resolveTestID(ids.closeLinkButton)}
            >
              {localized('ideas_pages.home_page.upload_tray.cancel')}
            </LinkButton>
          )}
        </>
      )}
    </BottomSheetScreen>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * The headline's limit keeps 96 free: 48 for the tray's padding on both sides, and 48 for the
 * close button in the same row. In a window 390 wide, the headline gets at most 294.
 */
const styles = StyleSheet.create({
  tray: {
    height: 'auto',
    padding: 24,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  headline: { ...corvantiaHeadlines.H4, maxWidth: windowWidth - 96 },
  body: { ...corvantiaTypography.Regular, marginTop: 12, marginBottom: 36 },
  cancel: { alignSelf: 'center', marginTop: 20 },
  cancelText: { ...corvantiaTypography.Medium, color: colorTokens.gray600 },
})
