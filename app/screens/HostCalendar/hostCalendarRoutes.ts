/*
 * Maps each calendar screen to a component that is loaded lazily and to the presets for its header
 * and transition. The two lists at the top hold the presets that several screens have in common.
 */
import { lazyButton, lazyScreen } from 'app/navigation/lazyScreen'
import {
  transparentHeader,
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

/**
 * Spread into the options of a screen, which then adds its own presets, such as the back button.
 */
const plainHeader = [defaults, header, flatHeader, emptyTitle]
/**
 * Used as it is by five screens, which therefore share one array: a change here reaches all of
 * them, and a screen with other needs has to copy it first.
 */
const ownHeader = [headerHidden, modalSlide, { cardOverlayEnabled: false }]

/**
 * Each key equals the name given to `lazyScreen` and a key of `HostCalendarParams`, so a renamed
 * screen has to change in all three places. `satisfies` checks the shape but keeps the exact keys
 * in the type.
 */
export const hostCalendarRoutes = {
  BlockTimeDateTimeScreen: {
    getComponent: lazyScreen('BlockTimeDateTimeScreen'),
    options: [defaults, modalSlide, overlay],
  },
  ConfirmAvailabilityScreen: {
    getComponent: lazyScreen('ConfirmAvailabilityScreen'),
    options: [
      header,
      emptyTitle,
      minimalBack,
      modalSlide,
      noSwipe,
      flatHeader,
      transparent,
      noLeftButton,
      rightButton(lazyButton('ConfirmAvailabilityCloseButton')),
    ],
  },

  HostCalendarScreen: {
    getComponent: lazyScreen('HostCalendarScreen'),
    options: [
      ...plainHeader,
      transparentHeader,
      noLeftButton,
      rightButton(lazyButton('HostCalendarHeaderRight')),
    ],
  },
  BlockTimeScreen: {
    getComponent: lazyScreen('BlockTimeScreen'),
    options: [...plainHeader, closeBack, modalSlide, { cardOverlayEnabled: false }],
  },
  EventListScreen: {
    getComponent: lazyScreen('EventListScreen'),
    options: [...plainHeader, closeBack, modalSlide, overlay],
  },
  BufferTimeScreen: {
    getComponent: lazyScreen('BufferTimeScreen'),
    options: ownHeader,
  },
  ConnectCalScreen: {
    getComponent: lazyScreen('ConnectCalScreen'),
    options: ownHeader,
  },
  SyncCalScreen: {
    getComponent: lazyScreen('SyncCalScreen'),
    options: ownHeader,
  },
  ImportICalScreen: {
    getComponent: lazyScreen('ImportICalScreen'),
    options: ownHeader,
  },
  SyncedCalScreen: {
    getComponent: lazyScreen('SyncedCalScreen'),
    options: ownHeader,
  },
} satisfies ScreenRoutes
