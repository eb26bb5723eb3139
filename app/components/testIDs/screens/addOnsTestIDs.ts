/**
 * Covers the add-ons list, its total and the fee sheet, whose labels sit in their own group
 * because they describe a single add-on.
 */
export const addOnsTestIDs = {
  nextButton: 'nextBtn',
  totalLabel: 'totalLbl',
  categoriesListContainer: 'categoriesListCnt',
  categoriesListBtn: 'categoriesListBtn',
  feesBottomSheet: {
    addOnNameLabel: 'addOnNameLbl',
    chargeTypeLabel: 'chargeTypeLbl',
    chargeCostDisplayLabel: 'chargeCostDisplayLbl',
  },
}
