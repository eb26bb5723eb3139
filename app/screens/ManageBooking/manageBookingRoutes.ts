import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  header,
  headerHidden,
  modalSlide,
  overlay,
  title,
  transparent,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const card = [defaults, modalSlide, overlay, closeBack]
const withdraw = [...card, header, title('bookings.navigation_title.withdraw_booking')]

const guestCancel = [...card, header, title('bookings.navigation_title.guest_cancel_booking')]

export const manageBookingRoutes = {
  ManageBooking: {
    getComponent: () => require('./hub/ManageBooking').ManageBooking,
    options: [defaults, header, emptyTitle],
    recordParam: 'bookingId',
  },
  WithdrawBooking: {
    getComponent: () => require('./withdraw/WithdrawBooking').WithdrawBooking,
    options: withdraw,
  },
  WithdrawOffer: {
    getComponent: () => require('app/screens/CustomOffer/review/WithdrawOffer').WithdrawOffer,
    options: withdraw,
  },
  CorvantiaCredit: {
    getComponent: () => require('./cancel/CorvantiaCredit').CorvantiaCredit,
    options: guestCancel,
  },
  GuestCancelBooking: {
    getComponent: () => require('./cancel/GuestCancelBooking').GuestCancelBooking,
    options: guestCancel,
  },
  HostCancelBooking: {
    getComponent: () => require('./cancel/HostCancelBooking').HostCancelBooking,
    options: [...card, header, title('bookings.navigation_title.host_cancel_booking')],
  },
  CancellationDetails: {
    getComponent: () => require('./cancel/CancellationDetails').CancellationDetails,
    options: [...card, header, title('manage_booking.cancellation_details.title')],
  },
  BookingDetails: {
    getComponent: () => require('app/screens/CustomOffer/review/BookingDetails').BookingDetails,
    options: [...card, header, title('bookings.navigation_title.booking_details')],
    initialParams: { showUpdateRequest: false },
  },
  DeclineRequestForm: {
    getComponent: () => require('./decline/DeclineRequestForm').DeclineRequestForm,
    options: [...card, header, title('manage_booking.decline_booking.title')],
  },
  ManagePayments: {
    getComponent: () => require('./payment/ManagePayments').ManagePayments,
    options: [...card, header, emptyTitle],
  },
  UpdatePayment: {
    getComponent: () => require('./payment/UpdatePayment').UpdatePayment,
    options: card,
  },
  SettlePayment: {
    getComponent: () => require('app/screens/UpdateBooking/SettlePayment').SettlePayment,
    options: card,
  },
  CalendarUpdatedModal: {
    getComponent: () => require('./decline/CalendarUpdatedModal').CalendarUpdatedModal,
    options: [headerHidden, overlay, modalSlide, transparent],
  },
} satisfies ScreenRoutes
