/*
 * Shows the referral offer, the user's link, the earnings and an explanation of the programme. Two
 * requests fill two slices of the store, one with the referrals and one with the credits, and the
 * selectors bring back their data and a failure flag for each. Discount and link both come from
 * the first entitlement. The parts appear independently, so one failed request does not hide what
 * the other delivered.
 */
import { useCallback } from 'react'
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { appImages } from 'app/components/images/appImages'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import {
  selectHaveEarningsFailed,
  selectReferralEarnings,
  getProfileCredits,
} from 'app/records/cards/cardsSlice'
import {
  selectHaveReferralsFailed,
  selectMyReferrals,
  getProfileReferrals,
} from 'app/screens/Auth/referralsSlice'
import { profileApi } from 'app/services/profile/profileApi'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { windowWidth } from 'app/theme/window'
import { CopyInput } from './CopyInput'
import { formatReferralAmount } from './formatReferralAmount'
import { ReferralEarnings } from './ReferralEarnings'
import { ReferralsShares } from './ReferralsShares'

/** The link with which friends get a discount, and what it has earned. */
export function ReferralsScreen() {
  const dispatch = useDispatch()
  const referrals = useAppSelector(selectMyReferrals)
  const earnings = useAppSelector(selectReferralEarnings)
  const hasLinkFailed = useAppSelector(selectHaveReferralsFailed)
  const haveEarningsFailed = useAppSelector(selectHaveEarningsFailed)
  // Either failure shows the same message, and its retry repeats both requests.
  const hasFailed = hasLinkFailed || haveEarningsFailed
  // Undefined both before the referrals are loaded and when the list is empty; the link field is
  // then left out.
  const entitlement = referrals?.entitlements.at(0)
  // Takes the value of the first action of this type. An entitlement without one leaves `discount`
  // undefined, and the heading in the banner is not drawn.
  const discount = entitlement?.actions.find(
    ({ type }) => type === 'GUEST_REFERRAL_DISCOUNT',
  )?.value

  const gift = formatReferralAmount(discount)
  // The amount goes in twice, once for each argument of the text. With a string pattern, `replace`
  // below changes the first match alone, so "Give $25. Get $25." becomes two lines.
  const title = localizedWithArgs('banners.referrals.earnings.title', gift, gift)

  const load = useCallback(() => {
    dispatch(getProfileReferrals())
    dispatch(getProfileCredits({ fromReferrals: true }))
  }, [dispatch])
  useOnScreenFocus(load)

  // The earnings box is hidden just when the count is unknown and something has failed. While
  // loading without a failure it shows 0, and a count of 3 from an earlier load stays visible
  // after a failed reload.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.banner}>
        <Image source={appImages.referralBanner} resizeMode="contain" style={styles.picture} />
        {!!discount && (
          <Text role="heading" aria-level={1} style={styles.offer}>
            {/* Each sentence has a line of its own. */}
            {title.replace('. ', '.\n')}
          </Text>
        )}
      </View>
      <Text style={styles.description}>{localized('referrals_screen.content.bottom_text')}</Text>
      <View style={styles.link}>
        <Text role="heading" aria-level={2} style={styles.linkTitle}>
          {localized('referrals_screen.link_generation.title')}
        </Text>
        {entitlement && (
          <CopyInput value={profileApi.getReferralLinkFromEntitlementApi(entitlement)} />
        )}
        {hasFailed && <LoadFailure onRetry={load} />}
        <Text style={styles.conditions}>
          {localized('referrals_screen.link_generation.message')}
        </Text>
      </View>
      {(earnings.referralsCount !== undefined || !hasFailed) && (
        <ReferralEarnings earnings={earnings} />
      )}
      <ReferralsShares />
    </ScrollView>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * The 216 taken off the picture's width covers 16 of left padding, 180 for the offer, 16 at the
 * right and a gap of 4. A 360 point window gives a picture of 144, and from 396 on it stays at
 * 180. Changing `maxWidth` of the offer means changing this sum too.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.baseWhite },
  content: { paddingBottom: 40 },
  banner: {
    minHeight: 200,
    paddingTop: 75,
    paddingBottom: 16,
    paddingLeft: 16,
    backgroundColor: colorTokens.gray200,
  },
  // The picture leaves room for the offer beside it.
  picture: {
    position: 'absolute',
    top: 30,
    right: 16,
    width: Math.min(windowWidth - 216, 180),
    height: 153,
  },
  offer: { ...corvantiaHeadlines.H3, maxWidth: 180 },
  description: { ...corvantiaTypography.Small, padding: 16 },
  link: { width: '90%', alignSelf: 'center', marginTop: 24 },
  linkTitle: { ...corvantiaHeadlines.H6, textAlign: 'center', marginBottom: 12 },
  conditions: { ...corvantiaTypography.Small, marginTop: 24, textAlign: 'center' },
})
