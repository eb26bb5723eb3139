import { Alert } from 'react-native'
import { okButton, type DialogButton, type DialogOptions } from './dialogButton'

/** Dialogs of an earlier generation ignore their buttons. */
let generation = 0

/** Resolves with the pressed button's text, or with undefined if the dialog is dismissed. */
export const showDialog = (
  title: string,
  message = '',
  buttons: DialogButton[] = [okButton()],
  { cancelable = false }: DialogOptions = {},
) =>
  new Promise<string | undefined>((resolve) => {
    const ownGeneration = generation
    const wrappedButtons = buttons.map((button) => ({
      ...button,
      onPress: () => {
        if (generation > ownGeneration) return resolve(undefined)
        button.onPress?.()
        resolve(button.text)
      },
    }))
    Alert.alert(title, message, wrappedButtons, { cancelable, onDismiss: () => resolve(undefined) })
  })

/** For sign-out: the system's dialogs can't be closed, but their buttons do nothing any more. */
export const ignoreOpenDialogs = () => void generation++

/** The system renders its dialogs itself. */
export const DialogHost = () => null
