/** Fields, buttons and other controls. */
export const controlComponentTestIDs = {
  accordion: {
    button: 'accordionButton',
    title: 'accordionTitle',
  },
  tabs: {
    tabsContainer: 'tabsCnt',
    tabItem: 'tabItem',
    tabItemInSelected: 'tabItemInSelected',
    tabItemIsNotSelected: 'tabItemIsNotSelected',
  },
  imageLabel: {
    image: 'imageLabelImg',
    titleLabel: 'titleLbl',
    subHTitleLabel: 'subHTitleLbl',
  },
  profileImage: {
    profileImageContainer: 'profileImageCnt',
    profileImage: 'profileImg',
    profileNameLabel: 'profileNameLbl',
    editPhotoButton: 'editPhotoBtn',
  },
  yesNo: {
    yesNoContainer: 'yesNoCnt',
    yesButton: 'yesBtn',
    noButton: 'noBtn',
  },
  input: {
    inputContainer: 'inputCnt',
    leftIconLabel: 'leftIconLbl',
    remainingLettersLabel: 'remainingLettersLbl',
  },
  copyInput: {
    copyInputInput: 'copyInputTxt',
    copyInputShareLinkButton: 'copyInputShareLinkBtn',
  },
  textArea: {
    title: 'textAreaTitle',
    input: 'textAreaTxt',
    errorLabel: 'textAreaErrorLbl',
  },
  noContent: {
    noContentLabel: 'noContentLbl',
  },
  closeIcon: {
    closeIconButton: 'closeIconBtn',
  },
  plusIcon: {
    plusIconButton: 'plusIconBtn',
    plusOutlinedIconButton: 'plusOutlinedIconBtn',
  },
  menuAction: {
    threeDotsButton: 'threeDotsBtn',
  },
  rating: {
    ratingStarsContainer: 'ratingStarsCnt',
    ratingStarContainer: 'ratingStarCnt',
    ratingReviewsAmount: 'ratingReviewsAmount',
  },
  rangeSliderPicker: {
    rangeSliderMinValue: 'rangeSliderMinValueLbl',
    rangeSliderMaxValue: 'rangeSliderMaxValueLbl',
  },
  checkoutBoxList: {
    checkboxListContainer: 'checkboxListCnt',
    checkoutBoxItemCheckBox: 'checkoutBoxItemCheckBox',
    checkBoxItemContainer: 'checkBoxItemCnt',
    checkBoxItemLabel: 'checkBoxItemLbl',
    checkboxItemInput: 'checkboxItemTxt',
    checkboxItemIcon: 'checkboxItemIcon',
    otherTextBox: 'checkboxListOtherTextBox',
  },
  radioButtonList: {
    radioButtonItemContainer: 'radioButtonItemCnt',
    radioButtonItemLabel: 'radioButtonItemLbl',
    radioButtonItemSelected: 'radioButtonItemSelected',
    otherTextBox: 'radioButtonListOtherTextBox',
  },
  switcher: {
    switcherLabel: 'switcherLbl',
    switcherButton: 'switcherBtn',
    switchedOn: 'switchedOn',
    switchedOff: 'switchedOff',
  },
  singularTimePicker: {
    android: {
      picker: 'androidSingularTimePicker',
    },
    ios: {
      dismissal: 'iosTimePickerDismissal',
      selection: 'iosTimePickerSelection',
      display: 'iosTimePickerDisplay',
    },
  },
}
