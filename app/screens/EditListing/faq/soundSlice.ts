import type { PayloadAction } from '@reduxjs/toolkit'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'
import { describeWithAtLeast, emptyDescription, type FaqFlag } from './faqDescription'

const describe = describeWithAtLeast(15)

type StoredSound = { initIsSpaceSoundproofed: FaqFlag; initSoundDescription: string | null }

export const soundSlice = createFieldSlice({
  name: 'about/faq/sound',
  initialState: { isSpaceSoundproofed: false as FaqFlag, description: emptyDescription },
  reducers: {
    initFaqSound: (_state, { payload }: PayloadAction<StoredSound>) => ({
      isSpaceSoundproofed: payload.initIsSpaceSoundproofed,
      description: describe(payload.initSoundDescription),
    }),
    toggleSpaceSoundproofed(state, { payload }: PayloadAction<boolean>) {
      state.isSpaceSoundproofed = payload
    },
    changeDescription(state, { payload }: PayloadAction<string>) {
      state.description = describe(payload)
    },
  },
})

export const { initFaqSound, toggleSpaceSoundproofed, changeDescription } = soundSlice.actions
