import {
  clearHeader,
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  flatHeader,
  header,
  headerHidden,
  minimalBack,
  modalSlide,
  noLeftButton,
  noSwipe,
  overlay,
  rightButton,
  transparent,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const plainHeader = [defaults, header, flatHeader, emptyTitle]
const ownHeader = [headerHidden, modalSlide, { cardOverlayEnabled: false }]

export const hostCalendarRoutes = {
  BlockTimeDateTimeScreen: {
    getComponent: () => require('./blockTime/BlockTimeDateTimeScreen').BlockTimeDateTimeScreen,
    options: [defaults, modalSlide, overlay],
  },
  ConfirmAvailabilityScreen: {
    getComponent: () =>
      require('./availability/ConfirmAvailabilityScreen').ConfirmAvailabilityScreen,

    options: [
      header,
      emptyTitle,
      minimalBack,
      modalSlide,
      noSwipe,
      flatHeader,
      transparent,
      noLeftButton,
      rightButton(
        () =>
          require('./availability/ConfirmAvailabilityCloseButton').ConfirmAvailabilityCloseButton,
      ),
    ],
  },

  HostCalendarScreen: {
    getComponent: () => require('./calendar/HostCalendarScreen').HostCalendarScreen,
    options: [
      ...plainHeader,
      clearHeader,
      noLeftButton,
      rightButton(() => require('./calendar/HostCalendarHeaderRight').HostCalendarHeaderRight),
    ],
  },
  BlockTimeScreen: {
    getComponent: () => require('./blockTime/BlockTimeScreen').BlockTimeScreen,

    options: [
      ...plainHeader,
      closeBack,
      modalSlide,
      { cardOverlayEnabled: false },
      rightButton(() => require('./blockTime/HeaderSaveButton').HeaderSaveButton),
    ],
  },
  EventListScreen: {
    getComponent: () => require('./dayEvents/EventListScreen').EventListScreen,
    options: [...plainHeader, closeBack, modalSlide, overlay],
  },
  BufferTimeScreen: {
    getComponent: () => require('./bufferTime/BufferTimeScreen').BufferTimeScreen,
    options: ownHeader,
  },
  ConnectCalScreen: {
    getComponent: () => require('./sync/ConnectCalScreen').ConnectCalScreen,
    options: ownHeader,
  },
  SyncCalScreen: {
    getComponent: () => require('./sync/SyncCalScreen').SyncCalScreen,
    options: ownHeader,
  },
  ImportICalScreen: {
    getComponent: () => require('./sync/ImportICalScreen').ImportICalScreen,
    options: ownHeader,
  },
  SyncedCalScreen: {
    getComponent: () => require('./sync/SyncedCalScreen').SyncedCalScreen,
    options: ownHeader,
  },
} satisfies ScreenRoutes
