/*
 * Registers the screens of the checkout and of its payment forms with the navigator. Each route
 * pairs a lazily loaded component with a list of presets that together make up its header and its
 * transition.
 */
import { lazyScreen } from 'app/navigation/lazyScreen'
import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  flatHeader,
  header,
  headerHidden,
  largeTitle,
  modalSlide,
  overlay,
  rightButton,
  title,
  whiteCard,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

/**
 * Shared by the screens that look like a step of the booking. Each spreads it first and then adds
 * its own title or transition.
 */
const step = [defaults, header, flatHeader, largeTitle]

/**
 * The keys are the names used to navigate, while lazyScreen takes the name of the component, and
 * the two can differ, as with AddNewCreditCardScreen and AddNewCreditCard. "satisfies" checks the
 * entries but keeps the exact keys in the type.
 */
export const checkoutRoutes = {
  CheckoutScreen: {
    getComponent: lazyScreen('CheckoutScreen'),
    options: [...step, title('navigation.screen_title.checkout')],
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
      flatHeader,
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
      rightButton(() => require('./billing/BillingSaveButton').BillingSaveButton),
    ],
  },
} satisfies ScreenRoutes
