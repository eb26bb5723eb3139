/** A booking: its dates, guests, rules, add-ons and calendar. */
export const bookingComponentTestIDs = {
  dateAndTimeItem: {
    dateTimeContainer: 'dateTimeCnt',
    dateLabel: 'dateLbl',
    timeLabel: 'timeLbl',
    deleteButton: 'deleteBtn',
  },
  attendees: {
    numberOfGuestLabel: 'numberOfGuestLbl',
    attendeesRangeContainer: 'attendeesRangeCnt',
    attendeesRangeLabel: 'attendeesRangeLbl',
    attendeesRangePriceLabel: 'attendeesRangePriceLbl',
  },
  alcoholConsumed: {
    alcoholConsumedValue: 'alcoholConsumedValueLbl',
  },
  cancellationPolicy: {
    cancellationPolicyValueLabel: 'cancellationPolicyValueLbl',
    cancellationPolicyLearnMoreButton: 'cancellationPolicyLearnMoreBtn',
    cancellationPolicyModalTitle: 'cancellationPolicyModalTlt',
    cancellationPolicyModalCancelName: 'cancellationPolicyModalCancelName',
    cancellationPolicyModalText: 'cancellationPolicyModalTxt',
  },
  hostRulesAcceptanceCheckbox: {
    checkbox: 'hostRulesAcceptanceCheckbox',
  },
  rules: {
    ruleRowContainer: 'ruleRowCnt',
  },
  addOnsItem: {
    addOnsItemContainer: 'addOnsItemCnt',
    addOnsItemImage: 'addOnsItemImg',
    addOnsItemNameLabel: 'addOnsItemNameLbl',
    addOnsItemDescriptionLabel: 'addOnsItemDescriptionLbl',
    addOnsItemPriceLabel: 'addOnsItemPriceLbl',
    feesButton: 'feesBtn',
    maxCountLabel: 'maxCountLbl',
    decreaseAddOnItemAmountButton: 'decreaseAddOnItemAmountBtn',
    addOnItemAmountLabel: 'addOnItemAmountLbl',
    increaseAddOnItemAmountButton: 'increaseAddOnItemAmountBtn',
  },
  bookingInvite: {
    menu: {
      editInviteButton: 'editInviteBtn',
      viewGuestListButton: 'viewGuestListBtn',
      shareInviteLinkButton: 'shareInviteLinkBtn',
    },
  },
  inviteTimePicker: {
    dateTimeSheet: 'dateTimeSht',
    startTimePicker: 'startTimePicker',
    endTimePicker: 'endTimePicker',
    submitTimeButton: 'submitDateTimeBtn',
  },
  calendarDateAndTime: {
    applyButton: 'applyBtn',
    dateTimeSheet: 'dateTimeSht',
    spaceIsUnavailableLabel: 'spaceIsUnavailableLbl',
    spaceIsAvailableLabel: 'spaceIsAvailableLbl',
    startTimePicker: 'startTimePckr',
    endTimePicker: 'endTimePckr',
    submitDateTimeButton: 'submitDateTimeBtn',
  },
  hostCalendar: {
    menu: {
      blockTimeButton: 'blockTimeBtn',
      bufferTimeButton: 'bufferTimeBtn',
      calendarSyncButton: 'calendarSyncBtn',
    },
    spaceList: {
      spacesBottomSheetList: 'spacesBottomSheetList',
    },
    spaceSelector: {
      selectButton: 'selectBtn',
      spaceContainer: 'spaceCnt',
      spaceTitleLabel: 'spaceTitleLbl',
      spaceStreetAddressLabel: 'spaceStreetAddressLbl',
    },
    nux: {
      syncButton: 'syncBtn',
      tooltipCloseButton: 'tooltipCloseBtn',
    },
  },
}
