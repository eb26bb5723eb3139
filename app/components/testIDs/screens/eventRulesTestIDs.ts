export const eventRulesTestIDs = {
  glitterAllowedSwitcher: 'glitterAllowedSwtch',
  hiredSecurityRequiredSwitcher: 'hiredSecurityRequiredSwtch',
  openFlamesAllowedSwitcher: 'openFlamesAllowedSwtch',
  otherEventRulesSwitcher: 'otherEventRulesSwtch',
  petsAllowedSwitcher: 'petsAllowedSwtch',
  smokingAllowedSwitcher: 'smokingAllowedSwtch',
  tickedEventsAllowedSwitcher: 'tickedEventsAllowedSwtch',
}
