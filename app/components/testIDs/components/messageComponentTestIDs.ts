/** Messages, notices, toasts and sheets. */
export const messageComponentTestIDs = {
  message: {
    messageContentContainer: 'messageContentCnt',
    senderNameLabel: 'senderNameLbl',
    timeMessageSentLabel: 'timeMessageSentLbl',
    messageValueLabel: 'messageValueLbl',
  },
  systemMessage: {
    systemMessageValueLabel: 'systemMessageValueLbl',
  },
  complexMessage: {
    complexMessageTextContainer: 'complexMessageTextCnt',
  },
  maintenanceError: {
    container: 'maintenanceErrorCntr',
    label: 'maintenanceErrorLbl',
  },
  attachmentPickerMenu: {
    photoGalleryButton: 'photoGalleryBtn',
    cameraButton: 'cameraBtn',
    filesButton: 'filesBtn',
    messageTemplatesButton: 'messageTemplatesBtn',
    deleteTemplateButton: 'deleteTemplateBtn',
  },
  eventFaqReminderModal: {
    eventFaqReminderTitle: 'eventFaqReminderTitle',
    eventFaqReminderButton: 'eventFaqReminderBtn',
  },
  guestSearchSurveyModal: {
    title: 'guestSearchSurveyTitle',
    descriptionLabel: 'guestSearchSurveyDescriptionLbl',
  },
  mandatoryUpdateModal: {
    container: 'mandatoryUpdateCntr',
    title: 'mandatoryUpdateTtl',
    updateButton: 'mandatoryUpdateButton',
  },
  appLoader: {
    appLoaderAnimation: 'appLoaderAnimation',
  },
  toast: {
    container: 'toastCnt',
    title: 'toastTitle',
    subtitle: 'toastSubtitle',
    button: 'toastBtn',
  },
  bottomSheet: {
    bottomSheetHeader: 'bottomSheetHeader',
    bottomSheetBody: 'bottomSheetBodyTxt',
  },
}
