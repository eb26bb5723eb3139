/*
 * Turns the addresses of ExternalLinks into functions that a button can call. Openers that are the
 * same for everyone are created once with the module; useLinking adds those that depend on the
 * user's locale or on the environment in the store. Every opener ends in openURL, which ignores
 * double taps and shows a dialog on failure.
 */
import { Platform } from 'react-native'
import { useSelector } from 'react-redux'
import { convertLocaleCodeToShort, getCountryFromLocale } from 'app/i18n/locale'
import { getDeviceLocale } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { settings } from 'app/platform/settings/settings'
import type { RootState } from 'app/session/rootState'
import { ExternalLinks } from './externalLinks'
import { openURL } from './openURL'

/**
 * Fixes the address now and opens it later. The returned function takes no arguments, so a press
 * event handed to it does no harm.
 */
const open = (url: string) => () => openURL(url)

/**
 * A platform without an entry gives an empty address in openAppStorePage, and openURL opens
 * nothing for that.
 */
const storePages: Partial<Record<typeof Platform.OS, string>> = {
  android: ExternalLinks.AppStoreAndroid,
  ios: ExternalLinks.AppStoreiOS,
}

/**
 * Being created outside the hook, these functions stay identical between renders.
 */
const sameForAll = {
  openURL,
  openServicesAgreement: open(ExternalLinks.ServicesAgreement),
  openFeesOverview: open(ExternalLinks.FeesOverview),
  openReferralTerms: open(ExternalLinks.ReferralTerms),
  // A truthy argument selects the text for residences, so call this from a closure instead of
  // passing it as a press handler, where the event would count as true.
  openSocialEventPolicy: (forResidences = false) =>
    openURL(
      forResidences
        ? ExternalLinks.SocialEventPolicyForResidences
        : ExternalLinks.SocialEventPolicy,
    ),
  openSpacesURL: open(`${settings.BASE_WWW_URL}app/cv#s=spaces`),
  openProfileURL: (profileId: string) =>
    openURL(`${settings.BASE_WWW_URL}profiles/${encodeURIComponent(profileId)}`),
  // The base address must end with a slash, since AddSpace starts without one.
  openAddSpace: (baseAddress: string) => openURL(baseAddress + ExternalLinks.AddSpace),
  // Takes the plain text of a postal address, not a URL, and encodes it here; text that is already
  // encoded would be encoded twice.
  openMapsURL: (url: string) => openURL(ExternalLinks.MapsLink + encodeURIComponent(url)),
  openAppStorePage: () => openURL(storePages[Platform.OS] ?? ''),
  openInstantBookGuidelinesURL: open(ExternalLinks.InstantBookGuidelines),
  openCleaningFeeOverviewURL: open(ExternalLinks.CleaningFeeOverview),
  openDescriptionExampleURL: open(ExternalLinks.DescriptionExample),
  openCovidOverview: open(ExternalLinks.CovidOverview),
  openAcknowledgements: open(ExternalLinks.Acknowledgments),
  openSupportPortalLink: open(ExternalLinks.SupportPortalLink),
  openSupportLiveChat: open(ExternalLinks.SupportLiveChat),
  openInsuranceInfo: open(ExternalLinks.InsuranceInfo),
  openHostCancelsSupport: open(ExternalLinks.HostCancels),
  openHostCancelsInstantSupport: open(ExternalLinks.HostCancelsInstant),
  openCorvantiaCredit: open(ExternalLinks.CorvantiaCredit),
  openCorvantiaProcessing: open(ExternalLinks.CorvantiaProcessing),
  openCancellationAndRefundPolicy: open(ExternalLinks.CancellationAndRefundPolicy),
  openServiceFee: open(ExternalLinks.ServiceFee),
  openIdvSupport: open(ExternalLinks.IdvSupport),
  openBufferTimeInfo: open(ExternalLinks.BufferTimeInfo),
  openHostSafety: open(ExternalLinks.HostSafety),
  openCalSyncGuide: open(ExternalLinks.CanISyncACalendar),
}

/** Opens external pages. Some of them depend on the country or language of the user. */
export function useLinking() {
  const locale = useUserLocale()
  // Without this address openForgotURL does nothing when pressed.
  const resetPasswordUri = useSelector((state: RootState) => state.env.env.uris?.reset_password_uri)
  const country = getCountryFromLocale(locale)
  const language = convertLocaleCodeToShort(locale)
  // The locale is used in three forms. For "en-GB" the legal pages get the prefix "uk/", for
  // "fr-FR" the help pages get "fr", and the request form gets the whole locale in lower case,
  // such as "de-de", from the device if the user has none.
  return {
    ...sameForAll,
    openTermsURL: open(ExternalLinks.Terms(country)),
    openPrivacyPolicyURL: open(ExternalLinks.PrivacyPolicy(country)),
    openCancellationPolicy: open(ExternalLinks.CancellationPolicy(country)),
    openCommunityGuideLines: open(ExternalLinks.GuideLines(country)),
    openForgotURL: open(resetPasswordUri ?? ''),
    openLocalizedQuestionsLink: open(ExternalLinks.CorvantiaQuestions(language)),
    openLocalizedHowToContactLink: open(ExternalLinks.CorvantiaQuestionsHowToContact(language)),
    openIdvZendesk: open(ExternalLinks.IdvZendesk((locale || getDeviceLocale()).toLowerCase())),
  }
}
