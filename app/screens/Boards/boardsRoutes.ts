import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  flatHeader,
  header,
  headerHidden,
  headerShadow,
  modalSlide,
  overlay,
  title,
  transparent,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const form = [defaults, header, flatHeader, emptyTitle, overlay, modalSlide]
const sheet = [...form, headerHidden, overlay, transparent]

const boards = {
  getComponent: () => require('./BoardsScreen').BoardsScreen,
  options: [defaults],
}

/** Links open boards above the tabs; the forms open there for whoever starts them outside a tab. */
export const boardsRootRoutes = {
  DeepLinkBoardScreen: { options: [defaults], initialParams: { fromSearch: false } },
  DeepLinkBoardsScreen: { ...boards, initialParams: { fromSearch: false } },
  ViewCollaboratorsScreen: { options: [headerHidden, overlay, transparent, modalSlide] },
  ShareBoardScreen: { options: [headerHidden, overlay, transparent] },
  CreateBoardScreen: { options: [...form, closeBack] },
  EditBoardScreen: { options: [...form, closeBack] },
  AddCollaboratorsScreen: { options: [...form, closeBack, transparent] },
} satisfies ScreenRoutes

/** In the stacks of the tabs. */
export const boardsRoutes = {
  BoardsScreen: boards,
  BoardScreen: { options: [defaults] },
  CreateBoardScreen: { options: [...form, closeBack] },
  ViewCollaboratorsScreen: { options: sheet },
  ShareBoardScreen: { options: sheet },
  EditBoardScreen: { options: [...form, closeBack] },
  AddActivityScreen: { options: form },
  AddActivityDateScreen: {
    options: [...form, title('date_time.navigation_header.title'), closeBack, headerShadow],
  },
  AddDescriptionScreen: { options: form },
  AddLocationScreen: { options: form },
  AddCollaboratorsScreen: { options: [...form, closeBack] },
} satisfies ScreenRoutes

/** The Boards tab keeps the board visible below. */
export const boardsTabRoutes = {
  ...boardsRoutes,
  AddCollaboratorsScreen: { options: [...form, closeBack, transparent] },
} satisfies ScreenRoutes
