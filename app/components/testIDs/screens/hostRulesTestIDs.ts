export const hostRulesTestIDs = {
  acceptAndContinueButton: 'acceptAndContinueBtn',
  eventPolicyTitle: 'eventPolicyTitle',
  hostRulesTitle: 'hostRulesTitle',
}
