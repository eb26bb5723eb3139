import type { PayloadAction } from '@reduxjs/toolkit'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'
import { describeWithAtLeast, emptyDescription, type FaqFlag } from './faqDescription'

const describe = describeWithAtLeast(3)

type StoredRules = {
  initIsInsuranceRequired: FaqFlag
  initInsuranceDescription: string | null
  initFurnitureMovingAllow: FaqFlag
  initFurnitureMovingDescription: string | null
  initSmokeMachinesAllow: FaqFlag
  initNudityAllow: FaqFlag
}

const notAllowed = { isAllowed: false as FaqFlag }

export const productionRulesSlice = createFieldSlice({
  name: 'about/faq/production_rules',
  initialState: {
    /** No editor shows it. The save sends it back with the other answers. */
    productionInsurance: { isRequired: false as FaqFlag, description: emptyDescription },
    furnitureMoving: { ...notAllowed, description: emptyDescription },
    smokeMachines: notAllowed,
    nudity: notAllowed,
  },
  reducers: {
    initFaqProductionRules: (_state, { payload }: PayloadAction<StoredRules>) => ({
      productionInsurance: {
        isRequired: payload.initIsInsuranceRequired,
        description: describe(payload.initInsuranceDescription),
      },
      furnitureMoving: {
        isAllowed: payload.initFurnitureMovingAllow,
        description: describe(payload.initFurnitureMovingDescription),
      },
      smokeMachines: { isAllowed: payload.initSmokeMachinesAllow },
      nudity: { isAllowed: payload.initNudityAllow },
    }),
    toggleFurnitureMovingAllow(state, { payload }: PayloadAction<boolean>) {
      state.furnitureMoving.isAllowed = payload
    },
    changeFurnitureMovingDescription(state, { payload }: PayloadAction<string>) {
      state.furnitureMoving.description = describe(payload)
    },
    toggleSmokeMachinesAllow(state, { payload }: PayloadAction<boolean>) {
      state.smokeMachines.isAllowed = payload
    },
    toggleNudityAllow(state, { payload }: PayloadAction<boolean>) {
      state.nudity.isAllowed = payload
    },
  },
})

export const {
  initFaqProductionRules,
  toggleFurnitureMovingAllow,
  changeFurnitureMovingDescription,
  toggleSmokeMachinesAllow,
  toggleNudityAllow,
} = productionRulesSlice.actions
