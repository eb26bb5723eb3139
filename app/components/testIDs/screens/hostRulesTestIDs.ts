/**
 * Identifies the host rules, the event policy title and the accepting button.
 */
export const hostRulesTestIDs = {
  hostRulesContainer: 'hostRulesCntr',
  hostRulesTitle: 'hostRulesTitle',
  eventPolicyTitle: 'eventPolicyTitle',
  acceptAndContinueButton: 'acceptAndContinueBtn',
}
