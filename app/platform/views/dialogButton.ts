import { localized } from 'app/i18n/localized'

export type DialogButton = {
  text: string
  onPress?: () => void
  style?: 'default' | 'cancel' | 'destructive'
}

export type DialogOptions = {
  /** Whether a tap beside the dialog or the back button closes it. */
  cancelable?: boolean
  /** The dialog closes automatically once this resolves. On phones it stays until the user answers. */
  closeWhen?: Promise<unknown>
}

export const okButton = (): DialogButton => ({ text: localized('common.actions.alerts.ok') })
