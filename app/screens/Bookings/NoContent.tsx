/*
 * Fills an empty list with an icon, a heading, a description and one button. The `authenticated`
 * flag decides both the button's text and its destination, so the two have to change together. A
 * press records the button as the referrer and then navigates.
 */
import type { ComponentType } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { CalendarIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

type Props = {
  Icon?: ComponentType<{ color?: string; width?: number; height?: number }>
  title: string
  description: string
  /**
   * Shown to signed-in users only; with `authenticated` false the button carries the translated
   * sign-up text instead.
   */
  buttonTitle: string
  /** Signed-out users are asked to sign up instead. */
  authenticated?: boolean
}

/** The empty state of a list, with a button that opens the landing screen. */
export function NoContent({
  Icon = CalendarIcon,
  title,
  description,
  buttonTitle,
  authenticated = true,
}: Props) {
  // The hook has to run during render; the function it returns is called later, on the press.
  const { changeReferrerSource } = useScreenTracking()
  // Signed-in users go to the landing screen and others to sign-up. The referrer is changed first,
  // so that the change is already requested when the next screen opens.
  const openNextScreen = () => {
    changeReferrerSource(referrerSources.NoContentButton, true)
    Navigate(authenticated ? 'LandingScreen' : 'SignUpScreen')
  }
  return (
    <View style={styles.content}>
      <Icon color={colorTokens.gray900} width={40} height={40} />
      <Text
        role="heading"
        aria-level={2}
        style={styles.title}
        testID={resolveTestID(testIDs.components.noContent.noContentLabel)}
      >
        {title}
      </Text>
      <Text style={styles.description}>{description}</Text>
      <PrimaryButton onPress={openNextScreen} containerStyle={styles.button}>
        {authenticated ? buttonTitle : localized('first_launch.text_component.sign_up')}
      </PrimaryButton>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  title: { ...typography.headline2M, marginTop: 16, textAlign: 'center' },
  description: {
    ...typography.body2Long,
    marginTop: 8,
    color: colorTokens.gray600,
    textAlign: 'center',
  },
  button: { marginTop: 24 },
})
