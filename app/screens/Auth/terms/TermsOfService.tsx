import { StackActions } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { SubmitButton } from 'app/components/buttons/SubmitButton'
import { Divider } from 'app/components/layout/Divider'
import { localized } from 'app/i18n/localized'
import { DeeplinkNavigationSubject$ } from 'app/navigation/deepLinkSubject'
import { Dispatch } from 'app/navigation/navigationService'
import { handleBackButton } from 'app/platform/views/backButton'
import { selectTosText, setProfileTermsAccepted } from 'app/screens/Auth/termsSlice'
import { useOwnRoute } from 'app/screens/Auth/useOwnRoute'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { TermsMarkdown } from './TermsMarkdown'
import { TermsSentence } from './TermsSentence'

/** In a lower window the header and the buttons would leave no room for the terms. */
const ENOUGH_HEIGHT = 640

const Header = () => (
  <>
    <View style={styles.header}>
      <Text role="heading" aria-level={1} style={styles.title}>
        {localized('screens.tos.header.title')}
      </Text>
      <Text style={styles.content}>{localized('screens.tos.header.content')}</Text>
    </View>
    <Divider style={styles.divider} />
  </>
)

/** Asks the user to accept updated terms. Only its two buttons close it. */
export function TermsOfService() {
  const dispatch = useDispatch()
  const ownRoute = useOwnRoute()
  const { bottom } = useSafeAreaInsets()
  const { changeReferrerSource } = useScreenTracking()
  const tosText = useAppSelector(selectTosText)
  const isShort = useWindowDimensions().height < ENOUGH_HEIGHT

  useEffect(() => handleBackButton(), [])

  function accept() {
    dispatch(setProfileTermsAccepted(true))
    ownRoute.close()
  }

  function decline() {
    changeReferrerSource(referrerSources.TermsOfServiceDeclineButton)
    // Drops a pending deep link, which would open a screen of the user who is being signed out.
    DeeplinkNavigationSubject$.next({})
    dispatch(setProfileTermsAccepted(false))
    Dispatch(StackActions.popToTop())
  }

  return (
    <SafeAreaView edges={['top']} style={styles.backdrop}>
      <ScrollView style={styles.sheet} contentContainerStyle={styles.column}>
        {!isShort && <Header />}
        <ScrollView
          nestedScrollEnabled
          // Makes it scrollable by keyboard, even if the terms have no links.
          tabIndex={0}
          // If the terms are too short to scroll, a swipe scrolls the sheet around them.
          alwaysBounceVertical={false}
          style={styles.box}
        >
          {isShort && <Header />}
          {!!tosText && (
            <View style={styles.terms}>
              <TermsMarkdown>{localized('screens.tos.body.intro_md')}</TermsMarkdown>
              <TermsMarkdown>{tosText}</TermsMarkdown>
            </View>
          )}
        </ScrollView>
        <View style={[styles.footer, { marginBottom: bottom || 20 }]}>
          <TermsSentence />
          <PrimaryButton onPress={accept} containerStyle={styles.accept}>
            {localized('screens.tos.footer.buttons.continue')}
          </PrimaryButton>
          <SubmitButton
            title={localized('screens.tos.footer.buttons.decline')}
            onPress={decline}
            hitSlop={12}
            style={styles.decline}
          />
        </View>
      </ScrollView>
    </SafeAreaView>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: colorTokens.gray400 },
  sheet: {
    flex: 1,
    marginTop: 20,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colorTokens.baseWhite,
  },
  column: { flexGrow: 1 },
  header: { gap: 8, paddingHorizontal: 24, paddingVertical: 24 },
  title: { ...corvantiaHeadlines.H4, textAlign: 'center' },
  content: { ...corvantiaTypography.Regular, color: colorTokens.gray600, textAlign: 'center' },
  divider: { marginBottom: 0 },
  // The minimum height of the terms: with a large font scale, the whole sheet scrolls. With `flexBasis` in place of
  // `height`, phones would expand the box to all of the terms.
  box: { flexGrow: 1, flexShrink: 0, height: 120 },
  terms: { gap: 16, padding: 24 },
  footer: {
    paddingHorizontal: 24,
    paddingTop: 16,
    borderTopWidth: 1,
    borderTopColor: colorTokens.gray200,
  },
  accept: { marginVertical: 20, backgroundColor: colorTokens.purple600 },
  decline: { alignSelf: 'center' },
})
