/*
 * Describes the board screens as route tables for three places: above the tabs, in the stacks of
 * the tabs and in the Boards tab. Shared pieces hold a screen's loader and record parameter, and
 * the tables add options where these depend on the place, so one screen can open differently in
 * each. The form screens are spread into all three tables unchanged, so an edit to them takes
 * effect everywhere.
 */
import { lazyButton, lazyScreen } from 'app/navigation/lazyScreen'
import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  fade,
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
import { BoardFormBackButton } from './form/BoardFormBackButton'

/**
 * A new board has no externalId yet, so CreateBoardScreen names 'form' instead.
 */
const recordParam = 'externalId'

const form = [defaults, header, flatHeader, emptyTitle, overlay, modalSlide]
const sheet = [...form, headerHidden, overlay, transparent]
/**
 * Unlike sheet, this leaves the animation out, so that each route picks its own: modalSlide for
 * collaborators, fade for sharing.
 */
const overRoot = [headerHidden, overlay, transparent]

const closeForm = leftButton(() => BoardFormBackButton)
/**
 * Creating and editing share this button; the edit route sets itself apart by passing isCreate as
 * false.
 */
const getFormButton = lazyButton('BoardFormButton')

/** The forms, and the screens that edit their fields, in the same stack. */
const forms = {
  CreateBoardScreen: {
    recordParam: 'form',
    getComponent: lazyScreen('CreateBoardScreen'),
    options: [...form, closeForm, rightButton(getFormButton)],
  },
  EditBoardScreen: {
    recordParam,
    getComponent: lazyScreen('EditBoardScreen'),
    options: [...form, closeForm, rightButton(getFormButton, { isCreate: false })],
  },
  AddActivityScreen: {
    recordParam,
    getComponent: lazyScreen('AddActivityScreen'),
    options: form,
  },
  AddActivityDateScreen: {
    recordParam,
    getComponent: lazyScreen('AddActivityDateScreen'),
    options: [...form, title('date_time.navigation_header.title'), closeBack, headerShadow],
  },
  AddDescriptionScreen: {
    recordParam,
    getComponent: lazyScreen('AddDescriptionScreen'),
    options: form,
  },
  AddLocationScreen: {
    recordParam,
    getComponent: lazyScreen('AddLocationScreen'),
    options: form,
  },
} satisfies ScreenRoutes

const board = {
  recordParam,
  getComponent: lazyScreen('BoardScreen'),
  options: [defaults],
}

/**
 * Has no recordParam, as the list is not tied to one board.
 */
const boards = {
  getComponent: lazyScreen('BoardsScreen'),
  options: [defaults],
}

/**
 * Has no options of its own because they depend on the table: overRoot with modalSlide above the
 * tabs, sheet inside them.
 */
const viewCollaborators = {
  recordParam,
  getComponent: lazyScreen('ViewCollaboratorsScreen'),
}
const shareBoard = {
  recordParam,
  getComponent: lazyScreen('ShareBoardScreen'),
}
const addCollaborators = {
  recordParam,
  getComponent: lazyScreen('AddCollaborators'),
}
/**
 * The root and Boards tab tables append transparent to this, while boardsRoutes uses it as it is.
 */
const invite = [...form, closeBack, rightButton(lazyButton('AddCollaboratorsSaveButton'))]

/** Above the tabs: boards that a link has opened, and forms that are opened outside a tab. */
export const boardsRootRoutes = {
  DeepLinkBoardScreen: { ...board, initialParams: { fromSearch: false } },
  DeepLinkBoardsScreen: { ...boards, initialParams: { fromSearch: false } },
  ViewCollaboratorsScreen: { ...viewCollaborators, options: [...overRoot, modalSlide] },
  ShareBoardScreen: { ...shareBoard, options: [...overRoot, fade] },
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

/** In the Boards tab, the board stays visible below the invitations. */
export const boardsTabRoutes = {
  ...boardsRoutes,
  AddCollaboratorsScreen: { ...addCollaborators, options: [...invite, transparent] },
} satisfies ScreenRoutes
