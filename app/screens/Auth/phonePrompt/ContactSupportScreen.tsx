/*
 * Tells the user that verification can't go on and offers the support chat. Besides the texts it
 * has two effects on the store: one reports the failure to analytics and then clears the trigger
 * that says where the verification began, the other resets the flag for this screen on leaving.
 * The trigger must therefore be set before the screen opens, or no event is sent.
 */
import { useEffect } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { TrackHostPhoneVerificationFailed } from 'app/analytics/accountEvents'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useLinking } from 'app/services/links/useLinking'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectPhoneVerificationTriggerVariant, ssoIdSelector } from 'app/session/userSelectors'
import {
  setPhoneVerificationTriggerVariant,
  setShouldContactSupportShow,
} from 'app/session/userSlice'
import { colorTokens } from 'app/theme/colorTokens'
import { phoneFormStyles } from './phoneFormStyles'
import { VerifyButton } from './VerifyButton'

const texts = 'screens.phone_verification.contact_support_modal'

/** Opens after too many requests for a code, or too many wrong codes. */
export function ContactSupportScreen() {
  const dispatch = useDispatch()
  const { openSupportLiveChat } = useLinking()
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const trigger = useAppSelector(selectPhoneVerificationTriggerVariant)

  useEffect(() => {
    // Clearing the trigger after tracking makes the effect run again and stop here, so one trigger
    // gives one event. A later change of `ssoId` doesn't repeat it either.
    if (!trigger) return
    TrackHostPhoneVerificationFailed(ssoId, trigger)
    dispatch(setPhoneVerificationTriggerVariant(null))
  }, [ssoId, trigger, dispatch])

  // The flag is reset in the cleanup, so it stays set while the screen is open and is cleared
  // however the user leaves. `void` keeps the cleanup from returning the dispatched action.
  useEffect(() => () => void dispatch(setShouldContactSupportShow(false)), [dispatch])

  // The button stands outside the scroll view, so it stays in view when large text makes the
  // description scroll.
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.texts}>
        <Text role="heading" aria-level={1} style={phoneFormStyles.title}>
          {localized(`${texts}.title`)}
        </Text>
        <Text style={[phoneFormStyles.description, styles.description]}>
          {localized(`${texts}.description`)}
        </Text>
      </ScrollView>
      <VerifyButton
        onPress={() => void openSupportLiveChat()}
        containerStyle={styles.button}
        testID={resolveTestID(
          testIDs.screens.phoneVerification.contactSupport.contactSupportButton,
        )}
      >
        {localized(`${texts}.contact_support`)}
      </VerifyButton>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  texts: { gap: 8, paddingHorizontal: 16, paddingVertical: 24 },
  description: { color: colorTokens.gray600 },
  button: { marginHorizontal: 16, marginBottom: 16 },
})
