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

const filter = [defaults, header, modalSlide, overlay]

export const searchRoutes = {
  FilterScreen: {
    getComponent: () => require('./filters/FilterScreen').FilterScreen,
    options: [...filter, title('navigation.screen_title.filters')],
  },
  KeywordSearchScreen: {
    getComponent: () => require('./filters/KeywordSearchScreen').KeywordSearchScreen,
    options: [...filter, title('navigation.screen_title.filter_by_keyword')],
  },
  SearchDateTimeScreen: {
    getComponent: () => require('./dates/SearchDateTimeScreen').SearchDateTimeScreen,
    options: [defaults, { headerStyle: noShadowHeaderStyle }, modalSlide, overlay],
  },
  ImageToggle: {
    getComponent: () => require('./filters/ImageToggle').ImageToggle,
    options: [defaults, slideFromRight, header, title('image_toggle_screen.labels.title')],
  },

  SearchScreen: {
    getComponent: () => require('./SearchScreen').SearchScreen,
    options: [defaults],
  },
  TypeLocationScreen: {
    getComponent: () => require('./picker/TypeLocationContainer').TypeLocationContainer,
    options: [defaults, title('type_location.field.header_title'), header, flatHeader],
  },
} satisfies ScreenRoutes
