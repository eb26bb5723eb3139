/*
 * Keeps the id of the edited cancellation policy in the store, not the whole policy.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'
import { CancellationPolicyIds } from 'app/screens/ManageBooking/refunds'

export const cancellationPolicySlice = createFieldSlice({
  name: 'rules/cancellation_policy',
  initialState: { cancellationPolicy: CancellationPolicyIds.VeryFlexible as string },
  reducers: {
    changeCancellationPolicy(state, { payload }: PayloadAction<string>) {
      // Fits because the initial state is widened to `string`, the type of the payload.
      state.cancellationPolicy = payload
    },
  },
})

export const { changeCancellationPolicy } = cancellationPolicySlice.actions
