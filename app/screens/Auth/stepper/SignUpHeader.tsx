/*
 * Draws the top bar of a sign-up step with the buttons that the step asks for. Close and Back
 * first clear the referral from the store and only then leave, while Skip just calls the step's
 * handler.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { changeReferralId } from 'app/screens/Auth/authStepperSlice'
import { clearProfileReferrals } from 'app/screens/Auth/referralsSlice'
import { SkipButton } from 'app/screens/Auth/SkipButton'
import { colorTokens } from 'app/theme/colorTokens'
import { BackIconAction } from './BackIconAction'
import { CloseIconAction } from './CloseIconAction'

/**
 * StepScreen accepts these props as well and passes them on. All flags default to false, so a step
 * without them gets an empty bar.
 */
export type SignUpHeaderProps = {
  showCloseButton?: boolean
  showBackButton?: boolean
  showSkipButton?: boolean
  onSkip?: () => void
  onGoBack?: () => void
}

/** Close and Back discard the referral that has led to the sign-up. Skip keeps it. */
export function SignUpHeader({
  showCloseButton = false,
  showBackButton = false,
  showSkipButton = false,
  onSkip,
  onGoBack,
}: SignUpHeaderProps) {
  const dispatch = useDispatch()
  const navigation = useNavigation()

  // The referral is kept in two slices, and both have to be cleared together.
  function dropReferral() {
    dispatch(changeReferralId(undefined))
    dispatch(clearProfileReferrals())
  }
  // Leaves through the navigation and ignores onGoBack.
  function close() {
    dropReferral()
    navigation.goBack()
  }
  // Doesn't navigate by itself: the step decides through onGoBack, and without it only the
  // referral is dropped.
  function back() {
    dropReferral()
    onGoBack?.()
  }

  return (
    <View style={styles.header}>
      {showCloseButton && <CloseIconAction goBack={close} />}
      {showBackButton && <BackIconAction goBack={back} />}
      {showSkipButton && (
        <View style={styles.skip}>
          <SkipButton onPress={() => onSkip?.()} />
        </View>
      )}
    </View>
  )
}

/**
 * The minimum height keeps the bar in place when it has no buttons.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray200,
    backgroundColor: colorTokens.baseWhite,
  },
  // Keeps Skip on the right, even if it is the only button.
  skip: { marginLeft: 'auto' },
})
