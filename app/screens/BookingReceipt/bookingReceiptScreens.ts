export { BookingReceiptScreen } from './BookingReceiptScreen'
