/*
 * Collects the addresses of external pages, built from base URLs in the settings. Plain entries
 * are put together once, when the module loads, so a later change of the settings does not reach
 * them; entries that are functions build their address on each call. Some entries are mere pieces:
 * AddSpace is a path to append to a base address, MapsLink waits for an encoded address, and
 * UtmParam starts a query, so it fits only a URL that has none yet.
 */
import { device } from 'app/platform/device/device'
import { settings } from 'app/platform/settings/settings'

/**
 * Joins without a separator: the base URL must end with a slash and the path must not start with
 * one.
 */
const website = (path: string) => `${settings.BASE_WWW_URL}${path}`
const helpCenter = (path: string) => `${settings.HELP_CENTER_URL}${path}`
/**
 * The name goes into the URL as it stands, so it must already be URL-safe. It is an article's
 * number, with or without a title after it. The language is fixed to en-us.
 */
const article = (name: string) => helpCenter(`hc/en-us/articles/${name}`)

/** The app's own names. */
const appIdentity = {
  name: 'Corvantia',
  displayName: 'Corvantia',
  bundleId: device.bundleId,
}

/**
 * All external URLs, also those that no screen opens yet. A country is the prefix of a path on the website, such as
 * "uk/"; a language is a short one, such as "en".
 */
export const ExternalLinks = {
  CovidOverview: `${settings.BOOKING_SITE_URL}covid-19/overview`,
  // The prefix brings its own slash: "uk/" gives "uk/legal/terms", and an empty one gives
  // "legal/terms".
  Terms: (country: string) => website(`${country}legal/terms`),
  PrivacyPolicy: (country: string) => website(`${country}legal/privacy`),
  GuideLines: (country: string) => website(`${country}legal/terms/community-guidelines`),
  CancellationPolicy: (country: string) => website(`${country}legal/terms/cancellation-policy`),
  ServicesAgreement: website('legal/terms'),
  FeesOverview: website('legal/terms/fees-overview'),
  SocialEventPolicy: website('legal/terms/social-event-policy'),
  SocialEventPolicyForResidences: website(
    'legal/terms/social-event-policy#:~:text=SOCIAL%20EVENTS%20AT,that%20require%20rebooking.',
  ),
  ReferralTerms: website('legal/terms/referral-terms'),
  AppMobilePath: appIdentity.name ? settings.SHORT_LINK_URL : settings.SHORT_LINK_ALPHA_URL,
  UtmParam: '?utm_medium=app',
  AddSpace: 'your-space/create',
  MapsLink: 'https://maps.apple.com/?address=',
  ManageAppleId: 'https://appleid.apple.com/account/manage',
  SupportPhoneNumber: `tel:${settings.SUPPORT_PHONE_NUMBER}`,
  // Encoding keeps a "/", "?" or "#" in the id from changing the path or starting the fragment too
  // early: "a/b#1" becomes "a%2Fb%231".
  ExternalCalendar: (id: string) =>
    `${settings.BASE_URL}calendar/${encodeURIComponent(id)}#a=external-calendar`,
  // Leads to the same page as ExternalCalendar; only the fragment tells the two actions apart.
  importACalendar: (id: string) =>
    `${settings.BASE_URL}calendar/${encodeURIComponent(id)}#a=import-calendar`,
  TypeFormSurvey: (formId: string) => `${settings.SURVEY_URL}to/${encodeURIComponent(formId)}`,
  AppStoreiOS: `https://apps.apple.com/app/id${settings.APPLE_ID}`,
  AppStoreAndroid: `https://play.google.com/store/apps/details?id=${
    settings.GOOGLE_PACKAGE_NAME || appIdentity.bundleId
  }`,
  HostSafety: settings.HOST_SAFETY_URL,
  CorvantiaQuestions: (language: string) => helpCenter(`hc/${language}`),
  CorvantiaQuestionsHowToContact: (language: string) =>
    helpCenter(`hc/${language}/articles/11610385-how-do-i-contact-corvantia-customer-support`),
  // Unlike the two entries above, this takes a whole locale in lower case, such as "de-de", and
  // does not convert it itself.
  IdvZendesk: (locale: string) => helpCenter(`hc/${locale}/requests/new`),
  SupportPortalLink: helpCenter('hc/en-us/requests/new'),
  SupportLiveChat: helpCenter('hc/en-us'),
  ReferralsProgramOverview: article('360057498172-How-does-the-guest-referral-program-work-'),
  CleaningFeeOverview: article('115002220303'),
  InstantBookGuidelines: article('360017989772'),
  DescriptionExample: article(
    '206400895-What-should-I-add-to-the-About-the-Space-section-of-my-listing-',
  ),
  Acknowledgments: article('210608803'),
  CanISyncACalendar: article('360015812591-Can-I-sync-a-calendar-with-Corvantia-'),
  InsuranceInfo: article('212030206-What-are-the-benefits-of-booking-through-Corvantia-'),
  HostCancels: article('201745713-What-if-I-need-to-cancel-a-booking-I-confirmed-with-a-guest'),
  HostCancelsInstant: article('360018674331-Can-I-cancel-an-Instant-Booking-'),
  CorvantiaCredit: article('360041426311-How-do-I-redeem-Corvantia-credit'),
  CorvantiaProcessing: helpCenter(
    'en/articles/10119157-what-is-the-corvantia-processing-fee-for-guests',
  ),
  CancellationAndRefundPolicy: article('210458203-What-is-the-cancellation-and-refund-policy'),
  ServiceFee: article('201721487-What-is-the-Corvantia-service-fee'),
  IdvSupport: article(
    '5141300838420-What-s-needed-to-successfully-complete-identity-verification-',
  ),
  BufferTimeInfo: article('17611308285460'),
  SalesTaxReporting: article('26817436927508-Reporting-sales-tax-on-your-bookings'),
}
