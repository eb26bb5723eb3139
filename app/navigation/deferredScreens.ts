/**
 * All screens but those of the first start, and what else comes later. They stand in one file because
 * a browser fetches it in one piece: what two pieces share would be fetched before the start.
 */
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

// The workers ask for it: the rules of all countries' numbers are large.
export { readPhoneNumber } from 'app/components/phone/phoneNumbers'
