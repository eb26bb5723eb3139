import type * as Statsig from '@statsig/expo-bindings'
import { createSubject } from 'app/basics/createSubject'
import { optional } from 'app/platform/device/optional'
import {
  getFrom,
  type DynamicConfig,
  type Experiment,
  type ExperimentOptions,
  type ExperimentsUser,
} from './experiment'

const sdk = optional(() => require('@statsig/expo-bindings') as typeof Statsig)
let client: Statsig.StatsigClientExpo | undefined
/** Stands in for the client's in a build without a key, which asks nobody: all values are the defaults. */
let ownUser: ExperimentsUser | undefined
const changes = createSubject<void>()

/** Creates the one client. Ends when its values have arrived, or could not be had. */
export async function startExperiments(
  sdkKey: string,
  user: ExperimentsUser,
  tier: 'production' | 'staging',
) {
  if (!sdk || !sdkKey) {
    ownUser = user
    return
  }
  client = new sdk.StatsigClientExpo(sdkKey, user, { environment: { tier } })
  client.on('values_updated', () => changes.next())
  await client.initializeAsync()
}

/** The user for whom the values hold, or nothing before the start. */
export const getExperimentsUser = (): ExperimentsUser | undefined => {
  const user = client?.getContext().user ?? ownUser
  return user && { ...user, userID: user.userID ?? '' }
}

/** Ends when the client holds the new user's values. */
export async function replaceExperimentsUser(user: ExperimentsUser) {
  if (client) await client.updateUserAsync(user)
  else if (ownUser) ownUser = user
  else throw new Error('The experiments client has not been started')
}

export const checkGate = (name: string) => client?.checkGate(name) ?? false

export function getExperiment(name: string, options?: ExperimentOptions): Experiment {
  const experiment = client?.getExperiment(name, options)
  const value = experiment?.value ?? {}
  return {
    value,
    get: getFrom(value),
    groupName: experiment?.groupName ?? null,
    ruleID: experiment?.ruleID ?? '',
    isUserInExperiment: experiment?.__evaluation?.is_user_in_experiment ?? false,
  }
}

export function getDynamicConfig(name: string): DynamicConfig {
  const value = client?.getDynamicConfig(name).value ?? {}
  return { value, get: getFrom(value) }
}

/** Calls the listener whenever values may have changed; the result ends it. */
export const onExperimentsChange = changes.subscribe
