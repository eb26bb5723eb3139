import { Alert } from 'react-native'
import { okButton, type DialogButton, type DialogOptions } from './dialogButton'

let droppedQuestions = 0

/** Answers with the pressed button's text, or with nothing when the dialog was left. */
export const showDialog = (
  title: string,
  message = '',
  buttons: DialogButton[] = [okButton()],
  { cancelable = false }: DialogOptions = {},
) =>
  new Promise<string | undefined>((resolve) => {
    const formerlyDropped = droppedQuestions
    const withAnswer = buttons.map((button) => ({
      ...button,
      onPress: () => {
        if (droppedQuestions > formerlyDropped) return resolve(undefined)
        button.onPress?.()
        resolve(button.text)
      },
    }))
    Alert.alert(title, message, withAnswer, { cancelable, onDismiss: () => resolve(undefined) })
  })

/** Whoever was asked has signed out. The system's dialogs stay open, but an answer does nothing. */
export const ignoreOpenDialogs = () => void droppedQuestions++

/** The system draws its dialogs itself. */
export const DialogHost = () => null
