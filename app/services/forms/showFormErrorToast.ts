import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { getFormTitle, type FormKey } from './formTitles'

/**
 * Shows the error of a form that the user has left. The title of the form comes first, unless the error contains it
 * already.
 */
export function showFormErrorToast(key: FormKey, reason: string) {
  const title = localized(getFormTitle(key))
  const isNamed = reason.toLowerCase().includes(title.toLowerCase())
  showErrorToast(isNamed ? reason : localizedWithArgs('common.labels.of_form', title, reason))
}
