import { Platform } from 'react-native'
import { convertLocaleCodeToShort, getCountryFromLocale } from 'app/i18n/locale'
import { getDeviceLocale } from 'app/i18n/localized'
import { settings } from 'app/platform/settings/settings'
import { ExternalLinks } from './externalLinks'
import { openURL } from './openURL'

type LinkingState = { resetPasswordUri?: string; preferredLang?: string | null }

let readState = (): LinkingState => ({})

/** Hands the openers a way to read the user's language and the server's addresses. */
export function connectLinking(read: () => LinkingState) {
  readState = read
}

const open = (address: string) => () => openURL(address)
const openInCountry = (link: (country: string) => string) => () =>
  openURL(link(getCountryFromLocale(readState().preferredLang)))
const openInLanguage = (link: (language: string) => string) => () =>
  openURL(link(convertLocaleCodeToShort(readState().preferredLang)))

const storePages: Partial<Record<typeof Platform.OS, string>> = {
  android: ExternalLinks.AppStoreAndroid,
  ios: ExternalLinks.AppStoreiOS,
}

const openers = {
  openURL,
  openTermsURL: openInCountry(ExternalLinks.Terms),
  openPrivacyPolicyURL: openInCountry(ExternalLinks.PrivacyPolicy),
  openCancellationPolicy: openInCountry(ExternalLinks.CancellationPolicy),
  openCommunityGuideLines: openInCountry(ExternalLinks.GuideLines),
  openServicesAgreement: open(ExternalLinks.ServicesAgreement),
  openFeesOverview: open(ExternalLinks.FeesOverview),
  openReferralTerms: open(ExternalLinks.ReferralTerms),
  openSocialEventPolicy: (forResidences = false) =>
    openURL(
      forResidences
        ? ExternalLinks.SocialEventPolicyForResidences
        : ExternalLinks.SocialEventPolicy,
    ),
  openSpacesURL: open(`${settings.BASE_WWW_URL}app/cv#s=spaces`),
  openProfileURL: (profileId: string) =>
    openURL(`${settings.BASE_WWW_URL}profiles/${encodeURIComponent(profileId)}`),
  openAddSpace: (baseAddress: string) => openURL(baseAddress + ExternalLinks.AddSpace),
  openForgotURL: () => openURL(readState().resetPasswordUri ?? ''),
  openMapsURL: (address: string) => openURL(ExternalLinks.MapsLink + encodeURIComponent(address)),
  openAppStorePage: () => openURL(storePages[Platform.OS] ?? ''),
  openLocalizedQuestionsLink: openInLanguage(ExternalLinks.CorvantiaQuestions),
  openLocalizedHowToContactLink: openInLanguage(ExternalLinks.CorvantiaQuestionsHowToContact),
  openIdvZendesk: () => {
    const locale = readState().preferredLang || getDeviceLocale()
    return openURL(ExternalLinks.IdvZendesk(locale.toLowerCase()))
  },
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

/**
 * Everything that leads out of the app. It has the name of a hook, but needs no screen around it: the
 * language is read when a link is opened.
 */
export const useLinking = () => openers
