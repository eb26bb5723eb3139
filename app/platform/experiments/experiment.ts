type ExperimentsAttribute = string | number | boolean | string[] | undefined

export type ExperimentsUser = {
  userID: string
  customIDs?: Record<string, string | undefined>
  custom?: Record<string, ExperimentsAttribute>
}

/** The values of a dynamic configuration. `get` returns the fallback for a missing parameter. */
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
  /** Reads the value without logging an exposure. */
  disableExposureLog?: boolean
}

export const getFrom =
  (values: Record<string, unknown>) =>
  <T>(parameter: string, fallback: T): T =>
    (values[parameter] ?? fallback) as T
