import { put, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { formRefused, formSent, selectForm } from './formsSlice'
import type { FormKey } from './formTitles'

/** Tells a form, as long as it is open, that what it holds can't be stored any more, before anybody tries to. */
export function* refuseOpenForm(
  key: FormKey,
  reason = localized('common.exceptions.something_went_wrong'),
) {
  const { visit, words } = yield* select(selectForm, key)
  if (!visit) return
  yield* put(formSent({ key }))
  yield* put(formRefused({ key, message: reason, visit, words }))
}
