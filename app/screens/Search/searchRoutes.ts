/*
 * Maps the route names of the search flow to screens that `lazyScreen` loads, each with a list of
 * header and transition presets. `satisfies` checks the entries but keeps their exact keys in the
 * type.
 */
import { lazyScreen } from 'app/navigation/lazyScreen'
import {
  defaultScreenOptions as defaults,
  flatHeader,
  header,
  modalSlide,
  noShadowHeaderStyle,
  overlay,
  slideFromRight,
  title,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

/**
 * Shared by the two filter modals. `SearchDateTimeScreen` spells out its own list because it takes
 * a header style in place of `header`.
 */
const filter = [defaults, header, modalSlide, overlay]

/**
 * A key need not match the loaded name: `TypeLocationScreen` loads `TypeLocationContainer`.
 */
export const searchRoutes = {
  FilterScreen: {
    getComponent: lazyScreen('FilterScreen'),
    options: [...filter, title('navigation.screen_title.filters')],
  },
  KeywordSearchScreen: {
    getComponent: lazyScreen('KeywordSearchScreen'),
    options: [...filter, title('navigation.screen_title.filter_by_keyword')],
  },
  SearchDateTimeScreen: {
    getComponent: lazyScreen('SearchDateTimeScreen'),
    options: [defaults, { headerStyle: noShadowHeaderStyle }, modalSlide, overlay],
  },
  ImageToggle: {
    getComponent: lazyScreen('ImageToggle'),
    options: [defaults, slideFromRight, header, title('image_toggle_screen.labels.title')],
  },

  SearchScreen: {
    getComponent: lazyScreen('SearchScreen'),
    options: [defaults],
  },
  TypeLocationScreen: {
    getComponent: lazyScreen('TypeLocationContainer'),
    options: [defaults, title('type_location.field.header_title'), header, flatHeader],
  },
} satisfies ScreenRoutes
