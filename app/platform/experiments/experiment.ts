type ExperimentsAttribute = string | number | boolean | string[] | undefined

export type ExperimentsUser = {
  userID: string
  customIDs?: Record<string, string | undefined>
  custom?: Record<string, ExperimentsAttribute>
}

/** A dynamic configuration's values. `get` gives the fallback for a parameter without one. */
export type DynamicConfig = {
  value: Record<string, unknown>
  get<T>(parameter: string, fallback: T): T
}

export type Experiment = DynamicConfig & {
  groupName: string | null
  ruleID: string
  isUserInExperiment: boolean
}

export type ExperimentOptions = {
  /** Reads the value without telling the service that the user has seen it. */
  disableExposureLog?: boolean
}

export const getFrom =
  (values: Record<string, unknown>) =>
  <T>(parameter: string, fallback: T): T =>
    (values[parameter] ?? fallback) as T
