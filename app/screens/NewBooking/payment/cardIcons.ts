import {
  AmericanExpressIcon,
  DiscoverCardIcon,
  JSBIcon,
  MastercardIcon,
  UnionPayIcon,
  VisaIcon,
} from 'app/icons/namedIcons'

/** The logos of the card brands, by the payment service's names for them. */
export const PaymentProvidersIcons: Partial<Record<string, typeof VisaIcon>> = {
  MasterCard: MastercardIcon,
  Visa: VisaIcon,
  'American Express': AmericanExpressIcon,
  Discover: DiscoverCardIcon,
  JCB: JSBIcon,
  UnionPay: UnionPayIcon,
}
