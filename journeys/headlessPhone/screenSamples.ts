import type { RouteParams } from 'app/navigation/routeParams'
import type { MainEditorKey, SectionKey } from 'app/screens/EditListing/contentKeys'
import { guestPhotos } from 'server/seed/guestPhotos'

/** The screens that can be opened without parameters. */
type Optional = {
  [Name in keyof RouteParams]: object extends RouteParams[Name]
    ? Name
    : undefined extends RouteParams[Name]
      ? Name
      : never
}[keyof RouteParams]

type Sample<Params> = Params | Params[]

type Samples = { [Name in Exclude<keyof RouteParams, Optional>]: Sample<RouteParams[Name]> } & {
  [Name in Optional]?: Sample<RouteParams[Name]>
}

const listingId = '10062'
/** Ana and Inés have a booking in every state. */
const bookings = Array.from({ length: 17 }, (_, index) => ({ bookingId: `booking-${13 + index}` }))
const [requested, booking] = bookings
/** The guest also sends these texts. Lists and tables are laid out in a bubble that is only as wide as its words. */
export const chatSample = {
  ...booking,
  texts: ['- two long tables\n- forty chairs', '| Drinks | Glasses |\n|---|---|\n| Wine | 80 |'],
}
const cancelled = { bookingId: 'booking-17' }
const changed = { bookingId: 'booking-22' }
const unpaid = { bookingId: 'booking-23' }
const offered = { bookingId: 'booking-25' }
const invitation = { pid: 'pid-jonahs-party' }
const board = { externalId: 'board-1-shared' }
const calendar = { parentSpaceId: `space-${listingId}`, minimum_duration: 2, _id: listingId }
const edited = { listingId: '20035', spaceId: 'space-20035' }

/** Every editor of a listing, with the section that leads there. */
const editors: Record<MainEditorKey, SectionKey> = {
  title: 'about',
  brand: 'about',
  description: 'about',
  amenities: 'about',
  size: 'about',
  security_devices: 'about',
  instant_book: 'about',
  faq: 'about',
  wifi: 'info_for_guests',
  parking: 'info_for_guests',
  arrival_instructions: 'info_for_guests',
  hourly_rate: 'pricing',
  attendee_pricing: 'pricing',
  calendar_pricing: 'pricing',
  cleaning_fee: 'pricing',
  discounts: 'pricing',
  house_rules: 'rules',
  age_requirements: 'rules',
  minimum_Hours: 'rules',
  maximum_guests: 'rules',
  cancellation_policy: 'rules',
}

/**
 * The parameters with which the headless phone opens the screens: ids of the local server's records. A screen
 * that needs parameters and has none here is a type error.
 */
export const screenSamples: Samples & Record<string, object> = {
  AddCollaboratorsScreen: { boardId: 'board-1', ...board },
  AddOnsScreen: { listingId },
  AttendeeInviteScreen: { pid: 'jonahs-party' },
  BlockTimeDateTimeScreen: { form: `calendarBlock//${Date.now()}` },
  BoardScreen: board,
  BookDetailsScreen: booking,
  BookingCalendarScreen: calendar,
  BookingDetails: [booking, { ...changed, showUpdateRequest: true }],
  BookingDetailsScreen: { listingId },
  CalendarUpdatedModal: booking,
  CancellationDetails: cancelled,
  CheckoutScreen: { listingId },
  CorvantiaCredit: booking,
  CreateBoardScreen: { listingId, form: `newBoard//${Date.now()}` },
  CreateInviteScreen: booking,
  CustomOfferStack: { ...requested, isGuest: false },
  DeclineRequestForm: {
    ...requested,
    isUpdateRequested: false,
    isCustomOffer: false,
    declineOptions: [
      { key: 'not_a_fit', label: 'The activity does not fit the space', value: '' },
      { key: 'other', label: 'Other', value: '' },
    ],
    title: 'Decline booking',
    subtitle: 'Tell your guest why you are declining',
    buttonSubtitle: null,
  },
  DeepLinkBoardScreen: board,
  EditBoardScreen: board,
  EditListingReviewScreen: { _id: edited.listingId, from: '' },
  EditListingSettingsHelp: {
    ...edited,
    sectionVariant: 'about',
    subsectionVariant: 'title',
  },
  EditListingSettingsMainScreen: Object.entries(editors).map(([editor, sectionVariant]) => ({
    ...edited,
    sectionVariant,
    subsectionVariant: editor as MainEditorKey,
  })),
  EditListingSettingsSecondaryScreen: {
    ...edited,
    sectionVariant: 'about',
    subsectionVariant: 'add_edit_amenity',
  },
  EventDetailsScreen: invitation,
  EventFaqModal: { listingId },
  EventFaqTooltip: { title: 'Furniture', description: 'Tables and chairs for forty people.' },
  GuestCancelBooking: booking,
  GuestListScreen: invitation,
  GuestUpdateBooking: booking,
  GuestUpdateCalendar: booking,
  HostCancelBooking: { ...booking, isInstantBooking: false },
  HostRulesScreen: { listingId },
  IdentityVerificationScreen: { listingId, askedBy: '' },
  IdeasActivityScreen: { activityId: 'ugcPartyAndEvent' },
  IdeasPhotoDetailScreen: { imageId: guestPhotos[0].external_id, imageType: 'featured' },
  InquiryActivitySelector: { listingId },
  InquiryAttendeeSelector: { listingId },
  InquiryBookingCalendarScreen: calendar,
  InviteMenuBottomScreen: booking,
  ListingImageryScreen: { listingId },
  ListingPropertiesScreen: { ...edited, listingType: 'Production' },
  ListingScreen: { _id: listingId },
  ListingScreenMessages: { _id: listingId },
  ManageBooking: bookings,
  ManagePayments: booking,
  MessageChatScreen: booking,
  MessageChatStreamScreen: booking,
  MessageHostEventFaqScreen: { listingId },
  MessageHostScreen: { listingId },
  MessageHostSubmissionScreen: { listingId },
  RulesScreen: booking,
  PaymentMethodSelectionScreen: { listingId },
  SelectActivityScreen: { listingId },
  SelectBillingScreen: { askedBy: '', selectionType: 'country' },
  SendInviteScreen: booking,
  SettlePayment: unpaid,
  ShareBoardScreen: board,
  StreamMessagesStack: {
    channelId: 'channel-14',
    screen: 'MessageChatStreamScreen',
    params: booking,
  },
  SurveyBottomSheetScreen: { surveyId: '' },
  SyncCalScreen: { spaceId: edited.spaceId, cronofyAuthCode: '' },
  TypeFormModal: { url: 'http://localhost:4010/' },
  UpdatePayment: booking,
  ViewCollaboratorsScreen: board,
  ViewProfileDetailsScreen: { profileId: 'host-2' },
  WithdrawBooking: { ...requested, isUpdate: false },
  WithdrawOffer: { ...offered, isUpdate: false },
}

/** The taps that lead from the home screen to a screen that shows only what was started there. */
export const screenSteps: Record<string, string[]> = {
  SearchScreen: ['youActivityTxt', 'photoShootBtn'],
}
