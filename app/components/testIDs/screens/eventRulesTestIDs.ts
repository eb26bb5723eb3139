/**
 * Marks the event rules of a space. The two kinds of hours are containers ending in `Cnt`, while
 * the yes-or-no rules are switchers ending in `Swtch`.
 */
export const eventRulesTestIDs = {
  quietHoursContainer: 'quietHoursCnt',
  flexibleHoursContainer: 'flexibleHoursCnt',
  glitterAllowedSwitcher: 'glitterAllowedSwtch',
  hiredSecurityRequiredSwitcher: 'hiredSecurityRequiredSwtch',
  openFlamesAllowedSwitcher: 'openFlamesAllowedSwtch',
  petsAllowedSwitcher: 'petsAllowedSwtch',
  smokingAllowedSwitcher: 'smokingAllowedSwtch',
  tickedEventsAllowedSwitcher: 'tickedEventsAllowedSwtch',
  otherEventRulesSwitcher: 'otherEventRulesSwtch',
}
