/** The identifiers of elements that several screens share. */
export const componentTestIDs = {
  awards: { awardsTitleIcon: 'awardsTitleIcon' },
  plusIcon: { plusIconButton: 'plusIconBtn', plusOutlinedIconButton: 'plusOutlinedIconBtn' },
  accordion: {
    button: 'accordionButton',
    title: 'accordionTitle',
  },
  activitySelector: {
    activitySelectorContainer: 'activitySelectorCnt',
  },
  addOns: {
    addOnContainer: 'addOnCnt',
    addOnCount: 'addOnCount',
    addOnPrice: 'addOnPrice',
    addOnProvidedBy: 'addOnProvidedBy',
    addOnTitle: 'addOnTitle',
  },
  alcoholConsumed: {
    alcoholConsumedValue: 'alcoholConsumedValue',
  },
  appLoader: {
    appLoaderAnimation: 'appLoaderAnimation',
  },
  attendees: {
    numberOfGuestLabel: 'numberOfGuestLbl',
  },
  billingAddress: {
    button: 'billingAddressBtn',
  },
  board: {
    activityDateLocationLabel: 'activityDateLocationLbl',
    boardActivity: 'boardActivity',
    boardActivityDate: 'boardActivityDate',
    boardContainer: 'boardContainer',
    boardInfoContainer: 'boardInfoCnt',
    boardLocation: 'boardLocation',
    boardTitle: 'boardTitle',
  },
  boardsCommentsBottomSheet: {
    commentsDateLabel: 'commentsDateLbl',
  },
  bookingProcessing: {
    bookingProcessingContainer: 'bookingProcessingCnt',
    creditsContainer: 'creditsCnt',
    partNowPartLaterFeeContainer: 'partNowPartLaterFeeCnt',
    salesTaxContainer: 'salesTaxCnt',
  },
  bookingTotal: {
    bookingTotalContainer: 'bookingTotalCnt',
  },
  bottomSheet: {
    bottomSheetBody: 'bottomSheetBodyTxt',
    bottomSheetHeader: 'bottomSheetHeader',
  },
  calendarDateAndTime: {
    applyButton: 'applyBtn',
  },
  cameraIcon: 'cameraIcon',
  clearAllButton: 'clearAllBtn',
  closeIcon: {
    closeIconButton: 'closeIconBtn',
  },
  copyInput: {
    copyInputInput: 'copyInputTxt',
    copyInputShareLinkButton: 'copyInputShareLinkBtn',
  },
  doneCheckMarkIcon: 'doneCheckMarkIcon',
  downloadIcon: 'downloadIcon',
  dravelHostV2Icon: 'dravelHostV2Icon',
  errorSearch: {
    errorSearchAdjustYourFiltersLabel: 'errorSearchAdjustYouFiltersLbl',
    errorSearchContainer: 'errorSearchCnt',
    errorSearchFindingSuggestions: 'errorSearchFindingSuggestionsLbl',
    errorSearchNoListingsFound: 'errorSearchNoListingsFoundLbl',
  },
  favoriteButton: 'favoriteBtn',
  fileIcon: 'fileIcon',
  filledInHeartIcon: 'filledInHeartIcon',
  filterIcon: 'filterIcon',
  forgotPasswordButton: 'logInForgotPasswordBtn',
  galleryPhotoIcon: 'galleryPhotoIcon',
  guestSearchSurveyModal: {
    descriptionLabel: 'descriptionLbl',
    title: 'title',
  },
  hintText: 'hintText',
  hostRulesAcceptanceCheckbox: {
    checkbox: 'checkbox',
  },
  imageLabel: {
    subHTitleLabel: 'subHTitleLbl',
    titleLabel: 'titleLbl',
  },
  input: {
    inputContainer: 'inputCnt',
    leftIconLabel: 'leftIconLbl',
    remainingLettersLabel: 'remainingLettersLbl',
  },
  inviteTimePicker: {
    dateTimeSheet: 'dateTimeSheet',
  },
  listing: {
    listingCancellationPolicy: 'listingCancellationPolicy',
    listingCategoryAdditionalInformation: 'listingCategoryAdditionalInformation',
    listingCategoryContainer: 'listingCategoryCnt',
    listingCategoryDescription: 'listingCategoryDescription',
    listingCategoryItem: 'listingCategoryItem',
    listingCategoryItemLabel: 'listingCategoryItemLbl',
    listingCategoryItemQuantity: 'listingCategoryItemQuantity',
    listingCategoryItemQuantityContainer: 'listingCategoryItemQuantityCnt',
    listingCategoryItemTooltip: 'listingCategoryItemTooltip',
    listingCategoryItems: 'listingCategoryItems',
    listingCategorySubtitle: 'listingCategorySubtitle',
    listingCleaningCategory: 'listingCleaningCategory',
    listingOpHours: 'listingOpHours',
  },
  listingBottomSheetDetails: {
    arrowRightIconButton: 'arrowRightIconBtn',
    dateTimeExtendDayButton: 'dateTimeExtendDayBtn',
    dateTimesContainer: 'dateTimesCnt',
  },
  listingCard: {
    listingCaptionDetails: 'listinCaptionDetails',
    listingCardContainer: 'listingCardCnt',
    listingRating: 'listingRating',
    listingTitle: 'listingTitle',
    shareListingButton: 'shareListingBtn',
  },
  listingPriceModal: {
    closeButton: 'closeBtn',
  },
  mandatoryUpdateModal: {
    container: 'mandatoryUpdateCntr',
    title: 'mandatoryUpdateTtl',
    updateButton: 'mandatoryUpdateButton',
  },
  mapButton: 'mapBtn',
  mapContainer: 'mapCntr',
  menuAction: {
    threeDotsButton: 'threeDotsBtn',
  },
  noContent: {
    noContentLabel: 'noContentLbl',
  },
  notFilledInHeartIcon: 'notFilledInHeartIcon',
  pauseIcon: 'pauseIcon',
  photoIcon: 'photoIcon',
  playIcon: 'playIcon',
  processingBottomSheet: {
    learnMoreBtn: 'learnMoreBtn',
  },
  radioButton: 'radioBtn',
  rangeSliderPicker: {
    rangeSliderMaxValue: 'rangeSliderMaxValueLbl',
    rangeSliderMinValue: 'rangeSliderMinValueLbl',
  },
  rating: {
    ratingReviewsAmount: 'ratingReviewsAmount',
    ratingStarContainer: 'ratingStarCnt',
    ratingStarsContainer: 'ratingStarsCnt',
  },
  retryIcon: 'retryIcon',
  rules: {
    ruleRowContainer: 'ruleRowCnt',
  },
  saveAddButton: 'saveAddBtn',
  sectionContainerTitle: 'sectionContainerTitle',
  selectionItem: 'selectionItem',
  shareButton: 'shareBtn',
  showAllButton: 'showAllBtn',
  singularTimePicker: {
    android: {
      picker: 'androidSingularTimePicker',
    },
    ios: {
      dismissal: 'iosTimePickerDismissal',
      display: 'iosTimePickerDisplay',
      selection: 'iosTimePickerSelection',
    },
  },
  skipButton: 'skipBtn',
  spaceRental: {
    spaceRentalContainer: 'spaceRentalCnt',
    spaceRentalDiscountLabel: 'spaceRentalDiscountLbl',
    spaceRentalDiscountValueLabel: 'spaceRentalDiscountValueLbl',
    spaceRentalModalBodyText: 'spaceRentalModalBodyText',
    spaceRentalModalTitle: 'spaceRentalModalTitle',
    spaceRentalPriceDescription: 'spaceRentalPriceDescription',
    spaceRentalTooltip: 'spaceRentalTooltip',
    spaceRentalTotalPrice: 'spaceRentalTotalPrice',
  },
  spaceRentalCosts: {
    gratuityPercentageInput: 'gratuityPercentageTxt',
    prepaidMenuTotalInput: 'prepaidMenuTotalTxt',
    spaceRentalSubtotalInput: 'spaceRentalSubtotalTxt',
  },
  submitButton: 'submitBtn',
  switcher: {
    switchedOff: 'switchedOff',
    switchedOn: 'switchedOn',
  },
  toast: {
    button: 'toastBtn',
    container: 'toastCnt',
    subtitle: 'toastSubtitle',
    title: 'toastTitle',
  },
  videoIcon: 'videoIcon',
  yesNo: {
    noButton: 'noBtn',
    yesButton: 'yesBtn',
    yesNoContainer: 'yesNoCnt',
  },
}
