import { Alert } from 'react-native'
import { okButton, type DialogButton, type DialogOptions } from './dialogButton'

/** Answers with the pressed button's text, or with nothing when the dialog was left. */
export const showDialog = (
  title: string,
  message = '',
  buttons: DialogButton[] = [okButton],
  { cancelable = false }: DialogOptions = {},
) =>
  new Promise<string | undefined>((resolve) => {
    const withAnswer = buttons.map((button) => ({
      ...button,
      onPress: () => {
        button.onPress?.()
        resolve(button.text)
      },
    }))
    Alert.alert(title, message, withAnswer, { cancelable, onDismiss: () => resolve(undefined) })
  })

/** The system draws its dialogs itself. */
export const DialogHost = () => null
