/*
 * Shows the welcome screen over a photo slideshow, with buttons to sign up, log in or go on as a
 * guest. The sign-in state drives it: once the user is authorized, an effect closes the screen,
 * and until then the device's locale is saved as the app's. On Android, gaining focus can also
 * start Google One Tap, whose status puts a loader over everything. If that sign-in succeeds, the
 * same authorized flag closes the screen.
 */
import { useFocusEffect } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { useCallback, useEffect, useEffectEvent } from 'react'
import { Platform, Pressable, ScrollView, StatusBar, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { actionTypes, changeSource, originTypes } from 'app/analytics/analyticsSlice'
import { getGoogleOneTapEnabled } from 'app/analytics/remoteConfig'
import { LOADING } from 'app/basics/constants'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getDeviceLocale, textsUnder } from 'app/i18n/localized'
import { saveAppLocale } from 'app/i18n/saveAppLocale'
import { CorvantiaWordmarkLogoIcon } from 'app/icons/namedIcons'
import { GoBack, Replace } from 'app/navigation/navigationService'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { selectGoogleOneTapStatus, selectIsAuthorized, selectIsSagaReady } from './authSelectors'
import { continueWithGoogleOneTapRequest } from './authSlice'
import { BackgroundImageCarousel } from './BackgroundImageCarousel'
import { useOwnRoute } from './useOwnRoute'

const ids = testIDs.screens.firstLaunch
/**
 * Darkens the photos towards the bottom, where the buttons are. The carousel brings its own shade
 * for the top.
 */
const gradientColors = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.8)'] as const

const text = textsUnder('first_launch.text_component')

/** Welcomes a signed-out user: sign up, log in, or look around first. */
export function FirstLaunchScreen() {
  const dispatch = useDispatch()
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const isSagaReady = useAppSelector(selectIsSagaReady)
  const isOneTapRunning = useAppSelector(selectGoogleOneTapStatus) === LOADING

  // Closes only this screen: a link may have opened a sign-up above it, which must go on.
  const close = useEffectEvent(useOwnRoute().close)
  // Runs on mount and again when the sign-in state changes. Because close is an effect event, it
  // can be left out of the dependencies, and a new function on a render doesn't save the locale
  // again.
  useEffect(() => {
    if (isAuthorized) close()
    else saveAppLocale(getDeviceLocale())
  }, [isAuthorized])

  // The effect runs on each focus, and also while focused whenever the callback changes. Without
  // useCallback, the re-render caused by the One Tap status would dispatch the request again.
  useFocusEffect(
    useCallback(() => {
      // The request is an action for a saga, so it waits for isSagaReady. As that is a dependency,
      // the effect runs again once it turns true, even if the screen had focus before.
      if (isAuthorized || !isSagaReady || Platform.OS !== 'android') return
      if (getGoogleOneTapEnabled()) dispatch(continueWithGoogleOneTapRequest())
    }, [isAuthorized, isSagaReady, dispatch]),
  )

  // Records the origin and the chosen action before navigating, so the store already has them when
  // the next screen mounts.
  const leaveFor = (screen: 'SignInScreen' | 'SignUpScreen', action: string) => {
    dispatch(changeSource({ origin: originTypes.FirstLaunch, action }))
    Replace(screen)
  }

  // Later siblings are drawn on top: photos, then gradient and content, then the loader. A
  // signed-in user gets a single button that goes back, in case the screen is still visible before
  // it closes.
  return (
    <View style={styles.screen}>
      <BackgroundImageCarousel />
      <StatusBar barStyle="light-content" backgroundColor={colorTokens.gray900} />
      <LinearGradient colors={gradientColors} style={styles.fill} pointerEvents="box-none">
        <ScreenContainer edges={['bottom']} style={styles.clear}>
          <ScrollView bounces={false} contentContainerStyle={styles.content}>
            <View style={styles.top} pointerEvents="none">
              <CorvantiaWordmarkLogoIcon />
              <Text role="heading" aria-level={1} style={styles.title}>
                {text('find_space')}
              </Text>
            </View>
            {isAuthorized ? (
              <PrimaryButton onPress={GoBack} testID={resolveTestID(ids.getStartedButton)}>
                {text('get_started')}
              </PrimaryButton>
            ) : (
              <View style={styles.ways}>
                <PrimaryButton
                  onPress={() => leaveFor('SignUpScreen', actionTypes.SignUp)}
                  containerStyle={styles.signUp}
                  testID={resolveTestID(ids.signUpButton)}
                >
                  {text('sign_up')}
                </PrimaryButton>
                <PrimaryButton
                  onPress={() => leaveFor('SignInScreen', actionTypes.Login)}
                  containerStyle={styles.logIn}
                  titleStyle={styles.logInTitle}
                  testID={resolveTestID(ids.signInButton)}
                >
                  {text('log_in')}
                </PrimaryButton>
                <Pressable
                  role="button"
                  onPress={GoBack}
                  testID={resolveTestID(ids.continueAsGuest)}
                  style={({ pressed }) => [styles.guest, pressed && styles.pressed]}
                >
                  <Text style={styles.guestLabel}>{text('continue_as_guest')}</Text>
                </Pressable>
              </View>
            )}
          </ScrollView>
        </ScreenContainer>
      </LinearGradient>
      {isOneTapRunning && <ScreenLoader />}
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * In content, flexGrow with space-between keeps the title at the top and the buttons at the bottom
 * on a tall window. If the text needs more room than the window has, the content grows and scrolls
 * instead.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.gray900 },
  fill: { flex: 1 },
  clear: { backgroundColor: colorTokens.transparent },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: 24,
    paddingTop: 96,
    paddingHorizontal: 24,
    paddingBottom: 24,
  },
  top: { alignItems: 'center', gap: 16 },
  title: { ...corvantiaHeadlines.H5, color: colorTokens.baseWhite, textAlign: 'center' },
  ways: { gap: 12 },
  signUp: { backgroundColor: colorTokens.purple600 },
  logIn: { backgroundColor: colorTokens.baseWhite },
  logInTitle: { color: colorTokens.gray900 },
  guest: { alignItems: 'center', paddingVertical: 12 },
  pressed: { opacity: opacityTokens.active },
  guestLabel: { ...corvantiaTypography.Medium, color: colorTokens.baseWhite },
})
