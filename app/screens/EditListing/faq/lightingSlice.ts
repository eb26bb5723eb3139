import type { PayloadAction } from '@reduxjs/toolkit'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'
import { describeWithAtLeast, emptyDescription, type FaqFlag } from './faqDescription'

const describe = describeWithAtLeast(35)

type StoredLighting = {
  initIsNaturalLight: FaqFlag
  initCanBeBlocked: FaqFlag
  initLightingDescription: string | null
}

export const lightingSlice = createFieldSlice({
  name: 'about/faq/lighting',
  initialState: {
    isNaturalLight: false as FaqFlag,
    canBeBlocked: false as FaqFlag,
    description: emptyDescription,
  },
  reducers: {
    initFaqLighting: (_state, { payload }: PayloadAction<StoredLighting>) => ({
      isNaturalLight: payload.initIsNaturalLight,
      canBeBlocked: payload.initCanBeBlocked,
      description: describe(payload.initLightingDescription),
    }),
    toggleNaturalLight(state, { payload }: PayloadAction<boolean>) {
      state.isNaturalLight = payload
    },
    toggleBlocked(state, { payload }: PayloadAction<boolean>) {
      state.canBeBlocked = payload
    },
    changeDescription(state, { payload }: PayloadAction<string>) {
      state.description = describe(payload)
    },
  },
})

export const { initFaqLighting, toggleNaturalLight, toggleBlocked, changeDescription } =
  lightingSlice.actions
