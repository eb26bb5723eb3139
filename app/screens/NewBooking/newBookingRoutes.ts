/*
 * Describes the screens of a new booking and of paying for it as data: how to load each component,
 * which header and transition presets it gets, and which param identifies its record. Presets
 * shared by several routes sit in `step` and `picker`, which the routes spread and extend.
 * `SelectActivityScreen` is a key in both tables, so merging them into one object would keep only
 * the later entry.
 */
import { lazyButton, lazyScreen } from 'app/navigation/lazyScreen'
import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  flatHeader,
  header,
  headerHidden,
  largeTitle,
  modal,
  modalSlide,
  overlay,
  rightButton,
  title,
  whiteCard,
  wordOnRight,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

/**
 * The base of the full steps. A change here reaches each route that spreads it, including the
 * payment method screen, which adds `modalSlide` and `overlay` on top.
 */
const step = [defaults, header, flatHeader, largeTitle]
/**
 * The base of the screens for choosing one value. It leaves out the flat header and the large
 * title, so a route that wants them adds them itself.
 */
const picker = [defaults, modalSlide, overlay, header]

/** Each step belongs to the booking of one listing. Another listing opens a separate screen. */
const ofListing = { recordParam: 'listingId' }

/**
 * The keys are the names used for navigating, and they may differ from the name of the component:
 * `BookingDetailsScreen` loads `PlannedEventScreen`. The calendar can't use `ofListing`, because
 * its params hold the listing's id as `_id`. `fromBooking` is set through `initialParams`, so
 * whoever opens the billing picker doesn't have to pass it. `satisfies` checks the entries against
 * `ScreenRoutes` but keeps the exact keys in the type.
 */
export const newBookingRoutes = {
  BookingCalendarScreen: {
    getComponent: lazyScreen('BookingCalendarScreen'),
    options: [headerHidden, modal],
    recordParam: '_id',
  },
  BookingDetailsScreen: {
    getComponent: lazyScreen('PlannedEventScreen'),
    options: [...step, title('navigation.header.booking.details_v2')],
    ...ofListing,
  },
  AddOnsScreen: {
    getComponent: lazyScreen('AddOnsScreen'),
    options: [...step, title('navigation.screen_title.add_ons')],
    ...ofListing,
  },
  HostRulesScreen: {
    getComponent: lazyScreen('HostRulesScreen'),
    options: [...step, title('screens.host_rules_v2.title')],
    ...ofListing,
  },
  SelectActivityScreen: {
    getComponent: lazyScreen('SelectActivityScreen'),
    options: [
      ...picker,
      title('screens.select_activity_v2.title'),
      largeTitle,
      wordOnRight,
      rightButton(lazyButton('SaveActivityButton')),
    ],
  },
  SelectBillingScreen: {
    getComponent: lazyScreen('SelectBilling'),
    options: [...picker, flatHeader, emptyTitle, closeBack],
    initialParams: { fromBooking: true },
  },

  CheckoutScreen: {
    getComponent: lazyScreen('CheckoutScreen'),
    options: [...step, title('navigation.screen_title.checkout')],
    ...ofListing,
  },
  IdentityVerificationScreen: {
    getComponent: lazyScreen('IdentityVerificationScreen'),
    options: [...step, title('navigation.screen_title.verify_identity')],
  },
  PaymentMethodSelectionScreen: {
    getComponent: lazyScreen('PaymentMethodSelectionScreen'),
    options: [...step, modalSlide, overlay, title('screens.payments.nav.title')],
  },

  AccountPaymentsCreditsScreen: {
    getComponent: lazyScreen('AccountPaymentsAndCreditsScreen'),
    options: [modalSlide, overlay, headerHidden, whiteCard],
  },
  AddNewCreditCardScreen: {
    getComponent: lazyScreen('AddNewCreditCard'),
    options: [
      defaults,
      modalSlide,
      overlay,
      header,
      whiteCard,
      title('account_edit.payments.credits.add_credit_card'),
    ],
  },
  BillingFormScreen: {
    getComponent: lazyScreen('BillingFormScreen'),
    options: [
      defaults,
      header,
      overlay,
      flatHeader,
      emptyTitle,
      closeBack,
      modalSlide,
      rightButton(lazyButton('BillingSaveButton')),
    ],
  },
} satisfies ScreenRoutes

/** The activity screen of the search stack, with a title of its own. */
export const searchActivityRoutes = {
  SelectActivityScreen: {
    getComponent: lazyScreen('SelectActivityScreen'),
    options: [...picker, title('screens.select_activity.title')],
  },
} satisfies ScreenRoutes
