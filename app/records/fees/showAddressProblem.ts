import type { Dispatch } from '@reduxjs/toolkit'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { showDialog } from 'app/platform/views/dialog'
import { NOT_LOADED } from './feesSelectors'
import { fetchBillingRequest } from './feesSlice'

/** Shows why the user can't pay. If the address has failed to load, it is refetched for the next tap. */
export function showAddressProblem(problem: TextKey, dispatch: Dispatch) {
  if (problem === NOT_LOADED) dispatch(fetchBillingRequest())
  void showDialog('', localized(problem))
}
