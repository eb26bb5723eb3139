/**
 * Groups the host calendar's test IDs by panel, from the space selector and event list to the
 * steps for blocking time, buffering and syncing calendars. Keys are unique within a group, but
 * values are not unique across them: `learnMoreBtn` occurs in `syncedCal`, `bufferTime` and
 * `connectCal`, `backBtn` in the last two, and `syncBtn` in both `tips` and `syncCal`. If two such
 * panels are mounted together, a lookup by the bare value finds more than one element, so tests
 * should first settle which panel is open.
 */
export const hostCalendarTestIDs = {
  calendarList: 'calendarList',
  eventTypesPanel: 'eventTypesPanel',
  headerPlusBtn: 'headerPlusBtn',
  headerMenuBtn: 'headerMenuBtn',
  spaceSelector: {
    selectButton: 'selectBtn',
    container: 'spaceCnt',
    title: 'spaceTitleLbl',
    street: 'spaceStreetAddressLbl',
  },
  menu: {
    blockTimeButton: 'blockTimeBtn',
    bufferTimeButton: 'bufferTimeBtn',
    calendarSyncButton: 'calendarSyncBtn',
  },
  tips: {
    syncButton: 'syncBtn',
    closeButton: 'tooltipCloseBtn',
  },
  blockTime: {
    titleInput: 'titleTxt',
    allDayToggle: 'allDayToggle',
    startDateInput: 'startDateTxt',
    endDateInput: 'endDateTxt',
  },
  eventList: {
    selectedDateTitle: 'selectedDateTitle',
    operatingHoursLabel: 'operatingHoursLbl',
    eventContainer: 'eventCnt',
    eventTimeLabel: 'eventTimeLbl',
    eventSummaryLabel: 'eventSummaryLbl',
    viewEventButton: 'viewEventBtn',
    deleteEventButton: 'deleteEventBtn',
  },
  syncedCal: {
    learnMoreBtn: 'learnMoreBtn',
    disconnectMenu: 'disconnectMenu',
    refreshBtn: 'refreshBtn',
    disconnectMenuItemBtn: 'disconnectMenuItemBtn',
    disconnectPrimaryBtn: 'disconnectPrimaryBtn',
  },
  bufferTime: {
    backBtn: 'backBtn',
    learnMoreBtn: 'learnMoreBtn',
  },
  connectCal: {
    continueBtn: 'continueBtn',
    backBtn: 'backBtn',
    externalSyncCalBtn: 'externalSyncCalBtn',
    externalImportIcalBtn: 'externalImportIcalBtn',
    spacesDropDown: 'spacesDropDown',
    learnMoreBtn: 'learnMoreBtn',
  },
  syncCal: {
    syncBtn: 'syncBtn',
  },
  importICal: {
    nameInput: 'nameTxt',
    urlInput: 'urlTxt',
    doneBtn: 'doneBtn',
  },
}
