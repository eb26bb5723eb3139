/*
 * Defines how the fields of a space are read, checked and saved. `read` turns the stored space
 * into the value that the editor works with, and `defaultValue` stands in for what was never
 * stored. `validate` returns a text key, or an empty string for a valid value; `saveFieldWorker`
 * runs it before `save`, and leaves out the save if it returns a key. `enabledBy` maps a part of
 * the value to the toggle that it depends on. The production questions share one builder, because
 * their answers lie in a single record.
 */
import { formatPlainNumber } from 'app/i18n/localized'
import { toPlainNumber } from 'app/i18n/plainNumber'
import type { TextBetween, TextUnder } from 'app/i18n/textKeys'
import { CancellationPolicyIds } from 'app/screens/ManageBooking/refunds'
import type { EnabledBy } from 'app/services/forms/merge'
import type { Space } from 'app/services/profile/profile'
import { selectCancellationPolicies } from 'app/session/envSelectors'
import { selectAreaUnits, type AreaUnit } from './about/areaUnits'
import { validateBrandName } from './about/brandName'
import { putSpace, putSpaceSettings, updateSpacesRequest } from './editListingRequests'
import { spaceField } from './field'
import { isAmount, isFilled } from './textInput'

/**
 * Counted without the blanks at both ends: 34 characters are too few, 35 are enough.
 */
const MIN_PARKING_DESCRIPTION = 35

/** The questions of production crews by topic, with their default answers. */
const defaultAnswers = {
  faq_electrical: { can_access_circuit_breaker: false, electrical_system_description: '' },
  faq_lighting: { has_natural_light: false, can_block_out_light: false, lighting_description: '' },
  faq_sound: { has_soundproofing: false, ambient_noise_description: '' },
  faq_space_access: {
    space_access_types: [],
    equipment_loading_description: '',
    separate_crew_area_description: '',
    off_limit_areas_description: '',
    can_film_exterior: false,
  },
  faq_production_rules: {
    can_move_furniture: false,
    furniture_move_description: '',
    // No editor shows the questions about insurance. Their answers are sent back with the others.
    requires_production_insurance: false,
    insurance_requirement_description: '',
    can_use_smoke_machines: false,
    nudity_allowed: false,
  },
}

/**
 * The record is optional in a space. This type leaves out the missing case, for which `read`
 * supplies an empty object.
 */
type Answers = NonNullable<Space['production_details']>

/**
 * A key relative to the production questions. `productionField` puts the rest of the path in front
 * of it.
 */
type ErrorKey = TextUnder<'screens.edit_listing.about.production_faq'>

/**
 * Builds the field for one topic of questions. `defaultAnswers[topic]` supplies the defaults and
 * also decides which answers are saved, so a new question has to be added there or it is never
 * sent. `enabledBy` maps a question to the yes-or-no question that it depends on.
 */
const productionField = (
  topic: keyof typeof defaultAnswers,
  texts: TextBetween<'screens.edit_listing.about.production_faq', 'title'>,
  validate: (answers: Answers) => ErrorKey | false,
  enabledBy: EnabledBy = {},
) =>
  spaceField<Answers>({
    texts: `about.production_faq.${texts}`,
    // Returns the answers to all topics, since they share one record. `save` picks out those of
    // its own topic.
    read: ({ production_details = {} }) => production_details,
    defaultValue: defaultAnswers[topic],
    isValidatedOnSave: true,
    enabledBy,
    validate(answers) {
      // `false` means valid and becomes an empty string. The key 'sound.error_message' becomes
      // 'about.production_faq.sound.error_message'. Where a topic has several checks, they are
      // chained with `||`, so the first one that fails supplies the message.
      const error = validate(answers)
      return error ? `about.production_faq.${error}` : ''
    },
    save(id, answers) {
      // Goes through the questions of the topic rather than the given answers, which may include
      // those of other topics.
      const entries = Object.entries(defaultAnswers[topic]).map(([question, initial]) => {
        // Undefined for a question that depends on no other. Such a question is never hidden.
        const toggle = enabledBy[question]
        const isHidden = toggle && !answers[toggle as keyof Answers]
        // A hidden answer is cleared, whatever was entered before: a text becomes '', anything
        // else null. If `has_natural_light` is false, `can_block_out_light` is sent as null. If
        // `can_move_furniture` is false, `furniture_move_description` is sent as ''.
        return [
          question,
          isHidden ? (initial === '' ? initial : null) : answers[question as keyof Answers],
        ]
      })
      return putSpaceSettings(id, { production_details: Object.fromEntries(entries) })
    },
  })

/** An empty answer is valid. */
const isTooShort = (answer: string | null | undefined, length: number) =>
  !!answer && answer.trim().length < length

