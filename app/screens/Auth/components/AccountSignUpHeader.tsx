/*
 * Renders the top of the sign-up screen in one of two forms, depending on whether the store holds
 * a referral. Without one it returns a single title, whose wording changes when a boards listing
 * id is active. With one it returns a centred block with the avatar, a title that starts with the
 * first name, and a subtitle.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { localized } from 'app/i18n/localized'
import { selectBoardsActiveListingId } from 'app/records/boards/boardsSelectors'
import { accountStyles } from 'app/screens/Auth/confirmCommonStyles'
import { referralDetailSelector } from 'app/screens/Auth/referralsSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'

const AVATAR_SIDE = 80

/** Shows a new user who has followed a referral the name of the friend who made it. */
export function AccountSignUpHeader() {
  const referral = useAppSelector(referralDetailSelector)
  // Read before the early return, although only that branch uses it, because hooks must run in the
  // same order on each render.
  const isSavingSpace = Boolean(useAppSelector(selectBoardsActiveListingId))
  if (!referral) {
    return (
      <Text role="heading" aria-level={1} style={[accountStyles.title, styles.header]}>
        {localized(isSavingSpace ? 'account.sign_up.title.save_space' : 'account.sign_up.title')}
      </Text>
    )
  }
  // A referral without a profile still gets this layout: the empty object stands in, so no avatar
  // is drawn.
  const { avatar_id, first_name = '' } = referral.profile ?? {}
  return (
    <View style={[styles.referral, styles.header]}>
      {!!avatar_id && <Avatar imageId={avatar_id} width={AVATAR_SIDE} height={AVATAR_SIDE} />}
      <Text role="heading" aria-level={1} style={accountStyles.title}>
        {`${first_name} ${localized('account.sign_up.referral_title')}`}
      </Text>
      <Text style={styles.subtitle}>{localized('account.sign_up.referral_body')}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { marginBottom: 16 },
  referral: { alignItems: 'center', gap: 12 },
  subtitle: { ...legacyTheme.corvantiaTypography.Small, textAlign: 'center' },
})
