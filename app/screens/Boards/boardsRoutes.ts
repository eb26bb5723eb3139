import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  flatHeader,
  header,
  headerHidden,
  headerShadow,
  leftButton,
  modalSlide,
  overlay,
  rightButton,
  title,
  transparent,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const form = [defaults, header, flatHeader, emptyTitle, overlay, modalSlide]
const sheet = [...form, headerHidden, overlay, transparent]
const rootSheet = [headerHidden, overlay, transparent, modalSlide]

const closeForm = leftButton(() => require('./form/BoardFormBackButton').BoardFormBackButton)
const getFormButton = () => require('./form/BoardFormButton').BoardFormButton

/** The forms, and what sets their details in the same stack. */
const forms = {
  CreateBoardScreen: {
    getComponent: () => require('./form/CreateBoardScreen').CreateBoardScreen,
    options: [...form, closeForm, rightButton(getFormButton)],
  },
  EditBoardScreen: {
    getComponent: () => require('./form/EditBoardScreen').EditBoardScreen,
    options: [...form, closeForm, rightButton(getFormButton, { isCreate: false })],
  },
  AddActivityScreen: {
    getComponent: () => require('./form/AddActivityScreen').AddActivityScreen,
    options: form,
  },
  AddActivityDateScreen: {
    getComponent: () => require('./form/AddActivityDateScreen').AddActivityDateScreen,
    options: [...form, title('date_time.navigation_header.title'), closeBack, headerShadow],
  },
  AddDescriptionScreen: {
    getComponent: () => require('./form/AddDescriptionScreen').AddDescriptionScreen,
    options: form,
  },
  AddLocationScreen: {
    getComponent: () => require('./form/AddLocationScreen').AddLocationScreen,
    options: form,
  },
} satisfies ScreenRoutes

const board = {
  getComponent: () => require('./board/BoardScreen').BoardScreen,
  options: [defaults],
}

const boards = {
  getComponent: () => require('./BoardsScreen').BoardsScreen,
  options: [defaults],
}

const viewCollaborators = {
  getComponent: () => require('./sharing/ViewCollaboratorsScreen').ViewCollaboratorsScreen,
}
const shareBoard = {
  getComponent: () => require('./sharing/ShareBoardScreen').ShareBoardScreen,
}
const addCollaborators = {
  getComponent: () => require('./sharing/AddCollaborators').AddCollaborators,
}
const invite = [
  ...form,
  closeBack,
  rightButton(() => require('./sharing/AddCollaboratorsSaveButton').AddCollaboratorsSaveButton),
]

/** Links open boards above the tabs; the forms open there for whoever starts them outside a tab. */
export const boardsRootRoutes = {
  DeepLinkBoardScreen: { ...board, initialParams: { fromSearch: false } },
  DeepLinkBoardsScreen: { ...boards, initialParams: { fromSearch: false } },
  ViewCollaboratorsScreen: { ...viewCollaborators, options: rootSheet },
  ShareBoardScreen: { ...shareBoard, options: rootSheet },
  ...forms,
  AddCollaboratorsScreen: { ...addCollaborators, options: [...invite, transparent] },
} satisfies ScreenRoutes

/** In the stacks of the tabs. */
export const boardsRoutes = {
  BoardsScreen: boards,
  BoardScreen: board,
  ViewCollaboratorsScreen: { ...viewCollaborators, options: sheet },
  ShareBoardScreen: { ...shareBoard, options: sheet },
  ...forms,
  AddCollaboratorsScreen: { ...addCollaborators, options: invite },
} satisfies ScreenRoutes

/** The Boards tab keeps the board visible below. */
export const boardsTabRoutes = {
  ...boardsRoutes,
  AddCollaboratorsScreen: { ...addCollaborators, options: [...invite, transparent] },
} satisfies ScreenRoutes
