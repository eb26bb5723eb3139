/**
 * Separates the number of referrals from the credit earned by them.
 */
export const referralsTestIDs = {
  shareLinkContainer: 'shareLinkCnt',
  earningsReferralsValue: 'earningsReferralsValue',
  earningsCreditEarnedValue: 'earningsCreditEarnedValue',
}
