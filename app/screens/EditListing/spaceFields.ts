import type { TextBetween, TextUnder } from 'app/i18n/textKeys'
import { toPlainNumber } from 'app/i18n/plainNumber'
import type { Space } from 'app/services/profile/profile'
import type { Switches } from 'app/services/forms/merge'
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

type SpaceValues = Partial<Space> | undefined

const readNow =
  <Value>(read: (space: SpaceValues) => Value) =>
  async (id: string, _typed: Value, state: RootState) => {
    const { data } = await profileApi.getProfileSpacesApi(ssoIdSelector(state) ?? '')
    return read(data.spaces.find(({ _id }) => _id === id))
  }

/** Cameras and other recording devices. */
export const readSecurityDevices = ({ surveillance_info = {} }: SpaceValues = {}) => ({
  areThere: surveillance_info.has_surveillance ?? false,
  description: surveillance_info.description ?? '',
})

export const readParking = ({ parking_info = {} }: SpaceValues = {}) => ({
  isThere: parking_info.is_available ?? false,
  types: parking_info.types ?? [],
  description: parking_info.description ?? '',
})

/** What crews ask, by topic, with what stands there before the host has answered. */
const unanswered = {
  faq_electrical: { can_access_circuit_breaker: false, electrical_system_description: '' },
  faq_lighting: { has_natural_light: false, can_block_out_light: false, lighting_description: '' },
  faq_sound: { has_soundproofing: false, ambient_noise_description: '' },
  faq_space_access: {
    space_access_types: [],
    can_film_exterior: false,
    equipment_loading_description: '',
    separate_crew_area_description: '',
    off_limit_areas_description: '',
  },
  faq_production_rules: {
    // No editor shows the insurance. It goes back with the other answers.
    requires_production_insurance: false,
    insurance_requirement_description: '',
    can_move_furniture: false,
    furniture_move_description: '',
    can_use_smoke_machines: false,
    nudity_allowed: false,
  },
}

type Topic = keyof typeof unanswered
type AllAnswers = NonNullable<Space['production_details']>
type Answers<Of extends Topic> = Required<
  Pick<AllAnswers, keyof (typeof unanswered)[Of] & keyof AllAnswers>
>

export const readAnswers = <Of extends Topic>(topic: Of, space: SpaceValues) => {
  const held = new Map(Object.entries(space?.production_details ?? {}))
  const answers = Object.entries(unanswered[topic]).map(([question, none]) => {
    const answer = held.get(question)
    return [question, answer === undefined ? none : answer]
  })
  return Object.fromEntries(answers) as Answers<Of>
}

type Refusal = TextUnder<'screens.edit_listing.about.production_faq'>

const production = <Of extends Topic>(
  topic: Of,
  texts: TextBetween<'screens.edit_listing.about.production_faq', 'title'>,
  refuse: (answers: Answers<Of>) => Refusal | false,
  switches: Switches = {},
) =>
  field<Answers<Of>>({
    texts: `about.production_faq.${texts}`,
    isToldBySave: true,
    switches,
    refuse(answers) {
      const refusal = refuse(answers)
      return refusal ? `about.production_faq.${refusal}` : ''
    },
    readNow: readNow((space) => readAnswers(topic, space)),
    save(id, answers) {
      const shown = Object.entries(answers).map(([question, answer]) => {
        const part = switches[question]
        const isHidden = part && !answers[part as keyof typeof answers]
        return [question, isHidden ? (typeof answer === 'string' ? '' : null) : answer]
      })
      return putSpaceSettings(id, { production_details: Object.fromEntries(shown) })
    },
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
  security_devices: field<ReturnType<typeof readSecurityDevices>>({
    texts: 'about.security_devices',
    switches: { description: 'areThere' },
    refuse: ({ areThere, description }) =>
      areThere && !isFilled(description) ? 'about.security_devices.input_error' : '',
    readNow: readNow(readSecurityDevices),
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
  parking: field<ReturnType<typeof readParking>>({
    texts: 'info_for_guests.parking',
    switches: { types: 'isThere', description: 'isThere' },
    isToldBySave: true,
    refuse: ({ isThere, description }) =>
      isThere && description.trim().length < SHORTEST_PARKING_DESCRIPTION
        ? 'info_for_guests.parking.description_error_message'
        : '',
    readNow: readNow(readParking),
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

  faq_electrical: production(
    'faq_electrical',
    'electrical',
    (answers) =>
      isShort(answers.electrical_system_description, 15) &&
      'electrical.electrical_system_error_message',
  ),
  faq_lighting: production(
    'faq_lighting',
    'lighting',
    (answers) => isShort(answers.lighting_description, 35) && 'lighting.error_message',
    { can_block_out_light: 'has_natural_light' },
  ),
  faq_sound: production(
    'faq_sound',
    'sound',
    (answers) => isShort(answers.ambient_noise_description, 15) && 'sound.error_message',
  ),
  faq_space_access: production(
    'faq_space_access',
    'space_access',
    (answers) =>
      (isShort(answers.equipment_loading_description, 15) &&
        'space_access.equipment_error_message') ||
      (isShort(answers.separate_crew_area_description, 3) &&
        'space_access.crew_talent_error_message') ||
      (isShort(answers.off_limit_areas_description, 3) && 'space_access.off_limit_error_message'),
  ),
  faq_production_rules: production(
    'faq_production_rules',
    'production_rules',
    (answers) =>
      (answers.requires_production_insurance &&
        isShort(answers.insurance_requirement_description, 3) &&
        'rules.insurance_error_message') ||
      (answers.can_move_furniture &&
        isShort(answers.furniture_move_description, 3) &&
        'rules.decoration_error_message') ||
      false,
    {
      furniture_move_description: 'can_move_furniture',
      insurance_requirement_description: 'requires_production_insurance',
    },
  ),
}
