/*
 * Lists a sign-in button for each provider that is available and puts a separator with the word
 * "or" below them. The titles, handlers and test IDs come from the variant chosen by `isLogin`, so
 * the same layout serves both the sign-in and the sign-up screen. The availability checks run
 * during render and decide about each button separately.
 */
import { Platform, StyleSheet, View } from 'react-native'
import { Separator } from 'app/components/layout/Separator'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { localized } from 'app/i18n/localized'
import { AppleIcon, FacebookIcon, GoogleIcon } from 'app/icons/brandMarks'
import { hasApple } from 'app/platform/accounts/appleSignIn'
import { hasFacebook } from 'app/platform/accounts/facebook'
import { isGoogleOffered } from 'app/screens/Auth/providers/googleProvider'
import { useAuthVariant } from './authVariants'
import { SocialSignInButton } from './SocialSignInButton'

/** The buttons for Google, Apple and Facebook, as far as the build has their keys. */
export function AccountSocialAuthorization({ isLogin }: { isLogin: boolean }) {
  const variant = useAuthVariant(isLogin)
  const ids = variant.socialIDs
  // With no provider at all the separator must go too, or it would stand alone with nothing above
  // it.
  if (!isGoogleOffered() && !hasApple() && !hasFacebook()) return null
  return (
    <>
      <View style={styles.buttons}>
        {isGoogleOffered() && (
          <SocialSignInButton
            title={variant.googleTitle}
            Icon={GoogleIcon}
            onPress={variant.onPressGoogle}
            testID={resolveTestID(ids.googleButton)}
          />
        )}
        {hasApple() && (
          <SocialSignInButton
            title={variant.appleTitle}
            Icon={AppleIcon}
            onPress={variant.onPressApple}
            testID={resolveTestID(ids.appleButton)}
          />
        )}
        {hasFacebook() && (
          <SocialSignInButton
            title={variant.facebookTitle}
            Icon={FacebookIcon}
            onPress={variant.onPressFacebook}
            testID={resolveTestID(ids.facebookButton)}
          />
        )}
      </View>
      <Separator text={localized('common.ranges.or')} />
    </>
  )
}

/**
 * With all three buttons present, iOS shows Facebook, Apple, Google from top to bottom, and other
 * platforms show Google, Apple, Facebook.
 */
const styles = StyleSheet.create({
  // On iOS the order is reversed, so that Google is not the first.
  buttons: { flexDirection: Platform.OS === 'ios' ? 'column-reverse' : 'column', gap: 15 },
})
