/** Images that are bundled with the app. */
export const appImages = {
  placeholder: require('app/assets/images/image_placeholder.png'),
  gradient: require('app/assets/images/gradient.png'),
  transparent: require('app/assets/images/transparent.png'),
  referralComplete: require('app/assets/images/referral.png'),
  referralBanner: require('app/assets/images/referral_banner.png'),
  invitesBanner: require('app/assets/images/launch-celebration.jpg'),
  logo: require('app/assets/images/logo.png'),
  creditIncentiveBanner: require('app/assets/images/credit_incentive_banner.png'),
  creditRefund: require('app/assets/images/credit_refund.jpg'),
  creditRefundIncentive: require('app/assets/images/credit_refund_incentive.jpeg'),
  helpSize: require('app/assets/images/help_size.png'),
} as const
