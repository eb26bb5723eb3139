export { GuestUpdateCalendar } from './GuestUpdateCalendar'
export { SettlePayment } from './SettlePayment'
export { GuestUpdateStack } from './GuestUpdateStack'
export { CreateReviewScreen } from './reviews/CreateReviewScreen'
