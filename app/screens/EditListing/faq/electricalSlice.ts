/*
 * Keeps the electrical answers in the store: the circuit breaker flag and the description.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'
import { describeWithAtLeast, emptyDescription, type FaqFlag } from './faqDescription'

/**
 * Stored and typed descriptions both go through this function, so the same minimum of 15 applies
 * to each.
 */
const describe = describeWithAtLeast(15)

type StoredElectrical = {
  initCanAccessCircuitBreaker: FaqFlag
  initElectricalSystemDescription: string | null
}

export const electricalSlice = createFieldSlice({
  name: 'about/faq/electrical',
  initialState: { canAccessCircuitBreaker: false as FaqFlag, description: emptyDescription },
  reducers: {
    // Returns a whole new state, so a field added to the slice has to be set here too.
    initFaqElectrical: (_state, { payload }: PayloadAction<StoredElectrical>) => ({
      canAccessCircuitBreaker: payload.initCanAccessCircuitBreaker,
      description: describe(payload.initElectricalSystemDescription),
    }),
    // Sets the flag to the payload; it doesn't invert the current one.
    toggleAccessCircuitBreaker(state, { payload }: PayloadAction<boolean>) {
      state.canAccessCircuitBreaker = payload
    },
    changeDescription(state, { payload }: PayloadAction<string>) {
      state.description = describe(payload)
    },
  },
})

export const { initFaqElectrical, toggleAccessCircuitBreaker, changeDescription } =
  electricalSlice.actions
