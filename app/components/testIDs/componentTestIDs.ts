import { boardComponentTestIDs } from './components/boardComponentTestIDs'
import { bookingComponentTestIDs } from './components/bookingComponentTestIDs'
import { controlComponentTestIDs } from './components/controlComponentTestIDs'
import { listingComponentTestIDs } from './components/listingComponentTestIDs'
import { messageComponentTestIDs } from './components/messageComponentTestIDs'
import { paymentComponentTestIDs } from './components/paymentComponentTestIDs'

/** The identifiers of elements that several screens share. */
export const componentTestIDs = {
  ...boardComponentTestIDs,
  ...bookingComponentTestIDs,
  ...controlComponentTestIDs,
  ...listingComponentTestIDs,
  ...messageComponentTestIDs,
  ...paymentComponentTestIDs,
  forgotPasswordButton: 'logInForgotPasswordBtn',
  shareButton: 'shareBtn',
  favoriteButton: 'favoriteBtn',
  filterIcon: 'filterIcon',
  filledInHeartIcon: 'filledInHeartIcon',
  dravelHostV2Icon: 'dravelHostV2Icon',
  notFilledInHeartIcon: 'notFilledInHeartIcon',
  fileIcon: 'fileIcon',
  videoIcon: 'videoIcon',
  retryIcon: 'retryIcon',
  galleryPhotoIcon: 'galleryPhotoIcon',
  pauseIcon: 'pauseIcon',
  playIcon: 'playIcon',
  photoIcon: 'photoIcon',
  cameraIcon: 'cameraIcon',
  downloadIcon: 'downloadIcon',
  skipButton: 'skipBtn',
  clearAllButton: 'cleanAllBtn',
  saveAddButton: 'saveAddBtn',
  submitButton: 'submitBtn',
  selectionItem: 'selectionItem',
  mapContainer: 'mapCntr',
  mapButton: 'mapBtn',
  showAllButton: 'showAllBtn',
  hintText: 'hintTxt',
  sectionContainerTitle: 'sectionContainerTitle',
  radioButton: 'radioBnt',
  doneCheckMarkIcon: 'doneCheckMarkIcon',
}
