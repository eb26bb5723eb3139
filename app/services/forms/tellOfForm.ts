import { tellFailure } from 'app/components/toasts/tellFailure'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { getFormTitle, type FormKey } from './formTitles'

/** Tells somebody who has left a form why it was refused. */
export const tellOfForm = (key: FormKey, reason: string) =>
  tellFailure(localizedWithArgs('common.labels.of_form', localized(getFormTitle(key)), reason))
