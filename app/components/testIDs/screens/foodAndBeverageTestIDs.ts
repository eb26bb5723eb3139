export const foodAndBeverageTestIDs = {
  commercialKitchenContainer: 'commercialKitchenCnt',
  cupsContainer: 'cupsCnt',
  fullKitchenContainer: 'fullKitchenCnt',
  kitchenetteContainer: 'kitchenetteCnt',
  mealPrepAreaContainer: 'mealPrepAreaCnt',
  placeSettingsContainer: 'placeSettingsCnt',
  servingUtensilsContainer: 'servingUtensilsCnt',
  wineGlassesContainer: 'wineGlassesCnt',
}
