/*
 * Builds the help page as a scrolling list of sections, with the support chat button laid over it
 * outside the scroll view. The help desk's own launcher follows the focus of the screen: it is
 * switched on after a login check and off on leaving. The links get their targets from
 * `useLinking`, while the legal ones show an address chosen by the country of the user's locale.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { reportFailure } from 'app/analytics/reportFailure'
import { whileMounted } from 'app/basics/whileMounted'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { getCountryFromLocale } from 'app/i18n/locale'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { readableVersion } from 'app/platform/device/device'
import { isLoggedInToHelpDesk, showHelpDeskLauncher } from 'app/platform/helpDesk/helpDesk'
import { HelpDeskLauncher } from 'app/platform/helpDesk/helpDeskLauncher'
import { ExternalLinks } from 'app/services/links/externalLinks'
import { useLinking } from 'app/services/links/useLinking'
import { typography } from 'app/theme/typography'
import { CorvantiaQuestion } from './CorvantiaQuestion'
import { DeleteAccount } from './DeleteAccount'
import { HelpSection } from './HelpSection'

/** Shows the button of the support chat, only on this screen, and only if the user is logged in to the help desk. */
function useHelpDeskLauncher() {
  // Focus is used rather than mounting, because a screen lower in the navigation stack stays
  // mounted while another one covers it. The empty dependency list keeps the callback the same, so
  // a re-render doesn't run the effect again.
  useFocusEffect(
    useCallback(() => {
      // Catches its own errors, which is why the callers can drop the promise.
      const show = (isVisible: boolean) =>
        showHelpDeskLauncher(isVisible).catch((error) => reportFailure('AccountHelpScreen', error))
      const leave = whileMounted(async (isMounted) => {
        // A failed check counts as not logged in, so the launcher stays hidden.
        const isLoggedIn = await isLoggedInToHelpDesk().catch(() => false)
        if (isMounted()) void show(isLoggedIn)
      })
      return () => {
        // The order matters: the pending login check is cancelled first, so that a late answer
        // can't show the launcher again after it was hidden.
        leave()
        void show(false)
      }
    }, []),
  )
}

export function AccountHelpScreen() {
  useHelpDeskLauncher()
  const { openSupportLiveChat } = useLinking()
  return (
    <ScreenContainer edges={['right', 'left', 'bottom']}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <CorvantiaQuestion />
        <CityNotFound />
        <Legal />
        <Acknowledgements />
        <VersionInfo />
        <DeleteAccount />
      </ScrollView>
      <HelpDeskLauncher onPress={() => void openSupportLiveChat()} />
    </ScreenContainer>
  )
}

const CityNotFound = () => (
  <HelpSection heading="account.help_page.city_do_not_listed.heading">
    <Text style={typography.body2Long}>
      {localized('account.help_page.city_do_not_listed.description')}
    </Text>
  </HelpSection>
)

function Legal() {
  const { openTermsURL, openPrivacyPolicyURL } = useLinking()
  // The country only selects the text of the links here. The press handlers take no country from
  // this component.
  const country = getCountryFromLocale(useUserLocale())
  return (
    <>
      <HelpSection heading="account.help_page.terms.heading">
        <LinkButton onPress={openTermsURL}>{ExternalLinks.Terms(country)}</LinkButton>
      </HelpSection>
      <HelpSection heading="account.help_page.privacy_policy.heading">
        <LinkButton onPress={openPrivacyPolicyURL}>
          {ExternalLinks.PrivacyPolicy(country)}
        </LinkButton>
      </HelpSection>
    </>
  )
}

function Acknowledgements() {
  const { openAcknowledgements } = useLinking()
  return (
    <HelpSection heading="account.help_page.acknowledgments.heading">
      <LinkButton onPress={openAcknowledgements}>
        {localized('account.help_page.acknowledgments.system_action_text')}
      </LinkButton>
    </HelpSection>
  )
}

const VersionInfo = () => (
  <HelpSection heading="account.help_page.version.heading">
    <Text style={typography.body2Long}>{readableVersion}</Text>
  </HelpSection>
)

const styles = StyleSheet.create({
  // Room to scroll the last lines above the chat button.
  content: { padding: 16, paddingBottom: 88 },
})
