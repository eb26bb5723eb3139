import type { TextBetween, TextUnder } from 'app/i18n/textKeys'
import { toPlainNumber } from 'app/i18n/plainNumber'
import type { Space } from 'app/services/profile/profile'
import { profileApi } from 'app/services/profile/profileApi'
import { selectCancellationPolicies } from 'app/session/envSelectors'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'
import type { AreaUnit } from './about/areaUnits'
import { refuseBrandName } from './about/brandName'
import { putSpace, putSpaceSettings, updateSpacesRequest } from './editListingRequests'
import { field } from './field'
import { isAmount, isFilled } from './typedText'

const SHORTEST_PARKING_DESCRIPTION = 35

async function readSpace(id: string, state: RootState): Promise<Partial<Space>> {
  const { data } = await profileApi.getProfileSpacesApi(ssoIdSelector(state) ?? '')
  return data.spaces.find(({ _id }) => _id === id) ?? {}
}

type Answers = NonNullable<Space['production_details']>
type AnswersTo<Question extends keyof Answers> = Required<Pick<Answers, Question>>

type Refusal = TextUnder<'screens.edit_listing.about.production_faq'>

/** Answers to what crews ask. */
const production = <Question extends keyof Answers>(
  texts: TextBetween<'screens.edit_listing.about.production_faq', 'title'>,
  refuse: (answers: AnswersTo<Question>) => Refusal | false,
  clean = (answers: AnswersTo<Question>): object => answers,
) =>
  field<AnswersTo<Question>>({
    texts: `about.production_faq.${texts}`,
    isToldBySave: true,
    refuse(answers) {
      const refusal = refuse(answers)
      return refusal ? `about.production_faq.${refusal}` : ''
    },
    async readNow(id, answers, state) {
      const { production_details: now = {} } = await readSpace(id, state)
      const questions = Object.keys(answers) as Question[]
      return Object.fromEntries(
        questions.map((question) => [question, now[question] ?? answers[question]]),
      ) as AnswersTo<Question>
    },
    save: (id, answers) => putSpaceSettings(id, { production_details: clean(answers) }),
  })

/** No answer is fine; a short one says too little. */
const isShort = (answer: string | null | undefined, length: number) =>
  !!answer && answer.trim().length < length

/** What the space holds, for all its listings. */
export const spaceFields = {
  brand: field<string>({
    texts: 'about.brand',
    refuse: refuseBrandName,
    save: updateSpacesRequest,
  }),
  size: field<{ units: AreaUnit; text: string }>({
    texts: 'about.size',
    refuse: ({ text }) => (isAmount(text) ? '' : 'about.size.input_error'),
    save: (id, { units, text }) => putSpace(id, { [units]: toPlainNumber(text) }),
  }),
  /** Cameras and other recording devices. */
  security_devices: field<{ areThere: boolean; description: string }>({
    texts: 'about.security_devices',
    refuse: ({ areThere, description }) =>
      areThere && !isFilled(description) ? 'about.security_devices.input_error' : '',
    async readNow(id, { areThere, description }, state) {
      const { surveillance_info: now } = await readSpace(id, state)
      return {
        // Whoever describes them here has some, though another device has said no.
        areThere: areThere || Boolean(now?.has_surveillance),
        description: now?.description ?? description,
      }
    },
    save: (id, { areThere, description }) =>
      putSpaceSettings(id, {
        surveillance_info: { has_surveillance: areThere, ...(areThere && { description }) },
      }),
  }),

  /** Nothing for a space without instructions, until the host types some. */
  wifi: field<string | undefined>({
    texts: 'info_for_guests.wifi',
    save: (id, instructions) => putSpace(id, { wifi_instructions: instructions }),
  }),
  parking: field<{ isThere: boolean; types: string[]; description: string }>({
    texts: 'info_for_guests.parking',
    isToldBySave: true,
    refuse: ({ isThere, description }) =>
      isThere && description.trim().length < SHORTEST_PARKING_DESCRIPTION
        ? 'info_for_guests.parking.description_error_message'
        : '',
    async readNow(id, { isThere, types, description }, state) {
      const { parking_info: now } = await readSpace(id, state)
      return {
        // What is told of it here would be lost with a no of another device.
        isThere: isThere || Boolean(now?.is_available),
        types: now?.types ?? types,
        description: now?.description ?? description,
      }
    },
    save: (id, { isThere, types, description }) =>
      putSpaceSettings(id, {
        parking_info: { is_available: isThere, ...(isThere && { types, description }) },
      }),
  }),
  arrival_instructions: field<string>({
    texts: 'info_for_guests.arrival_instructions',
    save: (id, instructions) => putSpace(id, { getting_there: instructions }),
  }),

  cancellation_policy: field<string>({
    texts: 'rules.cancellation_policy',
    save(id, policyId, state) {
      const policy = selectCancellationPolicies(state).find((other) => other.id === policyId)
      // Without its record the space would be left without any policy.
      if (!policy) throw new Error('The policy is unknown')
      return putSpaceSettings(id, { cancellation_policy: { ...policy } })
    },
  }),

  faq_electrical: production<'can_access_circuit_breaker' | 'electrical_system_description'>(
    'electrical',
    (answers) =>
      isShort(answers.electrical_system_description, 15) &&
      'electrical.electrical_system_error_message',
  ),
  faq_lighting: production<'has_natural_light' | 'can_block_out_light' | 'lighting_description'>(
    'lighting',
    (answers) => isShort(answers.lighting_description, 35) && 'lighting.error_message',
    (answers) => ({
      ...answers,
      can_block_out_light: answers.has_natural_light ? answers.can_block_out_light : null,
    }),
  ),
  faq_sound: production<'has_soundproofing' | 'ambient_noise_description'>(
    'sound',
    (answers) => isShort(answers.ambient_noise_description, 15) && 'sound.error_message',
  ),
  faq_space_access: production<
    | 'space_access_types'
    | 'can_film_exterior'
    | 'equipment_loading_description'
    | 'separate_crew_area_description'
    | 'off_limit_areas_description'
  >(
    'space_access',
    (answers) =>
      (isShort(answers.equipment_loading_description, 15) &&
        'space_access.equipment_error_message') ||
      (isShort(answers.separate_crew_area_description, 3) &&
        'space_access.crew_talent_error_message') ||
      (isShort(answers.off_limit_areas_description, 3) && 'space_access.off_limit_error_message'),
  ),
  faq_production_rules: production<
    // No editor shows the insurance. It goes back with the other answers.
    | 'requires_production_insurance'
    | 'insurance_requirement_description'
    | 'can_move_furniture'
    | 'furniture_move_description'
    | 'can_use_smoke_machines'
    | 'nudity_allowed'
  >(
    'production_rules',
    (answers) =>
      (answers.requires_production_insurance &&
        isShort(answers.insurance_requirement_description, 3) &&
        'rules.insurance_error_message') ||
      (answers.can_move_furniture &&
        isShort(answers.furniture_move_description, 3) &&
        'rules.decoration_error_message') ||
      false,
    (answers) => ({
      ...answers,
      insurance_requirement_description: answers.requires_production_insurance
        ? answers.insurance_requirement_description
        : '',
      furniture_move_description: answers.can_move_furniture
        ? answers.furniture_move_description
        : '',
    }),
  ),
}
