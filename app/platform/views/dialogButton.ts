import { localized } from 'app/i18n/localized'

export type DialogButton = {
  text: string
  onPress?: () => void
  style?: 'default' | 'cancel' | 'destructive'
}

export type DialogOptions = {
  /** Whether a tap beside the dialog or the back button closes it. */
  cancelable?: boolean
  /** It closes by itself once this has come true. The dialogs of phones stay until they are answered. */
  isOver?: Promise<unknown>
}

export const okButton = (): DialogButton => ({ text: localized('common.actions.alerts.ok') })
