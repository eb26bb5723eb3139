import { Platform, StyleSheet, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { AppleIcon, FacebookIcon, GoogleIcon } from 'app/icons/brandMarks'
import { useAuthVariant } from './authVariants'
import { SocialSignInButton } from './SocialSignInButton'

/** The ways in through an account that the user has elsewhere. */
export function AccountSocialAuthorization({ isLogin }: { isLogin: boolean }) {
  const variant = useAuthVariant(isLogin)
  const ids = variant.socialIDs
  return (
    <View style={styles.buttons}>
      <SocialSignInButton
        title={variant.googleTitle}
        Icon={GoogleIcon}
        onPress={variant.onPressGoogle}
        testID={resolveTestID(ids.googleButton)}
      />
      <SocialSignInButton
        title={variant.appleTitle}
        Icon={AppleIcon}
        onPress={variant.onPressApple}
        testID={resolveTestID(ids.appleButton)}
      />
      <SocialSignInButton
        title={variant.facebookTitle}
        Icon={FacebookIcon}
        onPress={variant.onPressFacebook}
        testID={resolveTestID(ids.facebookButton)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  // On iOS the list runs from the bottom up, so that Google is not the first.
  buttons: { flexDirection: Platform.OS === 'ios' ? 'column-reverse' : 'column', gap: 15 },
})
