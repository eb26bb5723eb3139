import { select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { selectForm } from './formsSlice'
import type { FormKey } from './formTitles'
import { beginSave } from './formWorker'

/** Shows an error in an open form before the user submits it, because its values can no longer be saved. */
export function* setFormError(
  key: FormKey,
  error = localized('common.exceptions.something_went_wrong'),
) {
  if (!(yield* select(selectForm, key)).visit) return
  const { end } = yield* beginSave(key)
  yield* end({ error })
}
