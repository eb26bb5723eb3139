/**
 * Labels the notification switches, the banner for enabling them and the blocker for account
 * activity.
 */
export const notificationCenterTestIDs = {
  enableBanner: 'enableBanner',
  enableLink: 'enableLnk',
  accountActivitySwitch: 'accountActivitySwtch',
  alertsSwitch: 'alertsSwtch',
  offersSwitch: 'offersSwtch',
  accountActivityBlocker: 'accountActivityBlckr',
}
