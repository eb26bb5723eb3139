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

export const manageBookingRoutes = {
  ManageBooking: {
    getComponent: () => require('./hub/ManageBooking').ManageBooking,
    options: [defaults, header, emptyTitle],
  },
  WithdrawBooking: {
    getComponent: () => require('./withdraw/WithdrawBooking').WithdrawBooking,
    options: withdraw,
  },
  WithdrawOffer: {
    getComponent: () => require('./withdraw/WithdrawOffer').WithdrawOffer,
    options: withdraw,
  },
  BookingDetails: {
    getComponent: () => require('./details/BookingDetails').BookingDetails,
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
    getComponent: () => require('./payment/SettlePayment').SettlePayment,
    options: card,
  },
  CalendarUpdatedModal: {
    getComponent: () => require('./decline/CalendarUpdatedModal').CalendarUpdatedModal,
    options: [headerHidden, overlay, modalSlide, transparent],
  },
} satisfies ScreenRoutes
