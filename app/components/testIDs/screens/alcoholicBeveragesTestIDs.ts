/**
 * Marks the alcohol rule containers and switchers. The switcher values keep the full word
 * `Switcher`, unlike the shortened `Swtch` in the event rules table.
 */
export const alcoholicBeveragesTestIDs = {
  rulesForGuestsAndAlcoholContainer: 'rulesForGuestsAndAlcoholCnt',
  alcoholThatGuestsAreAllowToBringContainer: 'alcoholThatGuestsAreAllowToBringCnt',
  licensedOnlySwitcher: 'licensedOnlySwitcher',
  allPurchaseOnSiteSwitcher: 'allPurchaseOnSiteSwitcher',
  beerWineOnSiteSwitcher: 'beerWineOnSiteSwitcher',
  otherSwitcher: 'otherSwitcher',
}