/** The fields that belong to the space, and so to all its listings. */
export const spaceFields = {
  brand: spaceField<string>({
    texts: 'about.brand',
    // The name is stored as `venue_name`, though the field is called `brand`.
    read: ({ venue_name }) => venue_name,
    defaultValue: '',
    validate: validateBrandName,
    save: updateSpacesRequest,
  }),
  size: spaceField<{ units: AreaUnit; text: string }>({
    texts: 'about.size',
    // The unit is also the name of the property that holds the area. An area of 92.90304 is
    // rounded to 92.9 before it is formatted, and a missing one gives an empty text.
    read(space, state) {
      const units = selectAreaUnits(state, space.country)
      const area = space[units]
      // A size that was converted from the other unit may have any number of decimals.
      return { units, text: area === undefined ? '' : formatPlainNumber(Number(area.toFixed(2))) }
    },
    defaultValue: { units: 'sqft', text: '0' },
    validate: ({ text }) => (isAmount(text) ? '' : 'about.size.input_error'),
    // Writes to the property that the unit names: with 'sqft' and the text "500", the request has
    // the single key `sqft`.
    save: (id, { units, text }) => putSpace(id, { [units]: toPlainNumber(text) }),
  }),
  /** Cameras and other recording devices. */
  security_devices: spaceField<{ areThere: boolean; description: string }>({
    texts: 'about.security_devices',
    // Without a stored record both parts are undefined, which leaves them to the default value.
    read: ({ surveillance_info: { has_surveillance, description } = {} }) => ({
      areThere: has_surveillance,
      description,
    }),
    defaultValue: { areThere: false, description: '' },
    enabledBy: { description: 'areThere' },
    // The description is required only while there are devices.
    validate: ({ areThere, description }) =>
      areThere && !isFilled(description) ? 'about.security_devices.input_error' : '',
    // Spreading `false` adds nothing, so without devices the request has just `has_surveillance:
    // false` and no description.
    save: (id, { areThere, description }) =>
      putSpaceSettings(id, {
        surveillance_info: { has_surveillance: areThere, ...(areThere && { description }) },
      }),
  }),

  wifi: spaceField<string>({
    texts: 'info_for_guests.wifi',
    read: ({ wifi_instructions }) => wifi_instructions,
    defaultValue: '',
    save: (id, instructions) => putSpace(id, { wifi_instructions: instructions }),
  }),
  parking: spaceField<{ isThere: boolean; types: string[]; description: string }>({
    texts: 'info_for_guests.parking',
    // As with the security devices, a missing record gives undefined parts instead of an error.
    read: ({ parking_info: { is_available, types, description } = {} }) => ({
      isThere: is_available,
      types,
      description,
    }),
    defaultValue: { isThere: false, types: [], description: '' },
    enabledBy: { types: 'isThere', description: 'isThere' },
    isValidatedOnSave: true,
    // Without parking any description passes, because `save` doesn't send it then.
    validate: ({ isThere, description }) =>
      isThere && description.trim().length < MIN_PARKING_DESCRIPTION
        ? 'info_for_guests.parking.description_error_message'
        : '',
    // The types and the description are sent together or not at all. Without parking only
    // `is_available: false` goes out.
    save: (id, { isThere, types, description }) =>
      putSpaceSettings(id, {
        parking_info: { is_available: isThere, ...(isThere && { types, description }) },
      }),
  }),
  arrival_instructions: spaceField<string>({
    texts: 'info_for_guests.arrival_instructions',
    read: ({ getting_there }) => getting_there,
    defaultValue: '',
    save: (id, instructions) => putSpace(id, { getting_there: instructions }),
  }),

  cancellation_policy: spaceField<string>({
    texts: 'rules.cancellation_policy',
    // The editor works with the id alone, and `save` finds the record for it. A space without a
    // policy gives undefined, so the default applies.
    read: ({ cancellation_policy }) => cancellation_policy?.id,
    defaultValue: CancellationPolicyIds.VeryFlexible,
    // Needs the state because the policies are kept there. An unknown id throws before any request
    // is made.
    save(id, policyId, state) {
      const policy = selectCancellationPolicies(state).find((other) => other.id === policyId)
      // An empty record would leave the space without any policy.
      if (!policy) throw new Error('The policy is unknown')
      return putSpaceSettings(id, { cancellation_policy: { ...policy } })
    },
  }),

  faq_electrical: productionField(
    'faq_electrical',
    'electrical',
    (answers) =>
      isTooShort(answers.electrical_system_description, 15) &&
      'electrical.electrical_system_error_message',
  ),
  faq_lighting: productionField(
    'faq_lighting',
    'lighting',
    (answers) => isTooShort(answers.lighting_description, 35) && 'lighting.error_message',
    { can_block_out_light: 'has_natural_light' },
  ),
  faq_sound: productionField(
    'faq_sound',
    'sound',
    (answers) => isTooShort(answers.ambient_noise_description, 15) && 'sound.error_message',
  ),
  faq_space_access: productionField(
    'faq_space_access',
    'space_access',
    (answers) =>
      (isTooShort(answers.equipment_loading_description, 15) &&
        'space_access.equipment_error_message') ||
      (isTooShort(answers.separate_crew_area_description, 3) &&
        'space_access.crew_talent_error_message') ||
      (isTooShort(answers.off_limit_areas_description, 3) &&
        'space_access.off_limit_error_message'),
  ),
  faq_production_rules: productionField(
    'faq_production_rules',
    'production_rules',
    (answers) =>
      (answers.requires_production_insurance &&
        isTooShort(answers.insurance_requirement_description, 3) &&
        'rules.insurance_error_message') ||
      (answers.can_move_furniture &&
        isTooShort(answers.furniture_move_description, 3) &&
        'rules.decoration_error_message') ||
      false,
    {
      furniture_move_description: 'can_move_furniture',
      insurance_requirement_description: 'requires_production_insurance',
    },
  ),
}
