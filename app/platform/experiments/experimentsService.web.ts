import {
  getFrom,
  type DynamicConfig,
  type Experiment,
  type ExperimentOptions,
  type ExperimentsUser,
} from './experiment'
import { localValues, onLocalValues, readLocalValues } from './localValues'

readLocalValues()

let user: ExperimentsUser | undefined

export async function startExperiments(
  _sdkKey: string,
  first: ExperimentsUser,
  _tier: 'production' | 'staging',
) {
  user = first
}

export const getExperimentsUser = () => user

export async function replaceExperimentsUser(next: ExperimentsUser) {
  user = next
}

export const checkGate = (name: string) => localValues.gates[name] ?? false

/** The values may hold a `groupName` and a `ruleID` of their own. */
export function getExperiment(name: string, _options?: ExperimentOptions): Experiment {
  const value = localValues.experiments[name] ?? {}
  const get = getFrom(value)
  return {
    value,
    get,
    groupName: get<string | null>('groupName', null),
    ruleID: get('ruleID', ''),
    isUserInExperiment: name in localValues.experiments,
  }
}

export function getDynamicConfig(name: string): DynamicConfig {
  const value = localValues.configs[name] ?? {}
  return { value, get: getFrom(value) }
}

export const onExperimentsChange = onLocalValues
