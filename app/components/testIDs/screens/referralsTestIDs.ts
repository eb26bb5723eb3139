export const referralsTestIDs = {
  earningsCreditEarnedValue: 'earningsCreditEarnedValue',
  earningsReferralsValue: 'earningsReferralsValue',
  shareLinkContainer: 'shareLinkCnt',
}
