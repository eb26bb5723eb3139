/*
 * Renders the plus button and, when due, the tip below it. Once the screen has had focus for a
 * while, an effect looks in the local storage and, if the tip hasn't been shown yet, sets the
 * overlay flag in the store. That flag displays the tip here and the shades around it, and
 * clearing it removes both. A tap on the button leads an authorized guest straight to the upload
 * sheet, and others to the sign-in screen with the sheet as the next one.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { useDispatch } from 'react-redux'
import { whileMounted } from 'app/basics/whileMounted'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { PlusIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { setShadowOverlay } from 'app/screens/Account/nuxSlice'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { LocalStorage } from 'app/services/state/LocalStorage'
import { selectShowNuxOverlay } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

const ids = testIDs.screens.ugc.ideasScreen

const TIP_KEY = 'UGC_UPLOAD_NUX_KEY'
const SHOWN = '1'
/**
 * Milliseconds between the focus and the look in the storage.
 */
const TIP_DELAY = 2500

/** Opens the upload of the guest's own photos. A tip explains it once per device. */
export function UploadUgcButton() {
  const dispatch = useDispatch()
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const isTipShown = useAppSelector(selectShowNuxOverlay)
  const closeTip = () => void dispatch(setShadowOverlay(false))

  // If a photo has been opened in the meantime, the tip would only dim the tab bar.
  const isFocused = useIsFocused()
  // Starts anew with each focus, so the delay counts from the latest one.
  useEffect(() => {
    if (!isFocused) return
    return whileMounted(async (isMounted) => {
      await new Promise((resolve) => setTimeout(resolve, TIP_DELAY))
      // If the storage can't be read, no tip is better than the same one on every visit.
      const isSeen = await LocalStorage.getItem(TIP_KEY, { defaultValue: SHOWN })
      // Comes after both waits, because the focus may be lost during either of them.
      if (isSeen || !isMounted()) return
      dispatch(setShadowOverlay(true))
      // Stored when the tip appears, not when it is closed, so a guest who leaves without closing
      // it doesn't get it again. Nothing waits for the write.
      void LocalStorage.setItem(TIP_KEY, SHOWN)
    })
  }, [dispatch, isFocused])

  const upload = () => {
    if (isAuthorized) {
      closeTip()
      Navigate('IdeasUploadSheetScreen')
    } else {
      Navigate('SignInScreen', {
        customTitle: localized('account.sign_in.title.ugc_upload'),
        nextScreen: 'IdeasUploadSheetScreen',
      })
    }
  }

  // The button gets a white circle while the tip is shown, to stand out from the dimmed screen.
  // The whole tip is one button, so the text for closing it needs no handler of its own.
  return (
    <View testID={resolveTestID(ids.uploadUgcContainer)}>
      <TouchableOpacity
        role="button"
        aria-label={localized('ideas_pages.home_page.nux.headline')}
        activeOpacity={opacityTokens.active}
        onPress={upload}
        style={[styles.button, isTipShown && styles.round]}
        testID={resolveTestID(ids.uploadUgcButton)}
      >
        <PlusIcon />
      </TouchableOpacity>
      {isTipShown && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.tip}>
          <Pressable role="button" onPress={closeTip} testID={resolveTestID(ids.uploadUgcNuxBox)}>
            <Text style={styles.headline}>{localized('ideas_pages.home_page.nux.headline')}</Text>
            <Text style={styles.message}>{localized('ideas_pages.home_page.nux.message')}</Text>
            <Text style={styles.close} testID={resolveTestID(ids.uploadUgcCloseButton)}>
              {localized('account_edit_screen.navigation_header.close')}
            </Text>
          </Pressable>
        </Animated.View>
      )}
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * The tip is positioned absolutely, so it doesn't stretch the row of tabs. Its top of 56 leaves 12
 * points below the button's 44.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  round: { borderRadius: radiusTokens.roundedCircular, backgroundColor: colorTokens.baseWhite },
  tip: {
    position: 'absolute',
    top: 56,
    right: 0,
    width: 260,
    padding: 16,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.baseWhite,
  },
  headline: { ...corvantiaTypography.Medium, marginBottom: 4 },
  message: { ...corvantiaTypography.Small, color: colorTokens.gray700 },
  close: { ...corvantiaTypography.SmallBold, marginTop: 12, textDecorationLine: 'underline' },
})
