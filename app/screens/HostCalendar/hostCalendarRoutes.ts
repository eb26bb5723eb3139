import {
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
  transparent,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const plainHeader = [defaults, header, flatHeader, emptyTitle]
const ownHeader = [headerHidden, modalSlide, { cardOverlayEnabled: false }]

export const hostCalendarRoutes = {
  BlockTimeDateTimeScreen: { options: [defaults, modalSlide, overlay] },
  ConfirmAvailabilityScreen: {
    options: [
      header,
      emptyTitle,
      minimalBack,
      modalSlide,
      noSwipe,
      flatHeader,
      transparent,
      noLeftButton,
    ],
  },

  HostCalendarScreen: { options: [...plainHeader, noLeftButton] },
  BlockTimeScreen: {
    options: [...plainHeader, closeBack, modalSlide, { cardOverlayEnabled: false }],
  },
  EventListScreen: { options: [...plainHeader, closeBack, modalSlide, overlay] },
  BufferTimeScreen: { options: ownHeader },
  ConnectCalScreen: { options: ownHeader },
  SyncCalScreen: { options: ownHeader },
  ImportICalScreen: { options: ownHeader },
  SyncedCalScreen: { options: ownHeader },
} satisfies ScreenRoutes
