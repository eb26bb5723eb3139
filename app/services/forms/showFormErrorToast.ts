import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { getFormTitle, type FormKey } from './formTitles'

/** Tells somebody who has left a form why it was refused, unless the reason names the form by itself. */
export function showFormErrorToast(key: FormKey, reason: string) {
  const title = localized(getFormTitle(key))
  const isNamed = reason.toLowerCase().includes(title.toLowerCase())
  showErrorToast(isNamed ? reason : localizedWithArgs('common.labels.of_form', title, reason))
}
