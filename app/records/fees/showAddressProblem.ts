import type { Dispatch } from '@reduxjs/toolkit'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { showDialog } from 'app/platform/views/dialog'
import { NOT_LOADED } from './feesSelectors'
import { fetchBillingRequest } from './feesSlice'

/** Says why nothing can be paid. An address that isn't known is asked for meanwhile, for the next press. */
export function showAddressProblem(problem: TextKey, dispatch: Dispatch) {
  if (problem === NOT_LOADED) dispatch(fetchBillingRequest())
  void showDialog('', localized(problem))
}
