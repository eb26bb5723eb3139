/**
 * Names the containers for food and cooking rules, kitchen kinds and tableware. All values end in
 * `Cnt`, so they point at whole sections and not at the controls inside.
 */
export const foodAndBeverageTestIDs = {
  rulesForFoodAndBeverageContainer: 'rulesForFoodAndBeverageCnt',
  rulesForCookingContainer: 'rulesForCookingCnt',
  fullKitchenContainer: 'fullKitchenCnt',
  commercialKitchenContainer: 'commercialKitchenCnt',
  kitchenetteContainer: 'kitchenetteCnt',
  mealPrepAreaContainer: 'mealPrepAreaCnt',
  placeSettingsContainer: 'placeSettingsCnt',
  servingUtensilsContainer: 'servingUtensilsCnt',
  cupsContainer: 'cupsCnt',
  wineGlassesContainer: 'wineGlassesCnt',
}
