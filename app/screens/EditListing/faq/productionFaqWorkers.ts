import { editListingAboutApi } from 'app/screens/EditListing/editListingRequests'
import {
  selectEditListingFagSpaceAccess,
  selectEditListingFaqElectrical,
  selectEditListingFaqLighting,
  selectEditListingFaqProductionRules,
  selectEditListingFaqSound,
} from 'app/screens/EditListing/editListingSelectors'
import { refuseIf, saveToSpace } from 'app/screens/EditListing/saveField'
import type { RootState } from 'app/session/rootState'
import type { FaqDescription } from './faqDescription'

/** Answers that may be too short, each with the text that says so. */
type Checks = [answer: FaqDescription, textKey: string, applies?: boolean | null][]

/** Writes the answers to one topic. The space keeps those to the others. */
const saveAnswers = (read: (state: RootState) => { checks: Checks; answers: object }) =>
  saveToSpace({
    request: editListingAboutApi.updateProductionFAQApi,
    body: (state) => {
      const { checks, answers } = read(state)
      for (const [answer, textKey, applies = true] of checks) {
        refuseIf(Boolean(applies) && !answer.isValid, `about.production_faq.${textKey}`)
      }
      return { production_details: answers }
    },
  })

export const changeFaqElectricalWorker = saveAnswers((state) => {
  const { canAccessCircuitBreaker, description } = selectEditListingFaqElectrical(state)
  return {
    checks: [[description, 'electrical.electrical_system_error_message']],
    answers: {
      can_access_circuit_breaker: canAccessCircuitBreaker,
      electrical_system_description: description.value,
    },
  }
})

export const changeFaqLightingWorker = saveAnswers((state) => {
  const { isNaturalLight, canBeBlocked, description } = selectEditListingFaqLighting(state)
  return {
    checks: [[description, 'lighting.error_message']],
    answers: {
      has_natural_light: isNaturalLight,
      can_block_out_light: isNaturalLight ? canBeBlocked : null,
      lighting_description: description.value,
    },
  }
})

export const changeFaqProductionRulesWorker = saveAnswers((state) => {
  const rules = selectEditListingFaqProductionRules(state)
  const { productionInsurance, furnitureMoving, smokeMachines, nudity } = rules
  return {
    checks: [
      [
        productionInsurance.description,
        'rules.insurance_error_message',
        productionInsurance.isRequired,
      ],
      [furnitureMoving.description, 'rules.decoration_error_message', furnitureMoving.isAllowed],
    ],
    answers: {
      can_move_furniture: furnitureMoving.isAllowed,
      furniture_move_description: furnitureMoving.isAllowed
        ? furnitureMoving.description.value
        : '',
      requires_production_insurance: productionInsurance.isRequired,
      insurance_requirement_description: productionInsurance.isRequired
        ? productionInsurance.description.value
        : '',
      can_use_smoke_machines: smokeMachines.isAllowed,
      nudity_allowed: nudity.isAllowed,
    },
  }
})

export const changeFaqSoundWorker = saveAnswers((state) => {
  const { isSpaceSoundproofed, description } = selectEditListingFaqSound(state)
  return {
    checks: [[description, 'sound.error_message']],
    answers: {
      has_soundproofing: isSpaceSoundproofed,
      ambient_noise_description: description.value,
    },
  }
})

export const changeFaqSpaceAccessWorker = saveAnswers((state) => {
  const access = selectEditListingFagSpaceAccess(state)
  return {
    checks: [
      [access.loadedEquipment, 'space_access.equipment_error_message'],
      [access.crewTalentSpace, 'space_access.crew_talent_error_message'],
      [access.offLimitAreas, 'space_access.off_limit_error_message'],
    ],
    answers: {
      space_access_types: access.spaceAccessed,
      equipment_loading_description: access.loadedEquipment.value,
      separate_crew_area_description: access.crewTalentSpace.value,
      off_limit_areas_description: access.offLimitAreas.value,
      can_film_exterior: access.buildingExteriorUsage,
    },
  }
})
