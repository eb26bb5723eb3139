// @ts-expect-error The browser build comes without types.
import { focusProps } from 'react-native-web/dist/modules/forwardedProps'

// A list keeps the row that has the focus, and those around it, however far it is scrolled. It hears of
// the focus by this event only, which the browser build would not hand on: the row went, and the focus too.
Object.assign(focusProps, { onFocusCapture: true })
