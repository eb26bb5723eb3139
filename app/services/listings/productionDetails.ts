import { flag, list, text, type Schema } from 'app/basics/schema'

/** What film and photo crews ask about a space. A missing answer means neither yes nor no. */
export const productionDetails = {
  requires_production_insurance: flag(),
  insurance_requirement_description: text(),
  can_move_furniture: flag(),
  furniture_move_description: text(),
  can_use_smoke_machines: flag(),
  nudity_allowed: flag(),
  can_film_exterior: flag(),
  has_natural_light: flag(),
  can_block_out_light: flag(),
  lighting_description: text(),
  has_soundproofing: flag(),
  ambient_noise_description: text(),
  space_access_types: list(text()),
  equipment_loading_description: text(),
  has_separate_crew_area: flag(),
  separate_crew_area_description: text(),
  has_off_limit_areas: flag(),
  off_limit_areas_description: text(),
  electrical_system_description: text(),
  can_access_circuit_breaker: flag(),
}

type Answers = typeof productionDetails

/** For the editors of hosts: an answer that is null stays null, and is sent back unchanged. */
export const storedProductionDetails = Object.fromEntries(
  Object.entries(productionDetails).map(([field, schema]) => [
    field,
    (value: unknown) => (value === null ? null : schema(value)),
  ]),
) as { [Field in keyof Answers]: Schema<ReturnType<Answers[Field]> | null> }
