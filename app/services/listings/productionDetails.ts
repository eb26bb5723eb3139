import { boolean, array, string, type Schema } from 'app/basics/schema'

/** What film and photo crews ask about a space. A missing answer means neither yes nor no. */
export const productionDetails = {
  requires_production_insurance: boolean(),
  insurance_requirement_description: string(),
  can_move_furniture: boolean(),
  furniture_move_description: string(),
  can_use_smoke_machines: boolean(),
  nudity_allowed: boolean(),
  can_film_exterior: boolean(),
  has_natural_light: boolean(),
  can_block_out_light: boolean(),
  lighting_description: string(),
  has_soundproofing: boolean(),
  ambient_noise_description: string(),
  space_access_types: array(string()),
  equipment_loading_description: string(),
  has_separate_crew_area: boolean(),
  separate_crew_area_description: string(),
  has_off_limit_areas: boolean(),
  off_limit_areas_description: string(),
  electrical_system_description: string(),
  can_access_circuit_breaker: boolean(),
}

type Answers = typeof productionDetails

/** For the editors of hosts: an answer that is null stays null, and is sent back unchanged. */
export const storedProductionDetails = Object.fromEntries(
  Object.entries(productionDetails).map(([field, schema]) => [
    field,
    (value: unknown) => (value === null ? null : schema(value)),
  ]),
) as { [Field in keyof Answers]: Schema<ReturnType<Answers[Field]> | null> }
