import { Alert, AppState } from 'react-native'
import { isAppActive, onAppActive } from 'app/platform/device/appState'
import { okButton, type DialogButton, type DialogOptions } from './dialogButton'

/** Dialogs of an earlier generation ignore their buttons. */
let generation = 0

/** Dialogs that wait until the user is back. They open one after the other: Android would replace an open one. */
const waiting: (() => Promise<void>)[] = []

function openNext() {
  if (isAppActive()) void waiting.shift()?.().then(openNext)
}
// At each return, even if one is still open: Android may have lost that.
onAppActive(openNext)

/** Resolves with the pressed button's text, or with undefined if the dialog is dismissed. */
export function showDialog(
  title: string,
  message = '',
  buttons: DialogButton[] = [okButton()],
  { cancelable = false }: DialogOptions = {},
) {
  const ownGeneration = generation
  const open = () =>
    new Promise<string | undefined>((resolve) => {
      if (generation > ownGeneration) return resolve(undefined)
      const wrappedButtons = buttons.map((button) => ({
        ...button,
        onPress: () => {
          if (generation > ownGeneration) return resolve(undefined)
          button.onPress?.()
          resolve(button.text)
        },
      }))
      const onDismiss = () => resolve(undefined)
      Alert.alert(title, message, wrappedButtons, { cancelable, onDismiss })
    })
  // Android never shows a dialog that is opened while the user is in another app.
  if (AppState.currentState !== 'background') return open()
  return new Promise<string | undefined>((resolve) => {
    waiting.push(() => open().then(resolve))
  })
}

/** For sign-out: the system's dialogs can't be closed, but their buttons do nothing any more. */
export const ignoreOpenDialogs = () => void generation++

/** The system renders its dialogs itself. */
export const DialogHost = () => null
