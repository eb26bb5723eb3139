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
/** The user where there is no client, as in a build without a key: all values are the defaults. */
let fallbackUser: ExperimentsUser | undefined
const changes = createSubject<void>()

/** Creates the single client. Resolves when its values have loaded, or failed to load. */
export async function startExperiments(
  sdkKey: string,
  user: ExperimentsUser,
  tier: 'production' | 'staging',
) {
  if (!sdk || !sdkKey) {
    fallbackUser = user
    return
  }
  client = new sdk.StatsigClientExpo(sdkKey, user, { environment: { tier } })
  client.on('values_updated', () => changes.next())
  await client.initializeAsync()
}

/** The user that the values belong to; undefined before the start. */
export const getExperimentsUser = (): ExperimentsUser | undefined => {
  const user = client?.getContext().user ?? fallbackUser
  return user && { ...user, userID: user.userID ?? '' }
}

/** Resolves when the client has the new user's values. */
export async function replaceExperimentsUser(user: ExperimentsUser) {
  if (client) await client.updateUserAsync(user)
  else if (fallbackUser) fallbackUser = user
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

/** Calls the listener when values may have changed. Returns the unsubscribe function. */
export const onExperimentsChange = changes.subscribe
