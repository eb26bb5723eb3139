/**
 * Code splitting: all screens but those of the first start, and what else is loaded later. They are in one file so
 * that bundlers make one chunk of them: code shared by two chunks would be loaded before the start.
 */
import 'app/icons/registerDrawings'
import 'app/services/places/registerZones'
import 'app/theme/animationWarnings'

export * from 'app/screens/Account/accountScreens'
export * from 'app/screens/Auth/authScreens'
export * from 'app/screens/Boards/boardsScreens'
export * from 'app/screens/BookingReceipt/bookingReceiptScreens'
export * from 'app/screens/Bookings/bookingsScreens'
export * from 'app/screens/CustomOffer/customOfferScreens'
export * from 'app/screens/EditListing/editListingScreens'
export * from 'app/screens/Gallery/galleryScreens'
export * from 'app/screens/HostCalendar/hostCalendarScreens'
export * from 'app/screens/IdeasPages/ideasScreens'
export * from 'app/screens/Listing/listingScreens'
export * from 'app/screens/ManageBooking/manageBookingScreens'
export * from 'app/screens/Messages/messagesScreens'
export * from 'app/screens/NewBooking/newBookingScreens'
export * from 'app/screens/Search/searchScreens'
export * from 'app/screens/Surveys/surveysScreens'
export * from 'app/screens/UpdateBooking/updateBookingScreens'

// The app-wide sheets, which open above every screen.
export { GenericBottomSheet } from 'app/components/sheets/GenericBottomSheet'
export { TooltipBottomSheet } from 'app/components/sheets/TooltipBottomSheet'

// Used by workers. It is loaded later because the phone number rules of all countries are large.
export { parsePhoneNumber } from 'app/components/phone/phoneNumbers'
