import type { PayloadAction } from '@reduxjs/toolkit'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'
import { toggle } from 'app/services/state/toggle'
import { describeWithAtLeast, emptyDescription, type FaqFlag } from './faqDescription'

const describeLoading = describeWithAtLeast(15)
const describeArea = describeWithAtLeast(3)

type StoredAccess = {
  initSpaceAccessed: string[] | null
  initBuildingExteriorUsage: FaqFlag
  initLoadedEquipment: string | null
  initCrewTalentSpace: string | null
  initOffLimitAreas: string | null
}

export const spaceAccessSlice = createFieldSlice({
  name: 'about/faq/space_access',
  initialState: {
    spaceAccessed: [] as string[] | null,
    buildingExteriorUsage: false as FaqFlag,
    loadedEquipment: emptyDescription,
    crewTalentSpace: emptyDescription,
    offLimitAreas: emptyDescription,
  },
  reducers: {
    initFaqSpaceAccess: (_state, { payload }: PayloadAction<StoredAccess>) => ({
      spaceAccessed: payload.initSpaceAccessed,
      buildingExteriorUsage: payload.initBuildingExteriorUsage,
      loadedEquipment: describeLoading(payload.initLoadedEquipment),
      crewTalentSpace: describeArea(payload.initCrewTalentSpace),
      offLimitAreas: describeArea(payload.initOffLimitAreas),
    }),
    setSelectedSpaceAccessed(state, { payload }: PayloadAction<string>) {
      state.spaceAccessed = toggle(state.spaceAccessed ?? [], payload)
    },
    toggleBuildingExteriorUsage(state, { payload }: PayloadAction<boolean>) {
      state.buildingExteriorUsage = payload
    },
    changeLoadedEquipment(state, { payload }: PayloadAction<string>) {
      state.loadedEquipment = describeLoading(payload)
    },
    changeCrewTalentSpace(state, { payload }: PayloadAction<string>) {
      state.crewTalentSpace = describeArea(payload)
    },
    changeOffLimitAreas(state, { payload }: PayloadAction<string>) {
      state.offLimitAreas = describeArea(payload)
    },
  },
})

export const {
  initFaqSpaceAccess,
  setSelectedSpaceAccessed,
  toggleBuildingExteriorUsage,
  changeLoadedEquipment,
  changeCrewTalentSpace,
  changeOffLimitAreas,
} = spaceAccessSlice.actions
