import { select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { selectForm } from './formsSlice'
import type { FormKey } from './formTitles'
import { beginSave } from './formWorker'

/** Tells a form, as long as it is open, that what it holds can't be stored any more, before anybody tries to. */
export function* setFormError(
  key: FormKey,
  refusal = localized('common.exceptions.something_went_wrong'),
) {
  if (!(yield* select(selectForm, key)).visit) return
  const { end } = yield* beginSave(key)
  yield* end({ error: refusal })
}
