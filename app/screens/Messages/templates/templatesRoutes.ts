/*
 * Registers the list of templates and the form, both with the same presets. The navigator's header
 * is hidden because each screen draws its own heading and close button.
 */
import { lazyScreen } from 'app/navigation/lazyScreen'
import {
  defaultScreenOptions,
  headerHidden,
  modalSlide,
  overlay,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const options = [defaultScreenOptions, headerHidden, modalSlide, overlay]

/** A host's message templates. They open above the conversation. */
export const templatesRoutes = {
  MessageTemplatesScreen: {
    getComponent: lazyScreen('MessageTemplatesScreen'),
    options,
  },
  CreateMessageTemplateScreen: {
    getComponent: lazyScreen('CreateMessageTemplateScreen'),
    options,
  },
} satisfies ScreenRoutes
