export const alcoholicBeveragesTestIDs = {
  allPurchaseOnSiteSwitcher: 'allPurchaseOnSiteSwtch',
  beerWineOnSiteSwitcher: 'beerWineOnSiteSwtch',
  licensedOnlySwitcher: 'licensedOnlySwtch',
  otherSwitcher: 'otherSwtch',
}
